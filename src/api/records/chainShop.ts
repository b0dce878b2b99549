import type { Flag, Id, MediaPath, Numeric } from './common'

/** A store of a chain. */
export interface ChainShopRecord {
  id: Id
  logo: MediaPath
  name: string
  labels?: { name: string }[]
  business_time: string
  province: string
  city: string
  area: string
  address: string
  lat: Numeric
  lng: Numeric
  telephone: string
  /** In metres from the shopper. */
  distance: Numeric
  /** Whether the pictures in `proof` are shown. */
  proof_show?: Flag
  proof?: MediaPath[]
  /** The store's pick-up point. */
  verify_point?: { id: Id }
}
