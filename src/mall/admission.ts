import { store } from '@/store'
import { hasBindBySence } from '.'

/** Whether the shopper is logged in; a guest is asked to. */
export const checkLoginStatus = async (): Promise<boolean> => {
  if (store.state.login.isLogin) return true
  const isLogin = await store.dispatch('login/checkLogin').catch(() => undefined)
  if (isLogin === false) store.commit('login/setModal', true)
  return Boolean(isLogin)
}

/** Whether the shopper may do what the shop asks a login, and for these scenes a bound number, for; else he is asked. */
export const isAdmitted = async (...scenes: string[]): Promise<boolean> => {
  if (!(await checkLoginStatus())) return false
  if (!scenes.some(hasBindBySence)) return true
  store.commit('login/setModal', true)
  return false
}
