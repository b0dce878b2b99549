import { store } from '@/store/instance'

/** For a link to a mini program, which this app can't open: shows the QR code of the shop's service account instead. */
export const WxAppSkip = async (_link: string, appId?: string) => {
  if (!appId) return
  const code = await store.dispatch('getWxCode').catch(() => '')
  if (code) store.commit('changeWxCode', { status: true, type: 'app_skip' })
}

/** Shows the QR code of a live room. */
export const openLiver = (room: { liverId: string; broadId: string }) => {
  if (room.broadId) store.commit('setLiverCode', room)
}
