import type { Money } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import type { DiscountAmounts, DiscountRules } from '@/api/records/order'
import { cents, yuan } from '../cents'
import type { Activity } from '../seed/activities'
import type { Coupon } from '../seed/coupons'
import type { HeldGiftCard } from '../seed/giftCards'
import { fullDeducts } from '../seed/offers'
import type { PaidLine, Spent } from '../seed/orders'
import { optionPrice } from '../views/activities'
import { countsFor, couponsOf } from '../views/coupons'
import { cardsFor, paysFor } from '../views/giftCards'
import { memberPrice } from '../views/goods'
import { fullReduceOf, reductionOf } from '../views/reductions'
import { newBill, divided, total } from './bill'
import type { Buying } from './buying'
import { freightOf } from './dispatch'
import { allowanceOf, type Purchase } from './purchase'
import { teamPlanOf } from './teams'

/** What the member can use to lower the price. In a mall of several merchants, all parts of an order share it. */
interface Purse {
  coupons: Coupon[]
  cards: HeldGiftCard[]
  credit: number
  /** In cents, like all amounts in this file that are numbers. */
  balance: number
}

export const purseOf = ({ state, member }: Buying): Purse => ({
  coupons: couponsOf(state, member, 1),
  cards: cardsFor(state, member),
  credit: Number(member.credit),
  balance: cents(member.balance),
})

/** The price of one shop's part of an order, and how it comes about. */
export interface Terms {
  purchases: Purchase[]
  sale?: Activity
  goods_price: Money
  dispatch_price: Money
  /** The amount to pay; with a deposit, the rest. */
  pay_price: Money
  /** The price in points, in the points mall. */
  pay_credit: number
  discounts: DiscountAmounts
  rules: DiscountRules[]
  /** The coupons that fit, best first. */
  coupons: CouponRecord[]
  cards: HeldGiftCard[]
  /** How much of the price the member could pay with points and balance. */
  credit: number
  balance: Money
  spent: Spent
  paid: PaidLine[]
}

type Bill = ReturnType<typeof newBill>

/**
 * The deposit of a line, and the discount that comes with it: a deposit counts for more than was paid. Both in cents.
 */
const presellLine = (sale: Activity, { price, total: pieces }: Purchase) => {
  const { front_money = '0', front_money_deduct = '0' } = optionPrice(sale, { price })?.presell ?? {}
  const front = cents(front_money) * pieces
  const off = sale.deposit === undefined ? cents(price) * pieces - front : cents(front_money_deduct) * pieces - front
  return { front, off }
}

const presellRule = (sale: Activity, front: number, off: number): NonNullable<DiscountRules['presell']> => ({
  presell_type: sale.deposit === undefined ? 1 : 0,
  status: 0,
  title: sale.title,
  front_money: sale.deposit === undefined ? undefined : yuan(front),
  pay_final_start_time: sale.deposit_end_time ?? sale.end_time,
  end_time: sale.end_time,
  actual_deduct: yuan(off),
})

const salePrice = ({ price }: Purchase, sale: Activity, level: number) => {
  const { seckill, groups, groupsRebate, groupsFission } = optionPrice(sale, { price }) ?? {}
  const team = groups ?? groupsRebate ?? groupsFission
  return seckill?.activity_price ?? team?.ladder_price?.[level] ?? team?.price ?? price
}

const worthOf = ({ coupon_sale_type, discount_price }: CouponRecord, price: number) =>
  coupon_sale_type === '1' ? Math.min(cents(discount_price), price) : price * (1 - Number(discount_price) / 10)

/** Applies a sale to the bill. Returns the deposit, or 0. */
const applySale = (bill: Bill, sale: Activity, buying: Buying, purchases: Purchase[]) => {
  if (sale.name === 'presell') {
    const lines = purchases.map((purchase) => presellLine(sale, purchase))
    const front = total(lines.map((line) => line.front))
    const off = total(bill.reduce(lines.map((line) => line.off)))
    bill.rules.push({ presell: presellRule(sale, front, off) })
    return sale.deposit === undefined ? 0 : front
  }
  const allowance = allowanceOf(buying, purchases[0])
  const level = teamPlanOf(buying, sale, purchases[0].goods)?.level ?? 0
  if (sale.name === 'seckill' && allowance) {
    const { activity_stock, buy_count, limit_num, limit_type } = allowance
    const goods_info = Object.fromEntries(purchases.map(({ option_id }) => [option_id, { activity_stock }]))
    bill.rules.push({ seckill: { buy_count, rules: { limit_num, limit_type }, goods_info } })
  }
  bill.takeOff(
    sale.name,
    purchases.map((one) => (cents(one.price) - cents(salePrice(one, sale, level))) * one.total),
  )
  return 0
}

