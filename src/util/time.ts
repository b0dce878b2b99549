/** A time text of the back end, "2026-05-01 12:00:00", as a local time; nothing for an empty or impossible one. */
export const readTime = (text?: string): Date | undefined => {
  // Not every web view reads dates with hyphens.
  const date = new Date((text ?? '').replaceAll('-', '/'))
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** "05", but 12. */
type Digits = string | number

const twoDigits = (value: number): Digits => (value < 10 ? `0${value}` : value)

/**
 * The time left until `end`, in whole seconds since the epoch, or the given count of seconds; false when nothing is
 * left. Whole days come first, or are part of the hours. Screens use `@/common/countdown`, which ticks.
 */
export function countDown(
  end?: number,
  seconds?: number | false,
  withDays?: true,
): [number, Digits, Digits, Digits] | false
export function countDown(
  end: number | undefined,
  seconds: number | false,
  withDays: false,
): [Digits, Digits, Digits] | false
export function countDown(end = 0, seconds: number | false = false, withDays = true) {
  const left = Math.trunc(seconds === false ? end - Math.floor(Date.now() / 1000) : seconds)
  if (!(left > 0)) return false
  const days = Math.floor(left / 86400)
  const hours = Math.floor(left / 3600) - days * 24
  const rest = [Math.floor(left / 60) % 60, left % 60].map(twoDigits)
  return withDays ? [days, twoDigits(hours), ...rest] : [twoDigits(hours + days * 24), ...rest]
}

/** Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; a text is taken for written already. */
export const formatDate = (date?: Date | string, pattern = 'yyyy-MM-dd') => {
  if (!(date instanceof Date)) return date ?? ''
  const parts: Record<string, number> = {
    y: date.getFullYear(),
    M: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
  }
  return pattern.replace(/y+|M+|d+|h+|m+|s+/g, (run) => String(parts[run[0]]).padStart(run.length, '0'))
}
