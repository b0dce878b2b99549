import { expect, it } from 'vitest'
import { stepTo, typedTo } from './quantity'

it.each([
  { total: 1, by: -1, most: -1, stock: 5, to: 1, told: '不能减少了' },
  { total: 2, by: 1, most: 2, stock: 5, to: 2, told: '已达最大购买限制  ，不可继续加选。' },
  { total: 2, by: 1, most: -1, stock: 2, to: 2, told: '已达最大库存数，不可继续加选。' },
  { total: 4, by: 1, most: 4, stock: 3, to: 3, told: '已达最大库存数，不可继续加选。' },
  { total: 2, by: 1, most: -1, stock: 5, to: 3, told: undefined },
] as const)('$total and $by of at most $most, $stock in stock', ({ total, by, to, told, ...limits }) => {
  expect(stepTo(total, by, limits)).toEqual({ total: to, reason: told })
})

it.each([
  { wanted: 0, most: -1, to: 1, told: '不能减少了' },
  { wanted: 9, most: 3, to: 3, told: '已达最大购买限制。' },
  { wanted: 9, most: -1, to: 9, told: undefined },
])('$wanted typed where at most $most are allowed', ({ wanted, most, to, told }) => {
  expect(typedTo(wanted, { most, stock: 1 })).toEqual({ total: to, reason: told })
})
