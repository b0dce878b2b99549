import { expect, it } from 'vitest'
import { isDeliverable } from './dispatch'

it('delivers only in a way that the goods offer and the shop has switched on', () => {
  expect(isDeliverable({ express_enable: 1, dispatch_verify: '1' })).toBe(false)
  expect(isDeliverable({ verify_enable: 1, dispatch_verify: '1' })).toBe(true)
})
