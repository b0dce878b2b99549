import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createSwitch } from './switch'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const done = { error: 0 as const, message: '' }
const refused = { error: 1, message: '商品已下架' }

it.each([
  { case: 'a double tap counts once', taps: [0, 100], replies: [done], sent: [true], accepted: [true] },
  {
    case: 'the last of several taps counts',
    taps: [0, 500],
    replies: [done, done],
    sent: [true, false],
    accepted: [false],
  },
  {
    case: 'a lost reply is asked for again',
    taps: [0],
    replies: [undefined, done],
    sent: [true, true],
    accepted: [true],
  },
  { case: 'a refusal turns it back', taps: [0], replies: [refused], sent: [true], accepted: [] },
])('$case', async ({ taps, replies, sent, accepted }) => {
  const calls: boolean[] = []
  const results: boolean[] = []
  const star = createSwitch()
  let isOn = false
  const send = async (wanted: boolean) => {
    const reply = replies[calls.length]
    calls.push(wanted)
    await new Promise((resolve) => setTimeout(resolve, 2000))
    if (!reply) throw { message: '', status: 0 }
    return reply
  }
  let now = 0
  for (const time of taps) {
    await vi.advanceTimersByTimeAsync(time - now)
    now = time
    void star.turn(!(star.wanted ?? isOn), send).then((result) => {
      if (result !== undefined) results.push((isOn = result))
    })
  }
  expect(star.wanted).toBe(sent[sent.length - 1])
  await vi.advanceTimersByTimeAsync(10_000)
  expect({ sent: calls, accepted: results, wanted: star.wanted }).toEqual({ sent, accepted, wanted: undefined })
})
