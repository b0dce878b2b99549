import { watch } from 'vue'
import type { EndpointDef } from '@/api/endpoint'
import { apiErrorCodes } from '@/api/errorCodes'
import { memberApi } from '@/api/member'
import { requestHooks, type AfterRequest, type BeforeRequest } from '@/api/request/hooks'
import { isLoginExpired } from '@/api/request/session'
import { isLoggingIn } from '@/common/login'
import { hasBindBySence } from '@/mall'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { getSessionId } from './getSessionId'

/**
 * Holds a call until the shopper has logged in and is back on his page. While the login page is open, the page that
 * waits for the reply would take itself for left, and not show what became of the tap.
 */
const hold = (next: () => void) =>
  store.commit('login/setPendings', () => {
    if (isLoggingIn()) watch(isLoggingIn, () => next(), { once: true })
    else next()
  })

/** What the login page asks after a login, before it closes. If the mall has ended that login too, it must not wait. */
const asksAfterLogin = [memberApi.getUserInfo.api, memberApi.getAuditStatus.api]

/** While a member's login has expired, only the calls of the login itself are sent. */
const waitsForMember = (moduleName: string, { api }: EndpointDef<unknown, unknown>) =>
  isLoginExpired() && moduleName !== 'loginApi' && !(asksAfterLogin.includes(api) && isLoggingIn())

const waitForLogin = (next: BeforeRequest['next']) => {
  store.commit('login/setModal', true)
  hold(next)
}

/**
 * Holds a call that needs a login until the shopper has logged in. A call that needs a bound mobile number is refused
 * as the mall would refuse it.
 */
const beforeRequest = async ({ next, moduleName, requestParams }: BeforeRequest) => {
  const { needLogin, bindSence } = requestParams
  if (waitsForMember(moduleName, requestParams)) return hold(next)
  // `isLogin` is null until the first login check; the call is sent then, and the mall decides.
  if (needLogin && store.state.login.isLogin === false) return waitForLogin(next)
  if (bindSence && hasBindBySence(bindSence)) {
    const isLogin = await store.dispatch('login/checkLogin').catch(() => undefined)
    // The call isn't held here: once his number is bound, the shopper taps again.
    if (isLogin === true) return next({ error: apiErrorCodes.NEED_BIND_MOBILE_CODE, message: '' })
    if (isLogin === false) return waitForLogin(next)
  }
  // Not at once: some callers start a call, and clear the cache right after it.
  queueMicrotask(() => next())
}

const isMember = () => store.state.login.isLogin === true && !isLoginExpired()

/** The state of the member audit by the code of the refusal, as the audit pages read it. */
const auditStatuses: Record<number, string> = { 211302: '20', 211303: '40' }

/**
 * Endpoints that the mall has refused again after the login for which it had asked. Members get the refusal, or the pages
 * that call them would ask for a login without end.
 */
const closedToMembers = new Set<string>()

/** Records every reply and failure in the store, where the page frames react to it. */
const afterRequest = ({ next, repeat, isRepeated, result, requestInfo }: AfterRequest) => {
  const error = 'error' in result ? result.error : undefined
  const { api } = requestInfo.data
  const needsLogin = error === apiErrorCodes.NEED_LOGIN_CODE
  if (error === 0) closedToMembers.delete(api)
  else if (needsLogin && isRepeated) closedToMembers.add(api)
  if (needsLogin && closedToMembers.has(api) && isMember()) return next()
  const audit = auditStatuses[Number(error)]
  if (audit) localStorage.setItem('auditStatus', audit)
  store.commit('setRequestInfo', { result: error === 0 ? { error } : result, requestInfo })
  // Whoever asks the mall before he changes something must not take this refusal for the answer.
  if (repeat && needsLogin && waitsForMember(requestInfo.moduleName, requestInfo.data)) return hold(repeat)
  next()
}

export const installInterceptors = () =>
  Object.assign(requestHooks, {
    beforeRequest,
    afterRequest,
    getSessionId,
    memberSession: () => (isMember() ? (localStorage.getItem('session-id') ?? '') : ''),
  })
