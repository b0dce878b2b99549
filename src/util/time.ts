/**
 * Reads a time of the back end, such as "2026-05-01 12:00:00", as local time; undefined if it is empty or impossible.
 */
export const readTime = (text?: string): Date | undefined => {
  // Not every web view can read dates with hyphens.
  const date = new Date((text ?? '').replaceAll('-', '/'))
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** A text for "05", but the number 12. */
type Digits = string | number

const twoDigits = (value: number): Digits => (value < 10 ? `0${value}` : value)

/**
 * Returns the time left, or false if there is none: until `end`, in whole seconds since the epoch, or the given number
 * of seconds. Days come first, unless `withDays` is false: then they are part of the hours. Components use
 * `@/common/countdown`, which updates every second.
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

/** Formats a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; a text is returned unchanged. */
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
