import { store } from '@/store'
import { hasBindBySence } from '.'

/** Returns whether the shopper is logged in; asks a guest to log in. */
export const checkLoginStatus = async (): Promise<boolean> => {
  if (store.state.login.isLogin) return true
  const isLogin = await store.dispatch('login/checkLogin').catch(() => undefined)
  if (isLogin === false) store.commit('login/setModal', true)
  return Boolean(isLogin)
}

/**
 * Returns whether the shopper is logged in and, if the shop demands it for one of these scenes, has bound a mobile
 * number. If not, he is asked to.
 */
export const isAdmitted = async (...scenes: string[]): Promise<boolean> => {
  if (!(await checkLoginStatus())) return false
  if (!scenes.some(hasBindBySence)) return true
  store.commit('login/setModal', true)
  return false
}
