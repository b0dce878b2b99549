import type { Id, Numeric } from './common'

/** The person who picks up an order. */
export interface ContactRecord {
  id: Id
  name: string
  mobile: string
  is_default: Numeric
}
