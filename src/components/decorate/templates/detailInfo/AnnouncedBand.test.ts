// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import '@/store'
import AnnouncedBand from './AnnouncedBand.vue'

it('reloads, less and less often, while the back end still announces an activity that should have begun', async () => {
  vi.useFakeTimers({ now: new Date('2026-05-01T11:59:59') })
  const band = { name: 'seckill', isRunning: false, price: '7.50', turn: '2026-05-01 12:00:00' } as const
  const ask = vi.fn()
  const drawn = mount(AnnouncedBand, { props: { band, onOver: ask } })
  const counts: number[] = []
  for (const seconds of [1, 3, 3, 3]) {
    await vi.advanceTimersByTimeAsync(seconds * 1000)
    counts.push(ask.mock.calls.length)
  }
  expect(counts).toEqual([1, 2, 2, 3])
  drawn.unmount()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(ask).toHaveBeenCalledTimes(3)
})
