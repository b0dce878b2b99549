import { named, ownedBy } from '../lists'
import { replies } from '../reply'

const shop = { lat: 30.2766, lng: 120.1262, address: '文三路478号华星时代广场' }

export const delivery = replies('orderApi', {
  getDispatchArea: () => ({
    data: {
      shop_address: shop,
      division_way: 0,
      dispatch_area: [{ center_lat: shop.lat, center_lng: shop.lng, radius: 8 }],
    },
  }),
  queryOrderStatus({ data, state, member }) {
    const { status } = named(ownedBy(state.orders, member), data.order_id, '订单不存在')
    return { data: { order_status: status, order_trace: [], dispatch: { transporter_phone: '13800009999' } } }
  },
  /** Goes with the next order of the goods. */
  submitGoodsForm({ data, state, member }) {
    const { form_id = '', content = '', goods_id } = data
    state.formAnswers.push({ member_id: member.id, form_id, content, goods_id: Number(goods_id) })
    return {}
  },
})
