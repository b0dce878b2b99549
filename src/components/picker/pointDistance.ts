import type { Numeric } from '@/api/records/common'

/** The distance of a pick-up point as a text, from metres; empty if it is unknown. */
export const pointDistance = (metres?: Numeric) => {
  if (!metres) return ''
  const distance = Number(metres) || 0
  if (distance < 100) return '<100m'
  return distance > 100000 ? '>100km' : `${distance / 1000}km`
}
