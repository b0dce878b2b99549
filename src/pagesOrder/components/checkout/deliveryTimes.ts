import type { ConfirmedShop, OrderConfirmRecord } from '@/api/records/checkout'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { store } from '@/store/orderCreate'
import { formatDate } from '@/util'
import { isOn } from '@/util/isOn'
import type { Checkout } from './checkout'

/** A time of pick-up or delivery that the shopper has to choose. */
interface DeliveryTime {
  title: string
  /** As "2026-05-01 09:00-12:00"; empty before a choice. */
  chosen?: string
  /** The hours that can be chosen for later days, and for today. */
  later?: string[]
  today?: string[]
}

/** The order as a whole or, where there are merchants, the part of one of them. */
type Part = OrderConfirmRecord | ConfirmedShop

const isAsked = (order: OrderConfirmRecord, part: Part) => {
  const isOfShop = 'sub_shop_id' in part
  if (order.dispatch_type === dispatch.intracity)
    return isOn(isOfShop ? part.intracity_delivery_time : part.delivery_time)
  const atPoint = isOfShop ? part.verify_setting.delivery_time : part.dispatch_verify_delivery_time
  return order.dispatch_type === dispatch.pickUp && isOn(atPoint) && part.goods_info[0].type === goodsType.physical
}

/** The time that the shopper has to choose for this part of the order; undefined if there is none. */
export const deliveryTimeOf = (order: OrderConfirmRecord, part: Part): DeliveryTime | undefined => {
  if (!isAsked(order, part)) return undefined
  const { orderCreate } = store.state
  const title = order.dispatch_type === dispatch.intracity ? '配送时间' : '自提时间'
  if (!('sub_shop_id' in part)) {
    const { deliveryTime: chosen, span_detail: later, span_detail_now: today } = orderCreate
    return { title, chosen, later, today }
  }
  const { sub_shop_id: id } = part
  return {
    title,
    chosen: orderCreate.merchant_delivery_time[id],
    later: orderCreate.merchant_span_detail[id],
    today: orderCreate.merchant_span_detail_now[id],
  }
}

const isOpen = ({ chosen = '', later = [], today = [] }: DeliveryTime) => {
  const now = formatDate(new Date())
  const [day, hours] = [chosen.slice(0, now.length), chosen.slice(now.length + 1)]
  return day >= now && (day === now ? today : later).includes(hours)
}

/**
 * The message about a chosen time that is over by now or no longer offered; undefined if there is none. Only `review`
 * makes it reliable: the hours on the page may be those of yesterday. The time of a placed order has been accepted.
 */
export const lapsedTime = ({ order, parts, placed }: Checkout): string | undefined => {
  for (const part of placed ? [] : parts) {
    const time = order && deliveryTimeOf(order, part)
    if (!time?.chosen || isOpen(time)) continue
    const whose = 'sub_shop_id' in part ? `${part.sub_shop_name}的` : '所选'
    return `${whose}${time.title}已失效，请重新选择`
  }
  return undefined
}
