import type { MessageType } from '@/api/records/message'
import { fromNow } from '../clock'
import { nextId } from '../lists'
import type { State } from '../state'

/** An action of the shop's staff. */
export interface Act {
  /** The words after its name; optional ones in brackets. */
  takes: string
  does: string
  /** Carries the action out, and returns a sentence about the result. */
  run: (state: State, ...words: (string | undefined)[]) => string
}

export const orderPage = (id: number) => `/pagesOrder/detail?order_id=${id}`

/** Sends a message to a member. Tapping it opens the page. */
export const sendMessage = (
  state: State,
  member_id: number,
  type: MessageType,
  title: string,
  content: string,
  page = '',
) => {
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
