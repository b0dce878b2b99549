import type { Link, Target } from '@/routes/address'
import { homePage } from '@/routes/route'
import { watchNavigation } from '@/shell'
import { auto, type LinkOptions } from './auto'
import { afterNavigation, beforeNavigation } from './hooks'
import { navigation, pageRouter, pageStack } from './pageRouter'

export { pageRouter }

watchNavigation(pageRouter)
pageRouter.beforeEach(beforeNavigation)
// Before the page stack: a page that leaves is told before the next one is made.
pageRouter.afterEach(afterNavigation)
pageStack.follow()

export const router = {
  currentRoute: pageRouter.currentRoute,
  /** Opens the target on top of the open pages. */
  push: <Text extends string>(target: Target<Text>) => navigation.open('push', target),
  /** Closes the current page and opens the target. */
  replace: <Text extends string>(target: Target<Text>) => navigation.open('replace', target),
  /** Closes all pages and opens the target. */
  replaceAll: <Text extends string>(target: Target<Text>) => navigation.open('replaceAll', target),
  /** Goes back; from a page that was opened alone, home. */
  back(pages = 1) {
    const isAlone = !pageStack.hasPageBefore() && pageRouter.currentRoute.value.path !== homePage
    return isAlone ? navigation.open('replaceAll', homePage) : pageStack.back(pages)
  },
  /** Opens any link that an operator or a page may hold. */
  auto: <Text extends string>(link: Link<Text>, options?: LinkOptions) => auto(link, options),
  init: () => navigation.forget(),
  isRepeat: navigation.isRepeat,
}
