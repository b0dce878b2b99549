import type { FullReduceRecord } from '@/api/records/activity'
import { fromNow } from '../clock'
import type { Goods } from './goods'

type Type = 1 | 2 | 3 | 4
type Rule = [condition: number, value: number]

const reduction = (
  id: number,
  type: Type,
  rules: Rule[],
  { from = -5, days = 15, preferential_type = 1 } = {},
): FullReduceRecord => ({
  id,
  type,
  status: from + days > 0 ? 1 : -1,
  start_time: fromNow({ days: from }),
  end_time: fromNow({ days: from + days }),
  rules: {
    type,
    preferential_type,
    preferential_rules: rules.map(([condition, value]) => ({ condition, value })),
  },
})

/** Three full reductions that run, and one that is over. */
const all = () => [
  reduction(1, 1, [[100, 10]]),
  reduction(2, 4, [
    [2, 9],
    [3, 8],
  ]),
  reduction(3, 3, [[2, 15]], { preferential_type: 2 }),
  reduction(4, 2, [[99, 8]], { from: -9, days: 7 }),
]

/** Creates the full reductions, and assigns each to its products. */
export const reductions = (goods: Goods[]): FullReduceRecord[] => {
  const offers = all()
  const take = (item: Goods, fullReduce: FullReduceRecord) => {
    item.extras = { ...item.extras, offers: { ...item.extras.offers, fullReduce } }
  }
  // Every twentieth product of the catalogue, after those that are in a sale.
  for (const [index, item] of goods.entries()) {
    if (item.id === 1015) take(item, offers[0])
    else if (item.id < 1000 && index % 20 > 16) take(item, offers[(index % 20) - 17])
  }
  return offers
}
