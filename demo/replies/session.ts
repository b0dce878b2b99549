import type { Route, Visit } from '../reply'
import { newSession } from '../state'

/** A call that the transport itself makes; it stands in no endpoint table. Whoever names a session gets it back. */
export const session: Route[] = [
  {
    method: 'POST',
    path: '/member/index/get-session-id',
    answer: ({ state, session }: Visit) => ({ data: { 'session-id': session.id || newSession(state).id } }),
  },
]
