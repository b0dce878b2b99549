import { expect, it } from 'vitest'
import { layOut, monthAfter } from './month'

const bands = (month: string, ...days: number[]) => {
  const signed = days.map((day) => `${month}-${String(day).padStart(2, '0')}`)
  return layOut(month, signed).flatMap(({ band }) => band ?? [])
}

// September 2024 begins on a Sunday, June on a Saturday.
it.each<[string, string[], string[]]>([
  ['a day alone', bands('2024-09', 4), ['signOnce']],
  ['two days apart', bands('2024-09', 3, 5), ['signOnce', 'signOnce']],
  ['Monday to Wednesday', bands('2024-09', 2, 3, 4), ['signStart', 'signIng', 'signEnd']],
  ['Friday to Monday', bands('2024-09', 6, 7, 8, 9), ['signStart', 'signEnd', 'signStart', 'signEnd']],
  ['a Saturday and a Sunday', bands('2024-09', 7, 8), ['signOnce', 'signOnce']],
  ['the last day, a Monday, after its Sunday', bands('2024-09', 29, 30), ['signStart', 'signEnd']],
  ['the last day, a Sunday, after its Saturday', bands('2024-06', 29, 30), ['signOnce', 'signOnce']],
])('%s', (_, drawn, expected) => {
  expect(drawn).toEqual(expected)
})

it('lays out leap days, and steps over the ends of years', () => {
  expect(layOut('2024-02', [])).toHaveLength(29)
  expect(layOut('2024-06', [])[0]).toEqual({ day: '2024-06-01', column: 6 })
  expect([monthAfter('2024-01', -1), monthAfter('2024-12', 1), monthAfter('2024-12', -12)]).toEqual([
    '2023-12',
    '2025-01',
    '2023-12',
  ])
})
