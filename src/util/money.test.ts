import { expect, it } from 'vitest'
import * as money from './money'

it.each([
  // amount, groupMoney, goodsMoney, fullMoney, freeOrderMoney, bandMoney
  ['12.50', '12.5', '12.50', '12.5', '12.50', '12.50'],
  [9999.5, '9999.5', '9999.5', '9999.5', '9999.50', '9999.50'],
  [10000, '1万', '1万', '1万', '1万', '1.00万'],
  ['19999.99', '1.99万', '1.99万', '1.999999万', '1.999999万', '2.00万'],
  [11400, '1.14万', '1.14万', '1.14万', '1.14万', '1.14万'],
  // Its quotient has a floating-point error.
  [10000.01, '1万', '1万', '1.000001万', '1.000001万', '1.00万'],
  [' ', '0', ' ', '0', '0', '0'],
  [undefined, '0', '', '0', '0', '0'],
])('formats %j in every way', (amount, group, goods, full, freeOrder, band) => {
  expect(money.groupMoney(amount)).toBe(group)
  expect(money.goodsMoney(amount)).toBe(goods)
  expect(money.fullMoney(amount)).toBe(full)
  expect(money.freeOrderMoney(amount)).toBe(freeOrder)
  expect(money.bandMoney(amount)).toBe(band)
})

it('splits amounts for two type sizes', () => {
  expect(money.splitWritten('1.23万')).toEqual({ integer: '1', decimal: '.23万' })
  expect(money.splitWritten(12)).toEqual({ integer: '12', decimal: '' })
})
