import type { GoodsActivityMap, ListedActivities } from './activity'
import type { AppointmentTime } from './appointment'
import type { Flag, Id, MediaPath, Money, Numeric, Switch } from './common'
import type { OfferedCoupon } from './coupon'
import type { FormField, FormTemplate } from './form'

export const goodsType = {
  physical: '0',
  virtual: '1',
  /** A virtual product: each buyer gets an account or a key. */
  cardKey: '2',
  appointment: '3',
  /** A service that can be used several times. */
  countingCard: '5',
} as const
export type GoodsType = (typeof goodsType)[keyof typeof goodsType]

/** Used in place of the type when a coupon of the points mall is ordered. */
export const couponAsGoods = '-1'

/** A button of the operator's own in place of the usual ones. */
export interface BuyButton {
  name: string
  /** The text in place of the price. */
  price_text: string
  /** 1: the usual button has this name too. */
  click_type?: Numeric
  /** 1 a pop-up, 2 a link, 3 a phone call. */
  click_style: Numeric
  click_jump_url?: string
  btn_jump_link_wxappid?: string
  click_telephone?: string
  click_pop_content?: string
  click_pop_image?: MediaPath
  click_pop_button_text?: string
}

/** Plugins that let the shop sell products of these types. */
export type PluginAccount = Partial<Record<'virtualAccount' | 'appointment' | 'verifyCounting', unknown>>

export interface GoodsRecord {
  id: Id
  title: string
  sub_title: string
  thumb: MediaPath
  price: Money
  /** The former price, struck through. */
  original_price: Money
  min_price: Money
  max_price: Money
  has_option: Flag
  stock: Numeric
  sales: Numeric
  type: GoodsType
  is_recommand?: Numeric
  is_new?: Numeric
  is_hot?: Numeric
  /** 1: the product has a button of its own, `BuyButton`. */
  buy_button_status?: Numeric
  ext_field?: {
    show_sales?: Numeric
    show_stock?: Numeric
    buy_button_type?: Numeric
    buy_button_settings?: BuyButton
  }
  plugin_account?: PluginAccount
  sub_shop_id?: Id
  /** Only in the reply if the request asks for activities. */
  activities?: ListedActivities
}

export interface GoodsDetail extends Omit<GoodsRecord, 'activities'> {
  thumb_all: MediaPath[]
  video: MediaPath
  video_thumb: MediaPath
  /** Rich text. */
  content: string
  params: { key: string; value: string }[]
  params_switch: Numeric
  label: { name: string; content?: string }[]
  /** Added to the real number of sales. */
  real_sales: Numeric
  is_activity_goods?: Numeric
  form_status: Numeric
  form_data?: FormTemplate
  warehouse_id?: Id
  dispatch_express: Flag
  dispatch_intracity: Flag
  dispatch_verify: Flag
  /** The freight: "0" free, "1" by a template, "2" the fixed `dispatch_price`. */
  dispatch_type: '0' | '1' | '2'
  dispatch_price: Money
  dispatch_verify_point_count: Numeric
  /** Whether points and balance may pay a part: "0" no, "1" without a limit, "2" up to the amount in the next field. */
  deduction_credit_type: '0' | '1' | '2'
  deduction_credit: Numeric
  deduction_balance_type: '0' | '1' | '2'
  deduction_balance: Money
  appointment?: {
    /** 1: several times may be booked at once. */
    multiple_type: Numeric
    /** 1: the first bookable time is `interval_time_detail` minutes (`interval_time_company` 1) or days from now. */
    interval_time_type?: Numeric
    interval_time_detail?: Numeric
    interval_time_company?: Numeric
  }
  ext_field: GoodsRecord['ext_field'] & {
    /** "1" small pictures, "2" large pictures for the first spec. */
    option_type?: '0' | '1' | '2'
    /** "0" or empty: the shop's texts are used for sharing. */
    share_title_type?: string
    share_title?: string
    share_description?: string
    share_wxapp_logo?: MediaPath
    buy_limit?: Numeric
    max_buy?: Numeric
    single_min_buy?: Numeric
    single_max_buy?: Numeric
  }
}

export interface GoodsDetailInfo {
  data: {
    goods: GoodsDetail
    /** The merchant or the store of a chain that sells the product. */
    sub_shop_info?: {
      id: Id
      name: string
      logo: MediaPath
      goods_num: Numeric
      is_self_shop: Numeric
      /** 0: the shop is closed. */
      sub_shop_status: Numeric
    }
    dispatch_template?: {
      /** Names of regions. */
      not_dispatch: string
      /** "0": the product isn't sent to these regions; else it is only sent there. */
      delivery_type: Flag
      dispatch_price: Money
    }
    /** How many pieces the member has bought so far. */
    buy_num: Numeric
    /** The product's form, with the answers that the member gave last time. */
    form_data?: FormField[]
  }
  activity?: GoodsActivityMap
  goods_coupon?: OfferedCoupon[]
  intracity: {
    express_enable: Numeric
    intracity_enable: Numeric
    verify_enable: Numeric
    dispatch_price: Money
    dispatch_area?: { delivery_area: string }
  }
  plugin_account: PluginAccount
  is_favorite: Numeric
  /** Whether the member may buy. */
  perm: { buy: boolean }
  poster_url: string
}

export interface GoodsQuery {
  page?: number
  pagesize?: number
  /** The words to search for. */
  title?: string
  /** One id, or several, each followed by a comma. */
  category_id?: Id
  group_id?: Id
  label_field?: string
  sort?: '' | 'sales' | 'price' | 'create_time'
  by?: '' | 'asc' | 'desc'
  is_new?: Switch
  is_hot?: Switch
  is_recommand?: Switch
  /** 1: the reply contains the activities of the products. */
  get_activity?: Switch
  activity_type?: string
  activity_id?: Id
  consume_draw_id?: Id
  id?: Id[]
  sub_shop_id?: Id
}

interface GroupPrice {
  price: Money
  /** The prices by the level of the team, from 1. */
  ladder_price?: Record<string, Money>
  activity_stock: Numeric
}

export interface GoodsOption {
  id: Id
  price: Money
  original_price: Money
  stock: number
  /** If empty, the picture of the product is used. */
  thumb: MediaPath
  activity?: {
    /** A range for products by appointment. */
    member_price?: { min_price: Money } | { min: Money; max: Money }
    presell?: { front_money: Money; front_money_deduct: Money; presell_stock: Numeric }
    seckill?: { activity_price: Money; activity_stock: Numeric }
    groups?: GroupPrice
    groupsRebate?: GroupPrice
    groupsFission?: GroupPrice
    credit_shop?: { id: Id; credit_shop_price: Money; credit_shop_credit: Numeric; credit_shop_stock: Numeric }
  }
  appointment?: (AppointmentTime & { activity?: { member_price?: { min_price: Money } } })[]
}

export interface GoodsOptionsInfo {
  spec: { title: string; items: { id: string; title: string; thumb: MediaPath }[] }[]
  /** The options by the ids of their spec values, in ascending order and joined by commas. */
  options: Record<string, GoodsOption>
}
