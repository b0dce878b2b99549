import { h, type Component } from 'vue'
import type { Router, RouteRecordRaw } from 'vue-router'
import { home } from '@/routes/home'
import { homePage, type RouteRecord } from '@/routes/route'
import { asPage } from '@/shell'
import { entrySteps } from './entrySteps'
import PageMissing, { type MissingReason } from './PageMissing.vue'

/** Fetches a page. */
export const loadScreen = async (path: string): Promise<{ default: Component }> => {
  if (path === homePage) return import('@/pages/index/index.vue')
  const { screens } = await import('./screens')
  return screens[`/src${path}.vue`]()
}

/** Folders whose pages shoppers mostly open next. */
const nextFolders: Partial<Record<string, string[]>> = {
  [homePage]: ['pagesGoods', 'pagesMember'],
  '/pagesCustom/index/index': ['pagesGoods'],
  '/pagesGoods/detail/index': ['pagesCart'],
}

/** Milliseconds that the page on screen has the line for itself. */
const headStart = 3000

/** Brings the pages that may follow one after another, until the network is lost. */
export const loadAhead = async (path: string) => {
  const folders = nextFolders[path]
  // While one develops, each page would come in dozens of files.
  if (!folders || import.meta.env.DEV) return
  await new Promise((resolve) => setTimeout(resolve, headStart))
  const { screens } = await import('./screens')
  for (const [file, load] of Object.entries(screens)) {
    if (folders.some((folder) => file.startsWith(`/src/${folder}/`))) await load()
  }
}

/** The table of all pages is long: the home page does without. */
let isTableLoaded = false

const missing = (reasonOf: () => MissingReason) => asPage({ render: () => h(PageMissing, { reason: reasonOf() }) })

const screen = (path: string) => async () => {
  try {
    const { default: page } = await loadScreen(path)
    return asPage(page)
  } catch (error) {
    console.error(`The page ${path} could not be loaded`, error)
    return missing(() => 'notLoaded')
  }
}

const toRoute = ({ path, meta, entry }: RouteRecord): RouteRecordRaw => ({
  path,
  component: screen(path),
  meta: { ...meta },
  beforeEnter: entry && ((to, from) => entrySteps[entry](to, from)),
})

/** Any address that is no page's, or not yet. */
const unknownPage = '/:unknown(.*)*'

/** With these the app starts. */
export const firstRoutes: RouteRecordRaw[] = [
  ...home.map(toRoute),
  { path: '/', redirect: ({ query }) => ({ path: homePage, query: { ...query } }) },
  { path: unknownPage, component: missing(() => (isTableLoaded ? 'unknown' : 'notLoaded')) },
]

/**
 * Before the first page that the router doesn't know, it learns them all. An address with other capitals or a slash at its
 * end goes on as the page's own, by which all else knows the page.
 */
export const learnPages = (router: Router) =>
  router.beforeEach(async ({ matched, fullPath, path, query, hash }) => {
    const known = matched[0]?.path
    // At a start, or going back after a reload, the browser stands there already. Otherwise the page opens as it was to.
    const isThere = router.options.history.location === fullPath
    const goOn = (page: string) => ({ path: page, query, hash, ...(isThere && { replace: true }) })
    if (known !== unknownPage) return !known || known === path || goOn(known)
    if (isTableLoaded) return true
    const table = await import('./screens').catch(() => undefined)
    // The page itself says that it could not be loaded.
    if (!table) return true
    if (!isTableLoaded) for (const route of table.routes) if (route.path !== homePage) router.addRoute(toRoute(route))
    isTableLoaded = true
    return goOn(path)
  })
