import { expect, test, vi } from 'vitest'
import { createQueue } from './queue'

const hanging = () => new Promise<never>(() => {})
const quick = async () => 'done'

test('work that hangs holds up the others only for a while', async () => {
  vi.useFakeTimers()
  const queue = createQueue()
  void queue.add(hanging, 8000)
  const next = vi.fn(quick)
  const result = queue.add(next)
  await vi.advanceTimersByTimeAsync(7900)
  expect(next).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(200)
  expect(await result).toBe('done')
  expect(await queue.settled()).toBe(true)
})

test('whoever waits hears that something hangs, at once if it has for a while', async () => {
  vi.useFakeTimers()
  const queue = createQueue()
  void queue.add(hanging)
  const isSettled = vi.fn()
  void queue.settled(8000).then(isSettled)
  await vi.advanceTimersByTimeAsync(7900)
  expect(isSettled).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(200)
  expect(isSettled).toHaveBeenCalledWith(false)
  expect(await queue.begin(quick)).toBe('done')
  expect(await queue.settled(8000)).toBe(false)
})
