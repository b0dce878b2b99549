export interface Limits {
  /** Cards that the shopper may still buy; -1 without a limit. */
  most: number
  /** Of the chosen value. */
  stock: number
}

/** What becomes of the wish for another quantity, and what the shopper is told. */
export interface Allowed {
  total: number
  notice: string
}

/** One more or one less. */
export const stepTo = (total: number, by: 1 | -1, { most, stock }: Limits): Allowed => {
  const wanted = total + by
  if (by < 0) return wanted < 1 ? { total: 1, notice: '不能减少了' } : { total: wanted, notice: '' }
  const allowed = most > -1 && wanted > most ? most : wanted
  if (allowed > stock) return { total: stock, notice: '已达最大库存数，不可继续加选。' }
  return { total: allowed, notice: allowed < wanted ? '已达最大购买限制  ，不可继续加选。' : '' }
}

/** A typed quantity; the mall itself sees to the stock. */
export const typedTo = (wanted: number, { most }: Limits): Allowed => {
  if (wanted < 1) return { total: 1, notice: '不能减少了' }
  return most > -1 && wanted > most ? { total: most, notice: '已达最大购买限制。' } : { total: wanted, notice: '' }
}
