import { expect, it } from 'vitest'
import { pointDistance } from './pointDistance'

it.each([
  [0, ''],
  [undefined, ''],
  ['0', '<100m'],
  [99.9, '<100m'],
  [100, '0.1km'],
  ['1500', '1.5km'],
  [100000, '100km'],
  [100001, '>100km'],
])('tells %j metres as %j', (metres, text) => {
  expect(pointDistance(metres)).toBe(text)
})
