import { expect, it } from 'vitest'
import * as money from './money'

it.each([
  // amount, groupMoney, goodsMoney, fullMoney, freeOrderMoney, bandMoney
  ['12.50', '12.5', '12.50', '12.5', '12.50', '12.50'],
  [9999.5, '9999.5', '9999.5', '9999.5', '9999.50', '9999.50'],
  [10000, '1万', '1万', '1万', '1万', '1.00万'],
  ['19999.99', '1.99万', '1.99万', '1.999999万', '1.999999万', '2.00万'],
  [11400, '1.14万', '1.14万', '1.14万', '1.14万', '1.14万'],
  // Divided as it is, this one ends in stray digits.
  [10000.01, '1万', '1万', '1.000001万', '1.000001万', '1.00万'],
  [' ', '0', ' ', '0', '0', '0'],
  [undefined, '0', '', '0', '0', '0'],
])('writes %j in every form of the screens', (amount, group, goods, full, freeOrder, band) => {
  expect(money.groupMoney(amount)).toBe(group)
  expect(money.goodsMoney(amount)).toBe(goods)
  expect(money.fullMoney(amount)).toBe(full)
  expect(money.freeOrderMoney(amount)).toBe(freeOrder)
  expect(money.bandMoney(amount)).toBe(band)
})

it.each([
  [10000, '10000.00'],
  [15000, '1.50万'],
  ['', '0.00'],
  ['none', '0.00'],
])('formatMoney of %j gives %s', (amount, text) => {
  expect(money.formatMoney(amount)).toBe(text)
})

it.each([
  [3, '3.00'],
  ['3.5', '3.50'],
  [3.456, '3.45'],
  ['', '0.00'],
  ['none', ''],
])('esToFixed2 of %j gives %j', (amount, text) => {
  expect(money.esToFixed2(amount)).toBe(text)
})

it('splits amounts for two type sizes', () => {
  expect(money.splitMoney('12.5')).toEqual({ integer: '12', decimal: '.50' })
  expect(money.splitMoney({})).toEqual({ integer: '0', decimal: '.00' })
  expect(money.splitWritten('1.23万')).toEqual({ integer: '1', decimal: '.23万' })
})

it.each([
  [1.234, 1, 2, 0],
  [1.234, 0, 0, 1.23],
  ['2.5', '1', '2', 2.5],
  ['none', 1, 2, ''],
])('charges %j with the free range %j to %j: %j', (charge, low, high, fee) => {
  expect(money.withdraw_charge(charge, low, high)).toBe(fee)
})
