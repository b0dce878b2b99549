// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { stampOf, validityText } from './card'

const card = { is_share: '0', surplus_money: '10.00', expire_time_type: 1, expire_time: '2020-01-01 00:00:00' }

it.each([
  ['given away before anything else', { ...card, is_share: '2', surplus_money: '0.00' }, 'sent'],
  ['used up', { ...card, surplus_money: '0.00' }, 'spent'],
  ['past its fixed day', card, 'expressed'],
  ['without an end', { ...card, expire_time: '0000-00-00 00:00:00' }, undefined],
  ['valid for days from its activation', { ...card, expire_time_type: '2' }, undefined],
])('the stamp of a card %s', (_, standing, stamp) => {
  expect(stampOf(standing)).toBe(stamp)
})

it.each([
  [2, '0', '2027-01-01 00:00:00', '激活后30天有效'],
  [2, '1', '2027-01-01 00:00:00', '2027-01-01 00:00:00'],
  [1, '0', '0000-00-00 00:00:00', '永久有效'],
] as const)('type %i, activated %s, until %s: %s', (expire_time_type, status, end, text) => {
  expect(validityText({ expire_time_type, expire_day: 30 }, end, status)).toBe(text)
})
