import { lateOutcomes } from '@/common/task'
import { showPageAgain } from '@/shell'
import { store } from '@/store'

/** Milliseconds for which the app may be away before the page on screen counts as old. */
const patience = 60_000

const touches = ['pointerdown', 'keydown']

/** What loads by itself must not ask a guest for a login that he has declined already. */
const awaitTouch = () => {
  store.commit('login/setUntouched', true)
  const end = () => {
    store.commit('login/setUntouched', false)
    for (const touch of touches) window.removeEventListener(touch, end, true)
  }
  for (const touch of touches) window.addEventListener(touch, end, true)
}

const refresh = () => {
  awaitTouch()
  showPageAgain()
  lateOutcomes.count++
}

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
}
