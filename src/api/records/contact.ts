import type { Id, Numeric } from './common'

/** Who picks an order up. */
export interface ContactRecord {
  id: Id
  name: string
  mobile: string
  is_default: Numeric
}
