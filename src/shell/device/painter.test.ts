import { expect, it } from 'vitest'
import { foldText } from './painter'

/** Measures a text as phones draw it: Latin letters, digits and spaces are half as wide. */
const widthOf = (line: string) => [...line].reduce((width, letter) => width + (letter < '\x80' ? 1 : 2), 0)

it.each<[string, number, number | undefined, string[]]>([
  ['轻氧小白鞋', 20, undefined, ['轻氧小白鞋']],
  ['轻氧小白鞋', 6, undefined, ['轻氧小', '白鞋']],
  ['轻氧小白鞋休闲', 6, 2, ['轻氧小', '白鞋…']],
  // Words and amounts stay whole, and no line begins with punctuation.
  ['洗发水500ml 两瓶', 8, undefined, ['洗发水', '500ml 两', '瓶']],
  ['好货，快来', 4, undefined, ['好', '货，', '快来']],
  ['abcdefgh', 3, undefined, ['abc', 'def', 'gh']],
  // Spaces at the beginning leave room for a label.
  ['    小白鞋', 8, undefined, ['    小白', '鞋']],
  // A line break as on Windows, and an empty line.
  ['新品\r\n\n上市', 8, undefined, ['新品', '', '上市']],
  ['', 8, 1, ['']],
])('folds "%s" into lines of %d, at most %s', (text, width, maxLines, lines) => {
  expect(foldText(text, widthOf, width, maxLines)).toEqual(lines)
})
