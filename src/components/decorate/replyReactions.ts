import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { chooseStore, chosenStore } from '@/api/request/chosenStore'
import { isLoggingIn } from '@/common/login'
import { resetSession, holdPagesForLogin } from '@/interceptors/getSessionId'
import { isChainShop } from '@/mall'
import { router } from '@/router'
import type { PagePath } from '@/routes/address'
import { auditIndex, closePage, homePage } from '@/routes/route'
import { localStorage, pagePaths, showToast, topPage } from '@/shell'
import { store } from '@/store'
import type { RecordedReply } from '@/store/root'

const redirectDelay = 1000
const leaveDelay = 1500

/** Errors such as a wrong code: they always show a toast, even if the call has switched toasts off. */
const alwaysToast = [211216, 211217, 211218]
/** The member lacks the permission for the page. */
const noPagePermission = 200704
const noSubShop = 'sub-shop-id参数为空'

/** Pages for shoppers who may not use the distribution pages, by error code. */
const outsiderPages = new Map<number, PagePath>([
  [apiErrorCodes.COMMISSION_CLOSE_CODE, '/pagesCommission/default'],
  [apiErrorCodes.NOT_AGENT_CODE, '/pagesCommission/apply/index'],
])

/** How the page of one `PageBox` reacts. */
interface FrameOptions {
  noLogin(): boolean
  /** False on custom pages and in the member centre, where the router sends guests to the audit page. */
  redirectsToAudit: boolean
  /** Replaces a distribution page that this shopper may not use. Returns false on all other pages. */
  turnsAway?(to: PagePath): boolean
}

/** Shared by all pages: those below the top one react too, but only one page may close. */
let leaving: ReturnType<typeof setTimeout> | undefined

const leaveWithoutPermission = (message: string) => {
  if (leaving) return
  showToast(message)
  leaving = setTimeout(() => {
    leaving = undefined
    if (pagePaths().length > 1) void router.back()
    else void router.replace(homePage)
  }, leaveDelay)
}

/** Shared by all pages, too: a second request for a session would wait forever for the first. */
let renewing = false

const memberDeleted = async () => {
  if (renewing) return
  renewing = true
  try {
    if (await resetSession()) {
      store.commit('login/setLogin', false)
      store.commit('login/setBind', false)
    }
  } catch (failure) {
    console.log('No new session after the member was deleted', failure)
  } finally {
    renewing = false
  }
}

const chooseAnotherChainShop = (reason: string, closed = '') => {
  // Further calls to the same store are refused as well, while the shopper chooses another one.
  if (closed !== chosenStore()) return
  showToast(reason)
  chooseStore('')
  store.commit('chainShop/setChainShopInfo', {})
  localStorage.setItem('noChainShop', '1')
  void router.replaceAll('/pagesChainShop/list/index?switchChainShop=1')
}

const otherError = (code: unknown, message: string, reply: RecordedReply) => {
  const { settings, isUnasked } = reply.requestInfo ?? {}
  const isLost = reply.result !== undefined && 'status' in reply.result
  if (isUnasked && isLost) return
  const errorToast = settings?.errorToast
  const wanted = typeof errorToast === 'function' ? errorToast(isLost) : errorToast
  if (wanted !== false && code !== apiErrorCodes.CREDIT_PERM_CODE) showToast(message)
}

/** Creates the function with which a page reacts to the errors in all replies of the back end. */
export const createReplyReactions = ({ noLogin, redirectsToAudit, turnsAway }: FrameOptions) => {
  let skipping = false

  /** Opens a page such as "mall closed" after a moment, unless it is open already. */
  const leaveFor = (path: string, code: unknown, prepare?: () => void) => {
    if (skipping) return
    skipping = true
    setTimeout(() => {
      // If that page is open already, it checks by itself whether it still applies. The audit page only offers the login.
      if (topPage()?.route.path !== path && !(path === auditIndex && isLoggingIn())) {
        prepare?.()
        void router.replaceAll({ path, query: { from: 'PageBox', error: String(code) } })
      }
      skipping = false
    }, redirectDelay)
  }

  return (reply: RecordedReply) => {
    const { result = {} } = reply
    const code = 'error' in result ? result.error : undefined
    const message = result.message ?? ''
    if (code === 0 || !reply.result) return
    console.log('The back end refused a call', code, message, reply.requestInfo?.data.api)

    const elsewhere = outsiderPages.get(Number(code))
    if (elsewhere && turnsAway?.(elsewhere)) return
    if (code === apiErrorCodes.NEED_LOGIN_CODE) {
      const waits = holdPagesForLogin()
      if (!waits) store.commit('login/setLogin', false)
      if (waits || reply.requestInfo?.asksForLogin) store.commit('login/setModal', waits || !noLogin())
    } else if (code === apiErrorCodes.NEED_BIND_MOBILE_CODE) {
      store.commit('login/setBind', false)
      if (reply.requestInfo?.asksForLogin) store.commit('login/setModal', true)
    } else if (includesCode(apiErrorCodes.MALL_CLOSE_CODE, code)) {
      leaveFor(closePage, code, () => {
        store.commit('setting/setCloseStatus', true)
        showToast(message)
      })
    } else if (code === apiErrorCodes.CREDIT_PERM_CODE && reply.requestInfo?.apiName === 'getSysSetting') {
      leaveFor(closePage, code)
    } else if (code === apiErrorCodes.MEMBER_AUDIT_NOT_LOGIN && redirectsToAudit) {
      // A call from before the login may be refused late.
      if (isLoggingIn()) return
      // The member's session has ended. As long as he counts as logged in, the audit page would send him home again.
      store.commit('login/setLogin', false)
      leaveFor(auditIndex, code)
    } else if (includesCode(apiErrorCodes.MEMBER_DELETE_CODE, code)) {
      void memberDeleted()
    } else if (includesCode(alwaysToast, code)) {
      showToast(message)
    } else if (code === noPagePermission) {
      leaveWithoutPermission(message)
    } else if (isChainShop() && includesCode(apiErrorCodes.CHAIN_SHOP_CLOSE, code)) {
      chooseAnotherChainShop(message, reply.requestInfo?.store)
    } else if (!includesCode(apiErrorCodes.NO_TOAST, code) && message !== noSubShop) {
      otherError(code, message, reply)
    }
  }
}
