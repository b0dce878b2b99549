// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { currentPosition } from './position'

it('gives up on a question about the position that the shopper leaves open', async () => {
  vi.useFakeTimers()
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition: () => {} } })
  const position = expect(currentPosition()).rejects.toThrow('position')
  await vi.dynamicImportSettled()
  await vi.advanceTimersByTimeAsync(10_000)
  await position
  vi.useRealTimers()
})
