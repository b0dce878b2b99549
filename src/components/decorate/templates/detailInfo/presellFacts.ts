import type { Numeric } from '@/api/records/common'
import type { DecorateComponent } from '@/api/records/design/types'
import { presellTerms } from '@/common/activity'
import { isOn } from '@/util/isOn'

const written = (amount?: Numeric) => String(Number(amount) || 0)

/** The terms of a pre-sale as its band tells them. */
export const presellFacts = ({ presell, has_option, stock }: DecorateComponent<'detail_info'>['params']) => {
  const terms = presellTerms(presell ?? {}, isOn(has_option))
  return {
    price: written(terms.paid),
    deduct: written(terms.counted),
    stock: Math.min(Number(terms.stock ?? 0), Number(stock ?? 0)),
  }
}
