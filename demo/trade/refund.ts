import type { OrderGoodsRecord } from '@/api/records/order'
import type { RefundOffer } from '@/api/records/refund'
import { book } from '../accounts'
import { fromNow } from '../clock'
import { refuse } from '../reply'
import type { Order } from '../seed/orders'
import type { Refund } from '../seed/refunds'
import type { State } from '../state'
import { cents, yuan } from './cents'
import { close } from './cancellation'
import { buyerOf, moveOnCard, returnCoupon } from './means'
import { payTypeOf } from './payment'
import { bookCommission, complete, setStatus } from './shipping'
import { returnStock } from './stock'

export const exchange = 3

const isOver = ({ refund_status }: OrderGoodsRecord) => refund_status === '10' || refund_status === '11'

export const linesOf = ({ orderGoods }: Order, lineId: number) =>
  orderGoods.filter(({ id }) => !lineId || Number(id) === lineId)

/** The line's part of a sum, so that the parts of all lines make the sum. */
const partOf = ({ orderGoods }: Order, wanted: OrderGoodsRecord, sum: number) => {
  const weights = orderGoods.map(({ price, credit }) => cents(price) + Number(credit))
  const whole = weights.reduce((total, weight) => total + weight, 0) || 1
  const place = orderGoods.indexOf(wanted)
  const upTo = (end: number) => weights.slice(0, end).reduce((total, weight) => total + weight, 0)
  return Math.round((sum * upTo(place + 1)) / whole) - Math.round((sum * upTo(place)) / whole)
}

const paidOf = ({ pay_price, presell_data, spent }: Order) =>
  cents(pay_price) +
  (Number(presell_data?.type) === 0 ? cents(presell_data?.front_price) : 0) +
  (spent?.balance ?? 0) +
  (spent?.card ?? 0)

/** What can be given back for the lines. The freight only comes back with a whole order that nobody has sent. */
const refundable = (order: Order, lineId: number) => {
  const lines = linesOf(order, lineId).filter((line) => !isOver(line))
  const freight = cents(order.dispatch_price)
  const isWhole = lines.length === order.orderGoods.length && order.status === '10'
  const sum = (total: number) => lines.reduce((parts, line) => parts + partOf(order, line, total), 0)
  return {
    price: sum(paidOf(order) - freight) + (isWhole ? freight : 0),
    credit: sum(order.spent?.credit ?? 0),
    freight: isWhole ? freight : 0,
  }
}

/** Where the money goes back: to the balance and the gift card that were spent, then on the road on which the rest came. */
const roadsOf = ({ spent, returned }: Order, price: number) => {
  const balance = Math.min(price, (spent?.balance ?? 0) - (returned?.balance ?? 0))
  const card = Math.min(price - balance, (spent?.card ?? 0) - (returned?.card ?? 0))
  return { balance, card, money: price - balance - card }
}

export const offerOf = (order: Order, lineId: number): RefundOffer['refund_price'] => {
  const { price, credit, freight } = refundable(order, lineId)
  const { balance, card } = roadsOf(order, price)
  return {
    price: yuan(price),
    is_can_edit: 1,
    credit: credit || undefined,
    balance_deduct: balance ? yuan(balance) : undefined,
    gift_card_deduct: card ? yuan(card) : undefined,
    dispatch_price: yuan(freight),
  }
}

/** Refuses what nobody paid for. */
export const checkRefund = (order: Order, lineId: number, price: string) => {
  if (['0', '-1'].includes(order.status) || !linesOf(order, lineId).some((line) => !isOver(line)))
    throw refuse(222002, '当前订单不支持售后')
  const asked = cents(price)
  if (!(asked >= 0)) throw refuse(222003, '请输入正确的退款金额')
  if (asked > refundable(order, lineId).price)
    throw refuse(222004, `最多可退${yuan(refundable(order, lineId).price)}元`)
}

export const orderOfRefund = ({ orders }: State, { order_id }: Refund) => {
  const order = orders.find(({ id }) => id === order_id)
  if (!order) throw refuse(222001, '订单不存在')
  return order
}

/** Gives cents and points back on the roads on which they came. */
const payBack = (state: State, order: Order, price: number, credit: number) => {
  const { balance, card, money } = roadsOf(order, price)
  const buyer = buyerOf(state, order)
  const about = { order_id: order.id, order_no: order.order_no }
  const toBalance = balance + (payTypeOf(state, order.id) === 'balance' ? money : 0)
  const unearned = Math.min(order.earned_credit ?? 0, Math.floor(money / 100))
  if (buyer) {
    if (order.status === '30') bookCommission(state, buyer, -money)
    if (toBalance) book(state, buyer, 'balance', toBalance / 100, { status: 15, status_text: '订单退款', ...about })
    if (credit) book(state, buyer, 'credit', credit, { status: 23, status_text: '订单退款返还', ...about })
    if (unearned) book(state, buyer, 'credit', -unearned, { status: 21, status_text: '退款扣回赠送积分', ...about })
  }
  order.earned_credit = (order.earned_credit ?? 0) - unearned
  moveOnCard(state, order, card)
  order.returned = {
    balance: (order.returned?.balance ?? 0) + balance,
    card: (order.returned?.card ?? 0) + card,
  }
}

/** Closes an order that was not sent; whoever has paid gets everything back, his coupon as well. */
export const takeBack = (state: State, order: Order, reason: string) => {
  const hasDeposit = order.status === '0' && Number(order.presell_data?.status) === 1
  if (hasDeposit) payBack(state, order, cents(order.presell_data?.front_price), 0)
  if (order.status !== '0') {
    const { price, credit } = refundable(order, 0)
    payBack(state, order, price, credit)
    returnCoupon(state, order)
    order.spent = undefined
  }
  close(state, order, reason)
}

/** Ends after-sales with what was asked for: new goods, or money, points and stock back. */
export const completeRefund = (state: State, refund: Refund) => {
  if (refund.status < 0 || refund.status >= 10) throw refuse(222005, '售后已结束')
  const order = orderOfRefund(state, refund)
  const lines = linesOf(order, refund.order_goods_id).filter((line) => !isOver(line))
  refund.status = 10
  if (refund.refund_type === exchange) {
    if (order.status === '20' && !refund.order_goods_id) complete(state, order)
    return
  }

  payBack(state, order, cents(refund.price), Number(refund.credit))
  returnStock(state, order, lines)

  for (const line of lines) line.refund_status = '10'
  if (!order.orderGoods.every(isOver)) return
  order.refund_finish = '1'
  if (order.status === '30') return
  order.refund_reason = '售后完成，订单关闭'
  setStatus(order, '-1')
}

/** Money alone comes back at once; goods are waited for. */
export const approveRefund = (state: State, refund: Refund) => {
  if (refund.status !== 0) throw refuse(222006, '售后申请已处理')
  if (refund.refund_type === 1) return completeRefund(state, refund)
  Object.assign(refund, { status: 1, queue_id: refund.order_id, timeout_cancel: fromNow({ days: 7 }) })
}

export const rejectRefund = (refund: Refund, reject_reason: string) => {
  if (refund.status !== 0) throw refuse(222006, '售后申请已处理')
  Object.assign(refund, { status: -1, reject_reason })
}
