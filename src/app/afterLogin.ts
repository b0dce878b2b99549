import { api, successOf } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { reqCacher } from '@/api/request/reqCacher'
import { isMemberAbsent, welcomeBack } from '@/api/request/session'
import { decorator } from '@/decorator'
import { router } from '@/router'
import { guestPages, homePage } from '@/routes/route'
import { localStorage, pagePaths } from '@/shell'
import { store } from '@/store'

const auditPassed = 211304

/**
 * Opens the audit page for a member whom the shop hasn't approved yet, and the home page for one just approved. For
 * everybody else, and if the mall doesn't answer, it calls `goOn`: later replies tell of an audit, too.
 */
export const checkAuditAfterLogin = async (goOn: () => unknown) => {
  const reply = await api.memberApi.getAuditStatus({}, { errorToast: false }).catch(() => undefined)
  if (!reply) return goOn()
  const { error } = reply
  // The interceptors have stored the state.
  if (includesCode(apiErrorCodes.MEMBER_AUDIT_AUDIT, error)) return router.push('/pagesMemberAudit/audit')
  localStorage.removeItem('auditStatus')
  return error === auditPassed ? router.replaceAll(homePage) : goOn()
}

/**
 * Back to the page that asked for the login, and on to the one that was closed to the guest, unless the shopper has left
 * before the answer came.
 */
export const leaveLogin = async () => {
  const [top, below] = pagePaths()
    .map((path) => `/${path}`)
    .reverse()
  if (!guestPages.includes(top)) return
  const { wanted } = store.state.login
  await (below && !guestPages.includes(below) ? router.back() : router.replaceAll(homePage))
  if (wanted) router.auto(wanted)
}

/** If it fails, the shopper is logged in all the same, and the next page loads the profile. */
const loadMember = async () => {
  const reply = await successOf(api.memberApi.getUserInfo())
  if (reply) store.commit('login/setUserInfo', reply.data)
}

/** The account itself has changed: replies kept of it are void, and the member centre shows what it is now. */
export const renewMember = async () => {
  reqCacher.clearAllCache()
  await decorator.getPage('vipCenter').getUserInfo()
}

/** What follows every login; false where the app begins anew, as the pages below are another member's. */
export const letIn = async () => {
  if (isMemberAbsent()) {
    const reply = await successOf(api.loginApi.checkLogin())
    if (!welcomeBack(String(reply?.member_id ?? ''))) return false
    store.commit('login/checkApis')
  }
  store.commit('login/setLogin', true)
  await loadMember()
  return true
}

/** What follows a login with a mobile number. */
export const enterMall = async () => {
  if (!(await letIn())) return
  store.commit('login/setBind', true)
  await checkAuditAfterLogin(leaveLogin)
}
