import { api, successOf } from '@/api'
import type { ConfirmedGoods } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { FormSubmission, MerchantFormSubmission } from '@/api/records/form'
import type { OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { addOnce, earlierOutcome, type Trace } from '@/common/addOnce'
import { validDiyForm } from '@/common/form/validDiyForm'
import { told } from '@/common/sendOnce'
import { decorator } from '@/decorator'
import { store } from '@/store/orderCreate'
import type { Checkout, PlacedOrder } from './checkout'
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

/** What tells an order, or the part of it that each merchant gets, among others. */
interface Wanted {
  lines: string
  /** Empty for what isn't sent. */
  dispatch_type: string
  /** Missing where it is picked up. An order that is sent in another's name may be listed with either address. */
  receivers?: (string | undefined)[]
}

const wantedOf = ({ order, parts }: Checkout): Wanted[] => {
  const { dispatch_type = '', address_detail } = order ?? {}
  const { drop_ship_info } = store.state.orderCreate
  const receivers = [address_detail, ...(dispatch_type === '10' ? [drop_ship_info?.address_detail] : [])]
  return parts.map(({ goods_info }) => ({
    lines: linesOf(goods_info),
    dispatch_type: dispatch_type === '0' ? '' : dispatch_type,
    ...(dispatch_type !== '20' && { receivers }),
  }))
}

/** The same goods may have been ordered before, to another place. */
const isWanted = (listed: OrderRecord, { lines, dispatch_type, receivers }: Wanted) =>
  listed.status !== '-1' &&
  linesOf(listed.orderGoods) === lines &&
  (!dispatch_type ||
    (listed.dispatch_type === dispatch_type && (!receivers || receivers.includes(listed.address_detail))))

const placedOf = (orders: OrderRecord[]): PlacedOrder => ({
  ids: orders.map(({ id }) => id),
  unpaid: orders.filter(({ pay_price, status }) => Number(pay_price) && status === '0').map(({ id }) => id),
  formOrders: Object.fromEntries(orders.map(({ id, sub_shop_id }) => [sub_shop_id, id])),
  price: orders.reduce((sum, { pay_price }) => sum + Number(pay_price), 0),
})

/** The orders that an attempt to place one has brought: of the same goods, and not there before. */
const placing = (
  wanted: Wanted[],
  isReloaded = false,
): Trace<OrderRecord[], { known: Id[]; wanted: Wanted[] }, PlacedOrder | undefined> => ({
  look: async (anew) => (await told(api.orderApi.allOrderList({ page: 1 }, anew))).list,
  remember: (list) => ({ known: list.map(({ id }) => id), wanted }),
  findNew(list, { known, wanted }) {
    const orders = wanted.flatMap(
      (part) => list.find((listed) => !known.includes(listed.id) && isWanted(listed, part)) ?? [],
    )
    return orders.length && orders.length === wanted.length ? placedOf(orders) : undefined
  },
  isKept: true,
  isAwaited: ({ unpaid }) => isReloaded || unpaid.length > 0,
})

/**
 * The order that was placed from the same choices, though nobody has seen it yet: its page was left or loaded anew before
 * the answer came. False where there is none or the shopper wants another, nothing while the mall doesn't tell.
 */
export const findPlaced = ({ composition, isReloaded }: Checkout) =>
  earlierOutcome(composition, placing([], isReloaded))

const create = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  if (!checkout.ownsStore) return undefined
  // Another order may be in the store by the time at which this one goes out.
  const request = createRequest(checkout)
  const placed = await addOnce(checkout.composition, placing(wantedOf(checkout)), async () => {
    const reply = await api.orderApi.createOrder(request)
    checkout.isRefused = reply.error === outdatedCode
    return reply
  })
  if (!placed || !('order' in placed)) return placed
  const { id, pay_price, single_order_pay_price: prices, merchant_form_ids = {} } = placed.order
  const ids = [id].flat()
  const isUnpaid = (each: (typeof ids)[number]) => Number(Array.isArray(id) ? prices?.[each] : pay_price) !== 0
  const price = Number(pay_price)
  return { ids, unpaid: price ? ids.filter(isUnpaid) : [], formOrders: merchant_form_ids, price }
}

/** Places the order with the answers to its forms; one that is placed already only gets what it still lacks. */
export const place = async (checkout: Checkout): Promise<PlacedOrder | undefined> => {
  if (checkout.placed && checkout.hasForms) return checkout.placed
  const form = await answers(checkout)
  if (form === false) return undefined
  const placed = checkout.placed ?? (await create(checkout))
  if (!placed) return undefined
  checkout.placed = placed
  void decorator.getModule('diymenu').getCartNum(true)
  // It has taken points and balance, which other pages show.
  void store.dispatch('member/refresh')
  if (form && !(await successOf(api.decorateApi.saveSettingForm(withOrder(form, placed))))) return undefined
  checkout.hasForms = true
  return placed
}
