import { api, successOf } from '@/api'
import { noDispatch, type ConfirmedGoods } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { FormSubmission, MerchantFormSubmission } from '@/api/records/form'
import { dispatch, orderStatus, type OrderGoodsRecord, type OrderRecord } from '@/api/records/order'
import { addOnce, earlierOutcome, type Trace } from '@/common/addOnce'
import { findAttempt, forgetAttempt, keepAttempt } from '@/common/attempts'
import { validDiyForm } from '@/common/form/validDiyForm'
import { anew, type Outcome } from '@/common/outcome'
import { successOrThrow } from '@/common/sendOnce'
import { decorator } from '@/decorator'
import { store } from '@/store/orderCreate'
import type { Checkout } from './checkout'
import type { PlacedOrder } from './pricedOrder'
import { createRequest } from './requests'

/** The mall's refusal if the products were ordered or changed meanwhile: the page has to close. */
const outdatedCode = 510117

type Answers = FormSubmission | MerchantFormSubmission

/** The answers to the order's forms; undefined without a form, 'wrong' after a toast about an invalid answer. */
const answers = async ({ order }: Checkout): Promise<Answers | 'wrong' | undefined> => {
  const { form, formList } = store.state.form
  if (!order?.sub_shop) {
    if (!form.content || !form.content.length) return undefined
    const filled = await validDiyForm({ id: form.id, content: form.content })
    return filled ? { ...filled, type: '1' } : 'wrong'
  }
  const form_data: FormSubmission[] = []
  for (const { id, content } of formList) {
    const filled = await validDiyForm({ id, content: content || [] })
    if (!filled) return 'wrong'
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

const answersName = ({ composition }: Checkout) => `answers for ${composition}`

/**
 * Sends the answers to the forms of a placed order. Until the mall has them they stay stored, as the page may close or
 * reload meanwhile.
 */
export const sendAnswers = async (checkout: Checkout, placed: PlacedOrder): Promise<boolean> => {
  const form = findAttempt<Answers>(answersName(checkout))?.facts
  if (form && !(await successOf(api.decorateApi.saveSettingForm(withOrder(form, placed))))) return false
  forgetAttempt(answersName(checkout))
  return true
}

const linesOf = (goods: (ConfirmedGoods | OrderGoodsRecord)[]) =>
  goods
    .map(({ goods_id, option_title, total }) => [goods_id, option_title, Number(total)].join())
    .sort()
    .join(';')

/** The features by which a placed order, or one merchant's part of it, is recognised in the order list. */
interface Wanted {
  /** The products with option and quantity, as one text. */
  lines: string
  /** Empty for virtual goods, which are not sent. */
  dispatch_type: string
  /**
   * The street addresses under which the order may be listed; undefined if it is picked up. An order that is sent for a
   * reseller may have his address or the receiver's.
   */
  receivers?: (string | undefined)[]
}

const wantedOf = ({ order, parts }: Checkout): Wanted[] => {
  const { dispatch_type = '', address_detail } = order ?? {}
  const { drop_ship_info } = store.state.orderCreate
  const receivers = [address_detail, ...(dispatch_type === dispatch.express ? [drop_ship_info?.address_detail] : [])]
  return parts.map(({ goods_info }) => ({
    lines: linesOf(goods_info),
    dispatch_type: dispatch_type === noDispatch ? '' : dispatch_type,
    ...(dispatch_type !== dispatch.pickUp && { receivers }),
  }))
}

/** Address and dispatch count too: the same products may have been ordered to another place. */
const isWanted = (listed: OrderRecord, { lines, dispatch_type, receivers }: Wanted) =>
  listed.status !== orderStatus.closed &&
  linesOf(listed.orderGoods) === lines &&
  (!dispatch_type ||
    (listed.dispatch_type === dispatch_type && (!receivers || receivers.includes(listed.address_detail))))

const placedOf = (orders: OrderRecord[]): PlacedOrder => ({
  ids: orders.map(({ id }) => id),
  unpaid: orders
    .filter(({ pay_price, status }) => Number(pay_price) && status === orderStatus.unpaid)
    .map(({ id }) => id),
  formOrders: Object.fromEntries(orders.map(({ id, sub_shop_id }) => [sub_shop_id, id])),
  price: orders.reduce((sum, { pay_price }) => sum + Number(pay_price), 0),
})

/** The orders among which a new one is looked for. */
export const listOrders = (settings = anew) => api.orderApi.allOrderList({ page: 1 }, settings)

/** Recognises the orders that a call has placed: those that match `wanted` and were not in the list before the call. */
const newOrders = (
  wanted: Wanted[],
  isReloaded = false,
): Trace<OrderRecord[], { known: Id[]; wanted: Wanted[] }, PlacedOrder> => ({
  load: async (settings) => (await successOrThrow(listOrders(settings))).list,
  // Less than it takes to place another order.
  mayBeOld: 3000,
  remember: (list) => ({ known: list.map(({ id }) => id), wanted }),
  findNew(list, { known, wanted }) {
    const orders = wanted.flatMap(
      (part) => list.find((listed) => !known.includes(listed.id) && isWanted(listed, part)) ?? [],
    )
    return orders.length && orders.length === wanted.length ? placedOf(orders) : undefined
  },
  keepsAttempt: true,
  isUnfinished: ({ unpaid }) => isReloaded || unpaid.length > 0,
})

/**
 * Looks for an order that was already placed, but whose reply the page never got, as it was closed or reloaded. The
 * outcome is also `undone` if the shopper wants to place another one.
 */
export const findPlaced = async (checkout: Checkout): Promise<Outcome<PlacedOrder>> => {
  if (checkout.placed) return { state: 'done', result: checkout.placed }
  // An empty list is enough: what was wanted is stored with the attempt.
  const earlier = await earlierOutcome(checkout.composition, newOrders([], checkout.isReloaded))
  if (earlier.state === 'done') {
    checkout.placed = earlier.result
    checkout.hasForms = await sendAnswers(checkout, earlier.result)
  }
  return earlier
}

const create = async (checkout: Checkout, isMeant: () => boolean): Promise<PlacedOrder | undefined> => {
  const placed = await addOnce(checkout.composition, newOrders(wantedOf(checkout)), async () => {
    if (!isMeant()) return { error: -1, message: '' }
    checkout.isSent = true
    const reply = await api.orderApi.createOrder(createRequest(checkout))
    checkout.isRefused = reply.error === outdatedCode
    return reply
  }).finally(() => {
    checkout.isSent = false
  })
  if (!placed || !('order' in placed)) return placed
  const { id, pay_price, single_order_pay_price: prices, merchant_form_ids = {} } = placed.order
  const ids = [id].flat()
  const isUnpaid = (each: (typeof ids)[number]) => Number(Array.isArray(id) ? prices?.[each] : pay_price) !== 0
  const price = Number(pay_price)
  return { ids, unpaid: price ? ids.filter(isUnpaid) : [], formOrders: merchant_form_ids, price }
}

/**
 * Places the order, then sends the answers to its forms. A further call only does what has failed so far. Returns
 * undefined unless both are done. The order is only sent if `isMeant` still returns true by then.
 */
export const place = async (checkout: Checkout, isMeant: () => boolean): Promise<PlacedOrder | undefined> => {
  if (checkout.placed && checkout.hasForms) return checkout.placed
  const form = await answers(checkout)
  if (form === 'wrong') return undefined
  forgetAttempt(answersName(checkout))
  if (form) keepAttempt(answersName(checkout), form)
  const placed = checkout.placed ?? (await create(checkout, isMeant))
  if (!placed) return undefined
  checkout.placed = placed
  void decorator.getModule('diymenu').getCartNum(true)
  // The order has used points and balance, which other pages show.
  void store.dispatch('member/refresh')
  if (!(await sendAnswers(checkout, placed))) return undefined
  checkout.hasForms = true
  return placed
}
