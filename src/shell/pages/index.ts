import { topPage, type NavigationBarLook } from './stack'

export { asPage } from './asPage'
export { messageOf } from './message'
export { installPageHooks, type ChatShare, type Query, type TimelineShare } from './lifecycle'
export {
  createPageStack,
  isOnScreen,
  pageOf,
  pagePaths,
  stack,
  topPage,
  type NavigationKind,
  type Page,
  type PageTarget,
  type PageWindow,
} from './stack'
export { watchNavigation } from './navigation'
export { default as PageStack } from './PageStack.vue'

/** Changes the navigation bar of the page on screen. */
export const setNavigationBar = (look: Partial<NavigationBarLook>) => {
  Object.assign(topPage()?.bar ?? {}, look)
}

export const stopPullDownRefresh = () => {
  const page = topPage()
  if (page) page.refreshing.active = false
}

export const scrollPageTo = (scrollTop: number, behavior: ScrollBehavior = 'smooth') => {
  topPage()?.scroller?.scrollTo({ top: scrollTop, behavior })
}
