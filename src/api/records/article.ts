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
  /** Whether the figure beside it is shown. */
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

/** One part of an article; `id` names a goods, or a coupon by its `coupon_id`. */
export type ArticleContentBlock = { type: 'text'; value: string } | { type: 'goods' | 'coupon'; id: Id }

export interface ArticleDetail extends ArticleRecord {
  author: string
  create_time: DateTime
  /** The list of `ArticleContentBlock`s. */
  content: JsonText
  coupons: ArticleCoupon[]
  /** Absent: the article can't be shared. */
  share_number?: Numeric
  poster_url: string
}
