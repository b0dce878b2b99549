import { formatDate, readTime } from '@/util'

// A month is written "2024-05" and a day "2024-05-01", as the mall writes them: their texts stand in their order.

const firstOf = (month: string) => readTime(`${month}-01`) ?? new Date()

export const monthOf = (day: string) => day.slice(0, 7)

/** The month so many months later. */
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

/** Signed days are joined into one band a week, round where a run or the week begins and ends. */
type Band = 'signOnce' | 'signStart' | 'signIng' | 'signEnd'

interface Day {
  day: string
  /** Its place in the week, from Sunday. */
  column: number
  /** Absent where the day isn't signed. */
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
