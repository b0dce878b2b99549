import { metres } from '../position'
import { refuse, replies } from '../reply'

export const others = replies('othersApi', {
  getNoticeDetail({ data, state }) {
    const notice = state.notices.find(({ id }) => id === Number(data.id))
    if (!notice) throw refuse(404, '公告不存在')
    return { data: notice }
  },
  getNoticeTemId: () => ({ data: [] }),
  getCustomServiceParams: () => ({ data: { setting: { wxapp_sign: '' } } }),
  updateClientId: () => ({}),
  getDistance: ({ data }) => ({
    data: metres({ lat: data.lat1 ?? 0, lng: data.lng1 ?? 0 }, { lat: data.lat2 ?? 0, lng: data.lng2 ?? 0 }),
  }),
  getWxappNoticeTemId: () => ({ data: {} }),
})
