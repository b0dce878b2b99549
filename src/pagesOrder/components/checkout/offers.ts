import { api, successOf } from '@/api'
import type { ById, OrderConfirmRecord } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { DeliverySpans } from '@/api/records/delivery'
import type { FormField, FormTemplate } from '@/api/records/form'
import { dispatch } from '@/api/records/order'
import type { FormRecord } from '@/store/form'
import { store } from '@/store/orderCreate'
import { formatDate, isEmptyObject } from '@/util'

/** `filled` are the forms that the shopper had filled in before a reload. */
const readForm = ({ id, content }: FormTemplate, filled: FormRecord[]): FormRecord =>
  filled.find((form) => String(form.id) === String(id)) ?? { id, content: JSON.parse(content || '[]') as FormField[] }

/** Puts the forms that the shop, or each merchant, asks the buyer to fill in into the store. */
export const offerForms = ({ sub_shop }: OrderConfirmRecord, form: FormTemplate | undefined, isReloaded: boolean) => {
  const filled = isReloaded ? [store.state.form.form, ...store.state.form.formList] : []
  const ofShops = sub_shop?.flatMap((shop) => (shop.form ? [readForm(shop.form, filled)] : []))
  if (ofShops) store.commit('form/setFormList', ofShops)
  else if (form) store.commit('form/setForm', readForm(form, filled))
  else store.commit('form/resetForm')
}

/** The hours for delivery or pick-up, by merchant where the order has several; undefined for express. */
const spansOf = async (
  order: OrderConfirmRecord,
): Promise<Partial<DeliverySpans> | ById<DeliverySpans> | undefined> => {
  const { dispatch_type, sub_shop, dispatch_verify_delivery_time_settings } = order
  if (dispatch_type === dispatch.pickUp) {
    if (!sub_shop) return dispatch_verify_delivery_time_settings ?? {}
    return Object.fromEntries(sub_shop.map((shop) => [shop.sub_shop_id, shop.verify_setting]))
  }
  if (dispatch_type !== dispatch.intracity) return undefined
  const shops = sub_shop?.map(({ sub_shop_id }) => sub_shop_id).join()
  return (await successOf(api.orderApi.getDeliveryTime(shops ? { 'sub-shop-id': shops } : {})))?.data
}

/** Whether a chosen time, such as "2026-05-01 09:00-12:00", has not passed meanwhile. */
const isAhead = (time: string, hoursToday: string[] = []) => {
  const today = formatDate(new Date())
  const [day, hours] = [time.slice(0, today.length), time.slice(today.length + 1)]
  return day === today ? hoursToday.includes(hours) : day > today
}

/**
 * The hours that the shopper can choose, and his choice unless it is over, under their names in `orderCreate`; undefined
 * if he has no choice.
 */
export const timesOf = async (order: OrderConfirmRecord) => {
  const spans = await spansOf(order)
  if (!spans) return undefined
  const { deliveryTime, merchant_delivery_time } = store.state.orderCreate
  if (!order.sub_shop) {
    const { span_detail = [], span_detail_now = [] } = spans as Partial<DeliverySpans>
    return { span_detail, span_detail_now, deliveryTime: isAhead(deliveryTime, span_detail_now) ? deliveryTime : '' }
  }
  const byShop = (name: keyof DeliverySpans) =>
    Object.fromEntries(Object.entries(spans as ById<DeliverySpans>).map(([shop, times]) => [shop, times[name] ?? []]))
  const merchant_span_detail_now = byShop('span_detail_now')
  const chosen = Object.entries(merchant_delivery_time)
  return {
    merchant_span_detail: byShop('span_detail'),
    merchant_span_detail_now,
    merchant_delivery_time: Object.fromEntries(
      chosen.filter(([shop, time]) => isAhead(time, merchant_span_detail_now[shop])),
    ),
  }
}

/**
 * The chosen coupons and gift card that the mall no longer offers, under their names in `orderCreate`, as if none had
 * been chosen: the mall would refuse the order because of them. Undefined if there are none.
 */
export const withoutGone = (order: OrderConfirmRecord) => {
  const { select_coupon_id, merchant_select_coupon_id, select_gift_card_id } = store.state.orderCreate
  // -1 means that the shopper wants no coupon. What the mall has applied counts as offered, whatever it lists.
  const isGone = (id: Id, applied?: Id, offers: { id: Id }[] = []) =>
    Number(id) > 0 && ![applied, ...offers.map((offer) => offer.id)].some((there) => String(there) === String(id))
  const isCouponGone = (id: Id, part?: Pick<OrderConfirmRecord, 'select_coupon_id' | 'activity_return_data'>) =>
    isGone(id, part?.select_coupon_id, part?.activity_return_data.coupon)
  const partOf = (id: string) => order.sub_shop?.find((shop) => String(shop.sub_shop_id) === id)
  const card = order.extra_discount_rules_package.find((rule) => rule.gift_card)?.gift_card
  const ofShops = Object.entries(merchant_select_coupon_id)
  const there = ofShops.filter(([shop, id]) => !isCouponGone(id, partOf(shop)))
  const changes = {
    ...(isCouponGone(select_coupon_id, order) && { select_coupon_id: '' }),
    ...(isGone(select_gift_card_id, card?.id, order.activity_return_data.gift_card) && { select_gift_card_id: '' }),
    ...(there.length < ofShops.length && { merchant_select_coupon_id: Object.fromEntries(there) }),
  }
  return isEmptyObject(changes) ? undefined : changes
}
