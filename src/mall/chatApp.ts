import { store } from '@/store/instance'

/** In place of a mini program, which the phone app can't open, shows the code of the shop's service account. */
export const WxAppSkip = async (_link: string, appId?: string) => {
  if (!appId) return
  const code = await store.dispatch('getWxCode').catch(() => '')
  if (code) store.commit('changeWxCode', { status: true, type: 'app_skip' })
}

/** Shows the code of a live room. */
export const openLiver = (room: { liverId: string; broadId: string }) => {
  if (room.broadId) store.commit('setLiverCode', room)
}
