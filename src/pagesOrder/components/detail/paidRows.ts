import type { Money } from '@/api/records/common'
import { orderActivity, type OrderDetail } from '@/api/records/order'
import { balanceName, creditName, isMultiMerchant } from '@/mall'
import { store } from '@/store'
import { fixedMoney } from '@/util'
import { isDeposit, rulesOf } from '../order/orderFacts'
import {
  freight,
  mallReductions,
  merchantReductions,
  reduction,
  seckillReduction,
  teamReductions,
  type PriceRow,
} from '../priceRow'

const signed = (amount: number, plus: string) => `${amount < 0 ? '-' : plus}￥${fixedMoney(Math.abs(amount))}`

const change = ({ change_price }: OrderDetail): PriceRow[] =>
  Number(change_price) ? [{ title: '订单改价', price: signed(Number(change_price), '') }] : []

/** "100积分 + ￥9.90"; an order that cost points alone has an empty `money`. */
const withPoints = ({ activity_type, pay_credit }: OrderDetail, money: Money, plus: string) => {
  const points = activity_type === orderActivity.pointsMall ? `${pay_credit}${creditName()}` : ''
  return [points, money && `￥${money}`].filter(Boolean).join(plus)
}

const subtotal = (order: OrderDetail): PriceRow[] => {
  const { goods_price } = order
  const price = isMultiMerchant() ? goods_price && `￥${goods_price}` : withPoints(order, goods_price, ' + ')
  return price ? [{ title: '商品小计', price }] : []
}

const presellReduction = (order: OrderDetail): PriceRow[] =>
  order.presell_data
    ? reduction(isDeposit(order) ? '定金抵扣优惠' : '预售优惠', rulesOf(order)[0]?.presell?.actual_deduct)
    : []

const shopRows = (order: OrderDetail): PriceRow[] => {
  const amounts = order.extra_price_package ?? {}
  const { custom_order_price } = amounts
  return [
    ...subtotal(order),
    ...teamReductions(amounts),
    ...reduction('会员优惠', amounts.member_price),
    ...reduction('优惠券', amounts.coupon),
    ...reduction(store.state.setting.giftSetting.card_title, amounts.gift_card),
    ...reduction('商城优惠', amounts.full_deduct),
    ...reduction('满减/折', amounts.full_reduce),
    ...reduction(`${creditName()}抵扣`, amounts.credit),
    ...reduction(`${balanceName()}抵扣`, amounts.balance),
    ...presellReduction(order),
    ...seckillReduction(amounts),
    ...freight(order, order.goods_info[0]?.type),
    ...change(order),
    ...(custom_order_price ? [{ title: '代客改价', price: signed(Number(custom_order_price), '+') }] : []),
  ]
}

/** The rows in a mall of several merchants: the merchant's reductions apart from the mall's. */
const mallRows = (order: OrderDetail): PriceRow[] => {
  const amounts = order.extra_price_package ?? {}
  return [
    ...subtotal(order),
    ...change(order),
    ...teamReductions(amounts),
    ...merchantReductions(amounts),
    ...mallReductions(amounts),
    ...presellReduction(order),
    ...freight(order, order.goods_info[0]?.type),
  ]
}

/** The rows that explain the price of a placed order. */
export const paidRows = (order: OrderDetail): PriceRow[] => (isMultiMerchant() ? mallRows(order) : shopRows(order))

/** The whole price of an order; for a pre-sale the deposit and the rest together. */
export const paidAmount = (order: OrderDetail) => {
  const { pay_price, presell_data } = order
  if (isDeposit(order)) return `￥${fixedMoney(Number(pay_price) + Number(presell_data?.front_price))}`
  return withPoints(order, pay_price, ' +')
}
