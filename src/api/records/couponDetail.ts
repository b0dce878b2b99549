import type { Code, Id, Numeric } from './common'
import type { CouponRecord } from './coupon'
import type { CreditGoodsRecord } from './creditGoods'
import type { GoodsRecord } from './goods'

/** What the page of a coupon shows below its card. */
export interface CouponTerms extends CouponRecord {
  /** The levels and groups of members who may receive it; "0" or missing: everybody. */
  limit_member?: string[] | '0'
  /** "0": no limit to what one member receives. */
  get_max_type: Code
  get_max: Numeric
  default_description: string
  /** Rich text, when `default_description` is "2". */
  description: string
  credit_shop?: CreditGoodsRecord & {
    perm: { buy: boolean }
    /** 0 no limit, 1 `goods_limit_num` each, else as many in `goods_limit_day` days. */
    goods_limit_type: Numeric
    goods_limit_num: Numeric
    goods_limit_day: Numeric
    /** 1 only those named, 2 all but those named. */
    member_level_limit_type: Numeric
    member_level_name?: string[]
    member_group_limit_type: Numeric
    member_group_name: string[]
  }
}

/**
 * The products that a coupon is valid for: "0" all, "1" those listed, "2" all but those listed, "3" those in the
 * categories.
 */
export type CouponScope =
  | { goods_limit: '0' | '1' | '2'; goods?: GoodsRecord[] }
  | { goods_limit: '3'; goods?: { id: Id; name: string }[] }

export type CouponDetail = CouponTerms & CouponScope
