import type { DecorateGoodsItem } from '@/api/records/design/goods'
import { presellTerms, takesDeposit } from '@/common/activity'
import { isOn } from '@/util/isOn'

const amount = (value: unknown) => `￥${Number(value) || 0}`

/**
 * "￥10抵￥20": the deposit of a pre-sale, and what it takes off the price. Undefined if the whole price is paid at once.
 */
export const depositOf = ({ has_option, presellData }: DecorateGoodsItem) => {
  if (!presellData || !takesDeposit(presellData)) return undefined
  const { paid, counted } = presellTerms(presellData, isOn(has_option))
  return `${amount(paid)}抵${amount(counted)}`
}
