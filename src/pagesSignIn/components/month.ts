import { formatDate, readTime } from '@/util'

// Months are texts like "2024-05" and days like "2024-05-01", as in the mall's replies, so that `<` compares them.

const firstOf = (month: string) => readTime(`${month}-01`) ?? new Date()

export const monthOf = (day: string) => day.slice(0, 7)

/** Adds a number of months, which may be negative. */
export const monthAfter = (month: string, months: number) => {
  const first = firstOf(month)
  first.setMonth(first.getMonth() + months)
  return formatDate(first, 'yyyy-MM')
}

export const daysOf = (month: string) => {
  const last = firstOf(monthAfter(month, 1))
  last.setDate(0)
  return Array.from({ length: last.getDate() }, (_, index) => `${month}-${String(index + 1).padStart(2, '0')}`)
}

/** Signed days in a row are drawn as one band, whose ends are round; a band ends with its week. */
type Band = 'signOnce' | 'signStart' | 'signIng' | 'signEnd'

interface Day {
  day: string
  /** 0 for a Sunday. */
  column: number
  /** Undefined if the member didn't sign in. */
  band?: Band
}

/** The days of a month as the calendar lays them out. */
export const layOut = (month: string, signed: string[]): Day[] => {
  const start = firstOf(month).getDay()
  const days = daysOf(month)
  return days.map((day, index) => {
    const column = (start + index) % 7
    if (!signed.includes(day)) return { day, column }
    const goesOn = column < 6 && signed.includes(days[index + 1])
    const wentOn = column > 0 && signed.includes(days[index - 1])
    if (wentOn) return { day, column, band: goesOn ? 'signIng' : 'signEnd' }
    return { day, column, band: goesOn ? 'signStart' : 'signOnce' }
  })
}
