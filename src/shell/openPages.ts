import { shallowReactive, type ComponentPublicInstance } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'

/** Fields of a route's `meta` about the page's navigation bar. Absent fields have the same default on all pages. */
export interface PageLook {
  title?: string
  /** Shown in the bar until the page has loaded the title that the operator chose. */
  barTitle?: string
  barColor?: string
  barText?: 'white' | 'black'
  /** Going back from this page closes the app. */
  quitsApp?: boolean
  /** The page has a share button. */
  customShareInfo?: boolean
}

export interface NavigationBarLook {
  title: string
  backgroundColor: string
  frontColor: string
  /** Hides the button that leads to the home page. */
  homeHidden: boolean
  canShare: boolean
}

export interface Page {
  id: number
  /** Position in the browser's history. */
  position: number
  route: RouteLocationNormalizedLoaded
  bar: NavigationBarLook
  /** The scrolling element, while the page is drawn. */
  scroller?: HTMLElement
  screen?: ComponentPublicInstance
  /** Going back to this page creates it again. */
  isOutdated?: boolean
  /** A reload has closed this page, but it can still be gone back to. */
  isClosed?: boolean
}

/** Open pages, oldest first. Pages below the top stay alive. */
export const stack = shallowReactive<Page[]>([])
export const topPage = (): Page | undefined => stack[stack.length - 1]

/** The open pages' paths without their leading slash, oldest first. */
export const pagePaths = () => stack.map((page) => page.route.path.slice(1))

/** Returns the page that a component belongs to. */
export const pageOf = (component: Pick<ComponentPublicInstance, '$parent'>): Page | undefined => {
  for (let at: typeof component | null = component; at; at = at.$parent) {
    const page = stack.find((open) => open.screen === at)
    if (page) return page
  }
  return undefined
}

/**
 * Whether the component's page is the one on screen. Check it after awaiting a reply: the shopper may have left
 * meanwhile.
 */
export const isOnScreen = (component: Pick<ComponentPublicInstance, '$parent'>) => {
  const page = pageOf(component)
  return page !== undefined && page === topPage()
}

export const setScroller = (page: Page, scroller?: HTMLElement) => {
  page.scroller = scroller
}
