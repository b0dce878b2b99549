import type { DateTime, Flag, Id, Money, Numeric } from './common'

export interface CouponRecord {
  id: Id
  coupon_name: string
  /** The name in the list of the member's own coupons. */
  title?: string
  content: string
  /** "1" an amount off, "2" a percentage off: `isDiscount`. */
  coupon_sale_type: '1' | '2'
  /** The amount off, or the discount in tenths of the price. */
  discount_price: Money
  /** The least order amount for which the coupon is valid. */
  enough: Money
  /**
   * "0": valid from `start_time` to `end_time`; "1": for `limit_day` days after it was received, or without end if that
   * is "0".
   */
  time_limit: Flag
  start_time: DateTime
  end_time: DateTime
  limit_day: Numeric
  /** The finished text, in the list of the member's own coupons. */
  time_content?: string
  /** Above 0: a merchant's coupon. */
  sub_shop_id: Id
  sub_shop_name?: string
  /** "0": costs `balance` and `credit`. */
  is_free?: Flag
  balance?: Money
  credit?: Numeric
}

/** A coupon offered on the page of a product. */
export type OfferedCoupon = CouponRecord & { is_has: Numeric }

/** A coupon of a merchant's shop; `receive` tells whether the shopper can still get it. */
export type MerchantCoupon = CouponRecord & { receive?: boolean }

/** The status of a coupon that a member has received: 1 not used yet, 2 used, 3 expired. */
export type CouponStatus = 1 | 2 | 3
