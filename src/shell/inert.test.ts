// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { supportInert } from './inert'

test('what becomes inert loses the focus, and gets it back only afterwards', () => {
  Reflect.deleteProperty(HTMLElement.prototype, 'inert')
  supportInert()
  document.body.innerHTML = '<div><input /></div>'
  const form = document.querySelector('div')!
  const field = document.querySelector('input')!
  const hasFocus = () => document.activeElement === field
  field.focus()
  form.inert = true
  expect(hasFocus()).toBe(false)
  field.focus()
  expect(hasFocus()).toBe(false)
  form.inert = false
  field.focus()
  expect(hasFocus()).toBe(true)
})
