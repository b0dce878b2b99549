import type { ActivityName } from '@/api/records/activity'
import type { Id, Money } from '@/api/records/common'
import type { DiscountAmounts, InvoiceRecord, OrderGoodsRecord } from '@/api/records/order'
import { filled, mobileOf } from '../asked'
import { cents, yuan } from '../cents'
import { nextId, remove } from '../lists'
import { refuse, type Sent } from '../reply'
import { lineOf, newOrder, type Order } from '../seed/orders'
import type { State } from '../state'
import { selectedRows } from '../views/cart'
import { couponsOf } from '../views/coupons'
import { cardsFor } from '../views/giftCards'
import type { Buying } from './buying'
import { earnersOf } from './commission'
import {
  addressFor,
  checkAddress,
  checkDispatch,
  checkTime,
  dispatchTypeOf,
  isSent,
  pointFor,
  refusalOf,
} from './dispatch'
import { spendMeans } from './means'
import { byShop, couponMark, namedGoods, purchasesOf, type Purchase } from './purchase'
import { takeStock } from './stock'
import { teamPlanOf } from './teams'
import { purseOf, termsOf, type Terms } from './terms'

/** One shop's part of an order. */
export interface Part {
  /** The merchant's id; 0 in a shop without merchants. */
  shop: number
  terms: Terms
}

/** How orders name their activity. */
const activityTypes = {
  presell: '1',
  seckill: '2',
  groups: '3',
  groupsRebate: '4',
  groupsFission: '6',
} as const satisfies Record<ActivityName, string>

export const activityTypeOf = ({ sale, purchases }: Terms) =>
  purchases[0].item ? '5' : sale ? activityTypes[sale.name] : '0'

/** The priced order, with one part for each merchant. */
export const partsOf = (buying: Buying): Part[] => {
  const { data, state } = buying
  const purchases = purchasesOf(buying)
  checkDispatch(buying, purchases)
  const purse = purseOf(buying)
  return byShop(purchases).map(([shop, own]) => ({
    shop,
    terms: termsOf(
      purse,
      buying,
      own,
      state.shop === 2 ? data.merchant_select_coupon_id?.[shop] : data.select_coupon_id,
    ),
  }))
}

export const totalOf = (parts: Part[], amount: (terms: Terms) => Money | undefined) =>
  yuan(parts.reduce((sum, { terms }) => sum + cents(amount(terms)), 0))

/** A text that the buyer wrote for this shop. In a mall of several merchants there is one for each. */
const textFor = (text: string | Partial<Record<string, string>> | undefined, shop: number) =>
  (typeof text === 'object' ? text[shop] : text) ?? ''

const invoiceOf = ({ data }: Buying, shop: number): InvoiceRecord | undefined => {
  const asked = data.invoice_info?.[shop] ?? data
  if (!asked.invoice_title) return undefined
  return {
    title: asked.invoice_title,
    is_electronic: asked.invoice_is_electronic ?? '2',
    is_company: asked.invoice_is_company ?? '1',
    number: asked.invoice_number ?? '',
    address: asked.invoice_address ?? '',
  }
}

/** The sender in whose name the order goes out, with the receiver if both were entered together. */
const dropShipOf = ({ data }: Buying): Partial<Order> => {
  const info = data.drop_ship_info
  if (!info || typeof info === 'string') return {}
  const { type = '1', seller_name, seller_mobile, drop_ship_string, address_code, ...receiver } = info
  return {
    ...(address_code ? receiverOf(receiver) : {}),
    extra_package: { drop_ship_data: { type, seller_name, seller_mobile, drop_ship_string } },
  }
}

/** The receiver of an order that goes out in another sender's name. */
export const receiverOf = (
  receiver: Sent<Pick<Order, 'buyer_name' | 'buyer_mobile' | `address_${'province' | 'city' | 'area' | 'detail'}`>>,
) => ({
  buyer_name: filled(receiver.buyer_name, '请填写收件人'),
  buyer_mobile: mobileOf(receiver.buyer_mobile),
  address_province: receiver.address_province ?? '',
  address_city: receiver.address_city ?? '',
  address_area: receiver.address_area ?? '',
  address_detail: filled(receiver.address_detail, '请填写收件地址'),
})

const chainShopOf = ({ chainShops }: State, id: string): Order['chain_shop_info'] => {
  const store = chainShops.find((candidate) => String(candidate.id) === id)
  if (!store) return undefined
  const { logo, name, business_time, lat, lng, province, city, area, address: detail, telephone } = store
  return { id, logo, name, business_time, lat, lng, contact_settings: { province, city, area, detail, telephone } }
}

/** The buyer's answers to a product's form. They are removed here, as they count for one order only. */
const answersTo = ({ state, member }: Buying, goodsId: number) => {
  const answers = state.formAnswers.filter(({ goods_id, member_id }) => goods_id === goodsId && member_id === member.id)
  state.formAnswers = state.formAnswers.filter((answer) => !answers.includes(answer))
  return answers.pop()
}

const orderLine = (buying: Buying, purchase: Purchase, id: number): OrderGoodsRecord => {
  const { goods, item, option_title, price, credit, times, total, answers } = purchase
  const goods_id = item?.id ?? goods.id
  return {
    ...lineOf(goods, id, total, price, option_title),
    goods_id,
    credit_unit: String(credit),
    credit: String(credit * total),
    appointment_info: times,
    form_data: answers ?? answersTo(buying, goods_id),
    ext_field: couponMark(purchase),
    ...(purchase.coupon && { refund_rule: { refund: '0', return: '0', exchange: '0' } }),
    plugin_identification: item && { is_credit_shop: '1' },
  }
}

