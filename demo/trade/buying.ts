import type { CreateRequest } from '@/api/records/checkout'
import type { Sent, Visit } from '../reply'

/** A member with what he has chosen for his order. */
export interface Buying extends Pick<Visit, 'state' | 'member' | 'subShop'> {
  data: Sent<CreateRequest>
}
