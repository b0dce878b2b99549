import type { DiscountAmounts, DiscountRules } from '@/api/records/order'
import { listOf, refuse } from './reply'
import type { Activity } from './seed/activities'
import { optionOf, type Goods } from './seed/goods'
import type { Member } from './seed/members'
import type { State } from './state'
import { money } from './vary'
import { activityOf, priceIn, statusOf } from './views/activities'
import { couponsOf } from './views/coupons'
import { memberPrice } from './views/goods'

/** A call's nested fields as they arrive: nothing about them is certain. */
type Fields = Record<string, unknown>

export const textOf = (value: unknown) => (typeof value === 'string' ? value : '')
export const fieldsOf = (value: unknown): Fields => (value && typeof value === 'object' ? { ...value } : {})

/** One goods that is being bought. */
export interface Purchase {
  goods: Goods
  option_id: number
  option_title: string
  total: number
  /** For one piece, before anything is taken off. */
  price: string
  /** In the sale, where one counts. */
  salePrice?: string
}

export interface Terms {
  purchases: Purchase[]
  activity?: Activity
  goods_price: string
  dispatch_price: string
  pay_price: string
  discounts: DiscountAmounts
  rules: DiscountRules[]
  coupons: ReturnType<typeof couponsOf>
  coupon_id: number | string
  credit: number
}

const purchaseOf = (state: State, data: Fields, goodsId: string, optionId: string, total: number): Purchase => {
  const goods = state.goods.find(({ id }) => id === Number(goodsId))
  if (!goods) throw refuse(200420, '商品已下架')
  const { option, title } = optionOf(goods, Number(optionId))
  const activity = activityOf(state, goods)
  const isInSale = activity && statusOf(activity) === 1 && data.is_original_buy !== '1'
  const price = option?.price ?? goods.price
  const level = Number(textOf(fieldsOf(data.extend_params).ladder))
  const share = activity?.ladder?.[level - 1]?.share
  return {
    goods,
    option_id: option?.id ? Number(option.id) : 0,
    option_title: title,
    total,
    price,
    salePrice: isInSale ? (share ? money(Number(price) * share) : priceIn(activity, price)) : undefined,
  }
}

/** What is bought: the selected rows of the cart, or the goods that the call names. */
export const purchasesOf = (state: State, member: Member, data: Fields): Purchase[] => {
  const named = Array.isArray(data.goods_info) ? data.goods_info.map(fieldsOf) : []
  const rows = state.cart.filter(({ member_id, is_selected }) => member_id === member.id && is_selected)
  const purchases = named.some(({ goods_id }) => goods_id)
    ? named.map(({ goods_id, option_id, total }) =>
        purchaseOf(state, data, textOf(goods_id), textOf(option_id), Number(textOf(total)) || 1),
      )
    : // Nobody buys from the cart in a team or a flash sale.
      rows.map(({ goods_id, option_id, total }) =>
        purchaseOf(state, { ...data, is_original_buy: '1' }, String(goods_id), String(option_id), total),
      )
  if (!purchases.length) throw refuse(230101, '请选择要购买的商品')
  return purchases
}

const fullDeducts = [
  { enough: '399.00', deduct: '50.00' },
  { enough: '199.00', deduct: '20.00' },
]

const dispatchPrice = (purchases: Purchase[], dispatchType: string, goodsPrice: number) => {
  if (dispatchType === '20' || goodsPrice >= 99) return 0
  return dispatchType === '30' ? 6 : Math.max(...purchases.map(({ goods }) => Number(goods.dispatch_price)))
}

/** What the purchases of one shop cost, with everything that the shopper chose to take off. */
export const termsOf = (state: State, member: Member, data: Fields, purchases: Purchase[]): Terms => {
  const sum = (price: (purchase: Purchase) => string) =>
    purchases.reduce((total, purchase) => total + Number(price(purchase)) * purchase.total, 0)
  const goodsPrice = sum(({ price }) => price)
  const activity = purchases[0].salePrice ? activityOf(state, purchases[0].goods) : undefined
  const discounts: DiscountAmounts = {}
  const rules: DiscountRules[] = []
  let rest = goodsPrice
  const takeOff = (kind: keyof DiscountAmounts, amount: number, rule?: DiscountRules) => {
    const taken = Math.min(amount, rest)
    if (taken <= 0) return
    rest -= taken
    discounts[kind] = money(taken)
    if (rule) rules.push(rule)
  }

  if (activity && activity.name !== 'presell')
    takeOff(activity.name, goodsPrice - sum(({ price, salePrice }) => salePrice ?? price))
  if (!activity) takeOff('member_price', goodsPrice - sum(({ price }) => memberPrice(price, member) ?? price))
  const deduct = fullDeducts.find(({ enough }) => !activity && rest >= Number(enough))
  if (deduct) takeOff('full_deduct', Number(deduct.deduct), { full_deduct: deduct })

  const coupons = couponsOf(state, member, 1).filter(({ enough }) => rest >= Number(enough))
  const asked = textOf(data.select_coupon_id)
  const coupon = asked === '-1' ? undefined : (coupons.find(({ id }) => String(id) === asked) ?? coupons[0])
  if (coupon) {
    const { coupon_sale_type, discount_price, enough } = coupon
    const off = coupon_sale_type === '1' ? Number(discount_price) : rest * (1 - Number(discount_price) / 10)
    takeOff('coupon', off, { coupon: { enough, coupon_sale_type, discount_price } })
  }

  // A hundred points are worth one yuan and pay half of an order at most.
  const takesCredit = purchases.every(({ goods }) => goods.deduction_credit_type !== '0')
  const credit = takesCredit ? Math.floor(Math.min(Number(member.credit), rest * 50)) : 0
  if (data.deduct_credit === '1') takeOff('credit', credit / 100)

  const dispatch = dispatchPrice(purchases, textOf(data.dispatch_type), goodsPrice)
  return {
    purchases,
    activity,
    goods_price: money(goodsPrice),
    dispatch_price: money(dispatch),
    pay_price: money(rest + dispatch),
    discounts,
    rules,
    coupons,
    coupon_id: coupon?.id ?? -1,
    credit,
  }
}

/** The purchases by the shop that sells them. */
export const byShop = (purchases: Purchase[]) => {
  const shops = new Map<number, Purchase[]>()
  for (const purchase of purchases) {
    const { sub_shop_id } = purchase.goods
    shops.set(sub_shop_id, [...(shops.get(sub_shop_id) ?? []), purchase])
  }
  return [...shops]
}

export const idsOf = (value: unknown) => listOf(Array.isArray(value) ? value.map(String) : textOf(value))
