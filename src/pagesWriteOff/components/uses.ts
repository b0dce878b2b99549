import type { VerifyDetail } from '@/api/records/verification'

/** The number of uses sent for an unlimited card that has to be used up at once. */
const everything = 9_999_999

/** How many uses of a counting card can be confirmed at a time. */
export const usesOf = ({ can_use_number, settings }: VerifyDetail['verify_order']) => {
  const left = Number(can_use_number)
  const isLimited = !Number.isNaN(left)
  const { type, type_order_limit, type_goods_limit } = settings?.goods ?? {}
  const [kind, orderLimit, goodsLimit] = [type, type_order_limit, type_goods_limit].map(Number)
  const isWhole = kind === 2 && orderLimit === 2
  return {
    /** All remaining uses have to be confirmed at once. */
    isWhole,
    /** Whether the page tells how many uses remain. */
    showsLeft: (kind === 2 && orderLimit === 1) || (kind === 1 && goodsLimit === 2),
    first: isWhole ? (isLimited ? left : everything) : 1,
    most: isLimited ? left : Infinity,
  }
}

/** The nearest number of uses that is allowed, and why it isn't the wanted one. */
export const settleUses = (wanted: number, { isWhole, first, most }: ReturnType<typeof usesOf>) => {
  if (isWhole) return { total: first, reason: '订单仅支持一次核销完成' }
  if (wanted < 1) return { total: 1, reason: '已是最小核销次数' }
  if (wanted > most) return { total: most, reason: '已达最大核销次数' }
  return { total: wanted, reason: '' }
}
