import type { ConfirmedShop, DeliveryRefusal, OrderConfirmRecord } from '@/api/records/checkout'
import type { Numeric } from '@/api/records/common'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { validMobile } from '@/common/validators'
import { dispatchName } from '@/mall'
import { store } from '@/store/orderCreate'
import { isOn } from '@/util/isOn'
import type { Checkout } from './checkout'
import { deliveryTimeOf } from './deliveryTimes'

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

const pointLack = (checkout: Checkout, order: OrderConfirmRecord): Lack => {
  const { verify_compulsive_buyers } = store.state.setting.verifySetting
  const { address_id } = store.state.orderCreate
  if (isOn(verify_compulsive_buyers) && !Number(address_id))
    return checkout.goodsType === goodsType.physical ? '未选择自提点' : '未选择核销点'
  return !isOn(verify_compulsive_buyers) && hasNoPoint(order) && '商品没有共同的自提点  请核对或拆分下单'
}

const shopPointLack = (shop: ConfirmedShop): Lack => {
  const { merchant_address_id } = store.state.orderCreate
  const { sub_shop_id, goods_info, verify_setting } = shop
  const mustChoose = isOn(verify_setting.verify_compulsive_buyers)
  if (mustChoose && !merchant_address_id[sub_shop_id])
    return goods_info.some(({ type }) => type === goodsType.physical) ? '未选择自提点' : '未选择核销点'
  return mustChoose && hasNoPoint(shop) && '暂无核销点'
}

const contactLack = (checkout: Checkout): Lack => {
  const { buyer_name, buyer_mobile } = store.state.orderCreate
  if (checkout.goodsType === goodsType.countingCard) return undefined
  if (!buyer_name || !buyer_mobile) return '请填写自提联系人信息'
  return validMobile(buyer_mobile) && '请填写正确的手机号'
}

/** The message about the first thing that the shopper has yet to fill in or to change; undefined if there is none. */
export const missing = (checkout: Checkout): string | undefined => {
  const { order, parts, dispatchType } = checkout
  if (!order) return undefined
  const times = parts.map((part) => deliveryTimeOf(order, part))
  const isPickedUp = dispatchType === dispatch.pickUp
  const lacks: Lack[] = [
    addressLack(checkout),
    ...(isPickedUp ? (order.sub_shop?.map(shopPointLack) ?? [pointLack(checkout, order)]) : []),
    ...times.map((time) => time && !time.chosen && `请选择${time.title}`),
    isPickedUp && contactLack(checkout),
  ]
  return lacks.find(Boolean) || undefined
}
