import type { Flag, Id, MediaPath, Money, Numeric } from './common'
import type { GoodsRecord } from './goods'

/** "2": the merchant's own text, link or picture beside it counts. */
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
  /** 20: certified. */
  verify_status: Numeric
  /** 0: closed. */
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
    /** "1": the shop's description. */
    share_description_type: ShareChoice
    share_description: string
  }
}

export interface ListedMerchant {
  id: Id
  name: string
  logo: MediaPath
  is_self_shop: Flag
  /** "0": no tag. */
  tag_id: string
  tag_name: string
  goods_num: Numeric
  distance?: Numeric
  /** A few goods of the shop. */
  goods: GoodsRecord[]
}

export interface MerchantCategory {
  id: Id
  name: string
  thumb: MediaPath
  is_recommand: Numeric
}

/** How a shop reaches its merchant; each may be empty. */
export interface MerchantContact {
  mobile: string
  qq: string
  wechat: string
  qrcode: MediaPath
}

export interface SettledSettings {
  /** 1: merchants may apply. */
  enable: Numeric
  /** HTML. */
  enter_content: string
  enter_button_text: string
  /** 1 full width, 2 a pill, 3 slightly rounded. */
  enter_button_style: Numeric
  /** 1: an application needs an SMS code. */
  mobile_verify_code: Numeric
  /** `content` is HTML. */
  agreement: { enable: Numeric; title: string; content: string }
  wxapp: { app_id: string }
}

export interface IndustryItem {
  id: Id
  name: string
  list?: { id: Id; name: string }[]
}

/** How far the shopper's own application has come. */
export interface SettledMerchant {
  id: Id
  power_id: Id
  power_plan_id: Id
  /** 0 nothing yet, 1 accepted, 2 friends are helping, 3 settled. */
  step: Numeric
}

export interface SettledPlan {
  id: Id
  name: string
  description: string
  price: Money
  /** "0": friends' help can pay for it. */
  type: string
  group_id: Id
  /** "0": friends can't be asked. */
  can_invite: Flag
  /** The running help. */
  power?: { id: Id } | ''
  extend_field: {
    /** 0 a preset card style, else a picture. */
    background_type: Numeric
    background_content: string
    show_corner_mark: Numeric
    corner_mark_text: string
    show_unit_text: string
    line_price: string
    content: string
  }
}

export interface PlanHelp {
  merchant: { id: Id; settled?: unknown }
  plan: Pick<SettledPlan, 'id' | 'name' | 'description' | 'price'>
  power: { invited_total: Numeric; power_total: Numeric }
  power_list: { avatar: string; nickname: string; create_time: string }[]
}

/** A reward for a merchant whom the shopper brought. */
export interface MerchantReward {
  merchant_logo: MediaPath
  merchant_name: string
  plan_name: string
  commission_time: string
  commission: Money
  plan_extend_field?: { background_content: string }
}

export interface InvitedMerchant {
  invite_member_avatar: MediaPath
  invite_member_nickname: string
  create_time: string
  /** "1": the shop is open. */
  status: Flag
  status_text: string
}

export interface MerchantRewardWithdraw {
  apply_no: string
  create_time: string
  /** "0" in progress, "10" paid, "20" failed. */
  status: string
  status_text: string
  /** "20" WeChat, "30" Alipay. */
  type: string
  type_text: string
  apply_commission: Money
}
