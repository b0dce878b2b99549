import { api, succeeded } from '@/api'
import type { Reply, RequestInfo, TransportFailure } from '@/api/request/types'
import { bottomInset } from '@/shell'
import { store } from './instance'

export interface RecordedReply {
  result?: Partial<Reply> | TransportFailure
  requestInfo?: RequestInfo
}

const closedLiverCode = () => ({ visible: false, liverId: '', broadId: '' })

export const state = () => ({
  /** The last reply or failure of a call; the page frames react to it. */
  requestInfo: { error: 0, message: '' } as RecordedReply,
  isRequestingSessionId: false,
  /** Height in pixels of the phone's own bar at the bottom. */
  areaBottom: 0,
  windowHeight: '100%',
  showUnPaidOrderFlag: false,
  showNewGiftsFlag: false,
  /** The QR code of a live room, on a layer over the page. */
  liverCode: closedLiverCode(),
  /** The QR code of the shop's WeChat service account, on a layer over the page. */
  shopWxCode: '',
  showWxCode: false,
  showWxcodeType: '',
})
type State = ReturnType<typeof state>

export const mutations = {
  setRequestInfo(state: State, reply: RecordedReply) {
    state.requestInfo = reply
  },
  setIsRequestingSessionId(state: State, flag: boolean) {
    state.isRequestingSessionId = flag
  },
  getDeviceSet(state: State) {
    state.areaBottom = bottomInset()
  },
  setShowUnPaidOrderFlag(state: State, flag: boolean) {
    state.showUnPaidOrderFlag = flag
  },
  setShowNewGiftsFlag(state: State, flag: boolean) {
    state.showNewGiftsFlag = flag
  },
  setLiverCode(state: State, { liverId, broadId }: { liverId: string; broadId: string }) {
    state.liverCode = { visible: true, liverId, broadId }
  },
  closeLiverCode(state: State) {
    state.liverCode = closedLiverCode()
  },
  changeWxCode(state: State, { status, type = 'wx_service' }: { status: boolean; type?: 'wx_service' | 'app_skip' }) {
    state.showWxCode = status
    state.showWxcodeType = type
  },
  setWxCode(state: State, url: string) {
    state.shopWxCode = url
  },
}

export const actions = {
  /** Returns the address of the picture with the QR code of the shop's service account. */
  async getWxCode(): Promise<string> {
    if (store.state.shopWxCode) return store.state.shopWxCode
    const reply = await api.settingApi.getWxCode()
    if (!succeeded(reply)) return Promise.reject()
    store.commit('setWxCode', reply.url)
    return reply.url
  },
}
