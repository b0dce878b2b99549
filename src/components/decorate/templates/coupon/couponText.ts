import type { Numeric } from '@/api/records/common'

/** Removes ".00" from an amount: "10.00" becomes "10", "10.50" stays. */
export const plainAmount = (amount: Numeric | undefined) => String(amount ?? '').replace(/\.00$/, '')

/** How many characters of a price fit, by the card's style and the number of cards in a row. */
const budgets: Record<number, number[]> = {
  1: [21, 9, 6, 8],
  2: [21, 9, 6, 8],
  3: [9, 6, 5, 6],
  4: [9, 6, 4, 5],
}

/** How many characters less fit because of wide margins around the block. */
const lostTo = (margin: number) => {
  if (margin <= 20) return 0
  return margin < 40 ? 1 : margin < 60 ? 2 : 3
}

/** Returns the font size at which a price fits into its card. */
export const priceSize = (price: Numeric | undefined, look: number, inRow: number, margin = 0) => {
  const text = String(price ?? '')
  const length = Math.max(text.length, 1) - (text.includes('.') ? 0.5 : 0) + (inRow === 4 ? 0 : lostTo(margin))
  return Math.floor((look === 3 ? 56 : 48) * Math.min(budgets[look][inRow - 1] / length, 1))
}
