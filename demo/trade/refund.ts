import type { RefundOffer, RefundType } from '@/api/records/refund'
import { book } from '../accounts'
import { amountOf } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { remove } from '../lists'
import { refuse } from '../reply'
import type { Order, PaidLine } from '../seed/orders'
import type { Refund } from '../seed/refunds'
import type { State } from '../state'
import { teamOf } from '../views/orders'
import { isComplete } from '../views/teams'
import { divided, total } from './bill'
import { closeOrder } from './cancellation'
import { loseDraw } from './draws'
import { isRefunded, paidLines, paidPriceOf, keptLines } from './lines'
import { buyerOf, moveOnCard, returnCoupon } from './means'
import { payTypeOf } from './payment'
import { loseRewards } from './rewards'
import { complete, setStatus } from './shipping'
import { returnStock } from './stock'

export const exchange = 3

export const linesOf = ({ orderGoods }: Order, lineId: number) =>
  orderGoods.filter(({ id }) => !lineId || Number(id) === lineId)

/** What is left of the price of a line after refunds. */
const unrefundedOf = ({ money, returned = 0 }: PaidLine) => money - returned

/** What can be refunded for the lines. The freight is refunded with the last line of an order that was not sent. */
const refundable = (order: Order, lineId: number) => {
  const lines = linesOf(order, lineId).filter((line) => !isRefunded(line))
  const freight = cents(order.dispatch_price)
  const isWhole = lines.length === keptLines(order).length && order.status === '10'
  const paid = lines.map((line) => paidLines(order)[order.orderGoods.indexOf(line)])
  return {
    price: total(paid.map(unrefundedOf)) + (isWhole ? freight : 0),
    credit: total(paid.map(({ credit }) => credit)),
    freight: isWhole ? freight : 0,
  }
}

/**
 * Divides a refund by the way in which the order was paid: first what came from the balance, then from a gift card,
 * then the rest.
 */
const splitRefund = (state: State, order: Order, price: number) => {
  const { spent, returned } = order
  const balance = Math.min(price, (spent?.balance ?? 0) - (returned?.balance ?? 0))
  const fromBalance = payTypeOf(state, order.id) === 'balance' ? paidPriceOf(order) - (returned?.money ?? 0) : 0
  const card = Math.min(Math.max(0, price - balance - fromBalance), (spent?.card ?? 0) - (returned?.card ?? 0))
  return { balance, card, money: price - balance - card }
}

export const offerOf = (state: State, order: Order, lineId: number): RefundOffer['refund_price'] => {
  const { price, credit, freight } = refundable(order, lineId)
  const { balance, card } = splitRefund(state, order, price)
  return {
    price: yuan(price),
    is_can_edit: 1,
    credit: credit || undefined,
    balance_deduct: balance ? yuan(balance) : undefined,
    gift_card_deduct: card ? yuan(card) : undefined,
    dispatch_price: yuan(freight),
  }
}

const kinds = { refund: 1, return: 2, exchange: 3 } as const satisfies Record<string, RefundType>

/** The kinds of after-sales that are possible. Goods can only be returned or exchanged once they were sent. */
export const kindsOf = (order: Order, lineId: number): (keyof typeof kinds)[] =>
  linesOf(order, lineId).every(({ status, type }) => type === '0' && ['20', '30'].includes(status))
    ? ['refund', 'return', 'exchange']
    : ['refund']

/** The reasons for which an order, or one of its lines, can't be refunded. */
const refusalsOf = (state: State, order: Order, lineId: number): [applies: boolean, text: string][] => {
  const team = teamOf(state, order)
  const lines = linesOf(order, lineId)
  return [
    [['0', '-1'].includes(order.status) || lines.every(isRefunded), '当前订单不支持售后'],
    [Boolean(team && !isComplete(team)), '拼团中的订单不支持售后'],
    [Boolean(team?.free_send_time), '免单订单不支持售后'],
    [order.status === '20' && order.dispatch_type === '30', '商品正在配送，暂不支持售后'],
    [Boolean(order.verify_counting), '请联系商家申请售后'],
    [lines.some(({ ext_field }) => ext_field?.is_credit_shop_coupon), '优惠券兑换后不支持退还'],
  ]
}

export const isPending = ({ status }: Refund) => status >= 0 && status < 10

/** Refuses a case for an order that can't be refunded, or whose lines already belong to another open case. */
export const checkRefund = (state: State, order: Order, lineId: number) => {
  const refusal = refusalsOf(state, order, lineId).find(([applies]) => applies)
  if (refusal) throw refuse(222002, refusal[1])
  const overlaps = state.refunds.some(
    (refund) =>
      refund.order_id === order.id &&
      isPending(refund) &&
      refund.order_goods_id !== lineId &&
      !(refund.order_goods_id && lineId),
  )
  if (overlaps) throw refuse(222007, '该订单已有商品在售后中')
}

/** The checked request of the buyer: what kind of case, and how much money. */
export const requestOf = (order: Order, lineId: number, type: string | undefined, price: string | undefined) => {
  const kind = kindsOf(order, lineId).find((name) => String(kinds[name]) === type)
  if (!kind) throw refuse(222003, '当前商品不支持该售后类型')
  const offer = refundable(order, lineId)
  const asked = kind === 'exchange' ? 0 : price === undefined ? offer.price : amountOf(price, '请输入正确的退款金额')
  if (kind !== 'exchange' && offer.price && !asked) throw refuse(222004, '退款金额不能为0')
  if (asked > offer.price) throw refuse(222004, `最多可退${yuan(offer.price)}元`)
  return { refund_type: kinds[kind], price: yuan(asked), credit: kind === 'exchange' ? 0 : offer.credit }
}

