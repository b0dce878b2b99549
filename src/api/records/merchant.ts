import type { Flag, Id, MediaPath, Numeric } from './common'
import type { GoodsRecord } from './goods'

/** "2": the merchant's own text, link or picture is used, from the field without `_type`. */
type ShareChoice = string

export interface MerchantRecord {
  id: Id
  name: string
  logo: MediaPath
  description: string
  background_image: MediaPath
  wap_url: string
  /** Number of the shop's page template, from 1. */
  template_style: Numeric
  is_self_shop: Numeric
  sub_shop_tag?: { id: Id; name: string }
  /** 20: the shop is certified. */
  verify_status: Numeric
  /** 0: the shop is closed. */
  sub_shop_status: Numeric
  goods_num: Numeric
  sales_count: Numeric
  view_count: Numeric
  groups_show_activity?: Numeric
  groups_activity_id?: Id
  seckill_show_activity?: Numeric
  seckill_activity_id?: Id
  share?: {
    title_type: ShareChoice
    title: string
    logo_type: ShareChoice
    logo: MediaPath
    link_type: ShareChoice
    link: string
    /** "1": the shop's description is used. */
    share_description_type: ShareChoice
    share_description: string
  }
}

export interface ListedMerchant {
  id: Id
  name: string
  logo: MediaPath
  is_self_shop: Flag
  /** "0": the shop has no tag. */
  tag_id: string
  tag_name: string
  goods_num: Numeric
  distance?: Numeric
  /** A few products of the shop. */
  goods: GoodsRecord[]
}

export interface MerchantCategory {
  id: Id
  name: string
  thumb: MediaPath
  is_recommand: Numeric
}

/** The contacts of a merchant; each may be empty. */
export interface MerchantContact {
  mobile: string
  qq: string
  wechat: string
  qrcode: MediaPath
}
