import type { Code, Flag, Id, JsonText, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'

/** The reward for an order, or for becoming a member. */
export interface RewardRecord {
  /** The layout of the pop-up. */
  popup_type: Flag
  coupon_info: CouponRecord[]
  credit?: Numeric
  balance?: Money
  red_package?: { money: Money }
  /** The kinds of reward; "4" is a red packet. */
  reward_array: Code[]
  log_id: Id
}

export type ShoppingRewardReply = Omit<RewardRecord, 'red_package'> & {
  red_package?: JsonText
  /** Given when the order is paid ("0") or completed ("1"). */
  send_type: Flag
}

export interface RechargeAward {
  /** The least recharge that earns it. */
  money: Money
  /** "1" coupons, "2" points, "3" balance. */
  reward: Code[]
  coupon_info?: Pick<CouponRecord, 'coupon_sale_type' | 'discount_price' | 'coupon_name' | 'content'>[]
  credit?: Numeric
  balance?: Money
}

/** The rewards for recharges. */
export interface RechargeReward {
  /** "0": several recharges are added up. */
  type: Flag
  rules: { award: RechargeAward[] }
}
