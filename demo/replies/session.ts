import type { Route, Visit } from '../reply'
import { newSession } from '../state'

/**
 * The call with which the app's transport starts a session. It has no entry in the endpoint tables. A caller that
 * already sends a session id gets the same one back.
 */
export const session: Route[] = [
  {
    method: 'POST',
    path: '/member/index/get-session-id',
    answer: ({ state, session }: Visit) => ({ data: { 'session-id': session.id || newSession(state).id } }),
  },
]
