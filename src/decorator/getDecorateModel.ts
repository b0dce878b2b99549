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
import { createPageList, isRefusal, refusal, refusalNotice } from './pageList'
import { designIdOf } from './parameters'

type Query = Record<string, unknown>

export interface ModelRequest {
  pagePath?: string
  /** The page's query. */
  otherdata?: Query
  /** Asks anew for a design that is there already. */
  forceRefresh?: boolean
}

/** A designed page among those of its type. */
interface Design {
  type: PageType
  /** The custom page, the merchant's shop or the previewed page. */
  id: string
  /** Goods in an activity have a built-in design. */
  activity: ActivityName | ''
}

/** Milliseconds for which a design that is not asked for anew serves again. */
const storedTime = 100000

/** Types with many designs but one page object: each visit loads its own, a visit's further calls don't. */
const manyDesigns: PageType[] = [designedPage.custom, designedPage.goods, designedPage.merchant]
/** Milliseconds in which calls count as those of one visit. */
const visitTime = 5000

const running = new Map<string, Promise<DecoratePage | undefined>>()

/** By page type: the design asked for last, and the one that was answered, with the time until which that counts. */
const wanted = new Map<PageType, string>()
const held = new Map<PageType, { key: string; until: number }>()

/** The designs shown so far: a page to which the shopper comes back works while its design is asked for anew. */
const seen = new Map<string, DecoratePage>()

/** When a design was shown first. Its blocks keep their keys by it, and with them what the shopper has entered. */
const firstShown = new Map<string, number>()

/** Another shopper may see other pages. */
export const forgetDesigns = () => {
  held.clear()
  seen.clear()
}

const noticeButtons: Partial<Record<number, BlockPatch<'notice_modules'>>> = {
  [refusal.needsLogin]: { content: '登录', type: 'login', showBtn: true },
  [refusal.noPermission]: { content: '去首页', type: 'toIndex', showBtn: true },
}

/** The blocks of a merchant's own design that he has not switched off. */
const readTemplate = (template?: string): DecorateComponent[] =>
  Object.values<DecorateComponent & { isShow?: unknown }>(JSON.parse(template || '[]')).filter(({ isShow }) => isShow)

const builtInDesigns = () => import('./designs')

const fetchDesign = async ({ type, id, activity }: Design, force: boolean): Promise<DecoratePage> => {
  if (activity) return (await builtInDesigns()).getActivityDetailPage(activity)
  // A refresh that fails leaves the page as it is: only a toast can tell.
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
    // A merchant's shop brings its own menu.
    if (type !== designedPage.merchant) void decorator.getModule('diymenu').getDiymenu(type)
  }
}

/** The page of goods may have gone on to goods of another activity. */
const isShownBy = ({ type, activity }: Design) =>
  type !== designedPage.goods || activity === decorator.getPage('goodDetail').data.designedFor

const load = async (design: Design, key: string, force: boolean) => {
  const { type } = design
  const page = decorator.getPage(type)
  page.setPageLoading(true)
  try {
    const reply = await fetchDesign(design, force)
    if (reply.page) seen.set(key, reply)
    else seen.delete(key)
    // Meanwhile the shopper may have gone on to another page of the type.
    if (wanted.get(type) === key && isShownBy(design)) {
      const error = Number(reply.error)
      const isLasting = !error && !manyDesigns.includes(type)
      if (error && !isRefusal(error)) held.delete(type)
      else held.set(type, { key, until: isLasting ? Infinity : Date.now() + visitTime })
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

/** What the page of goods may look like comes beside them: only they tell which design is theirs. */
const fetchAhead = (query: Query) => {
  builtInDesigns().catch(() => undefined)
  fetchDesign({ type: designedPage.goods, id: designIdOf(designedPage.goods, query), activity: '' }, false).catch(
    () => undefined,
  )
}

/** The activity of the goods on their page; nothing when they can't be had. */
const activityOf = async (path: string, query: Query, asksAnew: boolean) => {
  const goodDetail = decorator.getPage('goodDetail')
  const { goods_id, liverId } = goodDetail.getUrlParams({ path, query })
  const { goodId, designedFor } = goodDetail.data
  if (goods_id && goods_id === goodId && !asksAnew) return designedFor
  const reply = await goodDetail.getGoodDetail({ goodId: goods_id, room_id: liverId || undefined })
  return succeeded(reply) ? getActivityName(reply.activity) : undefined
}

/** Loads the design of the current page, once for all who ask meanwhile. Gives nothing when it is there already. */
export const getDecorateModel = async ({ pagePath = '', otherdata = {}, forceRefresh = false }: ModelRequest) => {
  // Who asks late may have left the screen: his design would replace the next page's.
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
  // The blocks of all merchants have the same keys: another shop starts without what they loaded.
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
