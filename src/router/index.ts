import type { Link, Target } from '@/routes/address'
import { homePage } from '@/routes/route'
import { watchNavigation } from '@/shell'
import { auto, type LinkOptions } from './auto'
import { afterNavigation, beforeNavigation } from './navigation'
import { pageOpener, pageRouter, pageStack } from './pageRouter'

export { pageRouter }

watchNavigation(pageRouter)
pageRouter.beforeEach(beforeNavigation)
// Registered before the page stack, so that `onUnload` of the old page runs before the new page is created.
pageRouter.afterEach(afterNavigation)
pageStack.follow()

export const router = {
  currentRoute: pageRouter.currentRoute,
  /** Opens the target on top of the open pages. */
  push: <Text extends string>(target: Target<Text>) => pageOpener.open('push', target),
  /** Closes the current page and opens the target. */
  replace: <Text extends string>(target: Target<Text>) => pageOpener.open('replace', target),
  /** Closes all pages and opens the target. */
  replaceAll: <Text extends string>(target: Target<Text>) => pageOpener.open('replaceAll', target),
  /** Goes back, or to the home page if no other page is open. */
  back(pages = 1) {
    const isAlone = !pageStack.hasPageBefore() && pageRouter.currentRoute.value.path !== homePage
    return isAlone ? pageOpener.open('replaceAll', homePage) : pageStack.back(pages)
  },
  /** Opens a link of any kind: a page, a phone number, another site or a mini program. */
  auto: <Text extends string>(link: Link<Text>, options?: LinkOptions) => auto(link, options),
  init: () => pageOpener.forget(),
  isRepeat: pageOpener.isRepeat,
}
