import { loadDecoratePage } from '@/decorator'
import type { Target } from '@/routes/address'
import type { NavigationKind, PageTarget } from '@/shell'
import { analyseWapPath, deepCompare, deepCopy } from '@/util'

type Opener = (to: PageTarget) => Promise<unknown>
type OpeningKind = Exclude<NavigationKind, 'back'>

/** Milliseconds within which opening the same page again counts as a double tap. */
const repeatTime = 1000

/** Opens pages for the app's router. Loads the page's design in advance, and ignores double taps. */
export const createPageOpener = (openers: Record<OpeningKind, Opener>) => {
  let last: { kind: string; target: unknown } | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const forget = () => {
    clearTimeout(timer)
    last = undefined
  }

  /** Whether the same target was opened in the same way less than a second ago. */
  const isRepeat = (kind: string, target: unknown) => {
    const request = { kind, target: typeof target === 'string' ? { path: target } : target }
    if (deepCompare(last, request)) return true
    forget()
    last = deepCopy(request)
    timer = setTimeout(forget, repeatTime)
    return false
  }

  return {
    forget,
    isRepeat,
    async open(kind: OpeningKind, target: Target) {
      const page = analyseWapPath(target)
      if (typeof page === 'string') return
      void loadDecoratePage(page.path, page.query)
      if (isRepeat(kind, page)) return
      await openers[kind](page)
    },
  }
}
