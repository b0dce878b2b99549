import { findItem, findOwnItem } from '../lists'
import { replies } from '../reply'

const place = { lat: '30.2766', lng: '120.1262' }
const home = { lat: '30.2894', lng: '120.1407' }
/** How long the rider takes from the shop to the buyer, in milliseconds. */
const rideTime = 600_000
/** The corners of the area in which a merchant delivers. */
const quarter = [
  { lat: '30.3120', lng: '120.0790' },
  { lat: '30.3260', lng: '120.1650' },
  { lat: '30.2790', lng: '120.2120' },
  { lat: '30.2360', lng: '120.1710' },
  { lat: '30.2480', lng: '120.0930' },
]
const address = { province: '浙江省', city: '杭州市', area: '西湖区', detail: '文三路478号华星时代广场' }

export const delivery = replies('orderApi', {
  getDispatchArea({ data, state }) {
    const merchant = state.shop === 2 ? findItem(state.merchants, data.sub_shop_id, '店铺不存在') : undefined
    return {
      data: {
        shop_address: {
          address: { ...address, ...(merchant ? place : { address: place }), tel1: '0571-88000001' },
        },
        merchant_info: merchant && { name: merchant.name, logo: merchant.logo },
        ...(merchant
          ? { division_way: 1, dispatch_area: [{ location: quarter }] }
          : { division_way: 0, dispatch_area: [{ center_lat: place.lat, center_lng: place.lng, radius: 8 }] }),
      },
    }
  },
  queryOrderStatus({ data, state, member }) {
    const { status, arrived_at } = findOwnItem(state.orders, member, data.order_id, '订单不存在')
    const way = arrived_at || status === '30' ? 1 : (Date.now() / rideTime) % 1
    const between = (start: string, end: string) => Number(start) + way * (Number(end) - Number(start))
    return {
      data: {
        order_status: status,
        order_trace: [],
        dispatch: {
          buyer_lat: home.lat,
          buyer_lng: home.lng,
          shop_lat: place.lat,
          shop_lng: place.lng,
          transporter_lat: between(place.lat, home.lat),
          transporter_lng: between(place.lng, home.lng),
          transporter_phone: '13800009999',
        },
      },
    }
  },
  /** The answers are kept until the member orders the product. */
  submitGoodsForm({ data, state, member }) {
    const { form_id = '', content = '', goods_id } = data
    state.formAnswers.push({ member_id: member.id, form_id, content, goods_id: Number(goods_id) })
    return {}
  },
})
