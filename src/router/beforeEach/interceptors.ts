import { hasBindBySence } from '@/mall'
import { closePage, homePage, type RouteMeta } from '@/routes/route'
import { pagePaths } from '@/shell'
import { config } from '@/static/settings'
import { store } from '@/store'
import { deepCopy } from '@/util'
import type { AppRoute, Redirect } from '../types'

type GuardedRoute = Redirect & { meta?: RouteMeta }

/** Returns the route to go on with, which may be another one, or undefined to stop the navigation. */
type Guard = (to: GuardedRoute) => GuardedRoute | undefined

const askForLogin = () => {
  store.commit('login/setModal', true)
  return undefined
}

const shopClosed: Guard = (to) =>
  store.state.setting.closeStatus && to.path !== closePage
    ? { path: closePage, NAVTYPE: 'replace', query: { from: 'shopIsClosed' } }
    : to

const noShop: Guard = (to) =>
  !Number(config.shop_id) && to.path !== closePage
    ? { path: closePage, NAVTYPE: 'replace', query: { from: 'noMall' } }
    : to

const commissionPlugin: Guard = (to) => {
  if (!to.path.startsWith('/pagesCommission') || store.state.setting.pluginsPerms.commission) return to
  return store.state.login.isLogin ? { path: '/pagesOthers/pluginsInvalid', NAVTYPE: 'replace' } : askForLogin()
}

const rechargePages = ['/pagesMember/recharge/index']
const withdrawPages = ['/pagesMember/withdraw/index', '/pagesMember/record/index']

const balanceSwitches: Guard = (to) => {
  const { recharge_state, withdraw_state } = store.state.setting.systemSetting
  const isOff =
    (recharge_state === '0' && rechargePages.includes(to.path)) ||
    (withdraw_state === '0' && withdrawPages.includes(to.path))
  return isOff ? { path: homePage, NAVTYPE: 'replaceAll' } : to
}

const loginAndBinding: Guard = (to) => {
  const needsLogin = pagePaths().length > 0 && to.meta?.needLogin && store.state.login.isLogin === false
  const needsBinding = to.meta?.bindSence && hasBindBySence(to.meta.bindSence)
  return needsLogin || needsBinding ? askForLogin() : to
}

const guards: Guard[] = [shopClosed, noShop, commissionPlugin, balanceSwitches, loginAndBinding]

const runGuards = (start: GuardedRoute): GuardedRoute | undefined => {
  let route: GuardedRoute = start
  try {
    for (const guard of guards) {
      const next = guard(route)
      if (!next?.path) return undefined
      route = next
    }
  } catch (error) {
    console.error('A route guard failed', error)
  }
  return route.path === start.path ? route : runGuards(route)
}

/** Paths that have passed the guards once are not checked again. */
const passed = new Set<string>()

/** Returns undefined to let the navigation go on, or the page to open instead. Rejects to cancel the navigation. */
export const routeInterceptors = async (to: AppRoute): Promise<Redirect | undefined> => {
  if (passed.has(to.path)) return undefined
  const route = runGuards({ path: to.path, meta: deepCopy(to.meta) })
  if (!route) throw new Error('The navigation needs a login')
  passed.add(route.path)
  return route.path === to.path ? undefined : route
}
