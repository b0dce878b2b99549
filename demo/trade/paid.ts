import { fromNow } from '../clock'
import { refuse } from '../reply'
import type { Order } from '../seed/orders'
import type { Team } from '../seed/teams'
import { deliverWithoutParcel } from '../services'
import type { State } from '../state'
import { isComplete } from '../views/teams'
import { receiveCoupon } from './coupons'
import { admitBuyer } from './distributors'
import { earnDraw, earnsDraw } from './draws'
import { buyerOf } from './means'
import { setStatus } from './shipping'
import { enterTeam } from './teams'

const receiveExchanged = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  for (const { item_id, total } of order.taken ?? []) {
    const coupon = state.coupons.find(
      ({ id }) => id === state.creditGoods.find((item) => item.id === item_id)?.coupon_id,
    )
    if (coupon && buyer) for (let piece = 0; piece < total; piece++) receiveCoupon(state, buyer, coupon)
  }
}

export const isDepositDue = ({ presell_data }: Order) =>
  Number(presell_data?.type) === 0 && Number(presell_data?.status) === 0

/**
 * What has to be paid now: the deposit, the rest or the whole price; undefined if nothing. Refuses payments outside of
 * the time for the deposit or for the rest.
 */
export const dueOf = (order: Order) => {
  if (order.status !== '0') return undefined
  const restOpens = order.rules[0]?.presell?.pay_final_start_time ?? ''
  if (isDepositDue(order)) {
    if (restOpens <= fromNow()) throw refuse(230301, '定金支付已截止')
    return order.presell_data?.front_price
  }
  if (Number(order.presell_data?.type) === 0 && restOpens > fromNow()) throw refuse(230302, '尾款支付尚未开始')
  return order.pay_price
}

const setPresellStatus = (order: Order, status: 1 | 2) => {
  if (order.presell_data) order.presell_data.status = status
  const presell = order.rules[0]?.presell
  if (presell) presell.status = status
}

/**
 * The next status of a paid order: picked up orders wait for the buyer, downloads are completed, all others are sent by
 * the shop.
 */
const proceed = (order: Order) => {
  setStatus(order, order.dispatch_type === '20' ? '20' : order.dispatch_type === '50' ? '30' : '10')
  deliverWithoutParcel(order)
}

/** Lets the orders of a complete team go on. */
export const releaseTeam = ({ orders }: State, { id }: Team) => {
  for (const order of orders) if (order.team_id === id && order.status === '10') proceed(order)
}

/** What follows a payment. An order in a team waits until the team is complete. */
export const orderPaid = (state: State, order: Order) => {
  if (isDepositDue(order)) {
    setPresellStatus(order, 1)
    order.auto_close_time = order.rules[0]?.presell?.end_time ?? order.auto_close_time
    return
  }
  setPresellStatus(order, 2)
  order.pay_time = fromNow()
  const buyer = buyerOf(state, order)
  if (buyer)
    order.draw = earnDraw(
      buyer,
      'order',
      order.pay_price,
      order.activity_type !== '5' && order.orderGoods.some(({ goods_id }) => earnsDraw(Number(goods_id))),
    )
  receiveExchanged(state, order)
  setStatus(order, '10')
  if (buyer) admitBuyer(state, buyer)
  const team = enterTeam(state, order)
  if (!team) proceed(order)
  else if (isComplete(team)) releaseTeam(state, team)
}
