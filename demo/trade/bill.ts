import type { DiscountAmounts, DiscountRules } from '@/api/records/order'
import { cents, yuan } from '../cents'

export const total = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0)

/** Divides an amount of cents by weight. The parts always add up to the amount. */
export const divided = (sum: number, weights: number[]) => {
  const whole = total(weights) || 1
  const upTo = (end: number) => Math.round((sum * total(weights.slice(0, end))) / whole)
  return weights.map((_, place) => upTo(place + 1) - upTo(place))
}

/**
 * A bill from which discounts are taken off one after another. Each line bears its part of every discount, so that it
 * can be refunded alone.
 */
export const newBill = (prices: number[]) => {
  const bill = {
    /** The remaining price of each line, in cents. */
    lines: prices,
    discounts: {} as DiscountAmounts,
    rules: [] as DiscountRules[],
    get rest() {
      return total(bill.lines)
    },
    /** Takes an amount off each line, at most its price. Returns what was taken off each. */
    reduce(parts: number[]) {
      const taken = bill.lines.map((cost, line) => Math.max(0, Math.min(parts[line], cost)))
      bill.lines = bill.lines.map((cost, line) => cost - taken[line])
      return taken
    },
    /**
     * Takes off a discount that is shown in a row of its own. A single amount is divided among the lines for which
     * `counts` is true.
     */
    takeOff(
      kind: keyof DiscountAmounts,
      amount: number | number[],
      { rule, counts = () => true }: { rule?: DiscountRules; counts?: (line: number) => boolean } = {},
    ) {
      const costs = bill.lines.map((cost, line) => (counts(line) ? cost : 0))
      const taken = bill.reduce(
        typeof amount === 'number' ? divided(Math.min(Math.round(amount), total(costs)), costs) : amount,
      )
      if (!total(taken)) return taken
      bill.discounts[kind] = yuan(cents(bill.discounts[kind]) + total(taken))
      if (rule) bill.rules.push(rule)
      return taken
    },
  }
  return bill
}
