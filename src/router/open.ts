import type { Id } from '@/api/records/common'
import type { Link } from '@/api/records/design/shared'
import { router } from '@/router'
import type { PagePath } from '@/routes/address'
import { store } from '@/store'
import { createQueryParams } from '@/util/link'

/** Stands for the chat platform's own service button, which this app can't press. */
const contactButton = 'wx_service'

export const openLink = (link?: string, wxappid?: string) => {
  if (link && link !== contactButton) router.auto(link, { wxappid })
}

export const openPage = (path: PagePath, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })

/** For a table: opens the page when its event comes. */
export const toPage = (path: PagePath, query?: Record<string, string>) => () => openPage(path, query)

export const openEntry = ({ linkurl, wxappid }: Link) => openLink(linkurl, wxappid)
export const openMerchant = (shop: Id) => openPage('/pagesMerchant/index/index', { shop })
/** Opens the program in which merchants manage their shops, and signs this one in there; false where the mall has none. */
export const openManager = (wxappid: string | undefined, token = '') => {
  if (wxappid) openLink(`wxapp:/pages/index/index?${createQueryParams({ wxappid, token })}`, wxappid)
  return Boolean(wxappid)
}
export const askForLogin = () => store.commit('login/setModal', true)

/** For the member's name and picture: a guest finds the login there, and has wanted no page beyond it. */
export const openOwnPage = (path: PagePath, query?: Record<string, string>) =>
  store.state.login.isLogin === false ? askForLogin() : openPage(path, query)
