import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { isRowGone, sendOnce, successOrThrow } from './sendOnce'

const told = vi.hoisted(() => ({ toast: '' }))
vi.mock('@/shell', async (original) => ({
  ...(await original<object>()),
  showToast: (text: string) => (told.toast = text),
  hideToast: () => (told.toast = ''),
}))

beforeEach(() => {
  vi.useFakeTimers()
  told.toast = ''
})
afterEach(() => void vi.useRealTimers())

const lost = { message: '', status: 0 }
const success = { error: 0 as const, message: '', id: 7 }
const asking = '网络不给力，正在确认结果'
const failed = '网络不给力，请稍后再试'

const busy = { error: -1, message: '系统繁忙' }
const open = '结果尚未确认，请稍后查看'

/** Each answer is what the mall says when it is asked; a refusal and the loss of that line too say nothing. */
test.each([
  { name: 'an answer needs no question', reply: success, answers: [], result: success, toast: '' },
  { name: 'nor does a refusal', reply: { error: 9, message: '' }, answers: [], result: undefined, toast: '' },
  { name: 'it was done', answers: ['8'], result: '8', toast: '' },
  { name: 'the mall was still at it', answers: ['', '8'], result: '8', toast: '' },
  { name: 'nothing was done', answers: ['', ''], result: undefined, toast: failed },
  { name: 'offline for a while', answers: [lost, lost, lost, '8'], result: '8', toast: '' },
  { name: 'refused twice', answers: [busy, busy, '8'], result: '8', toast: '' },
  { name: 'refused all the time', answers: Array(6).fill(busy), result: undefined, toast: open },
])('$name', async ({ reply, answers, result, toast }) => {
  const findDone = vi.fn(async () => {
    expect(told.toast).toBe(asking)
    const answer = answers[findDone.mock.calls.length - 1]
    if (answer === lost) throw answer
    return typeof answer === 'object' ? successOrThrow(Promise.resolve(answer)).then(() => '') : answer
  })
  const sent = sendOnce(reply ? Promise.resolve(reply) : Promise.reject(lost), findDone)
  await vi.runAllTimersAsync()
  expect(await sent).toEqual(result)
  expect(told.toast).toBe(toast)
  expect(findDone).toHaveBeenCalledTimes(answers.length)
})

test.each([
  { name: 'on its second page', pages: [[1, 2], [3]], result: false },
  { name: 'nowhere', pages: [[1, 2], [4]], result: true },
])('a row that stands $name', async ({ pages, result }) => {
  const pageOf = async (page: number) => ({ list: pages[page - 1].map((id) => ({ id })), total: 3 })
  expect(await isRowGone(pageOf, ({ id }) => id === 3)).toBe(result)
})
