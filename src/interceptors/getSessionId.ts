import { succeeded } from '@/api/endpoint'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { httpPost } from '@/api/request/http'
import { reqCacher } from '@/api/request/reqCacher'
import { awaitMember, changeSession, dropSession, hasMember, isMemberAbsent, keepSession } from '@/api/request/session'
import type { Reply } from '@/api/request/types'
import { router } from '@/router'
import { auditIndex, closePage } from '@/routes/route'
import { localStorage, sessionStorage, showToast } from '@/shell'
import { config } from '@/static/settings'
import { store } from '@/store'

type SessionReply = Reply & { data?: { 'session-id'?: string } }

/** Names no session: a mall gives back the one that it is asked with, and its member with it. */
const askForSession = () =>
  httpPost(`${config.base_url}/member/index/get-session-id`, { cache: 100 }, '') as Promise<SessionReply>

/** This run's session fetch, shared by every caller that arrives without a session. */
let sessionFetch: Promise<string> | undefined

/** The next caller asks again. */
const forgetFetch = () => sessionStorage.setItem('promiser', '')

const refused = (reply: Reply) => {
  const error = Number(reply.error)
  const isClosed = includesCode(apiErrorCodes.MALL_CLOSE_CODE, error)
  // These two stay for the run: each new try would lead the shopper away again.
  if (!isClosed && error !== apiErrorCodes.MEMBER_AUDIT_NOT_LOGIN) return forgetFetch()
  if (isClosed) {
    if (reply.message) showToast(reply.message)
    store.commit('setting/setCloseStatus', true)
  }
  const path = isClosed ? closePage : auditIndex
  if (router.currentRoute.value.path === path) return undefined
  return router.replace({ path, query: { from: 'getSessionId', error: String(error) } })
}

const anotherFetch = async () => {
  await new Promise((resolve) => setTimeout(resolve, 5000))
  store.commit('setIsRequestingSessionId', false)
  if (!localStorage.getItem('session-id')) throw { error: '请求超时' }
  return ''
}

const fetchSession = async () => {
  const stored = localStorage.getItem('session-id')
  if (stored) return stored
  store.commit('login/setLogin', false)
  if (store.state.isRequestingSessionId) return anotherFetch()

  store.commit('setIsRequestingSessionId', true)
  let reply: SessionReply
  try {
    reply = await askForSession()
  } catch (failure) {
    forgetFetch()
    throw failure
  } finally {
    store.commit('setIsRequestingSessionId', false)
  }
  const session = reply.data?.['session-id']
  if (succeeded(reply) && session) return keepSession(session)
  refused(reply)
  throw reply
}

/** Makes sure that a session id is stored; without one it gives the promise of this run's session fetch. */
export const getSessionId = (): Promise<string> | undefined => {
  if (localStorage.getItem('session-id')) return undefined
  if (sessionStorage.getItem('promiser') !== '1' || !sessionFetch) {
    sessionStorage.setItem('promiser', '1')
    sessionFetch = fetchSession()
  }
  return sessionFetch
}

/** The mall is open again: a session that it refused while it was closed is asked for anew. */
export const renewRefusedSession = () => (localStorage.getItem('session-id') ? undefined : resetSession())

/** Drops the session and asks for a new one; replies kept for the former member go with it. */
export const resetSession = () => {
  dropSession()
  forgetFetch()
  reqCacher.clearAllCache()
  return getSessionId()
}

/** The mall wants a login of a member: whether his pages wait until he is back. */
export const waitForMember = () => {
  if (isMemberAbsent()) return true
  if (store.state.login.isLogin !== true || !awaitMember()) return false
  forgetFetch()
  reqCacher.clearAllCache()
  return true
}

/** A guest's session, while the one at hand goes on; nothing where the mall gives none. */
export const newSession = async () => {
  const reply = await askForSession().catch(() => undefined)
  return reply && succeeded(reply) ? reply.data?.['session-id'] : undefined
}

/** Before a login: a session that has a member never gets a second one, whose name his other tabs would act in. */
export const leaveMember = async () => {
  const session = hasMember() && (await newSession())
  if (!session) return
  changeSession(session)
  reqCacher.clearAllCache()
}
