import type { Flag, Id, MediaPath, Money, Numeric } from './common'

export interface CartRow {
  id: Id
  goods_id: Id
  option_id: Id
  title: string
  option_title: string
  thumb: MediaPath
  price: Money
  total: Numeric
  stock: Numeric
  is_selected: boolean
  /** "0": the shopper may no longer buy it. */
  buy_perm: Flag
  /** "1": its option is gone and must be chosen again. */
  is_reelect: Flag
  /** "1": no longer sold. */
  is_lose_efficacy: Flag
  /** The names of the product's activities. */
  activity_type?: string | string[]
  buy_button_status?: Numeric
  buy_limit?: Numeric
  single_min_buy?: Numeric
  single_max_buy?: Numeric
  sub_shop_id?: Id
}

/** Rows that share an activity. */
export interface CartGroup {
  goods: CartRow[]
  is_selected?: boolean
  /** "full_reduce": an amount or a percentage off from a threshold on. */
  type?: string
  activity_id?: Id
  /** 1 an amount off, 2 a percentage off, both from a total on; 3 and 4 the same from a number of pieces on. */
  activity_type?: Numeric
  preferential_type?: Numeric
  activity_rules?: { condition: Numeric; value: Numeric }[]
  /** The rule that applies to the selected rows. */
  activity_value?: { condition: Numeric; value: Numeric }
}

export interface CartShop {
  id: Id
  name: string
  logo: MediaPath
  is_self_shop?: Numeric
  /** Plain rows for a merchant; for a store of a chain they may be in groups. */
  goods_list: CartRow[] | CartGroup[]
}

export interface CartReply {
  /** By shop if the cart has several, else groups or plain rows. */
  list: CartShop[] | CartGroup[] | CartRow[]
  lose_list: CartRow[]
  selected_num: Numeric
  selected_goods: Numeric
  all_selected: Numeric
  total_price: number
}

/** The names of the ways of dispatch in replies about the cart. */
export type DeliveryName = 'express' | 'verify' | 'intracity'

export interface SettleCheckRequest {
  goods_id: Id[]
  /** The part that is ordered by itself, as the products can't be sent together. */
  type?: DeliveryName
  is_pop?: '1'
}

/** The rows that can be sent in one way. */
interface DeliveryGroup {
  total: Numeric
  total_price: Money
}

export interface SettleCheckReply {
  /** 1: everything can be ordered at once, by any way in `dispatch_type`; else the rows are grouped by those ways. */
  is_success: Numeric
  dispatch_type?: DeliveryName[]
  count_info?: Partial<Record<DeliveryName, DeliveryGroup>>
  goods_data?: Partial<Record<DeliveryName, SettledRow[]>>
}

interface SettledRow {
  id: Id
  goods_id: Id
  thumb: MediaPath
  activity_type?: string | string[]
  is_selected: boolean
}
