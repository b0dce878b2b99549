import { store } from '@/store'
import { hasBindBySence } from './util'

/** Whether the shopper may do what the shop asks a login, and for these scenes a bound number, for; else he is asked. */
export const isAdmitted = async (...scenes: string[]): Promise<boolean> => {
  if (!store.state.login.isLogin && !(await store.dispatch('quickPurchase/checkLoginStatus'))) return false
  if (!scenes.some(hasBindBySence)) return true
  store.commit('login/setModal', true)
  return false
}
