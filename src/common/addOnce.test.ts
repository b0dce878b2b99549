// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { localStorage } from '@/shell'
import { addOnce, higherCount, newRow } from './addOnce'

/** The shopper's answer when he is asked whether he wants another. */
const shopper = vi.hoisted(() => ({ wantsMore: false, asked: 0 }))
vi.mock('@/shell', async (original) => ({
  ...(await original<object>()),
  showDialog: async () => {
    shopper.asked++
    return shopper.wantsMore
  },
}))

beforeEach(() => {
  vi.useFakeTimers()
  localStorage.keepOnly([])
  Object.assign(shopper, { wantsMore: false, asked: 0 })
})
afterEach(() => void vi.useRealTimers())

const busy = { error: -1, message: '系统繁忙' }
const success = { error: 0 as const, message: '' }

interface Row {
  id: number
  money: number
}

/** A slow mall, whose replies may be lost. */
const createMall = () => {
  const rows: Row[] = [{ id: 1, money: 50 }]
  const mall = {
    rows,
    isBusy: false,
    sent: 0,
    list: async () => (mall.isBusy ? busy : { ...success, list: [...rows] }),
    send: ({ money = 50, isLost = true, delay = 0 } = {}) => {
      mall.sent++
      const done = new Promise<void>((resolve) =>
        setTimeout(() => {
          rows.unshift({ id: rows.length + 1, money })
          resolve()
        }, delay),
      )
      return isLost ? Promise.reject({ message: '', status: 0 }) : done.then(() => success)
    },
    withdraw: (money = 50, how: { isLost?: boolean; delay?: number } = {}, add = addOnce) =>
      add(
        `withdrawal of ${money}`,
        newRow(
          mall.list,
          ({ id }) => id,
          (row: Row) => row.money === money,
        ),
        () => mall.send({ money, ...how }),
      ),
  }
  return mall
}

const settled = async <Result>(work: Promise<Result>) => {
  await vi.runAllTimersAsync()
  return work
}

test('finds what the mall adds long after the reply was lost', async () => {
  const mall = createMall()
  expect(await settled(mall.withdraw(50, { delay: 12_000 }))).toMatchObject({ id: 2 })
  expect(await settled(mall.withdraw())).toMatchObject({ id: 3 })
  expect(shopper.asked).toBe(0)
})

test('sends the call even if the list is refused, but asks before the next one if the reply was lost', async () => {
  const mall = createMall()
  mall.isBusy = true
  expect(await settled(mall.withdraw(20, { isLost: false }))).toEqual(success)
  mall.isBusy = false
  const lost = mall.withdraw()
  await vi.advanceTimersByTimeAsync(0)
  mall.isBusy = true
  expect(await settled(lost)).toBeUndefined()
  expect(await settled(mall.withdraw())).toBeUndefined()
  mall.isBusy = false
  expect(await settled(mall.withdraw())).toMatchObject({ id: 3 })
  expect(mall.sent).toBe(2)
})

test.each([
  { wish: 'the same', wantsMore: false, sent: 1 },
  { wish: 'another', wantsMore: true, sent: 2 },
])('asks a shopper who tries again while the first call is on its way: he wants $wish', async ({ wantsMore, sent }) => {
  const mall = createMall()
  shopper.wantsMore = wantsMore
  const first = mall.withdraw(50, { isLost: false, delay: 25_000 })
  await vi.advanceTimersByTimeAsync(1000)
  expect(await settled(mall.withdraw())).toMatchObject({ id: sent + 1 })
  expect(await first).toEqual(success)
  expect([mall.sent, shopper.asked]).toEqual([sent, 1])
})

test.each([
  { wish: 'nothing more', wantsMore: false, sent: 1 },
  { wish: 'the same again', wantsMore: true, sent: 2 },
])('asks the shopper if the list was refused and the reply was lost: he wants $wish', async (course) => {
  const mall = createMall()
  mall.isBusy = true
  expect(await settled(mall.withdraw())).toBeUndefined()
  mall.isBusy = false
  shopper.wantsMore = course.wantsMore
  await settled(mall.withdraw(50, { isLost: false }))
  expect([mall.sent, shopper.asked]).toEqual([course.sent, 1])
})

test('sends once if the page is left while the list loads, and opened again', async () => {
  const mall = createMall()
  const first = mall.withdraw(50, { isLost: false })
  expect(await settled(mall.withdraw(50, { isLost: false }))).toMatchObject({ id: 2 })
  expect(await first).toEqual(success)
  expect([mall.sent, shopper.asked]).toEqual([1, 1])
})

test.each([
  { who: 'the same member', member: '7', sent: 1 },
  { who: 'another one', member: '8', sent: 2 },
])('after a restart, $who tries again', async ({ member, sent }) => {
  const mall = createMall()
  localStorage.setItem('member-id', '7')
  void mall.withdraw(50, { delay: 15_000 })
  await vi.advanceTimersByTimeAsync(0)
  localStorage.setItem('member-id', member)
  vi.resetModules()
  const anew = await import('./addOnce')
  expect(await settled(mall.withdraw(50, { isLost: false }, anew.addOnce))).toBeDefined()
  expect(mall.sent).toBe(sent)
})

test.each([
  [1, undefined],
  [2, undefined],
  [3, 3],
  [4, 4],
])('of two pieces added to one, a count of %d tells %s', (count, found) => {
  expect(higherCount(async () => count, 2).findNew(count, 1)).toBe(found)
})
