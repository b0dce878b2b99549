import type { Id, Numeric } from './common'

export interface AddressRecord {
  id: Id
  name: string
  mobile: string
  /** "国外" for an address abroad, which has neither city nor area. */
  province: string
  city: string
  /** 0 where the region has no third level. */
  area: string | 0
  address: string
  address_code: Numeric
  is_default: Numeric
}
