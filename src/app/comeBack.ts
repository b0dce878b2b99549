import { watch } from 'vue'
import { setUntouched, unasked } from '@/api/request/unasked'
import { lateOutcomes } from '@/common/task'
import { isNavigating, showPageAgain } from '@/shell'

/** Milliseconds for which the app may be away before the page on screen counts as old. */
const patience = 60_000

const refresh = () => {
  setUntouched(true)
  unasked(() => {
    showPageAgain()
    lateOutcomes.count++
  })
}

const touch = () => setUntouched(false)

/** Loads the page on screen again when the shopper comes back to the app after a while. */
export const refreshAfterRest = () => {
  let left = Date.now()
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) left = Date.now()
    else if (Date.now() - left > patience) {
      // A phone that wakes up may need a moment for its network.
      if (navigator.onLine) refresh()
      else window.addEventListener('online', refresh, { once: true })
    }
  })
  // Some screen readers only click.
  for (const event of ['pointerdown', 'keydown', 'click']) window.addEventListener(event, touch, true)
  // He may have come by a tap on a push message, which opens a page.
  watch(isNavigating, touch, { flush: 'sync' })
}
