import { resetSession } from '@/common/request/getSessionId'
import { router } from '@/router'
import { homePage } from '@/router/route'
import { showToast } from '@/shell'
import { store } from '@/store/orderCreate'

/** Leaves the member's session for a guest's, and starts again at the home page. */
export const logOut = async () => {
  const session = await Promise.resolve(resetSession()).catch(() => undefined)
  if (!session) return showToast('退出失败，请稍后再试')
  store.commit('login/setLogin', false)
  // Offered for the next order, but to nobody else.
  store.commit('orderCreate/setOrderCreateInfo', { buyer_name: '', buyer_mobile: '' })
  return router.replaceAll(homePage)
}
