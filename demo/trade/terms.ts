import type { FullReduceRecord } from '@/api/records/activity'
import type { CouponRecord } from '@/api/records/coupon'
import type { Money } from '@/api/records/common'
import type { DiscountAmounts, DiscountRules } from '@/api/records/order'
import { cents, yuan } from '../cents'
import type { Activity } from '../seed/activities'
import type { Coupon } from '../seed/coupons'
import type { HeldGiftCard } from '../seed/giftCards'
import { fullDeducts } from '../seed/offers'
import type { Spent } from '../seed/orders'
import { optionPrice } from '../views/activities'
import { countsFor, couponsOf } from '../views/coupons'
import { cardsFor, paysFor } from '../views/giftCards'
import { memberPrice } from '../views/goods'
import { freightOf } from './dispatch'
import type { Buying } from './buying'
import { allowanceOf, type Purchase } from './purchase'
import { levelOf } from './teams'

/** What the member can still spend; several merchants' parts of an order draw on the same. */
interface Purse {
  coupons: Coupon[]
  cards: HeldGiftCard[]
  credit: number
  /** In cents, as everything here. */
  balance: number
}

export const purseOf = ({ state, member }: Buying): Purse => ({
  coupons: couponsOf(state, member, 1),
  cards: cardsFor(state, member),
  credit: Number(member.credit),
  balance: cents(member.balance),
})

/** What the purchases of one shop cost. */
export interface Terms {
  purchases: Purchase[]
  sale?: Activity
  goods_price: Money
  dispatch_price: Money
  /** After a deposit: the rest. */
  pay_price: Money
  /** Points to pay, in the points mall. */
  pay_credit: number
  discounts: DiscountAmounts
  rules: DiscountRules[]
  /** The best first. */
  coupons: CouponRecord[]
  cards: HeldGiftCard[]
  /** What points and balance could pay. */
  credit: number
  balance: Money
  spent: Spent
}

const presellTerms = (sale: Activity, purchases: Purchase[], goodsPrice: number) => {
  const sum = (read: (presell: { front_money: Money; front_money_deduct: Money }) => Money) =>
    purchases.reduce((total, { price, total: pieces }) => {
      const presell = optionPrice(sale, { price })?.presell
      return total + (presell ? cents(read(presell)) : 0) * pieces
    }, 0)
  const front = sum(({ front_money }) => front_money)
  const hasDeposit = sale.deposit !== undefined
  const worth = hasDeposit ? sum(({ front_money_deduct }) => front_money_deduct) : goodsPrice
  const presell = {
    presell_type: hasDeposit ? 0 : 1,
    status: 0,
    title: sale.title,
    front_money: hasDeposit ? yuan(front) : undefined,
    pay_final_start_time: sale.deposit_end_time ?? sale.end_time,
    end_time: sale.end_time,
    actual_deduct: yuan(worth - front),
  }
  return { presell, rest: hasDeposit ? goodsPrice - worth : front }
}

const teamPrice = ({ price, sale }: Purchase, level: number) => {
  if (!sale) return price
  const { seckill, groups, groupsRebate, groupsFission } = optionPrice(sale, { price }) ?? {}
  const team = groups ?? groupsRebate ?? groupsFission
  return seckill?.activity_price ?? team?.ladder_price?.[level] ?? team?.price ?? price
}

/** Types 1 and 3 take money off, 2 and 4 a part of the price; the first two from an amount on, the others from a number of pieces. */
const reductionOf = ({ type, rules }: FullReduceRecord, price: number, pieces: number) => {
  const reached = rules.preferential_rules
    .filter(({ condition }) => (Number(type) <= 2 ? price >= cents(String(condition)) : pieces >= Number(condition)))
    .pop()
  if (!reached) return 0
  return Number(type) % 2 ? cents(String(reached.value)) : price * (1 - Number(reached.value) / 10)
}

const worthOf = ({ coupon_sale_type, discount_price }: CouponRecord, price: number) =>
  coupon_sale_type === '1' ? Math.min(cents(discount_price), price) : price * (1 - Number(discount_price) / 10)

