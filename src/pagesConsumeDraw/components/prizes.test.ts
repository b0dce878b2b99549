import { expect, it } from 'vitest'
import type { PrizeRecord } from '@/api/records/draw'
import { isExpired } from './prizes'

const prize = (type: number, status: number, reward_end_time: string | number) =>
  ({ award: { type, pic: '' }, status, reward_end_time }) as PrizeRecord

it.each<[string, PrizeRecord, boolean]>([
  ['a product whose time is up', prize(5, 10, '2024-05-01 08:00:00'), true],
  ['a product in time', prize(6, 10, '2999-05-01 08:00:00'), false],
  ['a product without an end', prize(5, 10, -1), false],
  ['a product whose missing end is written as text', prize(5, 10, '-1'), false],
  ['a product that has been sent', prize(5, 30, '2024-05-01 08:00:00'), false],
  ['a coupon', prize(1, 10, '2024-05-01 08:00:00'), false],
])('%s', (_, won, expired) => {
  expect(isExpired(won)).toBe(expired)
})