const sumOf = (...amounts: (Money | undefined)[]) => {
  const sum = amounts.reduce<number>((total, amount) => total + cents(amount), 0)
  return sum ? yuan(sum) : undefined
}

/**
 * In a mall of several merchants, the mall itself grants member prices and takes points and balance. Its orders have
 * one row for all kinds of teams, and one for all reductions from an amount on.
 */
export const ofMall = ({
  member_price,
  credit,
  balance,
  groups,
  groupsRebate,
  groupsFission,
  full_deduct,
  full_reduce,
  ...amounts
}: DiscountAmounts): DiscountAmounts => ({
  ...amounts,
  groups: sumOf(groups, groupsRebate, groupsFission),
  full_deduct: sumOf(full_deduct, full_reduce),
  platform_member_price: member_price,
  platform_credit: credit,
  platform_balance: balance,
})

const place = (buying: Buying, { shop, terms }: Part): Order => {
  const { data, state, member, subShop } = buying
  const id = nextId(state.orders)
  const dispatch_type = terms.purchases.some(isSent) ? dispatchTypeOf(buying) : '50'
  const point = pointFor(buying, shop)
  const { extra_package, ...receiver } = dispatch_type === '10' ? dropShipOf(buying) : {}
  const presell = terms.rules[0]?.presell
  const order = newOrder({
    id,
    member_id: member.id,
    sub_shop_id: shop,
    orderGoods: terms.purchases.map((purchase, line) => orderLine(buying, purchase, id * 10 + line)),
    address: dispatch_type === '10' || dispatch_type === '30' ? addressFor(buying) : undefined,
    ...(dispatch_type === '20' ? { buyer_name: data.buyer_name ?? '', buyer_mobile: data.buyer_mobile ?? '' } : {}),
    ...receiver,
    pick_up_point_id: dispatch_type === '20' ? (point?.id ?? 0) : 0,
    dispatch_type,
    express: dispatch_type === '30' ? { city_distribution_type: '0' } : undefined,
    activity_type: activityTypeOf(terms),
    presell_data: presell && { type: presell.presell_type, status: 0, front_price: presell.front_money ?? '0.00' },
    dispatch_price: terms.dispatch_price,
    pay_price: terms.pay_price,
    pay_credit: String(terms.pay_credit),
    extra_price_package: state.shop === 2 ? ofMall(terms.discounts) : terms.discounts,
    rules: terms.rules,
    buyer_remark: textFor(data.buyer_remark, shop),
    invoice_info: invoiceOf(buying, shop),
    extra_package: { ...extra_package, delivery_time: textFor(data.delivery_time, shop) },
    chain_shop_info: chainShopOf(state, subShop),
    to_mailer: data.virtual_email,
    team_plan: teamPlanOf(buying, terms.sale, terms.purchases[0].goods),
    spent: terms.spent,
    paid: terms.paid,
  })
  takeStock(state, order, terms.purchases)
  spendMeans(state, order)
  state.orders.unshift(order)
  earnersOf(state, order)
  return order
}

/**
 * Refuses a chosen coupon or gift card that the member doesn't have, or has spent. A coupon that he has but that
 * doesn't fit the order gives way to the best one.
 */
const checkMeans = ({ data, state, member }: Buying) => {
  const chosen = state.shop === 2 ? Object.values(data.merchant_select_coupon_id ?? {}) : [data.select_coupon_id]
  const isLost = (id: string | undefined, own: { id: Id }[]) =>
    Number(id) > 0 && !own.some((held) => String(held.id) === id)
  const coupons = couponsOf(state, member, 1)
  if (chosen.some((id) => isLost(id, coupons))) throw refuse(230113, '优惠券不可用，请重新选择')
  if (isLost(data.select_gift_card_id, cardsFor(state, member))) throw refuse(230114, '礼品卡不可用，请重新选择')
}

/** Refuses an order as long as a choice is missing: an address, a pick-up point or a contact. */
const checkChoices = (buying: Buying, parts: Part[]) => {
  const { data, state, member } = buying
  const type = dispatchTypeOf(buying)
  const purchases = parts.flatMap(({ terms }) => terms.purchases)
  const credit = parts.reduce((sum, { terms }) => sum + terms.pay_credit, 0)
  if (credit > Number(member.credit)) throw refuse(510118, '积分不足')
  if (!purchases.some(isSent)) return
  const isAddressGiven = typeof data.drop_ship_info === 'object' && data.drop_ship_info.address_code
  if (type !== '20' && !isAddressGiven) checkAddress(buying)
  const isPickedUp = type === '20' && purchases.some(({ goods }) => goods.type === '0')
  if (isPickedUp && state.shop !== 3 && parts.some(({ shop }) => !pointFor(buying, shop)))
    throw refuse(230112, '请选择自提点')
  // Counting cards need no contact: whoever shows the code can use them.
  if (type === '20' && purchases.some(({ goods }) => goods.type !== '5')) {
    filled(data.buyer_name, '请填写自提联系人信息')
    mobileOf(data.buyer_mobile)
  }
  for (const { shop, terms } of parts) {
    const refusal = refusalOf(buying, cents(terms.goods_price))
    if (refusal) throw refuse(Number(refusal.code), refusal.msg)
    checkTime(buying, terms.purchases, textFor(data.delivery_time, shop))
  }
}

/** Places one order for each merchant. Rows of the cart that were bought are removed from it. */
export const placeOrders = (buying: Buying) => {
  const { state } = buying
  const parts = partsOf(buying)
  checkMeans(buying)
  checkChoices(buying, parts)
  const bought = namedGoods(buying).length ? [] : selectedRows(buying)
  const orders = parts.map((part) => place(buying, part))
  for (const { item } of bought) remove(state.cart, item)
  return orders
}