/** Takes the chosen means out of the purse. A coupon that isn't chosen is the best one; "-1" stands for none. */
export const termsOf = (purse: Purse, buying: Buying, purchases: Purchase[], couponId: string | undefined): Terms => {
  const { member, data } = buying
  const sum = (price: (purchase: Purchase) => number) =>
    purchases.reduce((total, purchase) => total + price(purchase) * purchase.total, 0)
  const goodsPrice = sum(({ price }) => cents(price))
  const [{ sale, item }] = purchases
  const discounts: DiscountAmounts = {}
  const rules: DiscountRules[] = []
  let rest = goodsPrice
  const takeOff = (kind: keyof DiscountAmounts, amount: number, rule?: DiscountRules) => {
    const taken = Math.min(Math.round(amount), rest)
    if (taken <= 0) return 0
    rest -= taken
    discounts[kind] = yuan(taken)
    if (rule) rules.push(rule)
    return taken
  }

  const isPlain = !sale && !item
  if (sale?.name === 'presell') {
    const terms = presellTerms(sale, purchases, goodsPrice)
    rules.push({ presell: terms.presell })
    rest = terms.rest
  } else if (sale) {
    const allowance = allowanceOf(buying, purchases[0])
    const level = levelOf(buying, sale)
    if (sale.name === 'seckill' && allowance) {
      const { activity_stock, buy_count, limit_num, limit_type } = allowance
      const goods_info = Object.fromEntries(purchases.map(({ option_id }) => [option_id, { activity_stock }]))
      rules.push({ seckill: { buy_count, rules: { limit_num, limit_type }, goods_info } })
    }
    takeOff(sale.name, goodsPrice - sum((purchase) => cents(teamPrice(purchase, level))))
  }
  if (isPlain) {
    takeOff('member_price', goodsPrice - sum(({ price }) => cents(memberPrice(price, member) ?? price)))
    for (const { goods, price, total } of purchases) {
      const offer = goods.extras.offers?.fullReduce
      if (offer) takeOff('full_reduce', reductionOf(offer, cents(price) * total, total))
    }
    const deduct = [...fullDeducts].reverse().find(({ enough }) => rest >= cents(enough))
    if (deduct) takeOff('full_deduct', cents(deduct.deduct), { full_deduct: deduct })
  }

  // A deposit has been promised to count for a fixed rest, and the points mall has prices of its own.
  const takesMeans = !item && !(sale?.name === 'presell' && sale.deposit)
  const coupons = takesMeans
    ? purse.coupons
        .filter(({ enough }) => rest >= cents(enough))
        .filter((coupon) => purchases.every(({ goods }) => countsFor(buying.state, coupon, goods.id)))
        .sort((one, other) => worthOf(other, rest) - worthOf(one, rest))
    : []
  const coupon = couponId === '-1' ? undefined : (coupons.find(({ id }) => String(id) === couponId) ?? coupons[0])
  if (coupon) {
    const { coupon_sale_type, discount_price, enough } = coupon
    takeOff('coupon', worthOf(coupon, rest), { coupon: { enough, coupon_sale_type, discount_price } })
    purse.coupons = purse.coupons.filter((other) => other !== coupon)
  }

  const cards = takesMeans ? purse.cards.filter((held) => purchases.every(({ goods }) => paysFor(held, goods.id))) : []
  const card = cards.find(({ id }) => String(id) === data.select_gift_card_id)
  const fromCard = card
    ? takeOff('gift_card', cents(card.surplus_money), {
        gift_card: { id: card.id, card_id: card.id, card_no: card.card_no, card_title: card.card_title },
      })
    : 0
  if (card) purse.cards = purse.cards.filter((other) => other !== card)

  // A point is worth a cent; points pay half of an order at most.
  const allows = (kind: 'deduction_credit_type' | 'deduction_balance_type') =>
    takesMeans && purchases.every(({ goods }) => goods[kind] !== '0')
  const credit = allows('deduction_credit_type') ? Math.floor(Math.min(purse.credit, rest / 2)) : 0
  const spentCredit = data.deduct_credit === '1' ? takeOff('credit', credit) : 0
  purse.credit -= spentCredit
  const balance = allows('deduction_balance_type') ? Math.min(purse.balance, rest) : 0
  const spentBalance = data.deduct_balance === '1' ? takeOff('balance', balance) : 0
  purse.balance -= spentBalance

  const freight = freightOf(buying, purchases, goodsPrice)
  const payCredit = sum(({ credit }) => credit)
  return {
    purchases,
    sale,
    goods_price: yuan(goodsPrice),
    dispatch_price: yuan(freight),
    pay_price: yuan(rest + freight),
    pay_credit: payCredit,
    discounts,
    rules,
    coupons,
    cards,
    credit,
    balance: yuan(balance),
    spent: {
      coupon_id: coupon?.id,
      credit: spentCredit + payCredit,
      balance: spentBalance,
      card_id: card?.id,
      card: fromCard,
    },
  }
}
