import { refuse } from '../reply'
import type { State } from '../state'
import type { Act } from './act'
import { afterSales } from './afterSales'
import { audits } from './audits'
import { orders } from './orders'
import { sales } from './sales'

/** All actions of the shop's staff, by name. */
export const acts: Record<string, Act> = { ...orders, ...afterSales, ...sales, ...audits }

export const act = (state: State, name: string, words: string[]) => {
  const wanted = Object.entries(acts).find(([word]) => word === name)?.[1]
  if (!wanted) throw refuse(400, `The shop can't ${name}; it can ${Object.keys(acts).join(', ')}`)
  return wanted.run(state, ...words)
}
