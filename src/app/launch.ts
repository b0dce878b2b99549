import { api } from '@/api'
import { consent } from '@/mall/consent'
import { loadScreen } from '@/router/pages'
import { homePage, noNetworkPage } from '@/routes/route'
import { localStorage, networkType, onResize } from '@/shell'
import { store } from '@/store'
import { resumeAfterRestart } from './restart'

let stopResize: (() => void) | undefined

/** Calls that nothing else waits for. */
const sendStartCalls = () => {
  const calls = [
    consent.awaitPolicy(store.dispatch('setting/getAppSettings')),
    store.dispatch('member/checkUpdate'),
    store.dispatch('clientid/setClientid'),
  ]
  for (const call of calls) call.catch((error) => console.log('A start step failed', error))
}

/** The steps of a start. Without a network they are left to the no-network page, which calls this again. */
export const launch = async () => {
  if ((await networkType().catch(() => 'unknown')) === 'none') return
  sendStartCalls()
  if (store.state.login.isLogin) store.commit('login/setModal', false)
  localStorage.removeItem('bindVerify')
  await api.settingApi.runAsyncTask().catch((error) => console.log('The pending tasks could not be run', error))
  api.loginApi.viewRecord({ page: homePage }, { errorToast: false })
  stopResize ??= onResize(() => store.commit('getDeviceSet'))
  await store.dispatch('login/checkLogin').catch(() => undefined)
  resumeAfterRestart()
  // Once the network is lost, the page that says so can't be fetched any more.
  loadScreen(noNetworkPage).catch(() => undefined)
}
