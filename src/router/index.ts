import { createRouter, createWebHistory, type RouteRecordRaw } from 'vue-router'
import { createPageStack, pagePaths, watchNavigation } from '@/shell'
import type { Link, Target } from './address'
import { auto, type LinkOptions } from './auto'
import { afterNavigation, beforeNavigation } from './hooks'
import { createNavigator } from './interceptors'
import { pageRoutes, unknownPage } from './pages'
import { homePage } from './route'

const isFirst = ({ path }: RouteRecordRaw) => [homePage, '/', location.pathname, unknownPage].includes(path)

/** The page router underneath; the app itself navigates with `router`. */
export const pageRouter = createRouter({ history: createWebHistory(), routes: pageRoutes.filter(isFirst) })

// To build the routes of all pages takes a cheap phone a tenth of a second: those of later pages wait until then.
const laterRoutes = pageRoutes.filter((route) => !isFirst(route))
pageRouter.beforeEach(({ matched, fullPath }) => {
  if (!laterRoutes.length || matched[0]?.path !== unknownPage) return true
  laterRoutes.splice(0).forEach((route) => pageRouter.addRoute(route))
  return fullPath
})

watchNavigation(pageRouter)
pageRouter.beforeEach(beforeNavigation)
// Before the page stack's own hook: a page that leaves is told before the next one is made.
pageRouter.afterEach(afterNavigation)

export const pageStack = createPageStack(pageRouter)
const navigator = createNavigator(pageStack)

export const router = {
  currentRoute: pageRouter.currentRoute,
  /** Opens the target on top of the open pages. */
  push: <Text extends string>(target: Target<Text>) => navigator.open('push', target),
  /** Closes the current page and opens the target. */
  replace: <Text extends string>(target: Target<Text>) => navigator.open('replace', target),
  /** Closes all pages and opens the target. */
  replaceAll: <Text extends string>(target: Target<Text>) => navigator.open('replaceAll', target),
  /** Goes back; from a page that was opened alone, home. */
  back(pages = 1) {
    const isAlone = pagePaths().length === 1 && pageRouter.currentRoute.value.path !== homePage
    return isAlone ? navigator.open('replaceAll', homePage) : pageStack.back(pages)
  },
  /** Opens any link that an operator or a page may hold. */
  auto: <Text extends string>(link: Link<Text>, options?: LinkOptions) => auto(link, options),
  init: () => navigator.forget(),
  isRepeat: navigator.isRepeat,
}
