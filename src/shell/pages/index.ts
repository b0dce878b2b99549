import { topPage, type NavigationBarLook } from '../openPages'

export { asPage } from './asPage'
export { messageOf } from './message'
export { installPageHooks, type ChatShare, type Query } from './lifecycle'
export { isOnScreen, pageOf, pagePaths, stack, topPage, type Page, type PageLook } from '../openPages'
export { createPageStack, type NavigationKind, type PageTarget } from './stack'
export { isNavigating, watchNavigation } from './navigation'
export { default as PageStack } from './PageStack.vue'

/** Changes the navigation bar of the page on screen. */
export const setNavigationBar = (look: Partial<NavigationBarLook>) => {
  Object.assign(topPage()?.bar ?? {}, look)
}

export const scrollPageTo = (scrollTop: number, behavior: ScrollBehavior = 'smooth') => {
  topPage()?.scroller?.scrollTo({ top: scrollTop, behavior })
}
