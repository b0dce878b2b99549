import type { TeamParameters } from '@/api/records/checkout'
import type { Id, Numeric } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { activityLeft, getActivityName, SINGLE_BUY_ACTIVE } from './activity'

/** The limits that the operator has set for a product; they apply if `buy_limit` is 1. */
export interface PurchaseLimits {
  buy_limit?: Numeric
  /** The most that one member may buy in all his orders. */
  max_buy?: Numeric
  /** The least and the most in one order. */
  single_min_buy?: Numeric
  single_max_buy?: Numeric
}

const numberOf = (value: Numeric | undefined) => (value === undefined || value === '' ? Number.NaN : Number(value))

/** The limits as numbers: 0 or Infinity for one that isn't set. */
export const boundsOf = (limits: PurchaseLimits = {}, bought: Numeric = 0) => {
  const isLimited = Number(limits.buy_limit) === 1
  const read = (value: Numeric | undefined) => (isLimited ? numberOf(value) : Number.NaN)
  const inAll = read(limits.max_buy)
  return {
    isLimited,
    least: read(limits.single_min_buy) || 0,
    /** Most in one order. */
    most: read(limits.single_max_buy) || Infinity,
    /** What the member may still buy. */
    left: Number.isNaN(inAll) ? Infinity : inAll - Number(bought),
  }
}

interface LimitedGoods {
  ext_field: PurchaseLimits
  stock: Numeric
}

/** The quantity that the stepper changes to, and the reason for the shopper. Without a total his own quantity stays. */
export interface AllowedQuantity {
  total?: number
  reason?: string
}

/** The quantity that may be ordered, or the reason why the product can't be bought. */
type Allowed = { total: number; refusal?: undefined } | { total?: undefined; refusal: string }

/** Applies the limits of the product itself to a quantity. */
export const limitQuantity = ({ ext_field, stock }: LimitedGoods, bought: Numeric, wanted: number): Allowed => {
  const { isLimited, least, most, left } = boundsOf(ext_field, bought)
  if (left <= 0) return { refusal: '已达到最多限购个数' }
  if (Math.min(left, Number(stock)) < least) return { refusal: `起购${least}件` }
  const raised = Math.max(least, wanted)
  const total = most === Infinity ? raised : Math.min(raised, most, left)
  return isLimited && total > Number(stock) ? { refusal: '库存不足' } : { total }
}

/** The option and the quantity that the shopper has chosen, and on what terms he buys. */
export interface Choice {
  /** 0 or missing if none is chosen. */
  option_id?: Id
  total: number
  /** The product is in an activity, but he buys it alone, at the normal price. */
  is_origin?: boolean
  /** The team that he opens or joins. */
  extend_params?: TeamParameters
}

/** Applies the limits of the activity in which the product is bought, or else its own limits. */
export const limitPurchase = (
  { activity, data: { goods, buy_num } }: Pick<GoodsDetailInfo, 'activity' | 'data'>,
  { total, is_origin, extend_params }: Choice,
): Allowed => {
  const name = getActivityName(activity)
  if (!is_origin && name && SINGLE_BUY_ACTIVE.includes(name)) {
    const record = activity![name]!
    const opensTeam = (name === 'groups' || name === 'groupsRebate') && extend_params?.is_join !== '1'
    if (opensTeam && Number(activity?.[name]?.has_open)) return { refusal: '您已有正在进行的拼团' }
    if (activityLeft(record) < total) return { refusal: '购买超过限制' }
    const stock = Math.min(Number(record.activity_stock ?? 0), Number(goods.stock))
    return stock > 0 ? { total } : { refusal: '库存不足' }
  }
  if (name === 'presell') {
    const { limit_num = 0, member_goods_count = 0 } = activity?.presell ?? {}
    const isUsedUp = Number(limit_num) > 0 && Number(limit_num) <= Number(member_goods_count)
    return isUsedUp ? { refusal: '购买超过限制' } : { total: 1 }
  }
  return limitQuantity(goods, buy_num, total)
}
