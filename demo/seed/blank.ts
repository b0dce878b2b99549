import type { GoodsComment } from '@/api/records/comment'
import type { PrizeRecord } from '@/api/records/draw'
import type { DateTime, Money } from '@/api/records/common'
import type { PayType } from '@/api/records/payment'
import type { MerchantRewardWithdraw } from '@/api/records/merchantReward'
import type { SettledMerchant } from '@/api/records/settlement'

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
  /** Its draw was told. */
  has_drawn?: boolean
}

export interface GiftCardPurchase {
  id: number
  member_id: number
  kind_id: number
  denomination: string
  total: number
  pay_price: string
  create_time: string
  /** The first of the cards, once they were handed over. */
  card_id?: number
}

type Prize = PrizeRecord & { id: number; member_id: number }

/** A member's way to a shop of his own. */
interface Settlement extends SettledMerchant {
  id: number
  member_id: number
  name: string
  /** Of the chosen plan. */
  price?: string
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
  giftCardOrders: [] as GiftCardPurchase[],
  prizes: [] as Prize[],
  settlements: [] as Settlement[],
  merchantWithdrawals: [] as (MerchantRewardWithdraw & { member_id: number })[],
  formAnswers: [] as FormAnswer[],
  /** The stages of the running contest whose awards distributors have got. */
  sentAwards: [] as { member_id: number; stage: number }[],
})
