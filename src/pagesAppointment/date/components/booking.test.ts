import { expect, it } from 'vitest'
import type { AppointmentTime } from '@/api/records/appointment'
import { leadOf, settled, timesOfDay, toggled } from './booking'

const now = new Date('2026/05/01 10:00:00').getTime()
const time = (id: number, start: string, stock = 5, sale?: string): AppointmentTime => ({
  id,
  start,
  end: '20:00',
  stock,
  sale,
  price: '10.00',
})
const on = (timestemp: string, ...times: AppointmentTime[]) => timesOfDay(times, timestemp, now, {})

it.each([
  [{}, 0],
  [{ interval_time_type: '0', interval_time_detail: 30, interval_time_company: 1 }, 0],
  [{ interval_time_type: '1', interval_time_detail: '30', interval_time_company: '1' }, 30 * 60_000],
  [{ interval_time_type: 1, interval_time_detail: 1, interval_time_company: 2 }, 24 * 3_600_000],
  [{ interval_time_type: 1, interval_time_detail: '', interval_time_company: 1 }, 0],
])('with %j the first time lies %i ms ahead', (settings, lead) => {
  expect(leadOf({ multiple_type: 0, ...settings })).toBe(lead)
})

it('shows the times that are still to come, with what is left and what the member pays', () => {
  const times = [time(1, '10:00'), time(2, '10:01', 5, '4'), time(3, '14:00', 2, '1'), time(4, '16:00', 3, '3')]
  const shown = timesOfDay(times, '2026-05-01', now, { 3: { min_price: '8' } })
  expect(shown.map(({ id, stock_now, isLast, price }) => [id, stock_now, isLast, price])).toEqual([
    [2, 1, true, '10.00'],
    [3, 1, false, '8.00'],
    [4, 0, false, '10.00'],
  ])
})

it('chooses several times, or only one, and drops a time that is tapped again', () => {
  const [early, late] = on('2026-05-02', time(1, '9:00'), time(2, '14:00'))
  const both = toggled({ '05-02': [late] }, '05-02', early, true)
  expect(both).toEqual({ '05-02': [late, early] })
  expect(toggled(both, '05-02', late, true)).toEqual({ '05-02': [early] })
  expect(toggled({ '05-01': [late] }, '05-02', early, false)).toEqual({ '05-02': [early] })
})

it('keeps the chosen times in their order, without those that have begun and days without any', () => {
  const [one, two] = on('2026-05-02', time(1, '9:00'), time(2, '14:00'))
  const [next] = on('2026-05-03', time(1, '9:00'))
  const begun = { ...one, timestemp: '2026-05-01' }
  const chosen = settled({ '05-03': [next], '05-02': [two, one], '05-01': [begun], '05-04': [] }, now)
  expect(Object.entries(chosen)).toEqual([
    ['05-02', [one, two]],
    ['05-03', [next]],
  ])
})
