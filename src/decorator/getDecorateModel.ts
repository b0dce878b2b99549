import { api, succeeded } from '@/api'
import type { ActivityName } from '@/api/records/activity'
import {
  designedPage,
  type BlockPatch,
  type DecorateComponent,
  type DecoratePage,
  type PageType,
} from '@/api/records/design/types'
import { getActivityName } from '@/common/activity'
import { showToast } from '@/shell'
import { store } from '@/store'
import { deepCompare, publicQuery } from '@/util'
import { decorator } from './instance'
import { lifetime } from './lifetime'
import { createPageList, isRefusal, refusal, refusalNotice } from './pageList'
import { designIdOf } from './parameters'

type Query = Record<string, unknown>

export interface ModelRequest {
  pagePath?: string
  /** The query of the page's address. */
  otherdata?: Query
  /** Loads the design again even if it is there already. */
  forceRefresh?: boolean
}

/** Identifies one design. */
interface Design {
  type: PageType
  /** Id of the custom page, merchant or previewed page; empty for types with a single design. */
  id: string
  /** The activity of a product page's product: each has a built-in design. */
  activity: ActivityName | ''
}

/** Milliseconds for which a design's reply is cached, unless a refresh is forced. */
const storedTime = 100000

/** Page types with many designs. Their design is loaded on every visit, but only once for all calls of a visit. */
const manyDesigns: PageType[] = [designedPage.custom, designedPage.goods, designedPage.merchant]
/** Milliseconds in which calls count as those of one visit. */
const visitTime = 5000

const running = new Map<string, Promise<DecoratePage | undefined>>()

/** Key of the design requested last, by page type. */
const wanted = new Map<PageType, string>()
/** Key of the design shown, by page type, and the time until which it needs no new request. */
const held = new Map<PageType, { key: string; until: number }>()

/** All designs received so far. A page that opens again shows its last design until the new one arrives. */
const seen = new Map<string, DecoratePage>()

/**
 * When each design was first shown. The time is part of its blocks' keys: as it stays the same, so do the keys, and
 * what the shopper has entered survives a reload of the design.
 */
const firstShown = new Map<string, number>()

/** For a login or logout: another shopper may get other designs. */
export const forgetDesigns = () => {
  held.clear()
  seen.clear()
}

const noticeButtons: Partial<Record<number, BlockPatch<'notice_modules'>>> = {
  [refusal.needsLogin]: { content: '登录', type: 'login', showBtn: true },
  [refusal.noPermission]: { content: '去首页', type: 'toIndex', showBtn: true },
}

/** Parses a merchant's design. Returns the blocks that the merchant has not switched off. */
const readTemplate = (template?: string): DecorateComponent[] =>
  Object.values<DecorateComponent & { isShow?: unknown }>(JSON.parse(template || '[]')).filter(({ isShow }) => isShow)

const builtInDesigns = () => import('./designs')

const fetchDesign = async ({ type, id, activity }: Design, force: boolean): Promise<DecoratePage> => {
  if (activity) return (await builtInDesigns()).getActivityDetailPage(activity)
  // A failed refresh leaves the page unchanged, so only a toast can tell the shopper.
  const settings = {
    cache: force || type === designedPage.custom ? 1 : storedTime,
    ...(!force && { errorToast: false as const }),
  }
  if (type === designedPage.merchant) {
    const reply = await api.merchantsApi.getMerchantTemp({ id }, settings)
    if (!succeeded(reply)) return { error: reply.error }
    return (await builtInDesigns()).merchantDesign(id, readTemplate(reply.data.template_setting))
  }
  const page = { type: String(type), id: id || undefined, ...store.getters['setting/knownPosition'] }
  const reply = await api.decorateApi.decorateNewIndex(page, settings)
  return type === designedPage.commission && succeeded(reply) ? (await builtInDesigns()).commissionDesign() : reply
}

const show = ({ type, id }: Design, key: string, reply: DecoratePage) => {
  const page = decorator.getPage(type)
  const time = firstShown.get(key) ?? Date.now()
  firstShown.set(key, time)
  const error = Number(reply.error)
  if (isRefusal(error)) {
    void page.setPageInfo({ notice_modules: noticeButtons[error] })
    page.setData({ designId: id })
    page.setPageList([refusalNotice(error)])
    page.setPageSettings({})
  } else if (!error && !reply.page) {
    showToast('当前页面不存在')
    if (type === designedPage.custom) decorator.getPage('custom').setData({ missingId: id })
  } else if (reply.page) {
    const { common } = reply.page
    page.setData({ designId: id })
    page.setPageList(createPageList(reply, type, time))
    if (common) page.setPageSettings(common)
    if (type === designedPage.custom)
      decorator.getPage('custom').setShowMenu(Number(common?.params?.showmenu) !== 1, id)
    // The design of a merchant's shop has its own menu.
    if (type !== designedPage.merchant) void decorator.getModule('diymenu').getDiymenu(type)
  }
}

