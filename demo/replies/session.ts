import type { Route, Visit } from '../reply'
import { newSession } from '../state'

/** A call that the transport itself makes; it stands in no endpoint table. */
export const session: Route[] = [
  {
    method: 'POST',
    path: '/member/index/get-session-id',
    answer: ({ state }: Visit) => ({ data: { 'session-id': newSession(state).id } }),
  },
]
