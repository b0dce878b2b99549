import type { GoodsComment } from '@/api/records/comment'
import type { DateTime, Money } from '@/api/records/common'
import type { PrizeRecord } from '@/api/records/draw'
import type { MerchantRewardWithdraw } from '@/api/records/merchantReward'
import type { PayType } from '@/api/records/payment'
import type { SettledMerchant } from '@/api/records/settlement'

/** One time that something was handed over, or a service was used. */
export interface Verification {
  id: number
  order_id: number
  /** Uses of a counting card; else 1. */
  times: number
  create_time: string
  /** The member who works at the counter; nobody when the buyer has confirmed it himself. */
  verifier_id?: number
}

export type PayableName = 'order' | 'recharge' | 'giftCard' | 'coupon' | 'settlement'

export interface Payment {
  id: number
  member_id: number
  name: PayableName
  /** What is paid for: one, or the orders of several merchants. */
  ids: number[]
  pay_type: PayType
  price: Money
  /** When the money came. */
  made?: DateTime
}

interface Recharge {
  id: number
  member_id: number
  price: string
  is_paid: boolean
  /** It has earned a draw, of which the member may have been told. */
  draw?: 'earned' | 'told'
}

/** A coupon that somebody means to pay for. */
interface CouponPurchase {
  id: number
  member_id: number
  coupon_id: number
  is_paid: boolean
}

export interface GiftCardPurchase {
  id: number
  member_id: number
  kind_id: number
  denomination: string
  /** The face that the buyer chose. */
  image?: string
  total: number
  pay_price: string
  create_time: string
  /** The first of the cards, once they were handed over. */
  card_id?: number
}

export type Prize = PrizeRecord & { id: number; member_id: number }

/** A member's way to a shop of his own. */
interface Settlement extends SettledMerchant {
  id: number
  member_id: number
  name: string
  industry_id: number
  mobile: string
  /** Of the plan that he means to pay. */
  price?: string
  plan_id?: number
  /** Who invited him, and what that brought once the shop was open. */
  inviter_id?: number
  opened?: { time: string; reward: string }
  logo?: string
  helpers: { member_id: number; avatar: string; nickname: string; create_time: string }[]
}

interface FormAnswer {
  member_id: number
  form_id: string
  content: string
  /** Asked for by a goods that is about to be ordered. */
  goods_id?: number
}

/** What only shoppers fill. */
export const blank = () => ({
  comments: [] as (GoodsComment & { goods_id: number })[],
  payments: [] as Payment[],
  recharges: [] as Recharge[],
  couponOrders: [] as CouponPurchase[],
  giftCardOrders: [] as GiftCardPurchase[],
  settlements: [] as Settlement[],
  merchantWithdrawals: [] as (MerchantRewardWithdraw & { member_id: number })[],
  verifications: [] as Verification[],
  formAnswers: [] as FormAnswer[],
})
