import { createRouter, createWebHistory } from 'vue-router'
import { createPageStack, pagePaths, watchNavigation } from '@/shell'
import { openLink, type Link, type LinkOptions } from './auto'
import { afterNavigation, beforeNavigation } from './hooks'
import { createNavigator, type Target } from './interceptors'
import { pageRoutes } from './pages'
import { homePage } from './route'

export type { Target } from './interceptors'

/** The page router underneath; the app itself navigates with `router`. */
export const pageRouter = createRouter({ history: createWebHistory(), routes: pageRoutes })

watchNavigation(pageRouter)
pageRouter.beforeEach(beforeNavigation)
// Before the page stack's own hook: a page that leaves is told before the next one is made.
pageRouter.afterEach(afterNavigation)

export const pageStack = createPageStack(pageRouter)
const navigator = createNavigator(pageStack)

export const router = {
  currentRoute: pageRouter.currentRoute,
  /** Opens the target on top of the open pages. */
  push: (target: Target) => navigator.open('push', target),
  /** Closes the current page and opens the target. */
  replace: (target: Target) => navigator.open('replace', target),
  /** Closes all pages and opens the target. */
  replaceAll: (target: Target) => navigator.open('replaceAll', target),
  /** Goes back; from a page that was opened alone, home. */
  back(pages = 1) {
    const isAlone = pagePaths().length === 1 && pageRouter.currentRoute.value.path !== homePage
    return isAlone ? navigator.open('replaceAll', homePage) : pageStack.back(pages)
  },
  /** Opens any link that an operator or a page may hold. */
  auto: (link: Link, options?: LinkOptions) => openLink(link, options),
  init: () => navigator.forget(),
  isRepeat: navigator.isRepeat,
}
