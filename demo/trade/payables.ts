import type { Money } from '@/api/records/common'
import { book } from '../accounts'
import { findItem, nextId, findOwnItem } from '../lists'
import { refuse } from '../reply'
import type { PayableName } from '../seed/blank'
import { giftCardKinds, newGiftCard } from '../seed/giftCards'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { offeredCoupon, receiveCoupon } from './coupons'
import { earnDraw } from './draws'
import { checkPurchase } from './giftCards'
import { dueOf, orderPaid } from './paid'
import { rechargePaid } from './recharge'
import { applicationOf, isSettled, openShop } from './settlement'
import { checkTeam } from './teams'

/** Something that a member can pay for, with an id of its own. */
interface Payable {
  subject: string
  /** Several can be paid with one payment: the orders into which a purchase was split. */
  together?: true
  /** The amount to pay; undefined if it is paid or closed. */
  due: (state: State, member: Member, id: number) => Money | undefined
  /** What happens once it is paid. */
  paid: (state: State, member: Member, id: number) => void
}

const order: Payable = {
  subject: '购物消费',
  together: true,
  due(state, member, id) {
    const order = findOwnItem(state.orders, member, id, '订单不存在')
    if (order.status === '0') checkTeam(state, member, order)
    return dueOf(order)
  },
  paid: (state, member, id) => orderPaid(state, findOwnItem(state.orders, member, id)),
}

const recharge: Payable = {
  subject: '余额充值',
  due(state, member, id) {
    const { is_paid, price } = findOwnItem(state.recharges, member, id, '充值记录不存在')
    return is_paid ? undefined : price
  },
  paid(state, member, id) {
    const entry = findOwnItem(state.recharges, member, id)
    entry.is_paid = true
    entry.draw = earnDraw(member, 'recharge', entry.price)
    rechargePaid(state, member, Number(entry.price))
  },
}

const giftCard: Payable = {
  subject: '购买礼品卡',
  due(state, member, id) {
    const { card_id, pay_price, kind_id, denomination, total } = findOwnItem(
      state.giftCardOrders,
      member,
      id,
      '订单不存在',
    )
    if (card_id) return undefined
    // Stock and limits may have changed since the order was placed.
    const kind = findItem(giftCardKinds, String(kind_id))
    const option = kind.options.find((offered) => offered.denomination === denomination)
    if (option) checkPurchase(state, member, kind, option, total)
    return pay_price
  },
  paid(state, member, id) {
    const entry = findOwnItem(state.giftCardOrders, member, id)
    const kind = findItem(giftCardKinds, String(entry.kind_id))
    for (let count = 0; count < entry.total; count++)
      state.giftCards.unshift(
        newGiftCard(nextId(state.giftCards), member.id, kind, entry.denomination, {
          order_id: id,
          ...(entry.image && { image: entry.image }),
        }),
      )
    entry.card_id = state.giftCards[0].id
  },
}

/** Some coupons cost points in addition to money. */
const coupon: Payable = {
  subject: '购买优惠券',
  due(state, member, id) {
    const { coupon_id, is_paid } = findOwnItem(state.couponOrders, member, id, '订单不存在')
    if (is_paid) return undefined
    const { balance, credit } = offeredCoupon(state, member, String(coupon_id))
    if (Number(member.credit) < Number(credit)) throw refuse(211272, '积分不足')
    return balance
  },
  paid(state, member, id) {
    const order = findOwnItem(state.couponOrders, member, id)
    const bought = offeredCoupon(state, member, String(order.coupon_id))
    order.is_paid = true
    const credit = Number(bought.credit)
    if (credit) book(state, member, 'credit', -credit, { status: 14, status_text: '兑换优惠券' })
    receiveCoupon(state, member, bought)
  },
}

/** The fee for opening a merchant's shop. */
const settlement: Payable = {
  subject: '商家入驻',
  due(state, member, id) {
    const settlement = applicationOf(state, member, id)
    return isSettled(settlement) ? undefined : settlement.price
  },
  paid(state, member, id) {
    const merchant = findOwnItem(state.settlements, member, id)
    openShop(state, merchant, merchant.price)
  },
}

export const payables: Record<PayableName, Payable> = { order, recharge, giftCard, coupon, settlement }
