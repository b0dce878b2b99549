import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { countDown, formatDate, readTime } from './time'

const now = new Date(2026, 4, 1, 12, 0, 0, 700)

beforeEach(() => {
  vi.useFakeTimers({ now })
})
afterEach(() => {
  vi.useRealTimers()
})

describe('countDown', () => {
  const seconds = Math.floor(now.getTime() / 1000)

  it.each([
    [seconds + 90061, [1, '01', '01', '01'], [25, '01', '01']],
    [seconds + 59, [0, '00', '00', 59], ['00', '00', 59]],
    [seconds, false, false],
    [seconds - 5, false, false],
    [Number.NaN, false, false],
    [undefined, false, false],
  ])('until %s', (end, withDays, withoutDays) => {
    expect(countDown(end)).toEqual(withDays)
    expect(countDown(end, false, false)).toEqual(withoutDays)
  })

  it('takes a number of seconds in place of the end', () => {
    expect(countDown(seconds + 90061, 61.9)).toEqual([0, '00', '01', '01'])
  })
})

it.each([
  ['yyyy-MM-dd', '2026-03-05'],
  ['yy/M/d hh:mm:ss', '2026/3/5 07:08:09'],
])('writes a date as %s', (pattern, text) => {
  expect(formatDate(new Date(2026, 2, 5, 7, 8, 9), pattern)).toBe(text)
})

it('reads the times of the back end; impossible ones are undefined', () => {
  expect(readTime('2026-05-01 08:30:00')).toEqual(new Date(2026, 4, 1, 8, 30))
  expect(readTime('0000-00-00 00:00:00')).toBeUndefined()
  expect(readTime('')).toBeUndefined()
  expect(formatDate('2026-05-01')).toBe('2026-05-01')
  expect(formatDate(readTime(''))).toBe('')
})
