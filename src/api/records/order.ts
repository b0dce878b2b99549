import type { AppointmentSlot } from './appointment'
import type { CommentSetting } from './comment'
import type { Code, DateTime, Flag, Id, JsonText, MediaPath, Money, Numeric } from './common'
import type { FormTemplate } from './form'
import type { GoodsType } from './goods'
import type { VoucherRecord } from './voucher'

/** The state of an order, and of each of its lines. */
export const orderStatus = {
  unpaid: '0',
  toSend: '10',
  partlySent: '11',
  /** Or waiting at the point where it is picked up or verified. */
  onItsWay: '20',
  completed: '30',
  closed: '-1',
} as const
export type OrderStatus = (typeof orderStatus)[keyof typeof orderStatus]

/** How an order reaches the buyer. */
export const dispatch = {
  express: '10',
  /** Or verified, where it is a service. */
  pickUp: '20',
  /** By a rider. */
  intracity: '30',
} as const
export type DispatchType = (typeof dispatch)[keyof typeof dispatch]

/** The activity in which an order was placed; "0" or nothing without one. */
export const orderActivity = {
  presell: '1',
  seckill: '2',
  groups: '3',
  groupsRebate: '4',
  pointsMall: '5',
  /** Teams with free orders. */
  groupsFission: '6',
} as const

/** The kinds of orders that have a voucher; every other code means a service that the shop verifies. */
export const orderType = { pickUp: '10', countingCard: '50' } as const

/** What the buyer pays first in a pre-sale. */
export const presellType = { deposit: 0, wholePrice: 1 } as const

/** How much of a pre-sale with a deposit has been paid. */
export const presellStatus = { depositDue: 0, restDue: 1, paid: 2 } as const

/** One line of an order. */
export interface OrderGoodsRecord {
  id: Id
  goods_id: Id
  title: string
  thumb: MediaPath
  option_title: string
  type: GoodsType
  total: Numeric
  price: Money
  price_unit: Money
  credit: Numeric
  credit_unit: Numeric
  status: OrderStatus
  package_id?: Id
  /** "10" and "11": the after-sales case is closed. */
  refund_status?: string
  /** "1": the line has an after-sales case of its own. */
  is_single_refund?: Flag
  refund_rule?: { refund: Flag; return: Flag; exchange: Flag }
  form_data?: { content: JsonText }
  form?: FormTemplate
  appointment_info?: AppointmentSlot[]
  ext_field?: { is_credit_shop_coupon?: Numeric; content?: string; coupon_sale_type?: string }
  auto_deliver?: Flag
  auto_deliver_content?: string
  plugin_identification?: { is_credit_shop: Flag }
  /** The number of points, if the product is a package of points. */
  activity_package?: { credit?: { rule: { credit: { credit: string } } } }
}

/** How the owner of a counting card contacts the shop for after-sales. */
export interface CountingRefundContact {
  refund_status: Numeric
  refund_name: string
  /** 1 a pop-up, 2 a phone call. */
  refund_click_type: Numeric
  refund_phone_number: string
  refund_pop_content: string
  refund_pop_pic: MediaPath
}

interface OrderTeam {
  id: Id
  /** "0": the team isn't complete yet. */
  success: Flag
}

/** The reduction by each kind of discount. */
export type DiscountAmounts = Partial<Record<DiscountKind, Money>>

type DiscountKind =
  | 'groups'
  | 'groupsRebate'
  | 'groupsFission'
  | 'groups_leader'
  | 'member_price'
  | 'coupon'
  | 'gift_card'
  | 'full_deduct'
  | 'full_reduce'
  | 'credit'
  | 'balance'
  | 'seckill'
  | 'custom_order_price'
  | 'platform_member_price'
  | 'platform_coupon'
  | 'platform_full_deduct'
  | 'platform_credit'
  | 'platform_balance'

/** The rules that the discounts of an order come from. */
export interface DiscountRules {
  presell?: {
    presell_type: Numeric
    status: Numeric
    title?: string
    front_money?: Money
    pay_final_start_time: DateTime
    end_time: DateTime
    actual_deduct?: Money
  }
  seckill?: {
    buy_count: Numeric
    rules: { limit_type: Numeric; limit_num: Numeric }
    /** The rules by the id of the option. */
    goods_info: Record<string, { activity_stock: Numeric }>
  }
  gift_card?: { id?: Id; card_id: Id; card_no: string; card_title: string }
  coupon?: { enough: Money; coupon_sale_type: Numeric; discount_price: Money }
  full_deduct?: { enough: Money; deduct: Money }
}

export interface InvoiceRecord {
  title: string
  /** 1 on paper, 2 by e-mail to `address`. */
  is_electronic: Numeric
  /** 1 a person, 2 a company with its tax `number`. */
  is_company: Numeric
  number: string
  address: string
}

