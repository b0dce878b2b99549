import { api, successOf } from '@/api'
import { apiErrorCodes } from '@/api/errorCodes'
import { designedPage } from '@/api/records/design/types'
import { isLoginExpired } from '@/api/request/session'
import { decorator } from '@/decorator'
import { designIdOf } from '@/decorator/parameters'
import { hasBindBySence } from '@/mall'
import type { PagePath } from '@/routes/address'
import { isForLogin } from '@/routes/route'
import { setNavigationBar, showToast, topPage } from '@/shell'
import { store } from '@/store'
import { deepCompare, publicQuery } from '@/util'
import { pageOpener, pageRouter } from './pageRouter'
import type { AppRoute } from './types'

interface BarColors {
  frontColor: string
  backgroundColor: string
}

interface PageView {
  page: string
  params?: Record<string, unknown>
  sub_shop_id?: string
}

const verifyToastTime = 3000

/** This page checks the distributor's status by itself. */
const commissionCentre = '/pagesCommission/index/index'

/** Pages for shoppers who may not use the distribution pages, by the reason with which the status check rejects. */
const outsiderPages = new Map<unknown, PagePath>([
  ['noOpen', '/pagesCommission/default'],
  ['noCommission', '/pagesCommission/apply/index'],
])

/** What is done after a page has opened. */
class RouteHooks {
  private cacheTopColor = new Map<string, BarColors>()
  private lastPageData: PageView | undefined

  /** Gives the navigation bar of a designed page the colours of its design. */
  async setNavigationBarColor({ path, query }: AppRoute) {
    const type = decorator.getPageType({ path })
    // Merchants' designs have no colours for the bar.
    if (type === designedPage.none || type === designedPage.merchant) return
    const id = designIdOf(type, query)
    const key = [type, id].join()
    const colors = this.cacheTopColor.get(key) ?? (await this.designedColors(key, String(type), id || undefined))
    const shown = topPage()?.route
    if (colors && shown?.path === path && designIdOf(type, shown.query) === id) setNavigationBar(colors)
  }

  /** Makes the same request as the page itself, so that both share one reply. */
  private async designedColors(key: string, type: string, id?: string) {
    const page = { type, id, ...store.getters['setting/knownPosition'] }
    const reply = await successOf(api.decorateApi.decorateNewIndex(page, { errorToast: false }))
    const params = reply?.page?.common?.params
    if (!params?.navbgcolor) return undefined
    const colors = {
      frontColor: params.funbtncolor === 'white' ? '#ffffff' : '#000000',
      backgroundColor: params.navbgcolor,
    }
    this.cacheTopColor.set(key, colors)
    return colors
  }

  /** Loads the verification settings, which the order page reads too. Without them it leaves verifiers' pages again. */
  async validateVerifyPerm({ path }: AppRoute) {
    const { pluginsPerms, is_merchant } = store.state.setting
    const isWriteOff = path.includes('/pagesWriteOff/')
    if (pluginsPerms.verify && !is_merchant) {
      const failure = await store.dispatch('setting/getVerifySetting').then(
        () => undefined,
        (code: unknown) => code,
      )
      if (failure !== apiErrorCodes.CREDIT_PERM_CODE) return
    }
    if (!isWriteOff) return
    showToast('系统尚未启用商品核销功能', verifyToastTime)
    setTimeout(() => {
      // The shopper may have left the page meanwhile.
      if (topPage()?.route.path === path) void pageOpener.open('replace', '/pagesMember/index/index')
    }, verifyToastTime)
  }

  /** Replaces a distribution page for shoppers who are no distributors, mostly by the application form. */
  async isCommission({ path, meta }: AppRoute) {
    if (!path.startsWith('/pagesCommission')) return
    const isLogin = await store.dispatch('login/checkLogin').catch(() => false)
    if (!isLogin || !meta?.isUse) return
    if (!store.state.commissionSet.commissionSetting && store.state.setting.pluginsPerms.commission) {
      void store.dispatch('commissionSet/getCommissionSetting').catch(() => undefined)
    }
    if (path === commissionCentre) return
    const failure = await store.dispatch('commissionSet/getCommissionStatus').then(
      () => undefined,
      (reason: unknown) => reason,
    )
    const page = outsiderPages.get(failure)
    // Replaced, as going back would only lead here again. The shopper may have left the page meanwhile.
    if (page && pageRouter.currentRoute.value.path === path) void pageOpener.open('replace', page)
  }

  /** Reports the page view to the back end. A product's page does so by itself, with `force`. */
  viewRecord({ path, query }: AppRoute, force = false) {
    if (path === '/pagesGoods/detail/index' && !force) return
    const record: PageView = { page: path }
    const params = publicQuery(query)
    if (Object.keys(params).length) record.params = params
    const shop = path === '/pagesMerchant/index/index' ? query.shop : query.sub_shop_id
    if (shop) record.sub_shop_id = String(shop)
    if (deepCompare(record, this.lastPageData)) return
    this.lastPageData = record
    api.loginApi.viewRecord({ ...record }, { errorToast: false })
  }

  /** Shows the login dialog on pages that need a login or a bound phone number, and hides it on all others. */
  async checkLogin({ path, meta }: AppRoute) {
    if (store.state.login.isLogin === null) await store.dispatch('login/checkLogin').catch(() => undefined)
    // The shopper may have gone on to another page meanwhile.
    if (pageRouter.currentRoute.value.path !== path) return
    const needsLogin = meta?.needLogin && store.state.login.isLogin === false
    const needsBinding = meta?.bindSence && hasBindBySence(meta.bindSence)
    // If the member's session has ended, all open pages wait for his login, this new one too.
    const isAwaited = isLoginExpired() && !isForLogin(path)
    store.commit('login/setModal', Boolean(needsLogin || needsBinding || isAwaited))
  }
}

export const routeHooks = new RouteHooks()
