import { hasInjectionContext, inject, shallowRef } from 'vue'
import { pageOnScreen } from '@/tessaroLib/covers'

const isAppHidden = shallowRef(false)
const follow = () => {
  isAppHidden.value = document.hidden
}
if (globalThis.document) {
  follow()
  document.addEventListener('visibilitychange', follow)
}

const always = () => true

/**
 * For a component's `data` or `setup`: returns a function that tells whether the shopper can see its page. He can't while
 * another page lies above it, or the app is put away. Then nothing has to be counted or loaded.
 */
export const useSight = () => {
  const isOnScreen = hasInjectionContext() ? inject(pageOnScreen, always) : always
  return () => !isAppHidden.value && isOnScreen()
}
