import { isLoginExpired, onTakenOver } from '@/api/request/session'
import { keepChainShop } from '@/router/chainShop'
import { pageRouter, pageStack } from '@/router/pageRouter'
import { guestPages, homePage, isForLogin } from '@/routes/route'
import { sessionStorage, showLoading, showToast, signals, topPage } from '@/shell'
import { store } from '@/store'

/**
 * Entries of the session storage for the next run: the toast that was on screen, and whether the login request was
 * open.
 */
const toastName = 'farewell'
const requestName = 'login-request'

let isRestarting = false

/** Reloads the app for another shopper, who must not see anything that this run has loaded. */
const restart = async (atHome: boolean) => {
  if (isRestarting) return
  isRestarting = true
  // The caller may ask for a login right after ending one; the next run has to show that request.
  await Promise.resolve()
  const { toast } = signals
  sessionStorage.keepOnly([])
  if (toast) sessionStorage.setItem(toastName, toast)
  if (!atHome && store.state.login.loginVisible) sessionStorage.setItem(requestName, '1')
  showLoading()
  const path = topPage()?.route.path ?? ''
  await pageStack.restart(atHome || guestPages.includes(path) ? homePage : undefined)
}

export const restartForOtherMember = () => {
  onTakenOver((atHome) => void restart(atHome))
  pageRouter.beforeEach(({ path, fullPath }) => {
    if (!isLoginExpired() || isForLogin(path)) return true
    // The shopper goes on without logging in again: as a guest, who must not see the pages that are open.
    window.location.replace(fullPath)
    return new Promise<false>(() => {})
  })
}

/** When another tab chooses another store of the chain: the open pages show the prices of the former one. */
export const restartForOtherStore = () => {
  /** Kept here, as a store that closes leaves the entry empty until another one is chosen. */
  let former = ''
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key !== 'sub_shop_id') return
    former = oldValue || former
    if (!former || !newValue || newValue === former) return
    keepChainShop({ id: newValue })
    void pageStack.restart()
  })
}

const take = (name: string) => {
  const text = sessionStorage.getItem(name)
  sessionStorage.removeItem(name)
  return text
}

/** Shows again the toast and the login request that were open before the restart. */
export const resumeAfterRestart = () => {
  showToast(take(toastName) ?? '')
  if (take(requestName) && store.state.login.isLogin === false) store.commit('login/setModal', true)
}
