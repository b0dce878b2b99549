import { nextTick, reactive } from 'vue'
import { isNavigationFailure, NavigationFailureType, type RouteLocationNormalizedLoaded, type Router } from 'vue-router'
import { dismissLayer } from '../dialogs'
import { stack, topPage, type Page, type PageLook } from '../openPages'
import { guardFirstPage } from './firstPage'
import { callHook } from './lifecycle'

/** Where a navigation leads; the query goes on as given. */
export interface PageTarget {
  path: string
  query?: Record<string, string | number | undefined>
}

export type NavigationKind = 'push' | 'replace' | 'replaceAll' | 'back'

let nextId = 0
const open = (route: RouteLocationNormalizedLoaded, position: number): Page => {
  const look: PageLook = route.meta
  return {
    id: nextId++,
    position,
    route,
    bar: reactive({
      title: look.barTitle ?? look.title ?? ' ',
      backgroundColor: look.barColor ?? '#fff',
      frontColor: look.barText === 'white' ? '#ffffff' : '#000000',
      homeHidden: false,
      canShare: false,
    }),
  }
}

/** The page stack over the router: every navigation that opens a page makes a new instance of it. */
export const createPageStack = (router: Router) => {
  const history = router.options.history
  let kind: NavigationKind = 'push'
  let settled = Promise.resolve()
  /** The app itself goes back, whatever lies over the page. */
  let isLeaving = false
  const position = () => Number(window.history.state?.position ?? 0)
  const firstPage = guardFirstPage(
    router,
    () => stack.length === 1,
    () => settled,
  )

  // The browser's or the phone's own back and forward.
  history.listen(() => {
    if (!firstPage.closesLayer()) kind = 'back'
  })

  const hasPageBefore = () => stack.length > 1 || Boolean(window.history.state?.back)

  /** Moves the browser's history back to where the first page stood, so that "back" never finds the closed pages. */
  const rewind = async (first: number, path: string) => {
    if (position() <= first) return
    const arrived = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))
    history.go(first - position(), false)
    await arrived
    history.replace(path)
  }

  /** The open page to which the navigation in progress goes back. */
  const returning = () =>
    kind === 'back' ? stack.find((page) => page.position === position() && !page.isOutdated) : undefined

  const arrange = async (how: NavigationKind, back: Page | undefined, route: RouteLocationNormalizedLoaded) => {
    const at = position()
    const before = topPage()
    const first = stack[0]?.position ?? at
    // The browser's history has forgotten the pages that stood here and beyond.
    const kept = how === 'replaceAll' ? [] : stack.filter((page) => page === back || page.position < at)
    if (kept.length === stack.length && !back) callHook(before?.screen, 'onHide')
    stack.splice(kept.length)
    // After all after-hooks, and after the pages that leave are gone.
    await nextTick()
    if (back) {
      if (back !== before) callHook(back.screen, 'onShow')
      return
    }
    const page = open(route, at)
    stack.push(page)
    if (how === 'replaceAll') {
      await rewind(first, route.fullPath)
      page.position = position()
    }
  }

  const go = async (how: NavigationKind, to: PageTarget) => {
    await settled
    kind = how
    // Opening the page on screen once more makes a new page as well.
    const failure = await router.push({ path: to.path, query: to.query, force: true, replace: how !== 'push' })
    await settled
    return failure
  }

  return {
    /** Opens and closes pages from now on, after whatever else has been hung on the router. */
    follow() {
      // The phone's back button closes what lies over the page first.
      router.beforeEach(() => !(kind === 'back' && !isLeaving && dismissLayer()))

      router.afterEach((route, _from, failure) => {
        // A newer navigation has taken over, and `kind` is already its own.
        if (isNavigationFailure(failure, NavigationFailureType.cancelled)) return
        const [how, back] = [kind, returning()]
        kind = 'push'
        if (failure) return
        settled = arrange(how, back, route).catch((error) => console.error('The page stack could not follow', error))
      })
    },
    push: (to: PageTarget) => go('push', to),
    replace: (to: PageTarget) => go('replace', to),
    replaceAll: (to: PageTarget) => go('replaceAll', to),
    /** How the navigation in progress opens its page; a redirect may change it. */
    redirectAs: (how: NavigationKind) => {
      // What was to close all pages closes them on its way elsewhere too.
      if (kind !== 'replaceAll' || how !== 'replace') kind = how
    },
    isReturning: () => Boolean(returning()),
    /** Loads the app anew, where it is or with another page as its only one. */
    async restart(path?: string) {
      await firstPage.letGo()
      if (path && stack[0]) await rewind(stack[0].position, path)
      if (path) window.location.replace(path)
      else window.location.reload()
    },
    /** Whether there is a page to go back to: an open one or, after a reload, one that the browser still remembers. */
    hasPageBefore,
    /** Goes back. After a reload the page before opens anew, from its address. */
    async back(pages = 1) {
      await settled
      const target = stack[Math.max(0, stack.length - 1 - pages)]
      const top = topPage()
      if (!target || !top || !hasPageBefore()) return
      if (target === top) await firstPage.letGo()
      const arrived = new Promise<void>((resolve) => {
        const stop = router.afterEach(() => {
          stop()
          isLeaving = false
          resolve()
        })
      })
      isLeaving = true
      router.go(target.position - top.position || -1)
      await arrived
      await settled
    },
  }
}
