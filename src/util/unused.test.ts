import { expect, it } from 'vitest'
import { addQueryParams, arrGroup, esToFixed2, formatMoney, splitMoney, withdraw_charge } from './unused'

it.each([
  [formatMoney(10000), '10000.00'],
  [formatMoney(15000), '1.50万'],
  [formatMoney('none'), '0.00'],
  [esToFixed2(3.456), '3.45'],
  [esToFixed2('3.5'), '3.50'],
  [esToFixed2('none'), ''],
  [splitMoney('12.5'), { integer: '12', decimal: '.50' }],
  [withdraw_charge(1.234, 1, 2), 0],
  [withdraw_charge(1.234, 0, 0), 1.23],
  [arrGroup([1, 2, 3, 4, 5], 2), [[1, 2], [3, 4], [5]]],
  [addQueryParams('https://a.test/b?x=1#top', { x: 2, y: 3 }), 'https://a.test/b?x=2&y=3#top'],
  [addQueryParams('https://a.test/b#top', { x: 2 }), 'https://a.test/b?x=2#top'],
  [addQueryParams('https://a.test/#/b?z=1', { x: 2 }, 1), 'https://a.test/#/b?z=1&x=2'],
])('%j is %j', (value, expected) => {
  expect(value).toEqual(expected)
})
