import type { DiscountAmounts, DiscountRules } from '@/api/records/order'
import { cents, yuan } from '../cents'

export const total = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0)

/** Shares whole cents out by weight, so that the parts make the sum and none is more than its weight allows. */
export const shared = (sum: number, weights: number[]) => {
  const whole = total(weights) || 1
  const upTo = (end: number) => Math.round((sum * total(weights.slice(0, end))) / whole)
  return weights.map((_, place) => upTo(place + 1) - upTo(place))
}

/** What goods cost while one thing after the other is taken off. Each line bears its part, so that it can be given back alone. */
export const newBill = (prices: number[]) => {
  const bill = {
    /** What is left of each line, in cents. */
    lines: prices,
    discounts: {} as DiscountAmounts,
    rules: [] as DiscountRules[],
    get rest() {
      return total(bill.lines)
    },
    /** Takes off what the lines bear, and tells how much that was of each. */
    reduce(parts: number[]) {
      const taken = bill.lines.map((cost, line) => Math.max(0, Math.min(parts[line], cost)))
      bill.lines = bill.lines.map((cost, line) => cost - taken[line])
      return taken
    },
    /** The same for a discount that has a row of its own; a single amount is shared out over the lines that count. */
    takeOff(
      kind: keyof DiscountAmounts,
      amount: number | number[],
      { rule, counts = () => true }: { rule?: DiscountRules; counts?: (line: number) => boolean } = {},
    ) {
      const costs = bill.lines.map((cost, line) => (counts(line) ? cost : 0))
      const taken = bill.reduce(
        typeof amount === 'number' ? shared(Math.min(Math.round(amount), total(costs)), costs) : amount,
      )
      if (!total(taken)) return taken
      bill.discounts[kind] = yuan(cents(bill.discounts[kind]) + total(taken))
      if (rule) bill.rules.push(rule)
      return taken
    },
  }
  return bill
}
