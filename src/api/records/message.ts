import type { DateTime, Id, Numeric } from './common'

/** 0 orders, 1 the account, 2 promotions. */
export type MessageType = 0 | 1 | 2

export interface AppMessage {
  id: Id
  type: Numeric
  title: string
  content: string
  create_time: DateTime
  is_read: Numeric
  /** The page that a tap opens, as in a push message; may be empty. */
  page: string
}
