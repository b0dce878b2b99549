import { expect, it } from 'vitest'
import { isDeliverable } from './dispatch'

it('delivers only in ways that are on for both the product and the shop', () => {
  expect(isDeliverable({ express_enable: 1, dispatch_verify: '1' })).toBe(false)
  expect(isDeliverable({ verify_enable: 1, dispatch_verify: '1' })).toBe(true)
})
