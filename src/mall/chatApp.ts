import { store } from '@/store/instance'

/** The app never runs inside the chat app's browser. */
export const is_weixin = () => false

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

export const getShareInfo = (share: object) => console.log('Share', share)

/** Only mini programs send template messages. */
export const sendWxappMsg = (_templates: string[]) => {}
