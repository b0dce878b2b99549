import { api, successOf } from '@/api'
import { designedPage } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { store } from '@/store'

/** Called when a member starts the app, and after a login. If it fails, the next page loads the member's profile. */
export const loadMember = async () => {
  const reply = await successOf(api.memberApi.getUserInfo())
  if (!reply) return
  store.commit('login/setBind', Boolean(reply.data.mobile))
  store.commit('login/setUserInfo', reply.data)
  decorator.getModule('followbar').closeFollowbar(designedPage.home)
}
