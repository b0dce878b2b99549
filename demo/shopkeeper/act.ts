import type { MessageType } from '@/api/records/message'
import { fromNow } from '../clock'
import { nextId } from '../lists'
import type { State } from '../state'

/** One thing that the people of a shop do. */
export interface Act {
  /** What follows its name; brackets stand around what may be missing. */
  takes: string
  does: string
  /** Does it and tells what has happened. */
  run: (state: State, ...words: (string | undefined)[]) => string
}

export const orderPage = (id: number) => `/pagesOrder/detail?order_id=${id}`

/** Writes to the member, as the shop's system does; a tap on the message opens the page. */
export const tell = (state: State, member_id: number, type: MessageType, title: string, content: string, page = '') => {
  state.messages.unshift({
    id: nextId(state.messages),
    member_id,
    type,
    title,
    content,
    create_time: fromNow(),
    is_read: 0,
    page,
  })
}
