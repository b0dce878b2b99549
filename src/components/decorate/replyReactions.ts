import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { resetSession, waitForMember } from '@/interceptors/getSessionId'
import { isChainShop } from '@/mall'
import { router } from '@/router'
import type { PagePath } from '@/routes/address'
import { auditIndex, closePage, homePage } from '@/routes/route'
import { localStorage, pagePaths, showToast, topPage } from '@/shell'
import { store } from '@/store'
import type { RecordedReply } from '@/store/root'

const redirectDelay = 1000
const leaveDelay = 1500

/** Wrong codes and the like, which the shopper hears of whatever the call said. */
const alwaysToast = [211216, 211217, 211218]
const silent = 531027
const noSubShop = 'sub-shop-id参数为空'

/** Where those belong for whom there is no distribution. */
const outsiderPages = new Map<number, PagePath>([
  [apiErrorCodes.COMMISSION_CLOSE_CODE, '/pagesCommission/default'],
  [apiErrorCodes.NOT_AGENT_CODE, '/pagesCommission/apply/index'],
])

/** How one frame answers; a custom page and the member centre leave a guest's audit to the router. */
interface FrameOptions {
  noLogin(): boolean
  redirectsToAudit: boolean
  /** Leads a shopper for whom a page of distribution is not to another; false on all other pages. */
  turnsAway?(to: PagePath): boolean
}

/** One for the app: the pages below the top react as well, and only one page may close. */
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

/** One for the app as well: a second request would wait in vain for the first. */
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

const chooseAnotherChainShop = (reason: string) => {
  showToast(reason)
  localStorage.setItem('sub_shop_id', '')
  store.commit('chainShop/setChainShopInfo', {})
  localStorage.setItem('noChainShop', '1')
  void router.replaceAll('/pagesChainShop/list/index?switchChainShop=1')
}

const otherError = (code: unknown, message: string, reply: RecordedReply) => {
  const { errorToast } = reply.requestInfo?.settings ?? {}
  const wanted = typeof errorToast === 'function' ? errorToast() : errorToast
  if (wanted !== false && code !== apiErrorCodes.CREDIT_PERM_CODE) showToast(message)
}

/** The app's central answer to what the back end refuses, one for each page frame. */
export const createReplyReactions = ({ noLogin, redirectsToAudit, turnsAway }: FrameOptions) => {
  let skipping = false

  /** Leaves for a state page after a moment, unless it is there already. */
  const leaveFor = (path: string, code: unknown, prepare?: () => void) => {
    if (skipping) return
    skipping = true
    setTimeout(() => {
      // The page there finds out by itself what holds by now.
      if (topPage()?.route.path !== path) {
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
      const waits = waitForMember()
      if (!waits) store.commit('login/setLogin', false)
      store.commit('login/setModal', waits || !noLogin())
    } else if (code === apiErrorCodes.NEED_BIND_MOBILE_CODE) {
      store.commit('login/setBind', false)
      store.commit('login/setModal', true)
    } else if (includesCode(apiErrorCodes.MALL_CLOSE_CODE, code)) {
      leaveFor(closePage, code, () => {
        store.commit('setting/setCloseStatus', true)
        showToast(message)
      })
    } else if (code === apiErrorCodes.CREDIT_PERM_CODE && reply.requestInfo?.apiName === 'getSysSetting') {
      leaveFor(closePage, code)
    } else if (code === apiErrorCodes.MEMBER_AUDIT_NOT_LOGIN && redirectsToAudit) {
      // A member whose session has ended elsewhere: the audit page would send a member home again.
      store.commit('login/setLogin', false)
      leaveFor(auditIndex, code)
    } else if (includesCode(apiErrorCodes.MEMBER_DELETE_CODE, code)) {
      void memberDeleted()
    } else if (includesCode(alwaysToast, code)) {
      showToast(message)
    } else if (code === 200704) {
      leaveWithoutPermission(message)
    } else if (isChainShop() && includesCode(apiErrorCodes.CHAIN_SHOP_CLOSE, code)) {
      chooseAnotherChainShop(message)
    } else if (!includesCode(apiErrorCodes.NO_TOAST, code) && code !== silent && message !== noSubShop) {
      otherError(code, message, reply)
    }
  }
}
