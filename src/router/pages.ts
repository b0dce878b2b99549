import { h, shallowRef, type Component } from 'vue'
import type { RouteLocationNormalized, Router, RouteRecordRaw } from 'vue-router'
import { home } from '@/routes/home'
import { homePage, type RouteRecord } from '@/routes/route'
import { asPage } from '@/shell'
import { pause } from '@/util/tasks'
import { entrySteps } from './entrySteps'
import PageMissing, { type MissingReason } from './PageMissing.vue'

/** The pages known so far. The table of all pages is large, so it is loaded with the first page after the home page. */
const knownPages = shallowRef<RouteRecord[]>(home)

const loadTable = async () => {
  const table = await import('./screens')
  knownPages.value = table.routes
  return table
}

/** Titles that only stand until the page has loaded its own. */
const placeholders = ['加载中...', '店铺名称']

/** The title of a page; empty if the page isn't known yet, or is named by what it shows. */
export const titleOf = (path: string) => {
  const { title = '' } = knownPages.value.find((page) => page.path === path)?.meta ?? {}
  return placeholders.includes(title) ? '' : title
}

/** Loads the component of a page. */
export const loadScreen = async (path: string): Promise<{ default: Component }> => {
  if (path === homePage) return import('@/pages/index/index.vue')
  const { screens } = await import('./screens')
  return screens[`/src${path}.vue`]()
}

/** Pages, or folders of them, that shoppers mostly open next, by the current page. */
const nextPages: Partial<Record<string, string[]>> = {
  [homePage]: ['pagesGoods/', 'pagesMember/'],
  '/pagesCustom/index/index': ['pagesGoods/'],
  '/pagesGoods/goodList/index': ['pagesGoods/detail/index.vue'],
  '/pagesGoods/categoryList/index': ['pagesGoods/detail/index.vue', 'pagesGoods/goodList/'],
  '/pagesGoods/detail/index': ['pagesOrder/create.vue', 'pagesCart/'],
  '/pagesCart/index': ['pagesOrder/create.vue'],
  '/pagesOrder/create': ['pagesOrder/paySuccess.vue'],
}

/** Milliseconds during which only the page on screen uses the network. */
const headStart = 3000

/** Loads the pages that are likely to follow, one after another. The first failure ends this until another page opens. */
export const loadAhead = async (path: string) => {
  const next = nextPages[path]
  // The development server would send each page as dozens of files.
  if (!next || import.meta.env.DEV) return
  await pause(headStart)
  const { screens } = await loadTable()
  for (const [file, load] of Object.entries(screens)) {
    if (next.some((start) => file.startsWith(`/src/${start}`))) await load()
  }
}

/** Whether the router has learnt all pages. */
let isTableLoaded = false

/** Paths of pages that could not be loaded. */
const lostPages = new Set<string>()

const missing = (reasonOf: () => MissingReason) => asPage({ render: () => h(PageMissing, { reason: reasonOf() }) })

const screen = (path: string) => async () => {
  try {
    const { default: page } = await loadScreen(path)
    return asPage(page)
  } catch (error) {
    console.error(`The page ${path} could not be loaded`, error)
    lostPages.add(path)
    return missing(() => 'notLoaded')
  }
}

const toRoute = ({ path, meta, entry }: RouteRecord): RouteRecordRaw => ({
  path,
  component: screen(path),
  meta: { ...meta },
  beforeEnter: entry && ((to, from) => entrySteps[entry](to, from)),
})

/** Matches all addresses that the router does not know, or does not know yet. */
const unknownPage = '/:unknown(.*)*'

/** The routes with which the app starts; `learnPages` adds the others. */
export const firstRoutes: RouteRecordRaw[] = [
  ...home.map(toRoute),
  { path: '/', redirect: ({ query }) => ({ path: homePage, query: { ...query } }) },
  { path: unknownPage, component: missing(() => (isTableLoaded ? 'unknown' : 'notLoaded')) },
]

let newest: RouteLocationNormalized | undefined

/** Whether no other navigation has begun since. A redirect from an older one would cancel the newer. */
export const isNewest = (to: RouteLocationNormalized) => to === newest

/** Stays on the current page: gives up a navigation whose page is still being loaded. */
export const stay = (router: Router) => {
  newest = undefined
  return router.push(router.currentRoute.value.fullPath)
}

/**
 * Adds the routes of all pages when the first address comes that the router does not know. Addresses that differ from a
 * page's path by upper case letters or a slash at the end are redirected to it, as the app compares paths.
 */
export const learnPages = (router: Router) =>
  router.beforeEach(async (to, from) => {
    newest = to
    const { matched, fullPath, path, query, hash } = to
    // The router would keep what it has shown instead of the page.
    if (path !== from.path && lostPages.delete(path)) matched[0].components = { default: screen(path) }
    const known = matched[0]?.path
    // When the app starts or the browser goes back, its history is at the address already, so the entry is replaced.
    const isThere = router.options.history.location === fullPath
    const goOn = (page: string) => ({ path: page, query, hash, ...(isThere && { replace: true }) })
    if (known !== unknownPage) return !known || known === path || goOn(known)
    if (isTableLoaded) return true
    const table = await loadTable().catch(() => undefined)
    // `PageMissing` opens and says that the page could not be loaded.
    if (!table) return true
    if (!isTableLoaded) for (const route of table.routes) if (route.path !== homePage) router.addRoute(toRoute(route))
    isTableLoaded = true
    return isNewest(to) ? goOn(path) : true
  })
