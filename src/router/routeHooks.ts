import { api, successOf } from '@/api'
import { apiErrorCodes } from '@/api/errorCodes'
import { designedPage } from '@/api/records/design/types'
import { isMemberAbsent } from '@/api/request/session'
import { decorator } from '@/decorator'
import { designIdOf } from '@/decorator/parameters'
import { hasBindBySence } from '@/mall'
import type { PagePath } from '@/routes/address'
import { isForLogin } from '@/routes/route'
import { setNavigationBar, showToast, topPage } from '@/shell'
import { store } from '@/store'
import { deepCompare, publicQuery } from '@/util'
import { navigation, pageRouter } from './pageRouter'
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

/** It asks for the status itself. */
const commissionCentre = '/pagesCommission/index/index'

/** For whom the distribution pages are not, by why. */
const outsiderPages = new Map<unknown, PagePath>([
  ['noOpen', '/pagesCommission/default'],
  ['noCommission', '/pagesCommission/apply/index'],
])

/** What follows a page that has opened. */
class RouteHooks {
  private cacheTopColor = new Map<string, BarColors>()
  private lastPageData: PageView | undefined

  /** Colours the bar of a designed page as its operator chose. */
  async setNavigationBarColor({ path, query }: AppRoute) {
    const type = decorator.getPageType({ path })
    // The merchants' own designs leave the bar as it is.
    if (type === designedPage.none || type === designedPage.merchant) return
    const id = designIdOf(type, query)
    const key = [type, id].join()
    const colors = this.cacheTopColor.get(key) ?? (await this.designedColors(key, String(type), id || undefined))
    if (colors && topPage()?.route.path === path) setNavigationBar(colors)
  }

  /** The same call as that for the page itself, whose reply serves here too. */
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

  /** Loads the verification settings, which order creation reads too, and closes write-off pages without them. */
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
      // The shopper may have gone elsewhere himself.
      if (topPage()?.route.path === path) void navigation.open('replace', '/pagesMember/index/index')
    }, verifyToastTime)
  }

  /** Distribution pages are for distributors: others go on to the application. */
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
    // In the place of the page, where going back would lead here again; the shopper may have left it himself.
    if (page && pageRouter.currentRoute.value.path === path) void navigation.open('replace', page)
  }

  /** Tells the back end of the page view; the goods detail reports its own, with `force`. */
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

  /** Shows the login request on a page that needs a login or a binding, and hides it on every other. */
  async checkLogin({ path, meta }: AppRoute) {
    if (store.state.login.isLogin === null) await store.dispatch('login/checkLogin').catch(() => undefined)
    const needsLogin = meta?.needLogin && store.state.login.isLogin === false
    const needsBinding = meta?.bindSence && hasBindBySence(meta.bindSence)
    // His session may have ended while the page was on its way, which waits for him like those below it.
    const isAwaited = isMemberAbsent() && !isForLogin(path)
    store.commit('login/setModal', Boolean(needsLogin || needsBinding || isAwaited))
  }
}

export const routeHooks = new RouteHooks()
