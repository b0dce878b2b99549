import { api, succeeded, successOf } from '@/api'
import type { ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import type { FormSubmission, MerchantFormSubmission } from '@/api/records/form'
import type { OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { decorator } from '@/common/decorator'
import { readTime } from '@/common/util'
import { validDiyForm } from '@/components/diyform/validDiyForm'
import { showToast } from '@/shell'
import { store } from '@/store/orderCreate'
import type { PlacedOrder } from '@/store/orderCreate'
import type { Checkout } from './checkout'
import { createRequest } from './requests'

/** The goods have been ordered or changed meanwhile: the page can't go on. */
const outdatedCode = 510117

/** Milliseconds in which a free order counts as the one that was just placed; phones' clocks differ. */
const recent = 600_000

/** Placed in this run of the app: an order whose answer was lost is none of them. */
const placedBefore = new Set<string>()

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

const isFresh = ({ status, create_time }: OrderRecord) =>
  status === '0' || (status !== '-1' && Math.abs(Date.now() - Number(readTime(create_time))) < recent)

/** The same goods may have been ordered before, to another place. */
const goesTo = (listed: OrderRecord, { dispatch_type, address_detail }: OrderConfirmRecord) => {
  if (dispatch_type === '0') return true
  const { drop_ship_info } = store.state.orderCreate
  const receiver = (dispatch_type === '10' && drop_ship_info?.address_detail) || address_detail
  const isThere = dispatch_type === '20' || listed.address_detail === receiver
  return isThere && listed.dispatch_type === dispatch_type
}

/** The order that the back end may have placed although its answer was lost. */
const findPlaced = async ({ order, parts }: Checkout): Promise<PlacedOrder | undefined> => {
  const reply = await successOf(api.orderApi.allOrderList({ page: 1 }, { cache: 100, errorToast: false }))
  if (!reply || !order) return undefined
  const found = parts.map((part) => {
    const price = Number('sub_shop_pay_price' in part ? part.sub_shop_pay_price : order.pay_price)
    return reply.list.find(
      (listed) =>
        !placedBefore.has(String(listed.id)) &&
        isFresh(listed) &&
        goesTo(listed, order) &&
        Number(listed.pay_price) === price &&
        linesOf(listed.orderGoods) === linesOf(part.goods_info),
    )
  })
  const orders = found.flatMap((listed) => listed ?? [])
  if (orders.length < parts.length) return undefined
  return {
    ids: orders.map(({ id }) => id),
    unpaid: orders.filter(({ pay_price }) => Number(pay_price)).map(({ id }) => id),
    formOrders: Object.fromEntries(orders.map(({ id, sub_shop_id }) => [sub_shop_id, id])),
    hasForms: false,
  }
}

const create = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  // The answer to an earlier attempt was lost: it may have succeeded.
  const earlier = checkout.isUncertain && (await findPlaced(checkout))
  if (earlier) return earlier
  const reply = await api.orderApi.createOrder(createRequest(checkout)).catch(() => undefined)
  checkout.isUncertain = !reply
  if (!reply) {
    const placed = await findPlaced(checkout)
    if (!placed) showToast('网络不给力，请稍后再试')
    return placed
  }
  if (!succeeded(reply)) {
    checkout.isRefused = reply.error === outdatedCode
    return undefined
  }
  const { id, pay_price, single_order_pay_price: prices, merchant_form_ids = {} } = reply.order
  const ids = [id].flat()
  const isUnpaid = (each: (typeof ids)[number]) => Number(Array.isArray(id) ? prices?.[each] : pay_price) !== 0
  return { ids, unpaid: Number(pay_price) ? ids.filter(isUnpaid) : [], formOrders: merchant_form_ids, hasForms: false }
}

/** Places the order with the answers to its forms; one that is placed already only gets what it still lacks. */
export const place = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  const known = store.state.orderCreate.placed
  if (known?.hasForms) return known
  const form = await answers(checkout)
  if (form === false) return undefined
  const placed = known ?? (await create(checkout))
  if (!placed) return undefined
  for (const id of placed.ids) placedBefore.add(String(id))
  store.commit('orderCreate/setPlaced', placed)
  void decorator.getModule('diymenu').getCartNum(true)
  if (form && !(await successOf(api.decorateApi.saveSettingForm(withOrder(form, placed))))) return undefined
  const complete = { ...placed, hasForms: true }
  store.commit('orderCreate/setPlaced', complete)
  return complete
}
