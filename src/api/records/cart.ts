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
  /** The names of the goods' activities. */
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
  /** "full_reduce": money off or a discount from a threshold on. */
  type?: string
  activity_id?: Id
  /** 1 money off, 2 a discount from an amount on; 3, 4 the same from a number of pieces on. */
  activity_type?: Numeric
  preferential_type?: Numeric
  activity_rules?: { condition: Numeric; value: Numeric }[]
  /** The rule that the selected rows have reached. */
  activity_value?: { condition: Numeric; value: Numeric }
}

export interface CartShop {
  id: Id
  name: string
  logo: MediaPath
  is_self_shop?: Numeric
  /** Rows of a merchant; a chain store may have groups. */
  goods_list: CartRow[] | CartGroup[]
}

export interface CartReply {
  /** By shop where there are several, else groups or plain rows. */
  list: CartShop[] | CartGroup[] | CartRow[]
  lose_list: CartRow[]
  selected_num: Numeric
  selected_goods: Numeric
  all_selected: Numeric
  total_price: number
}

/** The names under which the cart speaks of the ways of dispatch. */
export type DeliveryName = 'express' | 'verify' | 'intracity'

export interface SettleCheckRequest {
  goods_id: Id[]
  /** The part that is settled alone, out of goods that can't go together. */
  type?: DeliveryName
  is_pop?: '1'
}

/** The rows that can go in one way. */
interface DeliveryGroup {
  total: Numeric
  total_price: Money
}

export interface SettleCheckReply {
  /** 1: everything can be ordered at once, in each way of `dispatch_type`; else it comes grouped by them. */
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
