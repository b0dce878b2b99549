import type { CartRow } from '@/api/records/cart'
import { boundsOf, type AllowedQuantity } from '@/common/purchaseLimits'
import { isOn } from '@/util/isOn'

const isNone = (figure: CartRow['stock']) => String(figure) === '0'

/** Why a row can't be ordered; undefined if it can. */
export const obstacleOf = ({ is_lose_efficacy, buy_perm, is_reelect, stock }: CartRow): string | undefined => {
  if (isOn(is_lose_efficacy)) return '商品已下架'
  if (isNone(buy_perm)) return '商品权限已变更'
  if (isOn(is_reelect)) return '重新选择商品规格'
  return isNone(stock) ? '商品已售罄' : undefined
}

/** The fewest and the most pieces that one order may take. */
const rangeOf = (row: CartRow) => {
  const { least, most } = boundsOf(row)
  const upper = Math.min(most, Number(row.stock))
  return { lower: Math.min(Math.max(1, least), upper), upper }
}

/** The quantity that a row gets when the shopper asks for `asked` pieces, and the reason if it is another. */
export const allowedTotal = (row: CartRow, asked: number, isTyped: boolean): AllowedQuantity => {
  const { lower, upper } = rangeOf(row)
  if (asked > upper) return { total: upper, reason: isTyped ? '库存不足' : '不能增加了' }
  if (isTyped) return { total: Math.max(1, asked) }
  return asked < lower ? { total: lower, reason: '不能减少了' } : { total: asked }
}
