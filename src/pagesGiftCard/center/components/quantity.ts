import type { AllowedQuantity } from '@/common/purchaseLimits'

export interface Limits {
  /** Cards that the shopper may still buy; -1 without a limit. */
  most: number
  /** Of the chosen value. */
  stock: number
}

/** One more or one less. */
export const stepTo = (total: number, by: 1 | -1, { most, stock }: Limits): AllowedQuantity => {
  const wanted = total + by
  if (by < 0) return wanted < 1 ? { total: 1, reason: '不能减少了' } : { total: wanted }
  const allowed = most > -1 && wanted > most ? most : wanted
  if (allowed > stock) return { total: stock, reason: '已达最大库存数，不可继续加选。' }
  return allowed < wanted ? { total: allowed, reason: '已达最大购买限制  ，不可继续加选。' } : { total: allowed }
}

/** A typed quantity; the mall itself sees to the stock. */
export const typedTo = (wanted: number, { most }: Limits): AllowedQuantity => {
  if (wanted < 1) return { total: 1, reason: '不能减少了' }
  return most > -1 && wanted > most ? { total: most, reason: '已达最大购买限制。' } : { total: wanted }
}
