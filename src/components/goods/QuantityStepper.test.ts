// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import QuantityStepper from './QuantityStepper.vue'

const toast = vi.hoisted(() => vi.fn())
vi.mock('@/shell', () => ({ showToast: toast }))

/** Allows two to eight pieces. */
const allow = (asked: number) => {
  const total = Math.min(8, Math.max(2, asked))
  return total === asked ? { total } : { total, reason: `${total}件` }
}

it.each([
  { typed: ['3'], heard: [3], left: '3' },
  { typed: ['1', '12'], heard: [8], left: '8', isCorrected: true },
  { typed: ['1', ''], heard: [2], left: '2', isCorrected: true },
  { typed: ['30', '3'], heard: [8, 3], left: '3' },
  { typed: ['4', '4件'], heard: [4], left: '4' },
  { typed: ['６'], heard: [6], left: '6' },
])('reports $heard when the shopper types $typed', async ({ typed, heard, left, isCorrected = false }) => {
  toast.mockClear()
  const bought = vi.fn()
  const button = document.body.appendChild(document.createElement('button'))
  button.addEventListener('click', bought)
  const stepper = mount(QuantityStepper, {
    attachTo: document.body,
    props: { total: 5, allow, onChange: (total: number) => void stepper.setProps({ total }) },
  })
  const field = stepper.get('input')
  field.element.focus()
  for (const text of typed) await field.setValue(text)
  expect(field.element.value).toBe(typed.at(-1))
  expect(toast).not.toHaveBeenCalled()
  // Only a click, as some phones leave the focus in the field when a button is tapped.
  button.click()
  await stepper.vm.$nextTick()
  expect(field.element.value).toBe(left)
  expect(stepper.emitted('change')?.map(([total]) => total)).toEqual(heard)
  expect(toast).toHaveBeenCalledTimes(isCorrected ? 1 : 0)
  expect(bought).toHaveBeenCalledTimes(isCorrected ? 0 : 1)
  button.click()
  expect(bought).toHaveBeenCalledTimes(isCorrected ? 1 : 2)
  stepper.unmount()
})
