import type { DeliveryName } from '@/api/records/cart'
import type { DeliveryRefusal } from '@/api/records/checkout'
import type { DeliverySpans } from '@/api/records/delivery'
import type { DispatchType } from '@/api/records/order'
import { today } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { ownedBy } from '../lists'
import { refuse } from '../reply'
import type { Goods } from '../seed/goods'
import { freeFrom, isDownload } from '../views/goods'
import type { Buying } from './buying'
import type { Purchase } from './purchase'

const ways = {
  express: { code: '10', flag: 'dispatch_express' },
  verify: { code: '20', flag: 'dispatch_verify' },
  intracity: { code: '30', flag: 'dispatch_intracity' },
} as const satisfies Record<DeliveryName, { code: DispatchType; flag: keyof Goods }>

export const deliveryNames = ['express', 'verify', 'intracity'] as const satisfies DeliveryName[]

/** The ways in which a product can reach the buyer. Downloads have none. */
export const waysOf = (goods: Goods) => deliveryNames.filter((name) => goods[ways[name].flag] === '1')

export const isSent = ({ goods }: Purchase) => !isDownload(goods)

export const dispatchTypeOf = ({ data }: Buying): DispatchType =>
  deliveryNames.map((name) => ways[name].code).find((code) => code === data.dispatch_type) ?? '10'

export const checkDispatch = (buying: Buying, purchases: Purchase[]) => {
  const code = dispatchTypeOf(buying)
  const other = purchases.find(
    (purchase) => isSent(purchase) && !waysOf(purchase.goods).some((name) => ways[name].code === code),
  )
  if (other) throw refuse(230111, `“${other.goods.title}”不支持该配送方式，请分开下单`)
}

/** The chosen address. Until one is chosen, the order page shows the default address. */
export const addressFor = ({ data, state, member }: Buying) => {
  const own = ownedBy(state.addresses, member)
  return own.find(({ id }) => String(id) === data.address_id) ?? own.find(({ is_default }) => is_default) ?? own[0]
}

/** Refuses an order whose chosen address is gone: it must not go to another one. */
export const checkAddress = (buying: Buying) => {
  const address = addressFor(buying)
  if (!address) throw refuse(230110, '请添加收货地址')
  if (Number(buying.data.address_id) && String(address.id) !== buying.data.address_id)
    throw refuse(230110, '收货地址已失效，请重新选择')
}

/** The chosen pick-up point. Each merchant's part of an order has its own. */
export const pointFor = ({ data, state }: Buying, shop: number) => {
  const chosen = state.shop === 2 ? data.merchant_address_id?.[shop] : data.address_id
  return state.pickUpPoints.find(({ id }) => String(id) === chosen)
}

const span_detail = ['09:00-12:00', '12:00-15:00', '15:00-18:00', '18:00-21:00']
/** Today only the spans that haven't begun. */
export const spans = (): DeliverySpans => ({
  span_detail,
  span_detail_now: span_detail.filter((span) => span > fromNow().slice(11, 16)),
})

/**
 * Refuses an order without the time of its pick-up or delivery, such as "2026-05-01 09:00-12:00", or with one that has
 * begun.
 */
export const checkTime = (buying: Buying, [{ goods }]: Purchase[], time: string) => {
  const type = dispatchTypeOf(buying)
  if (type === '10' || (type === '20' && goods.type !== '0')) return
  const name = type === '20' ? '自提时间' : '配送时间'
  if (!time) throw refuse(230115, `请选择${name}`)
  const [day, hours] = time.split(' ')
  const { span_detail_now } = spans()
  if (day < today() || !(day === today() ? span_detail_now : span_detail).includes(hours))
    throw refuse(230116, `${name}已过，请重新选择`)
}

const cityOfShop = '杭州市'
const leastInCity = cents('20.00')

/** Why this order can't be delivered within the city; undefined if it can. */
export const refusalOf = (buying: Buying, goodsPrice: number): DeliveryRefusal | undefined => {
  if (dispatchTypeOf(buying) !== '30') return undefined
  const address = addressFor(buying)
  if (address && address.city !== cityOfShop) return { code: 230132, msg: '收货地址超出配送范围' }
  return goodsPrice < leastInCity ? { code: 230133, msg: `还差${yuan(leastInCity - goodsPrice)}元起送` } : undefined
}

export const freightOf = (buying: Buying, purchases: Purchase[], goodsPrice: number) => {
  const type = dispatchTypeOf(buying)
  const sent = purchases.filter(isSent)
  if (type === '20' || !sent.length || goodsPrice >= freeFrom) return 0
  return Math.max(...sent.map(({ goods }) => cents(goods.dispatch_price)))
}
