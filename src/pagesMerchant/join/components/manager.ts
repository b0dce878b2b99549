import { router } from '@/router'
import { store } from '@/store/join'

/** Opens the program in which merchants manage their shops, and signs this one in there; false where the mall has none. */
export const openManager = (token: string) => {
  const wxappid = store.state.join.settings.wxapp?.app_id
  if (wxappid) router.auto('wxapp:/pages/index/index', { wxappid, extraData: { token } })
  return Boolean(wxappid)
}
