import type { Link } from '@/api/records/design/shared'
import { router } from '@/router'
import type { PagePath } from '@/routes/address'
import { store } from '@/store'
import { createQueryParams } from '@/util/link'

/** Links that only work on the chat platform's own service button. They are ignored here. */
const contactButtons = ['wx_service', 'wechat']

/** Whether a tap on something with this link opens anything. */
export const leadsOn = (link?: string): link is string => Boolean(link) && !contactButtons.includes(String(link))

export const openLink = (link?: string, wxappid?: string) => {
  if (leadsOn(link)) router.auto(link, { wxappid })
}

export const openPage = (path: PagePath, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })

/** Returns a function that opens the page, for tables of event handlers. */
export const toPage = (path: PagePath, query?: Record<string, string>) => () => openPage(path, query)

export const openEntry = ({ linkurl, wxappid }: Link) => openLink(linkurl, wxappid)
/**
 * Opens the mini program in which merchants manage their shops, logged in by the `token`. Returns false if the mall has
 * no such program.
 */
export const openManager = (wxappid: string | undefined, token = '') => {
  if (wxappid) openLink(`wxapp:/pages/index/index?${createQueryParams({ wxappid, token })}`, wxappid)
  return Boolean(wxappid)
}
export const askForLogin = () => store.commit('login/setModal', true)

/** For taps on the member's name or picture: opens the page for a member, and only asks a guest to log in. */
export const openOwnPage = (path: PagePath, query?: Record<string, string>) =>
  store.state.login.isLogin === false ? askForLogin() : openPage(path, query)
