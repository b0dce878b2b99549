import { nextTick, reactive } from 'vue'
import { isNavigationFailure, NavigationFailureType, type RouteLocationNormalizedLoaded, type Router } from 'vue-router'
import { dismissLayer, hideLoading } from '../dialogs'
import { stack, topPage, type Page, type PageLook } from '../openPages'
import { sessionStorage } from '../storage'
import { guardFirstPage } from './firstPage'
import { callHook } from './lifecycle'

/** The page to open. */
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

const storedPages = 'open-pages'

interface StoredPage {
  position: number
  address: string
}

/** Keeps a stack of open pages on top of the router. Opening a page always creates a new instance of it. */
export const createPageStack = (router: Router) => {
  const history = router.options.history
  let kind: NavigationKind = 'push'
  let settled = Promise.resolve()
  /** The app itself is going back, so open layers don't stop it. */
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

  const storePages = () => {
    const pages: StoredPage[] = stack.map(({ position, route }) => ({ position, address: route.fullPath }))
    sessionStorage.setItem(storedPages, JSON.stringify(pages))
  }

  /** The pages that were open below this position before a reload. None if the browser goes back to another one. */
  const closedPages = (at: number): Page[] => {
    try {
      const pages = JSON.parse(sessionStorage.getItem(storedPages) ?? '[]') as StoredPage[]
      const below = pages.filter((page) => page.position < at)
      if (below[below.length - 1]?.address !== window.history.state?.back) return []
      return below.map(({ position, address }) => {
        const route = { ...router.resolve(address), name: undefined }
        return { ...open(route, position), isOutdated: true, isClosed: true }
      })
    } catch {
      return []
    }
  }

  /** Goes back in the browser's history to the entry of the first page, so that "back" never leads to closed pages. */
  const rewind = async (first: number, path: string) => {
    if (position() <= first) return
    const arrived = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))
    history.go(first - position(), false)
    await arrived
    history.replace(path)
  }

  /** Returns the open page that the current navigation goes back to, if any. */
  const returning = () =>
    kind === 'back' ? stack.find((page) => page.position === position() && !page.isOutdated) : undefined

  const arrange = async (how: NavigationKind, back: Page | undefined, route: RouteLocationNormalizedLoaded) => {
    const at = position()
    const before = topPage()
    const first = stack[0]?.position ?? at
    // Pages at this position of the history and after it are gone.
    const kept = how === 'replaceAll' ? [] : stack.filter((page) => page === back || page.position < at)
    if (kept.length === stack.length && !back) callHook(before?.screen, 'onHide')
    stack.splice(kept.length)
    // The note belongs to the page that is left.
    hideLoading()
    // Waits until all after-hooks have run and the closed pages are unmounted.
    await nextTick()
    if (back) {
      storePages()
      if (back !== before) callHook(back.screen, 'onShow')
      return
    }
    const page = open(route, at)
    stack.push(...(before || how === 'replaceAll' ? [] : closedPages(at)), page)
    if (how === 'replaceAll') {
      await rewind(first, route.fullPath)
      page.position = position()
    }
    storePages()
  }

  const go = async (how: NavigationKind, to: PageTarget) => {
    await settled
    kind = how
    // `force` makes the router open the current page once more instead of ignoring it.
    const failure = await router.push({ path: to.path, query: to.query, force: true, replace: how !== 'push' })
    await settled
    return failure
  }

  return {
    /** Starts to open and close pages with the router. Call it after registering other hooks, which then run first. */
    follow() {
      // The phone's back button first closes layers over the page.
      router.beforeEach(() => !(kind === 'back' && !isLeaving && dismissLayer()))

      router.afterEach((route, _from, failure) => {
        // A newer navigation has replaced this one, and `kind` already belongs to that.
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
    /** Changes how the current navigation opens its page, for a redirect. */
    redirectAs: (how: NavigationKind) => {
      // A navigation that closes all pages still does so when it is redirected.
      if (kind !== 'replaceAll' || how !== 'replace') kind = how
    },
    isReturning: () => Boolean(returning()),
    /** Reloads the app, on the current page or with `path` as the only page. */
    async restart(path?: string) {
      await firstPage.removeExtraEntry()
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
      if (target === top) await firstPage.removeExtraEntry()
      const aim = target === top ? top.position - 1 : target.position
      // The shopper may be on his way there already, while the page before is still being loaded.
      if (position() <= aim) return
      const arrived = new Promise<void>((resolve) => {
        const stop = router.afterEach(() => {
          stop()
          isLeaving = false
          resolve()
        })
      })
      isLeaving = true
      router.go(aim - position())
      await arrived
      await settled
    },
  }
}
