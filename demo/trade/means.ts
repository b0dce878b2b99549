import type { GiftCardLogEntry } from '@/api/records/giftCard'
import { book } from '../accounts'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { nextId } from '../lists'
import type { Order } from '../seed/orders'
import type { State } from '../state'

/** The member who placed the order. */
export const buyerOf = ({ members }: State, order: Order) => members.find(({ id }) => id === order.member_id)

const paidByCard: GiftCardLogEntry['type'] = 2
const backOnCard: GiftCardLogEntry['type'] = 3

/** Adds cents to a gift card that was used for an order; a negative amount is taken off it. */
export const moveOnCard = (state: State, { id, order_no, spent }: Order, amount: number) => {
  const card = state.giftCards.find((held) => held.id === spent?.card_id)
  if (!card || !amount) return
  card.surplus_money = yuan(cents(card.surplus_money) + amount)
  state.giftCardLog.unshift({
    id: nextId(state.giftCardLog),
    member_id: card.member_id,
    type: amount < 0 ? paidByCard : backOnCard,
    money: yuan(Math.abs(amount)),
    create_time: fromNow(),
    card_title: card.card_title,
    card_no: card.card_no,
    order_no: order_no || String(id),
  })
}

/** Spends the coupon, points, balance and gift card that the buyer uses to lower the price. */
export const spendMeans = (state: State, order: Order) => {
  const { spent, id: order_id, order_no } = order
  const buyer = buyerOf(state, order)
  if (!spent || !buyer) return
  const coupon = state.heldCoupons.find(({ id }) => id === spent.coupon_id)
  if (coupon) coupon.is_used = true
  const about = { order_id, order_no }
  const credit =
    order.activity_type === '5' ? { status: 14, status_text: '积分商城兑换' } : { status: 21, status_text: '积分抵扣' }
  if (spent.credit) book(state, buyer, 'credit', -spent.credit, { ...credit, ...about })
  if (spent.balance)
    book(state, buyer, 'balance', -spent.balance / 100, { status: 14, status_text: '余额抵扣', ...about })
  moveOnCard(state, order, -spent.card)
}

export const returnCoupon = ({ heldCoupons }: State, { spent }: Order) => {
  const coupon = heldCoupons.find(({ id }) => id === spent?.coupon_id)
  if (coupon) coupon.is_used = false
}

/** Gives back the coupon, points, balance and gift card of an order that is closed unpaid. */
export const returnMeans = (state: State, order: Order) => {
  const { spent, id: order_id, order_no } = order
  const buyer = buyerOf(state, order)
  if (!spent || !buyer) return
  returnCoupon(state, order)
  const reason = { status: 23, status_text: '订单取消返还', order_id, order_no }
  if (spent.credit) book(state, buyer, 'credit', spent.credit, reason)
  if (spent.balance) book(state, buyer, 'balance', spent.balance / 100, { ...reason, status: 15 })
  moveOnCard(state, order, spent.card)
  order.spent = undefined
}
