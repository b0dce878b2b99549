import { reactive } from 'vue'
import type { Router } from 'vue-router'

/** Milliseconds after which a running navigation shows a progress bar. */
const patience = 200

export const navigation = reactive({ slow: false })

export const watchNavigation = (router: Router) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const settle = () => {
    clearTimeout(timer)
    navigation.slow = false
  }
  router.beforeEach(() => {
    clearTimeout(timer)
    timer = setTimeout(() => {
      navigation.slow = true
    }, patience)
  })
  router.afterEach(settle)
  router.onError(settle)
}
