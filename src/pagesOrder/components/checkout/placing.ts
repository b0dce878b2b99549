import { api, successOf } from '@/api'
import type { ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { FormSubmission, MerchantFormSubmission } from '@/api/records/form'
import type { OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { decorator } from '@/common/decorator'
import type { RequestSettings } from '@/common/request/types'
import { sendOnce } from '@/common/sendOnce'
import { validDiyForm } from '@/common/form/validDiyForm'
import { store } from '@/store/orderCreate'
import type { PlacedOrder } from '@/store/orderCreate'
import type { Checkout } from './checkout'
import { createRequest } from './requests'

/** The goods have been ordered or changed meanwhile: the page can't go on. */
const outdatedCode = 510117

type Answers = FormSubmission | MerchantFormSubmission

/** The answers to the order's forms; false when one is filled in wrongly, which the shopper is told. */
const answers = async ({ order }: Checkout): Promise<Answers | undefined | false> => {
  const { form, formList } = store.state.form
  if (!order?.sub_shop) {
    if (!form.content || !form.content.length) return undefined
    const filled = await validDiyForm({ id: form.id, content: form.content })
    return filled ? { ...filled, type: '1' } : false
  }
  const form_data: FormSubmission[] = []
  for (const { id, content } of formList) {
    const filled = await validDiyForm({ id, content: content || [] })
    if (!filled) return false
    const shop = order.sub_shop.find(({ form }) => String(form?.id) === String(id))
    form_data.push({ ...filled, sub_shop_id: shop?.sub_shop_id })
  }
  return form_data.length ? { type: '1', form_data } : undefined
}

const withOrder = (form: Answers, { ids, formOrders }: PlacedOrder): Answers =>
  'form_data' in form
    ? {
        ...form,
        form_data: form.form_data.map((each) => ({ ...each, order_id: formOrders[String(each.sub_shop_id)] })),
      }
    : { ...form, order_id: ids[0] }

const linesOf = (goods: (ConfirmedGoods | OrderGoodsRecord)[]) =>
  goods
    .map(({ goods_id, option_title, total }) => [goods_id, option_title, Number(total)].join())
    .sort()
    .join(';')

/** The same goods may have been ordered before, to another place. */
const goesTo = (listed: OrderRecord, { dispatch_type, address_detail }: OrderConfirmRecord) => {
  if (dispatch_type === '0') return true
  const { drop_ship_info } = store.state.orderCreate
  const receiver = (dispatch_type === '10' && drop_ship_info?.address_detail) || address_detail
  const isThere = dispatch_type === '20' || listed.address_detail === receiver
  return isThere && listed.dispatch_type === dispatch_type
}

const latestOrders = (settings: RequestSettings) => api.orderApi.allOrderList({ page: 1 }, settings)

/** The order that was placed although its answer was lost: of the same goods, and not there before. */
const findPlaced = async ({ order, parts }: Checkout, known: Set<Id>, anew: RequestSettings) => {
  const { list = [] } = await latestOrders(anew)
  const orders = parts.flatMap(
    (part) =>
      list.find(
        (listed) =>
          !known.has(listed.id) &&
          listed.status !== '-1' &&
          order &&
          goesTo(listed, order) &&
          linesOf(listed.orderGoods) === linesOf(part.goods_info),
      ) ?? [],
  )
  if (!orders.length || orders.length < parts.length) return undefined
  return {
    ids: orders.map(({ id }) => id),
    unpaid: orders.filter(({ pay_price }) => Number(pay_price)).map(({ id }) => id),
    formOrders: Object.fromEntries(orders.map(({ id, sub_shop_id }) => [sub_shop_id, id])),
    price: orders.reduce((sum, { pay_price }) => sum + Number(pay_price), 0),
    hasForms: false,
  }
}

const create = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  const before = await successOf(latestOrders({ cache: 100 }))
  if (!before) return undefined
  const known = new Set(before.list.map(({ id }) => id))
  const call = api.orderApi.createOrder(createRequest(checkout))
  const placed = await sendOnce(call, (anew) => findPlaced(checkout, known, anew))
  if (!placed) {
    const refusal = await call.catch(() => undefined)
    checkout.isRefused = refusal?.error === outdatedCode
    return undefined
  }
  if (!('order' in placed)) return placed
  const { id, pay_price, single_order_pay_price: prices, merchant_form_ids = {} } = placed.order
  const ids = [id].flat()
  const isUnpaid = (each: (typeof ids)[number]) => Number(Array.isArray(id) ? prices?.[each] : pay_price) !== 0
  const price = Number(pay_price)
  return { ids, unpaid: price ? ids.filter(isUnpaid) : [], formOrders: merchant_form_ids, price, hasForms: false }
}

/** Places the order with the answers to its forms; one that is placed already only gets what it still lacks. */
export const place = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  const known = store.state.orderCreate.placed
  if (known?.hasForms) return known
  const form = await answers(checkout)
  if (form === false) return undefined
  const placed = known ?? (await create(checkout))
  if (!placed) return undefined
  store.commit('orderCreate/setPlaced', placed)
  void decorator.getModule('diymenu').getCartNum(true)
  // It has taken points and balance, which other pages show.
  void store.dispatch('member/refresh')
  if (form && !(await successOf(api.decorateApi.saveSettingForm(withOrder(form, placed))))) return undefined
  const complete = { ...placed, hasForms: true }
  store.commit('orderCreate/setPlaced', complete)
  return complete
}
