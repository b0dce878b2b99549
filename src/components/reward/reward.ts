import type { Numeric } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import type { RewardRecord } from '@/api/records/reward'

interface RewardRow {
  title: string
  number: Numeric
}

/** What a reward pop-up shows. A row without a number is left out. */
export interface RewardPopupData {
  /** "0" tickets that come out of a slot, "1" a card with its own title. */
  popup_type: string
  couponList: CouponRecord[]
  credit: RewardRow
  balance: RewardRow
  red_package?: Partial<RewardRow>
}

export const readReward = (
  { popup_type, coupon_info, credit, balance }: RewardRecord,
  titles: { credit: string; balance: string },
): RewardPopupData => ({
  popup_type: String(popup_type),
  couponList: coupon_info ?? [],
  credit: { title: titles.credit, number: Number(credit) || '' },
  balance: { title: titles.balance, number: Number(balance) || '' },
})
