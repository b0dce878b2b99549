import { api } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { reqCacher } from '@/api/request/reqCacher'
import { isLoginExpired, resumeLogin } from '@/api/request/session'
import type { RequestSettings } from '@/api/request/types'
import { awaitOutcome, resultOf } from '@/common/outcome'
import { successOrThrow } from '@/common/sendOnce'
import { decorator } from '@/decorator'
import { router } from '@/router'
import { guestPages, homePage } from '@/routes/route'
import { localStorage, pagePaths, showToast, topPage } from '@/shell'
import { store } from '@/store'
import { loadMember } from './loadMember'

const auditPassed = 211304
/** The mall has ended the new login too, as when the member has logged in on another phone. */
const endedAgain = '登录已失效，请重新登录'

/**
 * Opens the audit page for a member whom the shop hasn't approved yet, and the home page for one just approved. For
 * everybody else, and if the call fails, it calls `goOn`: later replies report an audit too.
 */
export const checkAuditAfterLogin = async (goOn: () => unknown) => {
  const page = topPage()
  const reply = await api.memberApi.getAuditStatus({}, { errorToast: false }).catch(() => undefined)
  if (!reply) return goOn()
  const { error } = reply
  // The interceptors have stored the state.
  if (includesCode(apiErrorCodes.MEMBER_AUDIT_AUDIT, error)) return router.push('/pagesMemberAudit/audit')
  localStorage.removeItem('auditStatus')
  // A member who has gone on meanwhile keeps his page.
  return error === auditPassed && topPage() === page ? router.replaceAll(homePage) : goOn()
}

/**
 * Closes the login page after a login, and opens the page that the guest could not open before. A shopper who has left
 * the login page before the reply came stays where he is.
 */
export const leaveLogin = async () => {
  const [top, below] = pagePaths()
    .map((path) => `/${path}`)
    .reverse()
  if (!guestPages.includes(top)) return
  // Leaving the page would close the member's open pages.
  if (isLoginExpired()) return showToast(endedAgain)
  const { wanted } = store.state.login
  await (below && !guestPages.includes(below) ? router.back() : router.replaceAll(homePage))
  if (wanted) router.auto(wanted)
}

/**
 * Called when the member's account has changed, as by a merge with another one: drops cached replies and loads him
 * anew.
 */
export const renewMember = async () => {
  reqCacher.clearAllCache()
  await decorator.getPage('vipCenter').getUserInfo()
}

const askWhoIsLoggedIn = (settings?: RequestSettings) => successOrThrow(api.loginApi.checkLogin({}, settings))

/**
 * Called after every login. Returns false if the pages below the login stay closed: they belong to another member, for
 * whom the app restarts, or nobody knows who has logged in, and the shopper has to try again.
 */
export const completeLogin = async () => {
  if (isLoginExpired()) {
    const reply = resultOf(await awaitOutcome(askWhoIsLoggedIn(), askWhoIsLoggedIn))
    if (!reply) return false
    if (!Number(reply.success)) {
      showToast(endedAgain)
      return false
    }
    if (!resumeLogin(String(reply.member_id ?? ''))) return false
    store.commit('login/checkApis')
  }
  // Replies on their way are for the guest: that of a login check would log the member out again.
  reqCacher.clearAllCache()
  store.commit('login/setLogin', true)
  await loadMember()
  return true
}

/** Called after a login with a mobile number. */
export const completeMobileLogin = async () => {
  if (!(await completeLogin())) return
  store.commit('login/setBind', true)
  void store.dispatch('setting/offerSignIn')
  await checkAuditAfterLogin(leaveLogin)
}
