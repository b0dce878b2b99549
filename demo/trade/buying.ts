import type { CreateRequest } from '@/api/records/checkout'
import type { Sent, Visit } from '../reply'

/** A member and his choices for an order. */
export interface Buying extends Pick<Visit, 'state' | 'member' | 'subShop'> {
  data: Sent<CreateRequest>
}
