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
  /** The latest step first. */
  express: { data: ExpressStep[] }
  order_goods: OrderGoodsRecord[]
}
