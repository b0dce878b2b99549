import type { Id, Numeric } from './common'

/** The sender that an order shows, and with `type` 0 also its receiver. */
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
  /** The text that the shopper has pasted. */
  drop_ship_string?: string
}
