import type { FullReduceRecord } from '@/api/records/activity'
import { cents } from '../cents'
import { fromNow } from '../clock'
import type { Goods } from '../seed/goods'

/** The full reduction in which a product takes part now. */
export const fullReduceOf = ({ extras }: Goods) => {
  const offer = extras.offers?.fullReduce
  const now = fromNow()
  return offer && offer.start_time <= now && now < offer.end_time ? offer : undefined
}

/**
 * What products contribute to a full reduction. Types 1 and 2 count `price`, what the member pays for them in cents;
 * types 3 and 4 count `pieces`.
 */
interface Reached {
  price: number
  pieces: number
}

const timesReached = ({ type, rules }: FullReduceRecord, { price, pieces }: Reached, condition: number) => {
  const times = Math.floor(Number(type) <= 2 ? price / cents(condition) : pieces / condition)
  return Number(rules.preferential_type) === 1 ? Math.min(times, 1) : times
}

/** The highest rule that the products reach together. */
export const reachedRule = (offer: FullReduceRecord, reached: Reached) =>
  offer.rules.preferential_rules.filter(({ condition }) => timesReached(offer, reached, Number(condition))).at(-1)

/** The reduction for these products in cents. Types 1 and 3 take off an amount, types 2 and 4 a part of the price. */
export const reductionOf = (offer: FullReduceRecord, reached: Reached) => {
  const rule = reachedRule(offer, reached)
  if (!rule) return 0
  return Number(offer.type) % 2
    ? cents(rule.value) * timesReached(offer, reached, Number(rule.condition))
    : Math.round(reached.price * (1 - Number(rule.value) / 10))
}
