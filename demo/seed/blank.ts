import type { GoodsComment } from '@/api/records/comment'
import type { DateTime, Money } from '@/api/records/common'
import type { PrizeRecord } from '@/api/records/draw'
import type { PayType } from '@/api/records/payment'
import type { SettledMerchant } from '@/api/records/settlement'

/** A log entry: an order was picked up, or a service used. */
export interface Verification {
  id: number
  order_id: number
  /** How many uses of a counting card were used up; 1 for all other orders. */
  times: number
  create_time: string
  /** The id of the verifier; missing if the buyer has confirmed it himself. */
  verifier_id?: number
}

export type PayableName = 'order' | 'recharge' | 'giftCard' | 'coupon' | 'settlement'

export interface Payment {
  id: number
  member_id: number
  name: PayableName
  /** The ids of what is paid for: one, or several orders of a split purchase. */
  ids: number[]
  pay_type: PayType
  price: Money
  /** When the payment was made; missing until then. */
  made?: DateTime
}

interface Recharge {
  id: number
  member_id: number
  price: string
  is_paid: boolean
  /** Set if the recharge has earned a draw: "told" once the app has offered it. */
  draw?: 'earned' | 'told'
}

/** An order for a coupon. */
interface CouponPurchase {
  id: number
  member_id: number
  coupon_id: number
  is_paid: boolean
}

export type Prize = PrizeRecord & { id: number; member_id: number }

/** A member's application for a merchant's shop. */
interface Settlement extends SettledMerchant {
  id: number
  member_id: number
  name: string
  industry_id: number
  mobile: string
  /** The fee of the chosen plan. */
  price?: string
  plan_id?: number
  /** The member who invited the merchant, and the reward that he got when the shop opened. */
  inviter_id?: number
  opened?: { time: string; reward: string }
  logo?: string
  helpers: { member_id: number; avatar: string; nickname: string; create_time: string }[]
}

interface FormAnswer {
  member_id: number
  form_id: string
  content: string
  /** Set if the form belongs to a product, whose next order takes the answers. */
  goods_id?: number
}

/** Lists that are empty at first, as only shoppers fill them. */
export const blank = () => ({
  comments: [] as (GoodsComment & { goods_id: number })[],
  payments: [] as Payment[],
  recharges: [] as Recharge[],
  couponOrders: [] as CouponPurchase[],
  settlements: [] as Settlement[],
  verifications: [] as Verification[],
  formAnswers: [] as FormAnswer[],
})
