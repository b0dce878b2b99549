import { api } from '@/api'
import { loadScreen } from '@/router/pages'
import { homePage, noNetworkPage } from '@/routes/route'
import { localStorage, networkType, onResize } from '@/shell'
import { store } from '@/store'
import { resume } from './startAnew'

let stopResize: (() => void) | undefined

/** What the app learns and tells beside the login. */
const ask = () => {
  const calls = [
    store.dispatch('setting/getAppSettings'),
    store.dispatch('member/checkUpdate'),
    store.dispatch('clientid/setClientid'),
  ]
  for (const call of calls) call.catch((error) => console.log('A start step failed', error))
}

/** The visit, the screen's changes and the login. */
const greet = async () => {
  api.loginApi.viewRecord({ page: homePage }, { errorToast: false })
  stopResize ??= onResize(() => store.commit('getDeviceSet'))
  await store.dispatch('login/checkLogin').catch(() => undefined)
}

/** The steps of a start. Without a network they wait for the no-network page, which runs them again. */
export const launch = async () => {
  if ((await networkType().catch(() => 'unknown')) === 'none') return
  ask()
  if (store.state.login.isLogin) store.commit('login/setModal', false)
  localStorage.removeItem('bindVerify')
  await api.settingApi.runAsyncTask().catch((error) => console.log('The pending tasks could not be run', error))
  await greet()
  resume()
  // The page for a lost network must be there before the network is lost.
  loadScreen(noNetworkPage).catch(() => undefined)
}