/** False if the product page meanwhile shows a product in another activity, which has another design. */
const fitsShownProduct = ({ type, activity }: Design) =>
  type !== designedPage.goods || activity === decorator.getPage('goodDetail').data.designedFor

const load = async (design: Design, key: string, force: boolean) => {
  const { type } = design
  const page = decorator.getPage(type)
  page.setPageLoading(true)
  try {
    const reply = await fetchDesign(design, force)
    if (reply.page) seen.set(key, reply)
    else seen.delete(key)
    // The shopper may have opened another page of this type meanwhile.
    if (wanted.get(type) === key && fitsShownProduct(design)) {
      const error = Number(reply.error)
      const isLasting = !error && !manyDesigns.includes(type)
      if (error && !isRefusal(error)) held.delete(type)
      else held.set(type, { key, until: Date.now() + (isLasting ? lifetime : visitTime) })
      show(design, key, reply)
    }
    return reply
  } catch (error) {
    console.log('A design could not be shown', error)
    // The next visit asks again.
    held.delete(type)
    return undefined
  } finally {
    running.delete(key)
    if (wanted.get(type) === key) page.setPageLoading(false)
  }
}

/** Loads the designs that a product page may need along with the product, which decides between them. */
const fetchAhead = (query: Query) => {
  builtInDesigns().catch(() => undefined)
  fetchDesign({ type: designedPage.goods, id: designIdOf(designedPage.goods, query), activity: '' }, false).catch(
    () => undefined,
  )
}

/** Returns the activity of the page's product, an empty text if it has none, or undefined if it could not be loaded. */
const activityOf = async (path: string, query: Query, isRefresh: boolean) => {
  const goodDetail = decorator.getPage('goodDetail')
  const { goods_id, liverId } = goodDetail.getUrlParams({ path, query })
  const { goodId, designedFor } = goodDetail.data
  if (goods_id && goods_id === goodId && !isRefresh) return designedFor
  const reply = await goodDetail.getGoodDetail({ goodId: goods_id, room_id: liverId || undefined })
  return succeeded(reply) ? getActivityName(reply.activity) : undefined
}

/** Loads the design of the current page. Callers share a running request; returns undefined if none was needed. */
export const getDecorateModel = async ({ pagePath = '', otherdata = {}, forceRefresh = false }: ModelRequest) => {
  // If the caller's page has been left meanwhile, its design must not replace that of the page now open.
  const isCurrent = () =>
    pagePath === decorator.data.pagePath && deepCompare(publicQuery(otherdata), decorator.data.pageQuery)
  if (!isCurrent()) return undefined
  const type = decorator.getPageType({ path: pagePath })
  const refreshMenu = () => void decorator.getModule('diymenu').getDiymenu(type)
  if (type === designedPage.none) {
    const others = decorator.getPage('others')
    if (!others.data.isBottom.length) others.setPageList(createPageList({}))
    return refreshMenu()
  }
  if (type === designedPage.goods && !forceRefresh) fetchAhead(otherdata)
  const activity =
    type === designedPage.goods ? await activityOf(pagePath, otherdata, forceRefresh).catch(() => undefined) : ''
  if (activity === undefined || !isCurrent()) return undefined

  const design = { type, id: designIdOf(type, otherdata), activity }
  const key = Object.values(design).join()
  // Blocks have the same keys in every merchant's shop, so another shop would show data loaded for this one.
  if (type === designedPage.merchant && wanted.get(type) !== key) decorator.getPage(type).clearPageInfo()
  wanted.set(type, key)
  const last = held.get(type)
  if (last?.key === key && Date.now() < last.until && !forceRefresh)
    return type === designedPage.merchant ? undefined : refreshMenu()

  const known = seen.get(key)
  if (known && last?.key !== key && !running.has(key)) show(design, key, known)
  const request = running.get(key) ?? load(design, key, forceRefresh)
  running.set(key, request)
  return request
}
