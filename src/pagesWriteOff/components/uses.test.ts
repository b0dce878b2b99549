import { expect, it } from 'vitest'
import type { VerifyDetail } from '@/api/records/verification'
import { settleUses, usesOf } from './uses'

const card = (can_use_number: number | string, ...[type, type_order_limit, type_goods_limit]: number[]) =>
  usesOf({
    can_use_number,
    settings: { goods: { type, type_order_limit, type_goods_limit } },
  } as VerifyDetail['verify_order'])

it.each([
  ['a card used one by one', card(8, 2, 1, 0), { first: 1, showsLeft: true, isWhole: false }],
  ['a card with a limit by goods', card(8, 1, 0, 2), { first: 1, showsLeft: true }],
  ['a card used up at once', card(8, 2, 2, 0), { first: 8, showsLeft: false, isWhole: true }],
  ['a card used up at once, without a limit', card('不限次', 2, 2, 0), { first: 9_999_999 }],
])('finds how many uses can be confirmed of %s', (_what, uses, expected) => expect(uses).toMatchObject(expected))

it.each([
  ['in between', 5, card(8, 2, 1, 0), 5, ''],
  ['none', 0, card(8, 2, 1, 0), 1, '已是最小核销次数'],
  ['beyond the rest', 9, card(8, 2, 1, 0), 8, '已达最大核销次数'],
  ['many without a limit', 900, card('不限次', 1, 0, 0), 900, ''],
  ['fewer of what is used up at once', 1, card(8, 2, 2, 0), 8, '订单仅支持一次核销完成'],
])('limits the number of uses: %s', (_what, wanted, uses, total, reason) =>
  expect(settleUses(wanted, uses)).toEqual({ total, reason }),
)