const orderOfRefund = ({ orders }: State, { order_id }: Refund) => {
  const order = orders.find(({ id }) => id === order_id)
  if (!order) throw refuse(222001, '订单不存在')
  return order
}

/** Refunds cents and points to where they came from. */
const payBack = (state: State, order: Order, price: number, credit: number) => {
  const { balance, card, money } = splitRefund(state, order, price)
  const buyer = buyerOf(state, order)
  const about = { order_id: order.id, order_no: order.order_no }
  const toBalance = balance + (payTypeOf(state, order.id) === 'balance' ? money : 0)
  // The buyer keeps the points that the rest of the price has earned. The others are taken back, as far as he still has
  // them.
  const kept = Math.floor((cents(order.pay_price) - (order.returned?.money ?? 0) - money) / 100)
  const unearned = Math.min(Math.max(0, (order.earned_credit ?? 0) - kept), Number(buyer?.credit ?? 0))
  if (buyer) {
    if (toBalance) book(state, buyer, 'balance', toBalance / 100, { status: 15, status_text: '订单退款', ...about })
    if (credit) book(state, buyer, 'credit', credit, { status: 23, status_text: '订单退款返还', ...about })
    if (unearned) book(state, buyer, 'credit', -unearned, { status: 21, status_text: '退款扣回赠送积分', ...about })
  }
  order.earned_credit = (order.earned_credit ?? 0) - unearned
  moveOnCard(state, order, card)
  order.returned = {
    balance: (order.returned?.balance ?? 0) + balance,
    card: (order.returned?.card ?? 0) + card,
    money: (order.returned?.money ?? 0) + money,
  }
}

/** Takes back the draw and the rewards that an order has earned, once all of it was refunded. */
const takeRewardsBack = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  if (buyer) loseDraw(buyer, order)
  loseRewards(state, order)
}

/** Closes an order that was not sent. If it was paid, everything is refunded, and the coupon is given back. */
export const closeAndRefund = (state: State, order: Order, reason: string) => {
  const hasDeposit = order.status === '0' && Number(order.presell_data?.status) === 1
  if (hasDeposit) payBack(state, order, cents(order.presell_data?.front_price), 0)
  if (order.status !== '0') {
    const { price, credit } = refundable(order, 0)
    payBack(state, order, price, credit)
    returnCoupon(state, order)
    takeRewardsBack(state, order)
    order.spent = undefined
  }
  for (const refund of state.refunds) if (refund.order_id === order.id && isPending(refund)) refund.status = 11
  closeOrder(state, order, reason)
}

/** Completes a case: the buyer has his new goods, or gets his money and points back. */
export const completeRefund = (state: State, refund: Refund) => {
  if (refund.status < 0 || refund.status >= 10) throw refuse(222005, '售后已结束')
  const order = orderOfRefund(state, refund)
  const lines = linesOf(order, refund.order_goods_id).filter((line) => !isRefunded(line))
  refund.status = 10
  if (refund.refund_type === exchange) {
    if (order.status === '20' && !refund.order_goods_id) complete(state, order)
    return
  }

  const paid = lines.map((line) => paidLines(order)[order.orderGoods.indexOf(line)])
  const kept = paid.map(unrefundedOf)
  const isPart = cents(refund.price) < total(kept)
  const returned = divided(Math.min(cents(refund.price), total(kept)), kept)
  for (const [place, line] of paid.entries())
    Object.assign(line, { returned: (line.returned ?? 0) + returned[place], credit: 0 })
  payBack(state, order, cents(refund.price), Number(refund.credit))
  // With a partial refund before the delivery, the order goes on.
  if (refund.refund_type === 1 && isPart && order.status !== '30') return
  // With a refund without a return, the buyer keeps what he has received, so the stock doesn't change.
  const isKept = refund.refund_type === 1 && kindsOf(order, refund.order_goods_id).includes('return')
  if (!isKept) returnStock(state, order, lines)

  for (const line of lines) line.refund_status = '10'
  const left = keptLines(order)
  if (left.length) {
    // When the lines that were still to be sent are refunded, all others are on their way.
    if (order.status === '11' && left.every(({ status }) => status === '20')) order.status = '20'
    return
  }
  order.refund_finish = '1'
  takeRewardsBack(state, order)
  if (order.status === '30') return
  order.refund_reason = '售后完成，订单关闭'
  setStatus(order, '-1')
}

/** Approves a case: a refund is paid at once, a return or an exchange waits for the goods. */
export const approveRefund = (state: State, refund: Refund) => {
  if (refund.status !== 0) throw refuse(222006, '售后申请已处理')
  if (refund.refund_type === 1) return completeRefund(state, refund)
  Object.assign(refund, { status: 1, queue_id: refund.order_id, timeout_cancel: fromNow({ days: 7 }) })
}

/** Marks an order, and each of its lines, by the after-sales cases that it has now. */
export const markRefunds = ({ refunds }: State, order: Order) => {
  const cases = refunds.filter(({ order_id }) => order_id === order.id)
  order.is_refund = cases.length ? '1' : '0'
  order.refund_type = cases.some(({ order_goods_id }) => !order_goods_id) ? '1' : '0'
  for (const line of order.orderGoods)
    line.is_single_refund = cases.some(({ order_goods_id }) => order_goods_id === Number(line.id)) ? '1' : '0'
}

/** Ends a case without a result: the shopper can open another one. */
export const withdrawRefund = (state: State, refund: Refund) => {
  remove(state.refunds, refund)
  markRefunds(state, orderOfRefund(state, refund))
}

export const rejectRefund = (refund: Refund, reject_reason: string) => {
  if (refund.status !== 0) throw refuse(222006, '售后申请已处理')
  Object.assign(refund, { status: -1, reject_reason })
}
