import { expect, it } from 'vitest'
import { fileSize } from './fileSize'

it.each([
  [0, '0B'],
  [1023, '1023B'],
  [1024, '1.00KB'],
  [1024 ** 2 - 1, '1024.00KB'],
  [1024 ** 2, '1.00MB'],
  [1024 ** 3, '1.00GB'],
  [2.5 * 1024 ** 4, '2560.00GB'],
])('writes %i bytes as %s', (bytes, text) => {
  expect(fileSize(bytes)).toBe(text)
})
