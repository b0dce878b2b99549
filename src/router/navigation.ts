import {
  isNavigationFailure,
  NavigationFailureType,
  type NavigationFailure,
  type NavigationGuardReturn,
  type RouteLocationNormalized,
} from 'vue-router'
import { designedPage } from '@/api/records/design/types'
import { chosenStore } from '@/api/request/chosenStore'
import { keepInviter } from '@/common/inviter'
import { decorator, loadDecoratePage } from '@/decorator'
import { auditIndex, homePage, isForLogin, noNetworkPage } from '@/routes/route'
import { localStorage, pagePaths, painted, showToast } from '@/shell'
import { store } from '@/store'
import { deepCopy } from '@/util'
import { beforeEachHelper } from './beforeEach'
import { routeInterceptors } from './beforeEach/interceptors'
import { pageOpener, pageStack } from './pageRouter'
import { isNewest, loadAhead } from './pages'
import { routeHooks } from './routeHooks'
import type { Redirect } from './types'
import { whiteBlankRoute } from './whiteList'

type Route = RouteLocationNormalized

const chainShopList = '/pagesChainShop/list/index'

/** Leaving any other page forgets the merchant whose customer service the shopper was about to ask. */
const keepMerchant = ['/pagesCustomer/index', '/pagesGoods/detail/index']

const needsChainShop = (to: Route) => {
  if (to.path === chainShopList || !store.state.setting.is_chain_shop) return false
  return !chosenStore() || localStorage.getItem('noChainShop') === '1'
}

const decide = async (to: Route, from: Route): Promise<Redirect | boolean> => {
  if (whiteBlankRoute(to)) return true
  const unavailable = await beforeEachHelper.getSysSetting()
  if (unavailable) return unavailable
  if (needsChainShop(to)) {
    // From the list itself there is nothing to return to.
    if (from.path !== chainShopList) {
      // After choosing a store, the shopper returns to his page or, when the app has just started, opens the one he
      // wanted.
      const { path, query } = pagePaths().length ? from : to
      store.commit('chainShop/setEnterPath', { path, query: deepCopy(query) })
    }
    return { path: chainShopList, NAVTYPE: 'replaceAll' }
  }

  // This always updates the login state of a guest. The page only waits for it if the audit may lead to another page.
  const audit = beforeEachHelper.getMemberAudit(to)
  const auditRedirect = beforeEachHelper.isUnderAudit(to) ? await audit : undefined
  if (auditRedirect) return auditRedirect

  beforeEachHelper.haveSessionId()
  if (decorator.getPageType(to) !== designedPage.none) decorator.initStatus()
  if (to.path === auditIndex) return true
  void loadDecoratePage(to.path, to.query)
  return routeInterceptors(to).then(
    (redirect) => redirect ?? true,
    () => false,
  )
}

const prepare = async (to: Route, from: Route): Promise<Redirect | boolean> => {
  const isOffline = (await beforeEachHelper.getNetworkType().catch(() => 'unknown')) === 'none'
  store.commit('network/setNetworkStatus', isOffline)
  if (isOffline && to.path !== noNetworkPage && !pageStack.isReturning()) {
    return { path: noNetworkPage, query: { ...to.query, fullPath: to.path }, NAVTYPE: 'push' }
  }
  if (!keepMerchant.includes(from.path)) localStorage.setItem('sub_shop_info', '0')
  try {
    return await decide(to, from)
  } catch (error) {
    console.error('The navigation failed', error)
    showToast('页面路由错误')
    return false
  }
}

const redirectTo = ({ path, query, NAVTYPE }: Redirect): NavigationGuardReturn => {
  if (NAVTYPE) pageStack.redirectAs(NAVTYPE)
  return { path, query, ...(NAVTYPE && { replace: NAVTYPE !== 'push' }) }
}

const needsMember = ({ meta }: Route) => Boolean(meta.needLogin) && store.state.login.isLogin === false

/** Remembers a page that needs a login: it opens after the login. */
const keepWanted = ({ path, query }: Route) => {
  const fields = Object.entries(query).map(([name, value]) => [name, String(value ?? '')])
  store.commit('login/setWanted', { path, query: Object.fromEntries(fields) as Record<string, string> })
}

/**
 * Whether the page is part of logging in. Opening any other page means that the remembered page is no longer wanted.
 */
const leadsToLogin = ({ path }: Route) => path === auditIndex || isForLogin(path)

/** For an app opened at a page that this shopper may not see: opens the home page, and asks a guest to log in. */
const startAtHome = async (to: Route) => {
  await pageStack.replaceAll({ path: homePage })
  if (!needsMember(to)) return
  keepWanted(to)
  store.commit('login/setModal', true)
}

export const beforeNavigation = async (to: Route, from: Route): Promise<NavigationGuardReturn> => {
  const decision = await prepare(to, from)
  // The newer navigation cancels this one.
  if (!isNewest(to)) return true
  if (typeof decision === 'boolean') return decision
  // The page itself would remember the inviter named in its address, but it does not open.
  keepInviter(to.query)
  if (decision.path === auditIndex) keepWanted(to)
  return redirectTo(decision)
}

/** Work that the shopper does not see, done after the page is drawn. */
const followUp = (to: Route) => {
  routeHooks.viewRecord(to)
  void routeHooks.validateVerifyPerm(to)
  beforeEachHelper.getChannelStatus().catch(() => undefined)
  loadAhead(to.path).catch((error) => console.log('The next pages could not be loaded ahead', error))
}

export const afterNavigation = (to: Route, from: Route, failure: NavigationFailure | void) => {
  const isStopped = isNavigationFailure(failure, NavigationFailureType.aborted)
  if (isStopped && !pagePaths().length && to.path !== homePage) void startAtHome(to)
  else if (isStopped && needsMember(to)) keepWanted(to)
  else if (!failure && !leadsToLogin(to)) store.commit('login/setWanted', null)
  // After going back, opening the same page again is no double tap.
  if (!failure && pageStack.isReturning()) pageOpener.forget()
  // The shopper stays on his page, unless a newer navigation has begun.
  if (failure && !isNavigationFailure(failure, NavigationFailureType.cancelled)) decorator.setCurPagePath(from)
  if (failure || whiteBlankRoute(to)) return
  void routeHooks.setNavigationBarColor(to)
  void routeHooks.isCommission(to)
  decorator.setCurPagePath(to)
  decorator.getPage(from).onUnload(1, to, from)
  void routeHooks.checkLogin(to)
  void painted().then(() => followUp(to))
}
