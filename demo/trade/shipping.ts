import type { OrderStatus } from '@/api/records/order'
import { book } from '../accounts'
import { cents } from '../cents'
import { fromNow } from '../clock'
import { refuse } from '../reply'
import type { Order } from '../seed/orders'
import type { State } from '../state'
import { teamOf } from '../views/orders'
import { isComplete } from '../views/teams'
import { keptLines } from './lines'
import { buyerOf } from './means'

export const setStatus = (order: Order, status: OrderStatus) => {
  order.status = status
  for (const line of order.orderGoods) line.status = status
}

/** Sends those of the lines that still wait in one parcel, and returns the parcel's number. */
export const ship = (state: State, order: Order, wanted = order.orderGoods) => {
  const { orderGoods } = order
  if (!['10', '11'].includes(order.status)) throw refuse(400, 'Only a paid order can be sent')
  const team = teamOf(state, order)
  if (team && !isComplete(team)) throw refuse(400, `Its team ${team.id} is not complete yet`)
  const waiting = keptLines(order).filter(({ status }) => status === '10')
  const lines = waiting.filter((line) => wanted.includes(line))
  if (!lines.length) throw refuse(400, 'None of these lines waits to be sent')
  const package_id = Math.max(0, ...orderGoods.map((line) => Number(line.package_id ?? 0))) + 1
  for (const line of lines) Object.assign(line, { status: '20', package_id })
  order.sent_at = { ...order.sent_at, [package_id]: fromNow() }
  order.status = lines.length === waiting.length ? '20' : '11'
  return package_id
}

/** Completes an order. The buyer gets a point for each yuan. */
export const complete = (state: State, order: Order) => {
  if (order.status !== '20') throw refuse(221003, '订单状态已变更')
  setStatus(order, '30')
  const buyer = buyerOf(state, order)
  order.earned_credit = Math.floor((cents(order.pay_price) - (order.returned?.money ?? 0)) / 100)
  if (buyer && order.earned_credit)
    book(state, buyer, 'credit', order.earned_credit, {
      status: 20,
      status_text: '购物赠送',
      order_id: order.id,
      order_no: order.order_no,
    })
}
