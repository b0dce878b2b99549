import { activityLeft } from '@/common/activity'
import { boundsOf, type AllowedQuantity } from '@/common/purchaseLimits'
import type { Terms } from './terms'

/** How many pieces the activity still allows this member to buy. */
const activityLimit = ({ info, name }: Terms) => {
  const activity = name && info.activity?.[name]
  return activity ? activityLeft(activity) : Infinity
}

const allowanceOf = (terms: Terms) => Math.min(activityLimit(terms), Number(terms.goods.stock))

/** Whether the member has bought all that the activity allows, or all that there was. */
export const isUsedUp = (terms: Terms) => terms.isActive && allowanceOf(terms) <= 0

/** The quantity that the picker shows when it opens. */
export const openingQuantity = (terms: Terms, total: number): number => {
  const { info, goods, name, isActive } = terms
  if (info.credit_shop) return total
  if (isActive) return Math.max(1, Math.min(total, allowanceOf(terms)))
  const { isLimited, least } = boundsOf(goods.ext_field)
  return isLimited && name === 'presell' ? 1 : Math.max(total, least)
}

interface Limits {
  least: number
  most: number
  /** The toast for a quantity above `most`. */
  reason: string
  /** Why the member can't buy any. */
  refusal?: string
}

const pointsLimits = ({ info: { credit_shop, data } }: Terms): Limits => {
  const isFree = String(credit_shop?.goods_limit_type ?? '0') === '0'
  const most = isFree ? Infinity : Number(credit_shop?.goods_limit_num) - Number(data.buy_num)
  return { least: 1, most, reason: `限购${most}件`, refusal: most > 0 ? undefined : '已达到最多购买个数' }
}

const ownLimits = ({ info, goods }: Terms): Limits => {
  const { least, most, left } = boundsOf(goods.ext_field, info.data.buy_num)
  const limit = Math.min(most, left)
  const refusal = left > 0 ? undefined : '已达到最多限购个数'
  return { least: least || 1, most: limit, reason: `单次最多限购${limit}件`, refusal }
}

/** The least and the most that the member can buy, and the toasts for what lies beyond. */
const limitsOf = (terms: Terms): Limits => {
  if (terms.info.credit_shop) return pointsLimits(terms)
  if (!terms.isActive) return ownLimits(terms)
  const most = activityLimit(terms)
  return { least: 1, most, reason: `限购${most}件` }
}

/**
 * Returns the quantity that the shopper can have when he asks for `asked` pieces, and the reason if it is another.
 * Without a `total` his quantity stays as it is. `stock` is that of the chosen option.
 */
export const correctQuantity = (terms: Terms, stock: number, asked: number, isTyped: boolean): AllowedQuantity => {
  // In a pre-sale the quantity can't be changed.
  if (terms.name === 'presell') return {}
  const { least, most, reason, refusal } = limitsOf(terms)
  if (asked < 1) return isTyped ? { total: least, reason: `至少购买${least}件` } : { reason: '不能减少了' }
  if (refusal) return { reason: refusal }
  const total = Math.max(1, Math.min(asked, most, stock))
  if (total < least) return { total: least, reason: '不能再少啦' }
  if (total === asked) return { total }
  return { total, reason: stock < most ? '库存不足' : reason }
}

/** Why this number of places can't be booked at once; undefined if it can. */
export const bookingRefusal = ({ info, goods }: Terms, places: number): string | undefined => {
  const { least, most, left } = boundsOf(goods.ext_field, info.data.buy_num)
  const limit = Math.min(most, left)
  if (left <= 0) return '已达到最多限购个数'
  if (places > limit) return `单次最多限购${limit}件`
  return Math.min(places, limit) < least ? `起购${least}件` : undefined
}

/** The text beside the quantity, such as "限购2件"; empty without a limit. */
export const limitLabel = (terms: Terms): string => {
  const { info, goods, name, isActive } = terms
  const label = (limit: number) => (limit > 0 && limit < Infinity ? `限购${limit}件` : '')
  if (isActive && activityLimit(terms) < Infinity) return label(allowanceOf(terms))
  if (name === 'presell') return label(Number(info.activity?.presell?.limit_num))
  return info.credit_shop ? '' : label(boundsOf(goods.ext_field).most)
}
