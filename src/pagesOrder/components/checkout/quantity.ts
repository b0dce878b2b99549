import type { ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import type { Numeric } from '@/api/records/common'
import { orderActivity } from '@/api/records/order'
import { boundsOf } from '@/common/purchaseLimits'

/** Infinity where the back end names no figure. */
const bound = (figure?: Numeric) => {
  const value = figure === undefined || figure === '' ? Number.NaN : Number(figure)
  return Number.isNaN(value) ? Infinity : value
}

interface Allowance {
  /** How many this member may still buy in the activity. */
  left: number
  stock: number
}

const allowance = (type?: Numeric, most?: Numeric, bought?: Numeric, stock?: Numeric): Allowance => ({
  left: Number(type) === 0 ? Infinity : bound(most) - Number(bought ?? 0),
  stock: bound(stock),
})

/** The limits of the order's activity; undefined if the product's own limits apply. */
const allowanceOf = (order: OrderConfirmRecord, { option_id }: ConfirmedGoods): Allowance | undefined => {
  const { groups, groupsRebate, groups_rebate, credit_shop } = order.activity_return_data
  const activity = String(order.activity_type)
  if (activity === orderActivity.presell) return undefined
  if (activity === orderActivity.seckill) {
    const { rules, buy_count, goods_info } = order.extra_discount_rules_package[0]?.seckill ?? {}
    return allowance(rules?.limit_type, rules?.limit_num, buy_count, goods_info?.[option_id]?.activity_stock)
  }
  if (activity === orderActivity.pointsMall) {
    const { goods_limit_type, goods_limit_num, buy_count, credit_shop_stock } = credit_shop ?? {}
    return allowance(goods_limit_type, goods_limit_num, buy_count, credit_shop_stock)
  }
  const team = groups ?? groupsRebate ?? groups_rebate
  return team && allowance(team.limit_type, team.limit_num, team.buy_count, team.activity_stock)
}

export interface Quantity {
  total: number
  /** The message that explains why `total` is not the quantity asked for. */
  reason?: string
}

const inActivity = ({ left, stock }: Allowance, goods: ConfirmedGoods, asked: number): Quantity => {
  const inStock = Math.min(stock, bound(goods.stock))
  if (asked < 1) return { total: 1, reason: '至少购买1件' }
  if (asked > left) return { total: left, reason: `限购${left}件` }
  return asked > inStock ? { total: inStock, reason: '库存不足' } : { total: asked }
}

const onOwnTerms = ({ ext_field, stock }: ConfirmedGoods, asked: number, isTyped: boolean): Quantity => {
  const { least, most, left } = boundsOf(ext_field)
  const [lower, upper] = [Math.max(1, least), Math.min(most, left, bound(stock))]
  if (asked > upper) return { total: upper, reason: isTyped ? `最多限购${upper}件` : '不能增加了' }
  if (asked >= lower) return { total: asked }
  return { total: Math.min(lower, upper), reason: isTyped ? `最少购买${lower}件` : '不能减少了' }
}

/** The allowed quantity that is nearest to the one asked for; the present one if nothing can be ordered any more. */
export const allowedQuantity = (
  order: OrderConfirmRecord,
  goods: ConfirmedGoods,
  asked: number,
  isTyped = false,
): Quantity => {
  const current = Number(goods.total)
  if (String(order.activity_type) === orderActivity.presell) return { total: current }
  const terms = allowanceOf(order, goods)
  const { total, reason } = terms ? inActivity(terms, goods, asked) : onOwnTerms(goods, asked, isTyped)
  return { total: total < 1 ? current : total, reason }
}

/** The limit that is shown beside the quantity; undefined if there is none, and in the points mall. */
export const shownLimit = (order: OrderConfirmRecord, goods: ConfirmedGoods): number | undefined => {
  const limit = Number(order.activity_type) ? allowanceOf(order, goods)?.left : boundsOf(goods.ext_field).most
  const isExchange = String(order.activity_type) === orderActivity.pointsMall
  return isExchange || limit === undefined || limit === Infinity ? undefined : limit
}
