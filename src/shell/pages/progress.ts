import { reactive } from 'vue'
import { isNavigationFailure, NavigationFailureType, type Router } from 'vue-router'

/** Milliseconds after which a running navigation shows a progress bar. */
const patience = 200

export const navigation = reactive({ running: false, slow: false })

/** Whether the next page is being opened: the shopper still sees the one before. */
export const isNavigating = () => navigation.running

export const watchNavigation = (router: Router) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const settle = () => {
    clearTimeout(timer)
    Object.assign(navigation, { running: false, slow: false })
  }
  router.beforeEach(() => {
    clearTimeout(timer)
    navigation.running = true
    timer = setTimeout(() => {
      navigation.slow = true
    }, patience)
  })
  router.afterEach((_to, _from, failure) => {
    // After a cancelled navigation, the newer one is still running.
    if (!isNavigationFailure(failure, NavigationFailureType.cancelled)) settle()
  })
  router.onError(settle)
}
