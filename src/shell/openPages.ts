import { shallowReactive, type ComponentPublicInstance } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'

/** What a route's `meta` says of how its page looks when it opens; what is absent takes the app-wide default. */
export interface PageLook {
  title?: string
  /** What the bar reads until the page has found out how the operator calls it. */
  barTitle?: string
  barColor?: string
  barText?: 'white' | 'black'
  /** Going back from here leaves the app. */
  quitsApp?: boolean
  /** The page can be shared. */
  customShareInfo?: boolean
}

export interface NavigationBarLook {
  title: string
  backgroundColor: string
  frontColor: string
  /** The shopper may not leave for the home page from here. */
  homeHidden: boolean
  canShare: boolean
}

export interface Page {
  id: number
  /** Place in the browser's history. */
  position: number
  route: RouteLocationNormalizedLoaded
  bar: NavigationBarLook
  /** The element that scrolls; set while the page is drawn. */
  scroller?: HTMLElement
  screen?: ComponentPublicInstance
  /** Who goes back to it finds it opened anew. */
  isOutdated?: boolean
}

/** Open pages, oldest first. Pages below the top stay alive. */
export const stack = shallowReactive<Page[]>([])
export const topPage = (): Page | undefined => stack[stack.length - 1]

/** The open pages' paths without their leading slash, oldest first. */
export const pagePaths = () => stack.map((page) => page.route.path.slice(1))

/** The page in which a component stands. */
export const pageOf = (component: Pick<ComponentPublicInstance, '$parent'>): Page | undefined => {
  for (let at: typeof component | null = component; at; at = at.$parent) {
    const page = stack.find((open) => open.screen === at)
    if (page) return page
  }
  return undefined
}

/** Whether the component's page is on screen: an answer may come when the shopper has long gone on. */
export const isOnScreen = (component: Pick<ComponentPublicInstance, '$parent'>) => {
  const page = pageOf(component)
  return page !== undefined && page === topPage()
}

export const setScroller = (page: Page, scroller?: HTMLElement) => {
  page.scroller = scroller
}
