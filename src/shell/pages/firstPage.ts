import { watch } from 'vue'
import type { Router } from 'vue-router'
import { dismissLayer, isCovered } from '../dialogs'

/**
 * In a browser, who goes back from the first page leaves the app, also from a sheet above it. While something lies over
 * that page, the browser's history holds one entry more, which takes the step.
 */
export const guardFirstPage = (router: Router, isFirst: () => boolean, arranged: () => Promise<void>) => {
  let isHeld = false
  let release: { done: Promise<void>; end(): void } | undefined

  const letGo = async () => {
    if (!isHeld) return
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
    if (isNeeded === isHeld) return
    if (isHeld) {
      await letGo()
      return follow()
    }
    isHeld = true
    window.history.pushState(window.history.state, '')
  }

  watch(() => isFirst() && isCovered(), follow)
  // A page that opens stands where the entry was.
  router.beforeResolve(letGo)

  return {
    /** Whether the step just made was that entry's. */
    closesLayer() {
      if (!isHeld) return false
      isHeld = false
      // The router has nothing to do with it.
      router.listening = false
      queueMicrotask(() => (router.listening = true))
      if (release) release.end()
      else if (dismissLayer()) void follow()
      else window.history.back()
      release = undefined
      return true
    },
    /** Takes that entry away: a step back would end whatever the browser loads. */
    letGo,
  }
}
