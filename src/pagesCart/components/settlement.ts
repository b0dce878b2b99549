import { api, succeeded } from '@/api'
import type { CartRow, DeliveryName, SettleCheckReply } from '@/api/records/cart'
import { dispatch, type DispatchType } from '@/api/records/order'
import { productKey } from '@/common/cartRows'
import { isMultiMerchant } from '@/mall'
import { showToast } from '@/shell'
import { store } from '@/store/orderCreate'

type SettledGoods = Pick<CartRow, 'id' | 'goods_id' | 'activity_type' | 'is_selected'>

/** The ways of delivery, in the order in which the parts of a cart are listed. */
export const deliveries: Record<DeliveryName, { code: DispatchType; picture: string }> = {
  express: { code: dispatch.express, picture: 'order/delivery_map.png' },
  verify: { code: dispatch.pickUp, picture: 'order/delivery_verify.png' },
  intracity: { code: dispatch.intracity, picture: 'order/delivery_samecity.png' },
}
const deliveryNames = Object.keys(deliveries) as DeliveryName[]

/** Whether the rows belong to different activities, which need separate orders. If so, the shopper is told. */
export const mixesActivities = (rows: SettledGoods[]) => {
  const isMixed = new Set(rows.flatMap(({ activity_type }) => activity_type || [])).size > 1
  if (isMixed) showToast('不同的活动类型 暂不支持同时下单')
  return isMixed
}

/** The products that can be delivered in one way, if there is no way for all of them. */
export type DeliveryPart = ReturnType<typeof partsOf>[number]

const partsOf = ({ count_info = {}, goods_data = {} }: SettleCheckReply) =>
  deliveryNames.flatMap((type) => {
    const { total = 0, total_price = 0 } = count_info[type] ?? {}
    return Number(total) ? [{ type, total, total_price, list: goods_data[type] ?? [] }] : []
  })

/** Begins the order of these rows, which can go by any of these ways. Returns the query for the order's page. */
export const startOrder = (ways: DeliveryName[], rows: CartRow[]) => {
  const offers = (way: DeliveryName) => (ways.includes(way) ? '1' : '0')
  const [express, verify, intracity] = deliveryNames.map(offers)
  store.commit('orderCreate/setDispatchStatus', {
    dispatch_express: express,
    express_enable: express,
    dispatch_verify: verify,
    verify_enable: verify,
    dispatch_intracity: intracity,
    intracity_enable: intracity,
  })
  // The order takes the rows selected in the cart. What is left in the store of an earlier purchase has to go.
  store.commit('orderCreate/setGoodsInfo', [])
  store.commit('orderCreate/setGroupsInfo', null)
  store.commit('orderCreate/setappointmentInfo', [])
  store.commit('form/resetForm')
  const isOrigin = rows.some(({ is_selected, activity_type }) => is_selected && activity_type?.includes('groups'))
  // The ids tell this order from one of other rows; with the products the order page checks what the mall orders.
  const ids = rows.map(({ id }) => id).join()
  const goods = rows.map(productKey).join()
  return { is_cart: '1', rows: ids, goods, ...(!isMultiMerchant() && isOrigin && { is_origin: '1' }) }
}

/**
 * Asks the mall whether rows can be ordered together, or the part of them that is delivered by `type`. Resolves to the
 * ways by which they can go; or to the parts that have to be ordered separately; or to "changed" if the rows are no
 * longer what the shopper saw. Undefined means that there can't be an order, and the shopper has been told why.
 */
export const settle = async (rows: SettledGoods[], type?: DeliveryName) => {
  const goods_id = rows.map((row) => row.goods_id)
  const part = type && { type, is_pop: '1' as const }
  const reply = await api.orderApi
    .preOrderCreate({ goods_id, ...part }, { errorToast: false })
    .catch(() => showToast('网络不给力，请稍后再试'))
  if (!reply) return undefined
  if (!succeeded(reply)) return 'changed'
  if (Number(reply.is_success) !== 1) return { parts: partsOf(reply) }
  const ways = reply.dispatch_type ?? []
  if (ways.length) return { ways: type ? [type] : ways }
  showToast('没有可用的配送方式')
  return undefined
}
