import type { ConfirmedShop, OrderConfirmRecord } from '@/api/records/checkout'
import { type DiscountRules } from '@/api/records/order'
import { takesDeposit } from '@/common/activity'
import { isDiscount } from '@/common/discount'
import { balanceName, creditName } from '@/mall'
import { store } from '@/store/orderCreate'
import { fixedMoney } from '@/util'
import {
  freight,
  mallReductions,
  merchantReductions,
  reduction,
  seckillReduction,
  teamReductions,
  type PriceRow,
} from '../priceRow'

const subtotal = ({ goods_price, pay_credit, sub_shop }: OrderConfirmRecord): PriceRow[] => {
  if (sub_shop) return goods_price ? [{ title: '商品小计', price: `￥${goods_price}` }] : []
  const points = Number(pay_credit) ? `${pay_credit}${creditName()}` : ''
  const money = goods_price ? `￥${fixedMoney(goods_price)}` : ''
  return points || money ? [{ title: '商品小计', price: [points, money].filter(Boolean).join('+') }] : []
}

const goodsTypeOf = ({ goods_info, sub_shop }: OrderConfirmRecord) => (sub_shop?.[0].goods_info ?? goods_info)[0].type

const couponRule = ({ coupon }: DiscountRules) => {
  if (!coupon) return undefined
  const { enough, discount_price } = coupon
  return isDiscount(coupon) ? `（满￥${enough}享${discount_price}折）` : `（满￥${enough}减￥${discount_price}）`
}

const presellRows = ({ pay_price }: OrderConfirmRecord, presell: DiscountRules['presell']) => {
  const isDeposit = takesDeposit(presell)
  return {
    reduction: presell?.title ? reduction(isDeposit ? '定金抵扣优惠' : '预售优惠', presell.actual_deduct) : [],
    total: isDeposit
      ? [{ title: '合计', price: `￥${fixedMoney(Number(pay_price) + Number(presell?.front_money ?? 0))}` }]
      : [],
  }
}

const shopRows = (order: OrderConfirmRecord, presell: DiscountRules['presell']): PriceRow[] => {
  const amounts = order.extra_price_package
  const rules: DiscountRules = Object.assign({}, ...order.extra_discount_rules_package)
  const { full_deduct } = rules
  const { deduct_credit, deduct_balance } = store.state.orderCreate
  const paysPart = (isChosen: unknown, most: unknown) => Number(isChosen) === 1 && Number(most) > 0
  const ofPresell = presellRows(order, presell)
  return [
    ...subtotal(order),
    ...teamReductions(amounts),
    ...reduction('会员优惠', amounts.member_price),
    ...reduction('优惠券', amounts.coupon, couponRule(rules)),
    ...reduction(
      '商城优惠',
      amounts.full_deduct,
      full_deduct && `（单笔满￥${full_deduct.enough}立减￥${full_deduct.deduct}）`,
    ),
    ...reduction('满减/折', amounts.full_reduce),
    ...(paysPart(deduct_credit, order.max_deduction_credit)
      ? reduction(`${creditName()}抵扣`, order.max_deduction_credit_money)
      : []),
    ...(paysPart(deduct_balance, order.max_deduction_balance)
      ? reduction(`${balanceName()}抵扣`, order.max_deduction_balance)
      : []),
    ...ofPresell.reduction,
    ...seckillReduction(amounts),
    ...reduction(store.state.setting.giftSetting.card_title, amounts.gift_card),
    ...freight(order, goodsTypeOf(order)),
    ...ofPresell.total,
  ]
}

/** The sum of one kind of reduction over all merchants; undefined if there is none. */
const ofMerchants = (shops: ConfirmedShop[], kind: 'coupon' | 'full_deduct' | 'full_reduce') => {
  const sum = shops.reduce((total, { extra_price_package: amounts }) => total + Number(amounts[kind] ?? 0), 0)
  return sum ? fixedMoney(sum) : undefined
}

/** The rows of an order from several merchants. Each merchant's own reductions also show in his part of the page. */
const mallRows = (order: OrderConfirmRecord, shops: ConfirmedShop[], presell: DiscountRules['presell']): PriceRow[] => {
  const amounts = order.extra_price_package
  const ofPresell = presellRows(order, presell)
  return [
    ...subtotal(order),
    ...teamReductions(amounts),
    ...merchantReductions({
      coupon: ofMerchants(shops, 'coupon'),
      full_deduct: ofMerchants(shops, 'full_deduct'),
      full_reduce: ofMerchants(shops, 'full_reduce'),
    }),
    ...mallReductions(amounts),
    ...ofPresell.reduction,
    ...freight(order, goodsTypeOf(order)),
    ...ofPresell.total,
  ]
}

/** The rows that explain the price on the order page. */
export const priceRows = (order: OrderConfirmRecord, presell?: DiscountRules['presell']): PriceRow[] =>
  order.sub_shop ? mallRows(order, order.sub_shop, presell) : shopRows(order, presell)
