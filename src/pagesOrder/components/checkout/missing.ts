import type { ConfirmedShop, DeliveryRefusal, OrderConfirmRecord } from '@/api/records/checkout'
import type { Numeric } from '@/api/records/common'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { validMobile } from '@/common/validators'
import { dispatchName } from '@/mall'
import { store } from '@/store/orderCreate'
import { formatDate } from '@/util'
import { isOn } from '@/util/isOn'
import type { Checkout } from './checkout'

/** A message about something that is missing; false or undefined if nothing is. */
type Lack = string | false | undefined

/** Whether the mall refuses the city delivery of an order because it is too small. */
export const isTooSmall = (error?: DeliveryRefusal | null) => [230133, 230136].includes(Number(error?.code))

/** The address lies outside the area of the city delivery. */
export const isOutOfReach = ({ dispatch_intracity_error: error, address_province }: OrderConfirmRecord) =>
  [230132, 230135].includes(Number(error?.code)) || address_province === '国外'

const addressLack = ({ order, dispatchType, goodsType: type, isUnread }: Checkout): Lack => {
  if (type !== goodsType.physical || dispatchType === dispatch.pickUp || !order) return undefined
  if (isUnread && dispatchType === dispatch.express) return '请按要求输入内容'
  const { status, wap_template } = store.state.setting.dropSettings
  const hasReceiver = status && wap_template === 0 && store.state.orderCreate.drop_ship_info?.address_code
  if (!Number(order.address_id) && !hasReceiver) return '请添加收货地址'
  if (dispatchType !== dispatch.intracity || !isOutOfReach(order)) return undefined
  return `超出${dispatchName(dispatch.intracity)}范围${Number(order.over_scope) === 0 ? '' : '，请选择快递'}`
}

/** Whether the mall says that no pick-up point suits all products. Without a figure nothing is known, so not "0". */
const hasNoPoint = ({ dispatch_verify_point_count: count }: { dispatch_verify_point_count?: Numeric }) =>
  String(count) === '0'

/**
 * Asks for the hours of a pick-up or delivery, also if those that were chosen, such as "2026-05-01 09:00-12:00", are over
 * by now. `later` and `today` are the hours that can be chosen.
 */
const timeLack = (what: string, whose: string, chosen = '', later: string[] = [], today: string[] = []): Lack => {
  if (!chosen) return `请选择${what}`
  const now = formatDate(new Date())
  const [day, hours] = [chosen.slice(0, now.length), chosen.slice(now.length + 1)]
  const isOpen = day >= now && (day === now ? today : later).includes(hours)
  return !isOpen && `${whose}${what}已失效，请重新选择`
}

const ofOrder = (what: string): Lack => {
  const { deliveryTime, span_detail, span_detail_now } = store.state.orderCreate
  return timeLack(what, '所选', deliveryTime, span_detail, span_detail_now)
}

const ofShop = (what: string, { sub_shop_id: id, sub_shop_name }: ConfirmedShop): Lack => {
  const { merchant_delivery_time, merchant_span_detail, merchant_span_detail_now } = store.state.orderCreate
  const [later, today] = [merchant_span_detail[id], merchant_span_detail_now[id]]
  return timeLack(what, `${sub_shop_name}的`, merchant_delivery_time[id], later, today)
}

const pointLack = (checkout: Checkout, order: OrderConfirmRecord): Lack => {
  const { verify_compulsive_buyers } = store.state.setting.verifySetting
  const { address_id } = store.state.orderCreate
  if (isOn(verify_compulsive_buyers) && !Number(address_id))
    return checkout.goodsType === goodsType.physical ? '未选择自提点' : '未选择核销点'
  if (!isOn(verify_compulsive_buyers) && hasNoPoint(order)) return '商品没有共同的自提点  请核对或拆分下单'
  const needsTime = isOn(order.dispatch_verify_delivery_time) && order.goods_info[0].type === goodsType.physical
  return needsTime && ofOrder('自提时间')
}

const shopPointLack = (shop: ConfirmedShop): Lack => {
  const { merchant_address_id } = store.state.orderCreate
  const { sub_shop_id, goods_info, verify_setting } = shop
  const mustChoose = isOn(verify_setting.verify_compulsive_buyers)
  if (mustChoose && !merchant_address_id[sub_shop_id])
    return goods_info.some(({ type }) => type === goodsType.physical) ? '未选择自提点' : '未选择核销点'
  if (mustChoose && hasNoPoint(shop)) return '暂无核销点'
  const needsTime = isOn(verify_setting.delivery_time) && goods_info[0].type === goodsType.physical
  return needsTime && ofShop('自提时间', shop)
}

const contactLack = (checkout: Checkout): Lack => {
  const { buyer_name, buyer_mobile } = store.state.orderCreate
  if (checkout.goodsType === goodsType.countingCard) return undefined
  if (!buyer_name || !buyer_mobile) return '请填写自提联系人信息'
  return validMobile(buyer_mobile) && '请填写正确的手机号'
}

const deliveryTimeLacks = ({ goodsType: type }: Checkout, order: OrderConfirmRecord): Lack[] => {
  if (order.sub_shop)
    return order.sub_shop.map((shop) => isOn(shop.intracity_delivery_time) && ofShop('配送时间', shop))
  return [type !== goodsType.countingCard && isOn(order.delivery_time) && ofOrder('配送时间')]
}

/** The message about the first thing that keeps the order from being placed; undefined if it can be placed. */
export const missing = (checkout: Checkout): string | undefined => {
  const { order, dispatchType } = checkout
  if (!order) return undefined
  const lacks: Lack[] = [addressLack(checkout)]
  if (dispatchType === dispatch.pickUp) {
    lacks.push(...(order.sub_shop?.map(shopPointLack) ?? [pointLack(checkout, order)]), contactLack(checkout))
  }
  if (dispatchType === dispatch.intracity) lacks.push(...deliveryTimeLacks(checkout, order))
  return lacks.find(Boolean) || undefined
}
