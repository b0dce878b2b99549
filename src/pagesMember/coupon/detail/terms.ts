import type { Numeric } from '@/api/records/common'
import type { CouponTerms } from '@/api/records/couponDetail'
import { creditName } from '@/mall'

/** Names the levels or groups that may have the coupon, or those that may not; an empty text without a limit. */
const named = (type: Numeric, names?: string[]) => {
  if (!Number(type)) return ''
  return (names || []).join('、') + (Number(type) === 1 ? '' : '不可购买')
}

/** Who may have the coupon. In the points mall a limit by group shows only if there is none by level. */
const receivers = ({ limit_member, credit_shop: item }: CouponTerms) => {
  const names = item
    ? named(item.member_level_limit_type, item.member_level_name) ||
      named(item.member_group_limit_type, item.member_group_name)
    : Array.isArray(limit_member) && limit_member.join('、')
  return names || '不限制'
}

/** How many of these coupons one member may have. */
const quantity = ({ get_max_type, get_max, credit_shop: item }: CouponTerms) => {
  if (!item) return get_max_type === '0' ? '不限制' : `${get_max}张/人`
  const { goods_limit_type, goods_limit_num, goods_limit_day } = item
  if (!Number(goods_limit_type)) return '不限制'
  return `${Number(goods_limit_type) === 1 ? '' : `每${goods_limit_day}天`}${goods_limit_num}张/人`
}

/** The price in points and in money, each an empty text if it is 0. The points mall has prices of its own. */
const priceOf = ({ balance, credit, credit_shop: item }: CouponTerms) => {
  const [points, money] = (item ? [item.min_price_credit, item.min_price] : [credit, balance]).map(Number)
  return { points: points ? `${points}${creditName()}` : '', money: money ? `${money}元` : '' }
}

const isFree = ({ is_free }: CouponTerms) => is_free === '1'

/** The text of the button: the price, or that the coupon is free. */
export const offerOf = (coupon: CouponTerms) => {
  const { points, money } = priceOf(coupon)
  return (!isFree(coupon) && [points, money].filter(Boolean).join('+')) || '立即领取'
}

/** What the coupon costs and who may have it; rows without a text are left out. */
export const termsOf = (coupon: CouponTerms) => {
  const { points, money } = priceOf(coupon)
  const price = { 金额: money, [creditName()]: points && `消耗${points}` }
  const limits = {
    领取人限制: receivers(coupon),
    领取张数: quantity(coupon),
    领取方式: isFree(coupon) ? '免费领取' : '',
  }
  return [
    ...(isFree(coupon) ? [] : [{ title: `所需金额与${creditName()}`, rows: price }]),
    { title: '领取限制', rows: limits },
  ].map(({ title, rows }) => ({ title, rows: Object.entries(rows).filter(([, text]) => text) }))
}

/** The shop's notes on using the coupon, as HTML. */
export const notesOf = ({ default_description, description }: CouponTerms) =>
  (Number(default_description) === 2 ? description : default_description) || '无'
