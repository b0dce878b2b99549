import type { RouteLocationNormalized } from 'vue-router'
import type { EntryStep } from '@/routes/route'
import { showSite, showToast } from '@/shell'
import { store } from '@/store'
import { siteAddress } from '@/util'

/** Returns false to cancel the navigation, a path to go there instead, or undefined to go on. */
type Step = (
  to: RouteLocationNormalized,
  from: RouteLocationNormalized,
) => Promise<false | string | void> | false | string | void

export const entrySteps: Record<EntryStep, Step> = {
  async loginCheck(to) {
    const { isLogin } = store.state.login
    // If the login check fails, the app doesn't know whose data the page would show.
    const known = isLogin ?? (await store.dispatch('login/checkLogin').catch(() => undefined))
    if (known === undefined) return false
    if (!to.meta.needLogin || known) return
    store.commit('login/setModal', true)
    return false
  },
  async otherSite(to) {
    const address = siteAddress(to.query.link)
    if (!address) return
    const isShown = await showSite(address).catch(() => {
      showToast('链接无效')
      return true
    })
    if (isShown) return false
  },
  writeOffCode: (to) => (store.state.writeOff.info[String(to.query.qrcode)] ? undefined : '/pagesWriteOff/goods/index'),
}
