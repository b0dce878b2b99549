import { expect, it, vi } from 'vitest'
import { differenceOf, isAtLastStep } from './assessment'

vi.mock('@/store', () => ({}))

it.each([
  { step: 0, number: '99.90', missing: '0.1', isLast: false },
  { step: 1, number: 250, missing: '50', isLast: false },
  { step: 2, number: 300, missing: '0', isLast: true },
])('calculates what is missing to the next step from $number', ({ step, number, missing, isLast }) => {
  const standing = {
    now: { step, number },
    rule: [100, 300].map((min, index) => ({ step: String(index + 1), min: String(min), ladder_commission_rate: 1 })),
    commission_level: 1,
    commission_level_name: '',
  }
  expect(differenceOf(standing)).toBe(missing)
  expect(isAtLastStep(standing)).toBe(isLast)
})
