import type { DateTime, Flag, Id, MediaPath, Money, Numeric, Switch } from './common'
import type { CreditGoodsRecord } from './creditGoods'

export interface CouponRecord {
  id: Id
  coupon_name: string
  /** The name in the list of the member's own coupons. */
  title?: string
  content: string
  /** "1" an amount off, "2" a discount. */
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
export type OfferedCoupon = CouponRecord & { is_has: Switch }

/** A coupon of a merchant's shop; `receive` while the shopper can still get it. */
export type MerchantCoupon = CouponRecord & { receive?: boolean }

export interface CouponDetail extends CouponRecord {
  /** "0" all goods, "1" those listed, "2" all but those listed, "3" the categories listed. */
  goods_limit: '0' | '1' | '2' | '3'
  goods: { id: Id; title?: string; thumb?: MediaPath; name?: string }[]
  /** The levels and groups that may receive it; "0" for everybody. */
  limit_member: string[] | '0'
  /** "0": no limit to what one member receives. */
  get_max_type: string
  get_max: Numeric
  default_description: string
  /** Rich text, when `default_description` is "2". */
  description: string
  credit_shop?: CreditGoodsRecord & {
    perm: { buy: unknown }
    /** 0 no limit, 1 `goods_limit_num` each, else as many in `goods_limit_day` days. */
    goods_limit_type: Numeric
    goods_limit_num: Numeric
    goods_limit_day: Numeric
    /** 1 only those named, 2 all but those named. */
    member_level_limit_type: Numeric
    member_level_name: string[]
    member_group_limit_type: Numeric
    member_group_name: string[]
  }
}
