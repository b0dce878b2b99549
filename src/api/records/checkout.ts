import type { AppointmentSlot } from './appointment'
import type { Code, DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'
import type { DeliverySpans } from './delivery'
import type { DropShipRecord } from './dropShip'
import type { FormTemplate } from './form'
import type { GiftCardRecord } from './giftCard'
import type { GoodsRecord, GoodsType } from './goods'
import type { DiscountAmounts, DiscountRules, DispatchType } from './order'
import type { VerifySetting } from './setting'
import type { VerifyPointRecord } from './verifyPoint'

/** Values by the id of a merchant, or by the code of a way of dispatch. */
export type ById<Value> = Record<string, Value>

/** Used in place of a way of dispatch if nothing has to be sent. */
export const noDispatch = '0'
export type OrderDispatchType = DispatchType | typeof noDispatch

export interface OrderedGoods {
  goods_id: Id
  /** 0 for a product without options. */
  option_id: Id
  total: Numeric
}

export interface OrderedTime {
  date: string
  appointment_id: Id
  total: Numeric
}

/** The team in which the product is bought. */
export interface TeamParameters {
  /** "1": the shopper joins the team `team_id`, else he opens one. */
  is_join: Flag
  is_ladder?: Flag
  /** The level of the team, from 1, if larger teams pay less. */
  ladder?: Numeric
  team_id?: Id
  activity_id?: Id
}

export interface InvoiceRequest {
  invoice_title: string
  /** 1 on paper, 2 by e-mail to `invoice_address`. */
  invoice_is_electronic: Numeric
  /** 1 a person, 2 a company with its tax number. */
  invoice_is_company: Numeric
  invoice_number: string
  invoice_address: string
}

/** The express company that the shopper has chosen for products from a warehouse. */
export interface WarehouseExpress {
  printer_id: Id
  dispatch_id: Id
  express_company: string
  express_company_text: string
  /** The freight: 1 by a rule, 2 one price for all, 3 free. */
  dispatch_type?: Numeric
  dispatch_add_price?: Money
  dispatch_unified_price?: Money
}

/** An express company that a warehouse offers. */
export interface WarehouseExpressOffer {
  id: Id
  dispatch_id: Id
  express_company: string
  express_company_text: string
  /** 0: the freight depends on the weight, else on the number of pieces. */
  calculate_type: Numeric
  start_num_price: Money
  add_num_price: Money
  start_weight_price: Money
  add_weight_price: Money
  /** The freight: "0" by a rule, "1" one price for all, else free. */
  radioGroupModel: string
  /** What is added to the first unit of the rule, and the price for all. */
  inputModel: { inputValue0: Money; inputValue1: Money }
}

/**
 * The shopper's choices on the order page. Both calls of the checkout send them: to price the order, and to place it.
 */
export interface OrderChoices extends InvoiceRequest {
  dispatch_type: OrderDispatchType
  /** The shipping address, or the point where the order is picked up. */
  address_id: Id
  merchant_address_id: ById<Id>
  /** If empty, the selected rows of the cart are ordered. */
  goods_info: OrderedGoods[]
  /** By merchant, if the mall has several. */
  appointment_info: OrderedTime[] | ById<OrderedTime[]>
  extend_params: TeamParameters | null
  /** The person who picks up the order. */
  buyer_name: string
  buyer_mobile: string
  invoice_info: ById<Partial<InvoiceRequest>>
  /** Empty: the mall chooses the best one; -1: none is used. */
  select_coupon_id: Id
  merchant_select_coupon_id: ById<Id>
  /** 1: a part is paid with points, or from the balance. */
  deduct_credit: Numeric
  deduct_balance: Numeric
  /** Empty: none is used. */
  select_gift_card_id: Id
  drop_ship_info: Partial<DropShipRecord> | null
  warehouse_data: WarehouseExpress
  warehouse_id: Id
}

/** The plugin in which the order is placed; missing in a plain shop. */
export type OrderApp = 'merchant' | 'chainShop' | 'creditShop'

interface OrderRoad {
  app_name?: OrderApp
  /** "1": at the normal price, outside the activity. */
  is_original_buy?: '1'
}

export interface ConfirmRequest extends Partial<OrderChoices>, OrderRoad {
  /** 1: the selected rows of the cart are bought. */
  is_cart?: Numeric
}

export interface CreateRequest extends Partial<OrderChoices>, OrderRoad {
  /** Remark and delivery time are by merchant, if the mall has several. */
  buyer_remark?: string | ById<string>
  delivery_time?: string | ById<string>
  /** The e-mail address for the keys of virtual cards. */
  virtual_email?: string
  /** The article from which the shopper came. */
  article_id?: Id
}

export interface CreatedOrder {
  /** One order for each merchant, if the mall has several. */
  id: Id | Id[]
  pay_price: Money
  /** The amounts by the id of the order. */
  single_order_pay_price?: ById<Money>
  /** For merchants with a form: the id of the order that it belongs to. */
  merchant_form_ids?: ById<Id>
}

/** One product of the order that is being confirmed. */
export interface ConfirmedGoods extends OrderedGoods {
  title: string
  thumb: MediaPath
  option_title: string
  price_unit: Money
  credit_unit: Numeric
  stock: Numeric
  type: GoodsType
  /** The product behind an item of the points mall. */
  shop_goods_id?: Id
  /** 1: the keys can be sent by e-mail. */
  virtual_account_mailer_setting?: Numeric
  ext_field?: GoodsRecord['ext_field'] & {
    buy_limit?: Numeric
    max_buy?: Numeric
    single_min_buy?: Numeric
    single_max_buy?: Numeric
    /** Set for a coupon of the points mall. */
    is_credit_shop_coupon?: Numeric
    coupon_sale_type?: Code
    warehouseSettings?: WarehouseExpressOffer[]
  }
}

/** How much one member may buy in an activity. */
export interface ActivityAllowance {
  activity_stock: Numeric
  buy_count: Numeric
  limit_num: Numeric
  /** 0: no limit. */
  limit_type: Numeric
}

/** A coupon that the order can use. */
export type UsableCoupon = Pick<CouponRecord, 'id' | 'coupon_sale_type' | 'discount_price' | 'enough'> & {
  title: string
  show_end_time: DateTime
}

export type UsableGiftCard = Pick<GiftCardRecord, 'id' | 'card_title' | 'surplus_money' | 'expire_time'> & {
  /** The products that it can pay for. */
  can_use_goods_info: { thumb: MediaPath }[]
}

/**
 * Why the order can't be delivered by rider: 230132 and 230135 outside the area; 230133 and 230136 the order is too
 * small.
 */
export interface DeliveryRefusal {
  code: Numeric
  msg: string
}

/** The fields that an order and each merchant's part of it have in common. */
interface ConfirmedPart {
  goods_info: ConfirmedGoods[]
  dispatch_price: Money
  extra_price_package: DiscountAmounts
  extra_discount_rules_package: DiscountRules[]
  activity_return_data: {
    /** The best one first. */
    coupon?: UsableCoupon[]
    gift_card?: UsableGiftCard[]
    groups?: ActivityAllowance
    /** Only one of these two fields is sent. */
    groupsRebate?: ActivityAllowance
    groups_rebate?: ActivityAllowance
    credit_shop?: Pick<ActivityAllowance, 'buy_count'> & {
      credit_shop_stock: Numeric
      goods_limit_num: Numeric
      /** 0: no limit. */
      goods_limit_type: Numeric
    }
  }
  /** -1: no coupon is used. */
  select_coupon_id: Id
  appointment_info?: AppointmentSlot[]
  dispatch_intracity_error?: DeliveryRefusal
  dispatch_verify_point_count: Numeric
  /** The chosen pick-up point; without an `id` none is chosen. */
  verify_info?: Partial<VerifyPointRecord>
  is_invoice_support: Numeric
  /** The invoices that can be had: 0 none, 1 on paper, 2 by e-mail, 3 both. */
  invoice_type: Numeric
}

/** A merchant's part of the order. */
export interface ConfirmedShop extends ConfirmedPart {
  sub_shop_id: Id
  sub_shop_name: string
  sub_shop_logo: MediaPath
  is_self_shop: Numeric
  sub_shop_pay_price: Money
  verify_setting: Omit<VerifySetting, 'verify_buyers_independent'> &
    DeliverySpans & {
      /** 1: a time has to be chosen. */
      delivery_time: Numeric
    }
  /** 1: a time has to be chosen for a delivery in the city. */
  intracity_delivery_time: Numeric
  form?: FormTemplate
}

/** The order with its prices, before it is placed. */
export interface OrderConfirmRecord extends ConfirmedPart {
  goods_price: Money
  pay_price: Money
  /** The points to pay, in the points mall. */
  pay_credit: Numeric
  /** One of `orderActivity`; empty without one. */
  activity_type: Numeric
  dispatch_type: OrderDispatchType
  /** The address or pick-up point of the order; 0 if there is none. */
  address_id: Id
  buyer_name: string
  buyer_mobile: string
  address_province: string
  address_city: string
  address_area: string
  address_detail: string
  /** 0: no other way of dispatch would reach the address either. */
  over_scope?: Numeric
  /** 1: the shopper has to choose a time, for a pick-up and for a delivery by rider. */
  dispatch_verify_delivery_time: Numeric
  delivery_time: Numeric
  dispatch_verify_delivery_time_settings?: DeliverySpans
  /** The most that points and balance can pay. */
  max_deduction_credit: Numeric
  max_deduction_credit_money: Money
  max_deduction_balance: Money
  /** 1: the buyer may leave a remark. */
  remark_buyer: Numeric
  verify_counting?: { time_limit_string: string }
  /** 2: the order is closed unless it is paid within `auto_close_time` minutes. */
  auto_close_type?: Numeric
  auto_close_time?: Numeric
  warehouse_id?: Id
  warehouse_data?: { warehouse_settings: WarehouseExpressOffer[] }
  /** The parts of the merchants, if the mall has several. */
  sub_shop?: ConfirmedShop[]
}
