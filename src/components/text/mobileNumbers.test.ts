// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { linkMobileNumbers, mobileNumberIn } from './mobileNumbers'

const link = (number: string) => `<a href="tel:${number}">${number}</a>`

it.each([
  [
    'several numbers',
    '王13800000001、李19900000002',
    `王${link('13800000001')}、李${link('19900000002')}`,
    '13800000001',
  ],
  ['a longer run of digits', '1500000000123', `${link('15000000001')}23`, '15000000001'],
  ['no mobile number', '单号12800000001', '单号12800000001', undefined],
  ['markup', '<b title="13800000001">5 &lt; 6</b>', '<b title="13800000001">5 &lt; 6</b>', undefined],
  ['a link', '<a href="/x">13800000001</a>', '<a href="/x">13800000001</a>', '13800000001'],
])('links the mobile numbers of a text with %s', (_what, html, marked, first) => {
  const template = document.createElement('template')
  template.innerHTML = html
  expect(mobileNumberIn(template.content.textContent ?? '')).toBe(first)
  linkMobileNumbers(template.content)
  expect(template.innerHTML).toBe(marked)
})
