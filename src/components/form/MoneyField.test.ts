// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import MoneyField from './MoneyField.vue'

it.each([
  { typed: '12.5', amount: '12.50' },
  { typed: '3.', amount: '3.00' },
  { typed: '.5', shown: '0.5', amount: '0.50' },
  { typed: '0', amount: '0.00' },
  { typed: '-5', shown: '5', amount: '5.00' },
  { typed: '1.239', shown: '1.23', amount: '1.23' },
  { typed: '1e3', shown: '13', amount: '13.00' },
  { typed: '１２。5', shown: '12.5', amount: '12.50' },
  { typed: '12,5', shown: '12.5', amount: '12.50' },
  { typed: '1,234', shown: '50.00', amount: '50.00', isTooMuch: true },
  { typed: '四十', shown: '', amount: '' },
  { typed: '.', shown: '0.', amount: '0.00' },
  { typed: '.', shown: '', amount: '', emptiedByPoint: true },
  { typed: '', amount: '' },
  { typed: '80', shown: '50.00', amount: '50.00', isTooMuch: true },
])(
  'makes "$amount" of "$typed"',
  async ({ typed, shown = typed, amount, isTooMuch = false, emptiedByPoint = false }) => {
    const field = mount(MoneyField, { props: { value: '50.00', max: '50', emptiedByPoint } })
    const box = field.get('input')
    await box.setValue(typed)
    expect(field.emitted('input')).toEqual([[amount]])
    expect(Boolean(field.emitted('exceed'))).toBe(isTooMuch)
    expect(box.element.value).toBe(shown)
    await field.setProps({ value: amount })
    await box.trigger('blur')
    expect(box.element.value).toBe(amount)
  },
)

it.each([
  { typed: '12.', left: '12' },
  { typed: '12.5', left: '12.5' },
  { typed: '0.00', left: '' },
])('leaves "$left" of "$typed" where the amount stays as typed', async ({ typed, left }) => {
  const field = mount(MoneyField, {
    props: { value: '', asTyped: true, onInput: (value: string) => void field.setProps({ value }) },
  })
  const box = field.get('input')
  await box.setValue(typed)
  await box.trigger('blur')
  await field.vm.$nextTick()
  expect(box.element.value).toBe(left)
})

it.each([
  { amount: '50.00', max: '20', now: [['20.00']] },
  { amount: '50.00', max: '80' },
  { amount: '30.00', max: '20' },
])('lets the whole fall with its limit: $amount of 50, then of $max', async ({ amount, max, now }) => {
  const field = mount(MoneyField, { props: { value: amount, max: '50' } })
  await field.setProps({ max })
  expect(field.emitted('input')).toEqual(now)
})
