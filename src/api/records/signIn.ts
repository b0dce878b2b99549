import type { Flag, Id, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'

export type RewardGift =
  | { type: 'credit'; info: string }
  | { type: 'coupon'; info: Pick<CouponRecord, 'discount_price' | 'coupon_sale_type'>; status: Flag }

/** The reward for signing in on several days in a row. */
export interface ContinuousReward {
  id: Id
  day: Numeric
  /** How many days are still missing. */
  several_days: Numeric
  is_receive_award: boolean
  /** "1": claimed. */
  status: Flag
  reward_list: RewardGift[]
}

export interface SignInDetail {
  activity: {
    id: Id
    start_time?: string
    end_time?: string
    ext_field?: {
      page_setup?: {
        link_name: string
        activity_link: Flag
        activity_title: string
        content: string
        link_url: string
      }
      day_reward?: Money
      /** "0": missed days can't be signed later. */
      supplementary?: { status: Flag }
      /** HTML. */
      rule_description?: { rule: string }
    }
  }
  /** The next reward is a gift pack. */
  continuity_status: boolean
  is_sign: boolean
  integral: Numeric
  is_remind: Flag
  notice_status: boolean
}
