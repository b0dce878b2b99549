import type { Id, Numeric } from './common'

/** A sender, and with `type` 0 also the receiver, under whose name an order goes out. */
export interface DropShipRecord {
  id: Id
  type: Numeric
  seller_name: string
  seller_mobile: string
  buyer_name?: string
  buyer_mobile?: string
  address_province?: string
  address_city?: string
  address_area?: string
  address_detail?: string
  address_code?: string
  /** As it was pasted. */
  drop_ship_string?: string
}
