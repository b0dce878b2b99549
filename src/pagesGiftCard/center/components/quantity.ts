import type { AllowedQuantity } from '@/common/purchaseLimits'

export interface Limits {
  /** How many cards the member may still buy; -1 without a limit. */
  most: number
  /** Cards of the chosen value in stock. */
  stock: number
}

/** The quantity after a tap on plus or minus. */
export const stepTo = (total: number, by: 1 | -1, { most, stock }: Limits): AllowedQuantity => {
  const wanted = total + by
  if (by < 0) return wanted < 1 ? { total: 1, reason: '不能减少了' } : { total: wanted }
  const allowed = most > -1 && wanted > most ? most : wanted
  if (allowed > stock) return { total: stock, reason: '已达最大库存数，不可继续加选。' }
  return allowed < wanted ? { total: allowed, reason: '已达最大购买限制  ，不可继续加选。' } : { total: allowed }
}

/** The quantity after typing a number. The stock isn't checked here, but by the mall. */
export const typedTo = (wanted: number, { most }: Limits): AllowedQuantity => {
  if (wanted < 1) return { total: 1, reason: '不能减少了' }
  return most > -1 && wanted > most ? { total: most, reason: '已达最大购买限制。' } : { total: wanted }
}
