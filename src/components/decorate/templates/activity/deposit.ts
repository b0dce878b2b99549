import type { DecorateGoodsItem } from '@/common/decorator/kinds/goods'

const amount = (value: unknown) => `￥${Number(value) || 0}`

/** What a pre-sale wants now, and what that counts for later; nothing where the whole price is paid at once. */
export const depositOf = ({ has_option, presellData }: DecorateGoodsItem) => {
  if (!presellData || Number(presellData.presell_type) !== 0) return undefined
  const { goods_info, price_range } = presellData
  if (Number(has_option)) return `${amount(price_range?.min_price)}抵${amount(price_range?.min_price_deduct)}`
  const terms = goods_info && 'front_money' in goods_info ? goods_info : undefined
  return `${amount(terms?.front_money)}抵${amount(terms?.front_money_deduct)}`
}
