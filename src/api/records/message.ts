import type { DateTime, Id, Switch } from './common'

/** 0 orders, 1 the account, 2 promotions. */
export type MessageType = 0 | 1 | 2

export interface AppMessage {
  id: Id
  type: MessageType
  title: string
  content: string
  create_time: DateTime
  is_read: Switch
  /** Where a tap leads, as in a push message; empty when it only tells. */
  page: string
}
