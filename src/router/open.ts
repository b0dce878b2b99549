import type { Id } from '@/api/records/common'
import type { Link } from '@/api/records/design/shared'
import { router } from '@/router'
import type { PagePath } from '@/routes/address'
import { store } from '@/store'
import { createQueryParams } from '@/util/link'

/** A link that only works on the chat platform's own service button. It is ignored here. */
const contactButton = 'wx_service'

export const openLink = (link?: string, wxappid?: string) => {
  if (link && link !== contactButton) router.auto(link, { wxappid })
}

export const openPage = (path: PagePath, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })

/** Returns a function that opens the page, for tables of event handlers. */
export const toPage = (path: PagePath, query?: Record<string, string>) => () => openPage(path, query)

export const openEntry = ({ linkurl, wxappid }: Link) => openLink(linkurl, wxappid)
export const openMerchant = (shop: Id) => openPage('/pagesMerchant/index/index', { shop })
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
