import type { Id, Numeric } from './common'
import type { OrderGoodsRecord } from './order'

export interface PackageRecord {
  id: Id
  goods_count: Numeric
  goods_list: OrderGoodsRecord[]
}

export interface ExpressStep {
  short_date: string
  time: string
  /** HTML. */
  step: string
}

export interface PackageDetail {
  express_name: string
  express_sn: string
  address: string
  /** The steps, the latest one first. */
  express?: { data?: ExpressStep[] }
  order_goods: OrderGoodsRecord[]
}

/** The shipment of a return: "1" the shopper's, "2" the shop's. */
export interface ShipmentQuery {
  order_id: Id
  type: '1' | '2'
  express_sn: string
  express_code: string
  express_name: string
  express_encoding: string
}

export interface ShipmentTrace {
  refund_info: { address: string }
  /** Missing if nothing is known yet. */
  data?: { data?: ExpressStep[] }
}
