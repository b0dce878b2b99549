import { reactive } from 'vue'
import type { Router } from 'vue-router'

/** A navigation that takes longer shows that it is under way. */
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
