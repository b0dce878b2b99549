import type { Numeric } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import type { RewardRecord } from '@/api/records/reward'
import { isDiscount } from '@/common/discount'

interface RewardRow {
  title: string
  number: Numeric
}

/** The entry of `reward_array` that stands for a red packet. */
export const redPacketReward = '4'

/** Rewards below one whole point or yuan are not worth a ticket. */
export const isWorthy = (number: unknown) => Math.trunc(Number(number) || 0) !== 0

/** What a reward pop-up shows. A row without a number is left out. */
export interface RewardPopupData {
  /** "0" tickets that come out of a slot, "1" a card with its own title. */
  popup_type: string
  couponList: CouponRecord[]
  credit: RewardRow
  balance: RewardRow
  red_package?: Partial<RewardRow>
}

/** Reads a reward for the pop-up. Without a title for red packets it has none. */
export const readReward = (
  { popup_type, coupon_info, credit, balance, red_package, reward_array }: Partial<RewardRecord>,
  titles: { credit: string; balance: string; red_package?: string },
): RewardPopupData => ({
  popup_type: String(popup_type),
  couponList: coupon_info ?? [],
  credit: { title: titles.credit, number: Number(credit) || '' },
  balance: { title: titles.balance, number: Number(balance) || '' },
  ...(titles.red_package &&
    reward_array?.includes(redPacketReward) &&
    Number(red_package?.money) && { red_package: { title: titles.red_package, number: red_package?.money } }),
})

/** A reward as it is drawn. `before` and `after` stand beside the amount. */
export interface Ticket {
  before?: string
  amount: number
  after?: string
  title: string
  content?: string
}

export const couponTicket = (
  coupon: Pick<CouponRecord, 'coupon_sale_type' | 'discount_price' | 'coupon_name' | 'content'>,
): Ticket => ({
  ...(isDiscount(coupon) ? { after: '折' } : { before: '¥' }),
  amount: Number(coupon.discount_price),
  title: coupon.coupon_name,
  content: coupon.content,
})
