import { api, successOf } from '@/api'
import type { ById, OrderConfirmRecord } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { DeliverySpans } from '@/api/records/delivery'
import type { FormField, FormTemplate } from '@/api/records/form'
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

/** The hours under their names in `orderCreate`. Those of merchants are by their ids; malls leave out empty lists. */
const hoursOf = ({ sub_shop }: OrderConfirmRecord, spans: Partial<DeliverySpans> | ById<DeliverySpans>) => {
  if (!sub_shop) {
    const { span_detail = [], span_detail_now = [] } = spans as Partial<DeliverySpans>
    return { span_detail, span_detail_now }
  }
  const byShop = (name: keyof DeliverySpans) =>
    Object.fromEntries(Object.entries(spans as ById<DeliverySpans>).map(([shop, hours]) => [shop, hours[name] ?? []]))
  return { merchant_span_detail: byShop('span_detail'), merchant_span_detail_now: byShop('span_detail_now') }
}

/** The hours at which the order can be picked up. They come with its price. */
export const pickUpHours = (order: OrderConfirmRecord) => {
  const { sub_shop, dispatch_verify_delivery_time_settings = {} } = order
  const ofShops = sub_shop?.map((shop) => [shop.sub_shop_id, shop.verify_setting] as const)
  return hoursOf(order, ofShops ? Object.fromEntries(ofShops) : dispatch_verify_delivery_time_settings)
}

/** The hours at which the order can be delivered; undefined if they could not be loaded. */
export const deliveryHours = async (order: OrderConfirmRecord) => {
  const shops = order.sub_shop?.map(({ sub_shop_id }) => sub_shop_id).join()
  const reply = await successOf(api.orderApi.getDeliveryTime(shops ? { 'sub-shop-id': shops } : {}))
  return reply && hoursOf(order, reply.data)
}

type Part = Pick<OrderConfirmRecord, 'select_coupon_id' | 'activity_return_data' | 'extra_price_package'>

const isOneOf = (id: Id, offers: { id: Id }[] = []) => offers.some((offer) => String(offer.id) === String(id))

/** A mall may apply a coupon that it doesn't list, or go on naming one that it no longer applies. */
const isCouponGone = (id: Id, part?: Part) => {
  // -1: the shopper wants none.
  if (!(Number(id) > 0)) return false
  const { coupon, platform_coupon } = part?.extra_price_package ?? {}
  const isApplied = String(part?.select_coupon_id) === String(id) && Number(platform_coupon ?? coupon) > 0
  return !isApplied && !isOneOf(id, part?.activity_return_data.coupon)
}

/**
 * What the shopper has chosen, but the mall no longer offers: it would refuse the order because of it. `choices` are his
 * choices without it, under their names in `orderCreate`, and `names` says what it was; undefined if nothing is gone.
 * Without an order, that is all he has chosen.
 */
export const goneMeans = (order?: OrderConfirmRecord) => {
  const { select_coupon_id, merchant_select_coupon_id, select_gift_card_id } = store.state.orderCreate
  const hasCard = order?.extra_discount_rules_package.some((rule) => rule.gift_card)
  const ofShops = Object.entries(merchant_select_coupon_id)
  const there = ofShops.filter(
    ([id, coupon]) =>
      !isCouponGone(
        coupon,
        order?.sub_shop?.find((shop) => String(shop.sub_shop_id) === id),
      ),
  )
  const gone = [
    isCouponGone(select_coupon_id, order) && { name: '优惠券', choice: { select_coupon_id: '' } },
    there.length < ofShops.length && {
      name: '优惠券',
      choice: { merchant_select_coupon_id: Object.fromEntries(there) },
    },
    Number(select_gift_card_id) > 0 &&
      !hasCard &&
      !isOneOf(select_gift_card_id, order?.activity_return_data.gift_card) && {
        name: store.state.setting.giftSetting.card_title,
        choice: { select_gift_card_id: '' },
      },
  ].flatMap((means) => means || [])
  if (!gone.length) return undefined
  const choices: Partial<typeof store.state.orderCreate> = Object.assign({}, ...gone.map(({ choice }) => choice))
  return { choices, names: [...new Set(gone.map(({ name }) => name))].join('、') }
}
