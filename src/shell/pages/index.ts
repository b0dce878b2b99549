import { topPage, type NavigationBarLook } from '../openPages'
import { callHook } from './lifecycle'

export { asPage } from './asPage'
export { messageOf } from './message'
export { installPageHooks, type ChatShare, type Query } from './lifecycle'
export { isOnScreen, pageOf, pagePaths, stack, topPage, type Page, type PageLook } from '../openPages'
export { createPageStack, type NavigationKind, type PageTarget } from './stack'
export { isNavigating, watchNavigation } from './progress'
export { default as PageStack } from './PageStack.vue'

/** Changes the navigation bar of the page on screen. */
export const setNavigationBar = (look: Partial<NavigationBarLook>) => {
  Object.assign(topPage()?.bar ?? {}, look)
}

/** For an app that was away for a while: its page takes this for a return from another page. */
export const showPageAgain = () => {
  const screen = topPage()?.screen
  callHook(screen, 'onHide')
  callHook(screen, 'onShow', true)
}

export const scrollPageTo = (scrollTop: number, behavior: ScrollBehavior = 'smooth') => {
  topPage()?.scroller?.scrollTo({ top: scrollTop, behavior })
}
