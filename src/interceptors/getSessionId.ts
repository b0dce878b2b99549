import { succeeded } from '@/api/endpoint'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { httpPost } from '@/api/request/http'
import { reqCacher } from '@/api/request/reqCacher'
import { changeSession, dropSession, expireLogin, hasMember, isLoginExpired, storeSession } from '@/api/request/session'
import type { Reply } from '@/api/request/types'
import { router } from '@/router'
import { auditIndex, closePage } from '@/routes/route'
import { localStorage, sessionStorage, showToast } from '@/shell'
import { config } from '@/static/settings'
import { store } from '@/store'
import { createQueue, hangTime } from '@/util/queue'
import { pause } from '@/util/tasks'

type SessionReply = Reply & { data?: { 'session-id'?: string } }

/** Sent without a session id: with one, the mall would return that same session, and its member with it. */
const askForSession = () =>
  httpPost(`${config.base_url}/member/index/get-session-id`, { cache: 100 }, '') as Promise<SessionReply>

/** The request for this run's session, which all calls without one wait for. */
let sessionFetch: Promise<string> | undefined

/** Lets the next call without a session ask the mall again. */
const forgetFetch = () => sessionStorage.setItem('promiser', '')

const refused = (reply: Reply) => {
  const error = Number(reply.error)
  const isClosed = includesCode(apiErrorCodes.MALL_CLOSE_CODE, error)
  // A closed mall, or one that audits its members, isn't asked again for each call: every refusal would open that page.
  if (!isClosed && error !== apiErrorCodes.MEMBER_AUDIT_NOT_LOGIN) return forgetFetch()
  if (isClosed) store.commit('setting/setCloseStatus', true)
  const path = isClosed ? closePage : auditIndex
  if (router.currentRoute.value.path === path) return undefined
  if (isClosed && reply.message) showToast(reply.message)
  return router.replace({ path, query: { from: 'getSessionId', error: String(error) } })
}

/** Gives a request that is already on its way five seconds to store a session. */
const anotherFetch = async () => {
  await pause(5000)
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
  if (succeeded(reply) && session) return storeSession(session)
  refused(reply)
  throw reply
}

/** Returns undefined if a session id is stored, else the promise of the request for one. */
export const getSessionId = (): Promise<string> | undefined => {
  if (localStorage.getItem('session-id')) return undefined
  if (sessionStorage.getItem('promiser') !== '1' || !sessionFetch) {
    sessionStorage.setItem('promiser', '1')
    sessionFetch = fetchSession()
  }
  return sessionFetch
}

/**
 * For the page of a closed mall: asks again for a session that the mall has refused. Rejects while it is still closed.
 */
export const renewRefusedSession = () => (localStorage.getItem('session-id') ? undefined : resetSession())

/** Drops the session, with the replies cached in it, and requests a new one. */
export const resetSession = () => {
  dropSession()
  forgetFetch()
  reqCacher.clearAllCache()
  return getSessionId()
}

/**
 * Called when the mall has refused a call because it needs a login. Returns true if this has ended the login of a
 * member: his pages wait until he has logged in again. Returns false for a guest.
 */
export const holdPagesForLogin = () => {
  if (isLoginExpired()) return true
  if (store.state.login.isLogin !== true || !expireLogin()) return false
  forgetFetch()
  reqCacher.clearAllCache()
  return true
}

/** Requests a guest's session beside the stored one; returns undefined if the request fails. */
export const newGuestSession = async () => {
  const reply = await askForSession().catch(() => undefined)
  return reply && succeeded(reply) ? reply.data?.['session-id'] : undefined
}

/** A session that belongs to a member is replaced: his other tabs would act in the name of the one who logs in here. */
const leaveMemberSession = async () => {
  const session = hasMember() && (await newGuestSession())
  if (!session) return
  changeSession(session)
  reqCacher.clearAllCache()
}

const logins = createQueue(hangTime)

/** Sends a login after those before it: all change the same session, which has to belong to the last one. */
export const sendLogin = <Call>(send: () => Call): Promise<Awaited<Call>> =>
  logins.add(async (): Promise<Awaited<Call>> => {
    await leaveMemberSession()
    return await send()
  })
