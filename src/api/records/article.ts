import type { ActivityName } from './activity'
import type { DateTime, Flag, Id, JsonText, MediaPath, Numeric } from './common'
import type { CouponRecord } from './coupon'
import type { GoodsRecord } from './goods'

export type ArticleGoods = GoodsRecord & {
  has_activity: Numeric
  activity_type?: ActivityName
  has_preheat_activity: Numeric
}

export interface ArticleRecord {
  id: Id
  title: string
  digest: string
  cover: MediaPath
  is_top: Flag
  /** Whether the number in the next field is shown; the same for the likes below. */
  read_number_status: Flag
  read_number: Numeric
  thumps_up_status: Flag
  thumps_up_number: Numeric
  /** 1: the member likes the article. */
  member_thump_up_status: Numeric
  goods: ArticleGoods[]
}

export type ArticleCoupon = CouponRecord & {
  coupon_id: Id
  /** "1": hidden from this member. */
  coupon_member_status: Flag
  /** "1": the member has it already. */
  receive_status: Flag
}

/** One part of an article. `id` is that of a product, or the `coupon_id` of a coupon. */
export type ArticleContentBlock = { type: 'text'; value: string } | { type: 'goods' | 'coupon'; id: Id }

export interface ArticleDetail extends ArticleRecord {
  author: string
  create_time: DateTime
  /** A JSON list of `ArticleContentBlock`. */
  content: JsonText
  coupons: ArticleCoupon[]
  /** If missing, the article can't be shared. */
  share_number?: Numeric
  poster_url: string
}
