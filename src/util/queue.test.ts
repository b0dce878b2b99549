import { expect, test, vi } from 'vitest'
import { createQueue } from './queue'

test('work that hangs holds up the others only for a while', async () => {
  vi.useFakeTimers()
  const queue = createQueue()
  void queue.add(() => new Promise(() => {}), 8000)
  const next = vi.fn(async () => 'done')
  const result = queue.add(next)
  await vi.advanceTimersByTimeAsync(7900)
  expect(next).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(200)
  expect(await result).toBe('done')
  await queue.settled()
})
