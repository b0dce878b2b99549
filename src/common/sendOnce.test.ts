import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { hasValues, isRowGone, sendOnce, successOrThrow } from './sendOnce'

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

/** `answers` are what `findDone` gets, call by call: a refusal and a lost reply don't tell anything. */
test.each([
  { name: 'a reply that arrives', reply: success, answers: [], result: success, toast: '' },
  { name: 'a refusal', reply: { error: 9, message: '' }, answers: [], result: undefined, toast: '' },
  { name: 'a lost reply: it was done', answers: ['8'], result: '8', toast: '' },
  { name: 'a lost reply: the mall was still working', answers: ['', '8'], result: '8', toast: '' },
  { name: 'a lost reply: it was not done', answers: ['', ''], result: undefined, toast: failed },
  { name: 'a lost reply: offline for a while', answers: [lost, lost, lost, '8'], result: '8', toast: '' },
  { name: 'a lost reply: findDone is refused twice', answers: [busy, busy, '8'], result: '8', toast: '' },
  { name: 'a lost reply: findDone is always refused', answers: Array(6).fill(busy), result: undefined, toast: open },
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
])('a row that is $name', async ({ pages, result }) => {
  const pageOf = async (page: number) => ({ list: pages[page - 1].map((id) => ({ id })), total: 3 })
  expect(await isRowGone(pageOf, ({ id }) => id === 3)).toBe(result)
})

interface Profile {
  level?: string | number
  remark?: string
}

test.each<[record: Profile, isSet: boolean]>([
  [{ level: 2, remark: '' }, true],
  [{ level: '2' }, true],
  [{ level: '3' }, false],
  [{}, false],
])('the record %j has the values that were sent: %s', (record, isSet) => {
  expect(hasValues<Profile>(record, { level: '2', remark: undefined })).toBe(isSet)
})
