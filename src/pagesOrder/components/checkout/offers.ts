import { api, successOf } from '@/api'
import type { ById, OrderConfirmRecord } from '@/api/records/checkout'
import type { DeliverySpans } from '@/api/records/delivery'
import type { FormField, FormTemplate } from '@/api/records/form'
import { dispatch } from '@/api/records/order'
import type { FormRecord } from '@/store/form'
import { store } from '@/store/orderCreate'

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

/** The hours that the shopper can choose, under their names in `orderCreate`; undefined if he has no choice. */
export const timesOf = async (order: OrderConfirmRecord) => {
  const spans = await spansOf(order)
  if (!spans) return undefined
  if (!order.sub_shop) {
    const { span_detail = [], span_detail_now = [] } = spans as Partial<DeliverySpans>
    return { span_detail, span_detail_now }
  }
  const byShop = (name: keyof DeliverySpans) =>
    Object.fromEntries(Object.entries(spans as ById<DeliverySpans>).map(([shop, times]) => [shop, times[name] ?? []]))
  return { merchant_span_detail: byShop('span_detail'), merchant_span_detail_now: byShop('span_detail_now') }
}
