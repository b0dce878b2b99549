import { watch } from 'vue'
import type { Router } from 'vue-router'
import { dismissLayer, isCovered } from '../dialogs'

/**
 * In a browser, going back from the first page leaves the app, even if the shopper only wants to close a sheet. So
 * while a layer lies over that page, the browser's history has an extra entry, and going back from it closes the layer.
 */
export const guardFirstPage = (router: Router, isFirst: () => boolean, arranged: () => Promise<void>) => {
  let hasExtraEntry = false
  let release: { done: Promise<void>; end(): void } | undefined

  const removeExtraEntry = async () => {
    if (!hasExtraEntry) return
    if (!release) {
      let end = () => {}
      const done = new Promise<void>((resolve) => (end = resolve))
      release = { done, end }
      window.history.back()
    }
    await release.done
  }

  const follow = async (): Promise<void> => {
    await arranged()
    const isNeeded = isFirst() && isCovered()
    if (isNeeded === hasExtraEntry) return
    if (hasExtraEntry) {
      await removeExtraEntry()
      return follow()
    }
    hasExtraEntry = true
    window.history.pushState(window.history.state, '')
  }

  watch(() => isFirst() && isCovered(), follow)
  // A page that opens takes the place of the extra entry.
  router.beforeResolve(removeExtraEntry)

  return {
    /** Whether the browser has just gone back from the extra entry. If so, this closes the topmost layer. */
    closesLayer() {
      if (!hasExtraEntry) return false
      hasExtraEntry = false
      // Keeps the router from handling this step back.
      router.listening = false
      queueMicrotask(() => (router.listening = true))
      if (release) release.end()
      else if (dismissLayer()) void follow()
      else window.history.back()
      release = undefined
      return true
    },
    /** Removes the extra entry. Needed before a reload: going back during the reload would cancel it. */
    removeExtraEntry,
  }
}
