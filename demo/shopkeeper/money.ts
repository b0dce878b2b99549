import { book } from '../accounts'
import { named } from '../lists'
import { close, setStatus } from '../replies/order'
import type { Order } from '../seed/orders'
import type { Refund } from '../seed/refunds'
import type { State } from '../state'

const repay = (state: State, { id, member_id, order_no }: Order, amount: string) => {
  if (!Number(amount)) return
  const member = named(state.members, String(member_id))
  book(state, member, 'balance', Number(amount), { status: 15, status_text: '订单退款', order_id: id, order_no })
}

/** Takes an order back: what was paid returns with the coupon and the points. */
export const closeOrder = (state: State, order: Order, reason: string) => {
  const isPaid = order.status !== '0'
  close({ state, member: named(state.members, String(order.member_id)) }, order, reason)
  if (isPaid) repay(state, order, order.pay_price)
}

/** Ends a refund or a return with the money that was asked for. */
export const completeRefund = (state: State, refund: Refund) => {
  const order = named(state.orders, String(refund.order_id))
  refund.status = 10
  repay(state, order, refund.price)
  const lines = order.orderGoods.filter(({ id }) => !refund.order_goods_id || id === refund.order_goods_id)
  for (const line of lines) line.refund_status = '10'
  if (order.orderGoods.some(({ refund_status }) => refund_status !== '10')) return
  order.refund_finish = '1'
  order.refund_reason = '售后完成，订单关闭'
  setStatus(order, '-1')
}
