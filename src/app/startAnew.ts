import { isMemberAbsent, watchOwner } from '@/api/request/session'
import { pageRouter, pageStack } from '@/router/pageRouter'
import { guestPages, homePage, isForLogin } from '@/routes/route'
import { sessionStorage, showLoading, showToast, signals, topPage } from '@/shell'
import { store } from '@/store'

/** What this run leaves to the next: a text to tell, and whether the login request is open. */
const toastName = 'farewell'
const requestName = 'login-request'

let isLeaving = false

/** The app goes on for somebody else: nothing that this run knows may reach him, so all of it is loaded anew. */
const startAnew = async (atHome: boolean) => {
  if (isLeaving) return
  isLeaving = true
  // Whoever ended the login may ask for another one right after.
  await Promise.resolve()
  const { toast } = signals
  sessionStorage.keepOnly([])
  if (toast) sessionStorage.setItem(toastName, toast)
  if (!atHome && store.state.login.loginVisible) sessionStorage.setItem(requestName, '1')
  showLoading()
  const path = topPage()?.route.path ?? ''
  await pageStack.restart(atHome || guestPages.includes(path) ? homePage : undefined)
}

export const followSession = () => {
  watchOwner((atHome) => void startAnew(atHome))
  pageRouter.beforeEach(({ path, fullPath }) => {
    if (!isMemberAbsent() || isForLogin(path)) return true
    // He stays a guest, for whom the open pages are not.
    window.location.replace(fullPath)
    return new Promise<false>(() => {})
  })
}

/** What is on view has the prices of the store in which it was opened, and would be ordered in the one chosen since. */
export const followStore = () => {
  /** Where a store closes there is none until another is chosen. */
  let former = ''
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key !== 'sub_shop_id') return
    former = oldValue || former
    if (former && newValue && newValue !== former) void pageStack.restart()
  })
}

const take = (name: string) => {
  const text = sessionStorage.getItem(name)
  sessionStorage.removeItem(name)
  return text
}

/** Goes on with what the run before has left. */
export const resume = () => {
  showToast(take(toastName) ?? '')
  if (take(requestName) && store.state.login.isLogin === false) store.commit('login/setModal', true)
}
