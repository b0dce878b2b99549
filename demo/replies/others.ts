import { metres } from '../position'
import { refuse, replies } from '../reply'

/** The order that the pay platform's page of results shows. */
export const chain = replies('chainApi', {
  getInfo({ data, state, origin }) {
    const id = new URL(data.url || origin, origin).searchParams.get('order_id')
    const { order_no, pay_price } = state.orders.find((order) => String(order.id) === id) ?? state.orders[0]
    const { logo, name } = state.settings.basic
    return {
      data: {
        shop: { logo, name },
        order: { status_text: '支付成功', order_no, pay_price },
        jump_url: `${origin}/pagesOrder/detail?order_id=${id}`,
      },
    }
  },
})

export const others = replies('othersApi', {
  getNoticeDetail({ data, state }) {
    const notice = state.notices.find(({ id }) => id === Number(data.id))
    if (!notice) throw refuse(404, '公告不存在')
    return { data: notice }
  },
  getCustomServiceParams: () => ({ data: { setting: { wxapp_sign: '' } } }),
  getWxAppLink({ data, origin }) {
    if (!Number(data.id)) throw refuse(404, '小程序链接不存在')
    return { data: { path: `${origin}/?from=wxapp` } }
  },
  updateClientId: () => ({}),
  getDistance: ({ data }) => ({
    data: metres({ lat: data.lat1 ?? 0, lng: data.lng1 ?? 0 }, { lat: data.lat2 ?? 0, lng: data.lng2 ?? 0 }),
  }),
})
