import type { Numeric } from '@/api/records/common'
import type { DecorateComponent } from '@/api/records/design/types'
import { presellTerms } from '@/common/activity'
import { isOn } from '@/util/isOn'

const written = (amount?: Numeric) => String(Number(amount) || 0)

/** What a pre-sale's band shows: what has to be paid now, what that is worth later, and the stock. */
export const presellFacts = ({ presell, has_option, stock }: DecorateComponent<'detail_info'>['params']) => {
  const terms = presellTerms(presell ?? {}, isOn(has_option))
  return {
    price: written(terms.paid),
    deduct: written(terms.counted),
    stock: Math.min(Number(terms.stock ?? 0), Number(stock ?? 0)),
  }
}
