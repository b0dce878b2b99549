import type { PluginsPerms } from '@/api/records/setting'
import { loadDecoratePage } from '@/decorator'
import { openLiver, WxAppSkip } from '@/mall/chatApp'
import type { Link } from '@/routes/address'
import { call, openEnterpriseChat, pagePaths, showToast, type NavigationKind, type PageTarget } from '@/shell'
import { config } from '@/static/settings'
import { store } from '@/store'
import { analyseWapPath, deepCompare } from '@/util'
import { pageOpener, pageRouter, pageStack } from './pageRouter'
import { stay } from './pages'

export interface LinkOptions {
  wxappid?: string
}

/** With this many pages open, a new page replaces the current one. */
const maximumPages = 10

/**
 * Pages that need a feature of the shop: a part of their path, the features, and the message if one is switched off.
 */
const features: { part: string; switches: (keyof PluginsPerms)[]; toast: string }[] = [
  { part: '/pagesGiftCard', switches: ['giftCard'], toast: '暂无权限' },
  { part: '/pagesVerifyCounting', switches: ['verifyCounting', 'verify'], toast: '暂无权限' },
  { part: '/pagesCustomer', switches: ['corvalyn'], toast: '暂未开启' },
  { part: '/pagesArticle', switches: ['article'], toast: '暂未开启' },
  { part: '/groupsFission', switches: ['groupsFission'], toast: '暂无权限' },
  { part: '/pagesPerformanceAward', switches: ['performanceAward'], toast: '暂无权限' },
  { part: '/pagesLadder', switches: ['commissionAssessment', 'commission'], toast: '暂无权限' },
  { part: '/pagesSignIn', switches: ['creditSign'], toast: '暂无权限' },
  { part: '/pagesCreditShop', switches: ['creditShop'], toast: '暂无权限' },
]

const openText = (link: string, { wxappid }: LinkOptions) => {
  if (link.includes('tel:')) {
    const number = link.replace('tel:', '')
    if (number) call(number)
  } else if (link.includes('wxapp:')) {
    WxAppSkip(link, wxappid)
  } else if (config.enterprise_chat_host && link.includes(config.enterprise_chat_host)) {
    openEnterpriseChat(link).catch((error) => console.error('The chat could not be opened', error))
  } else {
    void pageStack.push({ path: '/pagesOthers/webview', query: { link } })
  }
}

const merchantPages = '/pagesMerchant/index/'

/**
 * Whether the page belongs to the merchant's shop that is open: it replaces the page there, so that "back" leaves the
 * shop.
 */
const staysInShop = ({ path, query }: PageTarget) => {
  const current = pageRouter.currentRoute.value
  const isWithin = path.startsWith(merchantPages) && current.path.startsWith(merchantPages)
  return isWithin && String(query?.shop) === String(current.query.shop)
}

const kindOf = ({ path, query }: PageTarget): Exclude<NavigationKind, 'back'> => {
  const open = pagePaths().length
  const isTab = path in store.state.decorate.tabbarPages
  if (isTab && !Object.keys(query ?? {}).length) return open > 1 ? 'replaceAll' : 'replace'
  return open >= maximumPages || staysInShop({ path, query }) ? 'replace' : 'push'
}

const goTo = (page: PageTarget) => {
  const current = pageRouter.currentRoute.value
  const isSamePath = page.path === current.path
  if (isSamePath && deepCompare(pageRouter.resolve(page).query, { ...current.query })) return stay(pageRouter)
  // Each product gets a page of its own, so that the shopper can go back to the one before.
  if (isSamePath && page.path !== '/pagesGoods/detail/index') return pageStack.replace(page)
  void loadDecoratePage(page.path, page.query)
  return pageStack[kindOf(page)](page)
}

export const auto = (written: Link, options: LinkOptions = {}) => {
  // Links that operators paste may have spaces around them.
  const link = typeof written === 'string' ? written.trim() : written
  if (!link || (typeof link === 'object' && !link.path && link.type !== 'customer_service')) return
  if (pageOpener.isRepeat('auto', link)) return

  const path = typeof link === 'string' ? link : (link.path ?? '')
  const { pluginsPerms } = store.state.setting
  const closed = features.find(
    ({ part, switches }) => path.includes(part) && switches.some((name) => !pluginsPerms[name]),
  )
  if (closed) return showToast(closed.toast)

  if (typeof link === 'object' && link.type === 'customer_service') {
    if (!store.state.login.isLogin) store.commit('login/setModal', true)
    return
  }
  const target = analyseWapPath(typeof link === 'object' && link.query ? { path, query: link.query } : path)
  if (typeof target === 'string') return openText(target, options)
  if (target.path === '/pages/liver/liver') {
    return openLiver({ liverId: String(target.query?.liverId ?? ''), broadId: String(target.query?.broadId ?? '') })
  }
  return goTo(target)
}
