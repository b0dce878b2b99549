import { fromNow } from '../clock'
import { nextId } from '../lists'
import type { Message } from '../seed/messages'
import type { State } from '../state'

/** One thing that the people of a shop do. */
export interface Act {
  /** What follows its name; brackets stand around what may be missing. */
  takes: string
  does: string
  /** Does it and tells what has happened. */
  run: (state: State, ...words: (string | undefined)[]) => string
}

/** Writes to the member, as the shop's system does. */
export const tell = (state: State, member_id: number, type: Message['type'], title: string, content: string) => {
  state.messages.unshift({
    id: nextId(state.messages),
    member_id,
    type,
    title,
    content,
    create_time: fromNow(),
    is_read: false,
  })
}
