import { apiErrorCodes } from '@/api/errorCodes'
import { requestHooks, type AfterRequest, type BeforeRequest } from '@/api/request/hooks'
import { isMemberAbsent } from '@/api/request/session'
import { hasBindBySence } from '@/mall'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { getSessionId } from './getSessionId'

const waitForLogin = (next: BeforeRequest['next']) => {
  store.commit('login/setModal', true)
  store.commit('login/setPendings', () => next())
}

/** Holds a call that needs a login until the shopper has it; one that needs a bound number ends as the mall would end it. */
const beforeRequest = async ({ next, moduleName, requestParams }: BeforeRequest) => {
  const { needLogin, bindSence } = requestParams
  // The pages of an absent member wait; only his login goes on.
  if (isMemberAbsent() && moduleName !== 'loginApi') return store.commit('login/setPendings', () => next())
  // Null: nobody has asked yet, and the call may go.
  if (needLogin && store.state.login.isLogin === false) return waitForLogin(next)
  if (bindSence && hasBindBySence(bindSence)) {
    const isLogin = await store.dispatch('login/checkLogin').catch(() => undefined)
    // The shopper taps again once he is bound.
    if (isLogin === true) return next({ error: apiErrorCodes.NEED_BIND_MOBILE_CODE, message: '' })
    if (isLogin === false) return waitForLogin(next)
  }
  // In a later step: whoever navigates first and empties the cache right after relies on it.
  queueMicrotask(() => next())
}

/** Audit states that a refusal announces, as the audit pages read them. */
const auditStatuses: Record<number, string> = { 211302: '20', 211303: '40' }

/** Records every outcome in the store, where the page frame reacts to it. */
const afterRequest = ({ next, result, requestInfo }: AfterRequest) => {
  const error = 'error' in result ? result.error : undefined
  if (String(error) === '0') {
    store.commit('setRequestInfo', { result: { error: 0 }, requestInfo })
  } else {
    const audit = auditStatuses[Number(error)]
    if (audit) localStorage.setItem('auditStatus', audit)
    store.commit('setRequestInfo', { result, requestInfo })
  }
  next()
}

/** Lets the store and the session take part in every call. */
export const installInterceptors = () =>
  Object.assign(requestHooks, {
    beforeRequest,
    afterRequest,
    getSessionId,
    memberSession: () =>
      store.state.login.isLogin === true && !isMemberAbsent() ? (localStorage.getItem('session-id') ?? '') : '',
  })
