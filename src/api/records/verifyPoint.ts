import type { Id, Numeric } from './common'

/** A place where products are picked up and services are verified. */
export interface VerifyPointRecord {
  id: Id
  title: string
  province: string
  city: string
  area: string
  address: string
  latitude: Numeric
  longitude: Numeric
  /** In metres from the shopper. */
  distance: Numeric
  mobile: string
}