/** The fields that an order has both in lists and on its own page. */
interface OrderBase {
  order_no: string
  status: OrderStatus
  /** One of `orderActivity`. */
  activity_type: Code
  /** One of `orderType`, or another. */
  order_type: Code
  /** "55": the shop itself has placed the order. */
  create_from?: string
  custom_order_data?: { custom_order_pay_type: Numeric }
  create_time: DateTime
  pay_time: DateTime
  auto_close_time: DateTime
  auto_close_type?: Numeric
  pay_price: Money
  pay_credit: Numeric
  goods_price: Money
  /** Above 0 the shop raised the price, below 0 it lowered it. */
  change_price: Money
  dispatch_price: Money
  extra_price_package?: DiscountAmounts
  /** `type` is one of `presellType`, `status` of `presellStatus`. */
  presell_data?: { type: Numeric; status: Numeric; front_price: Money }
  dispatch_type: DispatchType | typeof orderType.countingCard
  buyer_name: string
  buyer_mobile: string
  address_province: string
  address_city: string
  address_area: string
  address_detail: string
  /** For orders delivered by rider: with the types "1" to "4" the app can show where he is. */
  express?: { city_distribution_type: string }
  intracity_status_text?: string
  expect_delivery_time?: string
  extra_package?: {
    delivery_time?: string
    drop_ship_data?: { type: Numeric; seller_name?: string; seller_mobile?: string; drop_ship_string?: string }
  }
  dispatch_verify_point_count?: Numeric
  chain_shop_info?: {
    id: Id
    logo: MediaPath
    name: string
    business_time: string
    lat: Numeric
    lng: Numeric
    contact_settings?: Partial<Record<'province' | 'city' | 'area' | 'detail' | 'telephone', string>>
  }
  sub_shop_id: Id
  sub_shop_info?: { sub_shop_logo: MediaPath; sub_shop_name: string; is_self_shop: Numeric }
  groups_rebate_has_rebate?: Numeric
  is_refund: Flag
  /** "1": the after-sales case is about the whole order. */
  refund_type?: Flag
  refund_setting?: { single_refund_enable: Flag; refund_time_status: Numeric }
  cancel_reason?: string
  refund_reason?: string
  /** 0: the buyer hasn't commented yet. */
  comment_status: Numeric
  buyer_remark: string
  invoice_info?: InvoiceRecord
  form?: FormTemplate
  orderGoods: OrderGoodsRecord[]
}

/** An order in a list. */
export interface OrderRecord extends OrderBase {
  id: Id
  /** A JSON list of `DiscountRules`. */
  extra_discount_rules_package?: JsonText
  /** Only in a mall of several merchants: whether the merchant verifies, and whether the buyer may confirm himself. */
  verify_info?: { verify_service: Flag; verify_setting?: { verify_buyers_independent: Flag } }
  verify_counting?: {
    settings: CountingRefundContact
    time_limit_start: DateTime
    /** "长期有效": no end. */
    time_limit_end: DateTime
    times_can_use: Numeric
  }
  groups_team_info?: OrderTeam
  groups_rebate_team_info?: OrderTeam
  groups_fission_team_info?: OrderTeam
  /** "1": the time for after-sales is over. */
  refund_finish?: Flag
}

/** An order on its own page. */
export interface OrderDetail extends OrderBase {
  id: Id
  extra_discount_rules_package?: DiscountRules[]
  /** All booked times. */
  appointment_info?: AppointmentSlot[]
  verify_info?: VoucherRecord
  verify_setting?: { verify_buyers_independent: Flag }
  verify_counting_settings?: CountingRefundContact
  verify_counting_code?: {
    id: Id
    code: string
    is_used: Numeric
    status_text: string
    log: { id: Id; title: string; create_time: DateTime }[]
  }[]
  groups_data?: OrderTeam
  groups_rebate_data?: OrderTeam
  groups_fission_data?: OrderTeam
  virtual_account_data?: VirtualAccount[]
  virtual_account_mailer_setting?: Flag
  to_mailer?: string
  /** `shop_goods_id` is the item of the points mall. */
  goods_info: { goods_id: Id; shop_goods_id?: Id; type: GoodsType }[]
  comment_setting: CommentSetting
}

/** The key of a virtual card; `config` lists the names of the values in `data`. */
export interface VirtualAccount {
  config: JsonText
  /** A JSON record of the values. */
  data: JsonText
  use_address?: Flag
  use_address_title?: string
  use_address_address?: string
  use_description?: Flag
  use_description_title?: string
  use_description_remark?: string
}

export interface OrderTotals {
  wait_pay: Numeric
  wait_send: Numeric
  wait_receive: Numeric
  refund: Numeric
  all: Numeric
  finish: Numeric
}

/** The unpaid order that will be closed first. */
export interface FirstCloseOrder {
  id: Id
  auto_close_time: DateTime
  goods_info: Pick<OrderGoodsRecord, 'id' | 'title' | 'thumb' | 'option_title' | 'price_unit' | 'total'>[]
}
