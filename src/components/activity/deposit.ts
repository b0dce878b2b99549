import type { DecorateGoodsItem } from '@/api/records/design/goods'
import { presellType } from '@/api/records/order'
import { presellTerms } from '@/common/activity'
import { isOn } from '@/util/isOn'

const amount = (value: unknown) => `￥${Number(value) || 0}`

/** What a pre-sale wants now, and what that counts for later; nothing where the whole price is paid at once. */
export const depositOf = ({ has_option, presellData }: DecorateGoodsItem) => {
  if (!presellData || Number(presellData.presell_type) !== presellType.deposit) return undefined
  const { paid, counted } = presellTerms(presellData, isOn(has_option))
  return `${amount(paid)}抵${amount(counted)}`
}