/** Applies the shop's own discounts, which don't count in a sale. */
const applyOffers = (bill: Bill, { member }: Buying, purchases: Purchase[]) => {
  bill.takeOff(
    'member_price',
    purchases.map(({ price, total: pieces }) => (cents(price) - cents(memberPrice(price, member) ?? price)) * pieces),
  )
  const offers = purchases.map(({ goods }) => fullReduceOf(goods))
  for (const offer of new Set(offers)) {
    if (!offer) continue
    const counts = (line: number) => offers[line] === offer
    const price = total(bill.lines.filter((_, line) => counts(line)))
    const pieces = total(purchases.filter((_, line) => counts(line)).map((purchase) => purchase.total))
    bill.takeOff('full_reduce', reductionOf(offer, { price, pieces }), { counts })
  }
  const deduct = fullDeducts.filter(({ enough }) => bill.rest >= cents(enough)).at(-1)
  if (deduct) bill.takeOff('full_deduct', cents(deduct.deduct), { rule: { full_deduct: deduct } })
}

/**
 * How much of each line can be paid with points or balance, by the type of the deduction: "1" all of it, "2" up to an
 * amount for each piece.
 */
const payableBy = (kind: 'credit' | 'balance', bill: Bill, purchases: Purchase[]) =>
  bill.lines.map((cost, line) => {
    const { goods, total: pieces } = purchases[line]
    const type = goods[`deduction_${kind}_type`]
    return type === '0' ? 0 : type === '1' ? cost : Math.min(cost, cents(goods[`deduction_${kind}`]) * pieces)
  })

/**
 * Prices the purchases of one shop, and takes the means that are used out of the purse. Without a chosen coupon the
 * best one is used; "-1" stands for none.
 */
export const termsOf = (purse: Purse, buying: Buying, purchases: Purchase[], couponId: string | undefined): Terms => {
  const { data } = buying
  const [{ sale, item }] = purchases
  const bill = newBill(purchases.map(({ price, total: pieces }) => cents(price) * pieces))
  const goodsPrice = bill.rest
  const front = sale ? applySale(bill, sale, buying, purchases) : 0
  if (!sale && !item) applyOffers(bill, buying, purchases)

  // With a deposit the rest is fixed, and the points mall has fixed prices: neither takes coupons, points or cards.
  const takesMeans = !item && !front
  const coupons = takesMeans
    ? purse.coupons
        .filter(({ enough }) => bill.rest >= cents(enough))
        .filter((coupon) => purchases.every(({ goods }) => countsFor(buying.state, coupon, goods)))
        .sort((one, other) => worthOf(other, bill.rest) - worthOf(one, bill.rest))
    : []
  const coupon = couponId === '-1' ? undefined : (coupons.find(({ id }) => String(id) === couponId) ?? coupons[0])
  if (coupon) {
    const { coupon_sale_type, discount_price, enough } = coupon
    bill.takeOff('coupon', worthOf(coupon, bill.rest), {
      rule: { coupon: { enough, coupon_sale_type, discount_price } },
    })
    purse.coupons = purse.coupons.filter((other) => other !== coupon)
  }

  const cards = takesMeans ? purse.cards.filter((held) => purchases.every(({ goods }) => paysFor(held, goods.id))) : []
  const card = cards.find(({ id }) => String(id) === data.select_gift_card_id)
  const none = purchases.map(() => 0)
  const fromCard = card
    ? bill.takeOff('gift_card', cents(card.surplus_money), {
        rule: { gift_card: { id: card.id, card_id: card.id, card_no: card.card_no, card_title: card.card_title } },
      })
    : none
  if (card) purse.cards = purse.cards.filter((other) => other !== card)

  /** Lets points or balance pay a part of the lines that allow it. */
  const deduct = (kind: 'credit' | 'balance', most: (payable: number) => number) => {
    const payable = takesMeans ? payableBy(kind, bill, purchases) : none
    const amount = Math.floor(Math.min(purse[kind], most(total(payable))))
    const taken = data[`deduct_${kind}`] === '1' ? bill.takeOff(kind, divided(amount, payable)) : none
    purse[kind] -= total(taken)
    return { amount, taken }
  }
  // A point is worth a cent. Points pay at most half of an order.
  const credit = deduct('credit', (payable) => Math.min(payable, bill.rest / 2))
  const balance = deduct('balance', (payable) => payable)

  const freight = freightOf(buying, purchases, goodsPrice)
  const payCredit = purchases.map(({ credit: points, total: pieces }) => points * pieces)
  return {
    purchases,
    sale,
    goods_price: yuan(goodsPrice),
    dispatch_price: yuan(freight),
    pay_price: yuan(bill.rest - front + freight),
    pay_credit: total(payCredit),
    discounts: bill.discounts,
    rules: bill.rules,
    coupons,
    cards,
    credit: credit.amount,
    balance: yuan(balance.amount),
    spent: {
      coupon_id: coupon?.id,
      credit: total(credit.taken) + total(payCredit),
      balance: total(balance.taken),
      card_id: card?.id,
      card: total(fromCard),
    },
    paid: purchases.map((_, line) => ({
      money: bill.lines[line] + fromCard[line] + balance.taken[line],
      credit: credit.taken[line] + payCredit[line],
    })),
  }
}
