import type { DateTime, Flag, Id, Money, Numeric } from './common'

export interface CouponRecord {
  id: Id
  coupon_name: string
  /** The name in the list of the member's own coupons. */
  title?: string
  content: string
  /** "1" an amount off, "2" a discount: `isDiscount`. */
  coupon_sale_type: '1' | '2'
  /** The amount off, or the discount in tenths of the price. */
  discount_price: Money
  /** The order amount from which the coupon counts. */
  enough: Money
  /** "0" from `start_time` to `end_time`, "1" for `limit_day` days from receipt, of which "0" has no end. */
  time_limit: Flag
  start_time: DateTime
  end_time: DateTime
  limit_day: Numeric
  /** Ready-made, in the member's own list. */
  time_content?: string
  /** Above 0: a merchant's coupon. */
  sub_shop_id: Id
  sub_shop_name?: string
  /** "0": costs `balance` and `credit`. */
  is_free?: Flag
  balance?: Money
  credit?: Numeric
}

/** A coupon offered with a goods. */
export type OfferedCoupon = CouponRecord & { is_has: Numeric }

/** A coupon of a merchant's shop; `receive` while the shopper can still get it. */
export type MerchantCoupon = CouponRecord & { receive?: boolean }

/** Of a coupon that somebody holds: 1 not used yet, 2 used, 3 expired. */
export type CouponStatus = 1 | 2 | 3
