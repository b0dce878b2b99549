import type { ConfirmedGoods, ConfirmedShop, OrderConfirmRecord } from '@/api/records/checkout'
import type { DiscountAmounts } from '@/api/records/order'
import { cents, yuan } from '../cents'
import { findItem } from '../lists'
import { merchantForms } from '../seed/forms'
import { validity } from '../services'
import { exchangedBy } from '../views/creditGoods'
import type { Buying } from './buying'
import { addressFor, dispatchTypeOf, isSent, pointFor, refusalOf, spans, waysOf } from './dispatch'
import { activityTypeOf, ofMall, totalOf, type Part } from './place'
import { allowanceOf, couponMark, type Purchase } from './purchase'

const rowOf = (purchase: Purchase): ConfirmedGoods => {
  const { goods, item, option_id, option_title, total, price, credit, stock } = purchase
  return {
    goods_id: item?.id ?? goods.id,
    shop_goods_id: item && goods.id,
    option_id,
    title: goods.title,
    thumb: goods.thumb,
    option_title,
    price_unit: price,
    credit_unit: credit,
    total,
    stock,
    type: goods.type,
    virtual_account_mailer_setting: goods.type === '2' ? 1 : 0,
    ext_field: { ...goods.ext_field, ...couponMark(purchase) },
  }
}

/** What the order page needs to know of one shop's part of the order. */
const partOf = (buying: Buying, { shop, terms }: Part) => {
  const [first] = terms.purchases
  const allowance = allowanceOf(buying, first)
  const point = dispatchTypeOf(buying) === '20' ? pointFor(buying, shop) : undefined
  return {
    goods_info: terms.purchases.map(rowOf),
    goods_price: terms.goods_price,
    dispatch_price: terms.dispatch_price,
    extra_price_package: terms.discounts,
    extra_discount_rules_package: terms.rules,
    activity_return_data: {
      coupon: terms.coupons.map((coupon) => ({
        ...coupon,
        title: coupon.coupon_name,
        show_end_time: coupon.end_time,
      })),
      gift_card: terms.cards.map((card) => ({
        ...card,
        can_use_goods_info: terms.purchases.map(({ goods: { thumb } }) => ({ thumb })),
      })),
      groups: terms.sale?.name === 'groups' ? allowance : undefined,
      groupsRebate: terms.sale?.name === 'groupsRebate' ? allowance : undefined,
      credit_shop: first.item && {
        credit_shop_stock: first.stock,
        buy_count: exchangedBy(buying.state, first.item, buying.member),
        goods_limit_num: first.item.limit,
        goods_limit_type: first.item.limit ? 1 : 0,
      },
    },
    select_coupon_id: terms.spent.coupon_id ?? -1,
    appointment_info: first.times,
    dispatch_intracity_error: refusalOf(buying, cents(terms.goods_price)),
    dispatch_verify_point_count: buying.state.pickUpPoints.length,
    verify_info: point && { ...point, distance: 0 },
    is_invoice_support: 1,
    invoice_type: 3,
  }
}

const shopOf = (buying: Buying, part: Part): ConfirmedShop => {
  const merchant = findItem(buying.state.merchants, String(part.shop))
  const { pay_price, rules } = part.terms
  return {
    ...partOf(buying, part),
    sub_shop_id: part.shop,
    sub_shop_name: merchant.name,
    sub_shop_logo: merchant.logo,
    is_self_shop: merchant.is_self_shop,
    // Includes the deposit, as the sum of the whole order does.
    sub_shop_pay_price: yuan(cents(pay_price) + cents(rules[0]?.presell?.front_money)),
    verify_setting: {
      verify_compulsive_buyers: 1,
      verify_order_remind: 0,
      verify_order_remind_content: '',
      delivery_time: 1,
      ...spans(),
    },
    intracity_delivery_time: 1,
    form: merchantForms[part.shop],
  }
}

/**
 * What belongs to the order as a whole in a mall of several merchants. The merchants' own discounts stand with their
 * parts.
 */
const platformPart = (parts: Part[], ofActivity: OrderConfirmRecord['activity_return_data']) => {
  const discount = (kind: keyof DiscountAmounts) => {
    const amount = totalOf(parts, ({ discounts }) => ofMall(discounts)[kind])
    return Number(amount) ? amount : undefined
  }
  return {
    extra_price_package: {
      platform_member_price: discount('platform_member_price'),
      platform_credit: discount('platform_credit'),
      platform_balance: discount('platform_balance'),
      gift_card: discount('gift_card'),
      groups: discount('groups'),
      seckill: discount('seckill'),
    },
    extra_discount_rules_package: parts.flatMap(({ terms }) =>
      terms.rules.filter((rule) => rule.gift_card || rule.presell || rule.seckill),
    ),
    activity_return_data: { ...ofActivity, coupon: [] },
    select_coupon_id: -1,
  }
}

export const confirmedOrder = (buying: Buying, parts: Part[]): OrderConfirmRecord => {
  const [first] = parts
  const [{ goods }] = first.terms.purchases
  const hasMerchants = buying.state.shop === 2
  const isPhysical = first.terms.purchases.some(isSent)
  const dispatch_type = isPhysical ? dispatchTypeOf(buying) : '0'
  const address = isPhysical && dispatch_type !== '20' ? addressFor(buying) : undefined
  const section = partOf(buying, first)
  const credit = parts.reduce((sum, { terms }) => sum + terms.credit, 0)
  return {
    ...section,
    ...(hasMerchants ? platformPart(parts, section.activity_return_data) : {}),
    goods_price: totalOf(parts, ({ goods_price }) => goods_price),
    dispatch_price: totalOf(parts, ({ dispatch_price }) => dispatch_price),
    pay_price: totalOf(parts, ({ pay_price }) => pay_price),
    pay_credit: first.terms.pay_credit || '',
    activity_type: first.terms.sale || first.terms.purchases[0].item ? activityTypeOf(first.terms) : '',
    dispatch_type,
    address_id: address?.id ?? section.verify_info?.id ?? 0,
    buyer_name: address?.name ?? '',
    buyer_mobile: address?.mobile ?? '',
    address_province: address?.province ?? '',
    address_city: address?.city ?? '',
    address_area: address?.area || '',
    address_detail: address?.address ?? '',
    // 0 if express can't be advised in place of a delivery within the city.
    over_scope: Number(
      parts.every(({ terms }) => terms.purchases.every(({ goods }) => waysOf(goods).includes('express'))),
    ),
    dispatch_verify_delivery_time: 1,
    dispatch_verify_delivery_time_settings: spans(),
    delivery_time: 1,
    max_deduction_credit: credit,
    max_deduction_credit_money: yuan(credit),
    max_deduction_balance: totalOf(parts, ({ balance }) => balance),
    remark_buyer: 1,
    verify_counting: goods.type === '5' ? { time_limit_string: `购买后${validity(goods.id)}天内` } : undefined,
    auto_close_type: 2,
    auto_close_time: 30,
    sub_shop: hasMerchants ? parts.map((part) => shopOf(buying, part)) : undefined,
  }
}
