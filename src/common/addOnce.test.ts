import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { sessionStorage } from '@/shell'
import { addOnce, newRow } from './addOnce'

beforeEach(() => {
  vi.useFakeTimers()
  sessionStorage.keepOnly([])
})
afterEach(() => void vi.useRealTimers())

const busy = { error: -1, message: '系统繁忙' }
const success = { error: 0 as const, message: '' }

interface Row {
  id: number
  money: number
}

/** A mall that takes its time, and a line on which the answer may be lost. */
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
    withdraw: (money = 50, how: { isLost?: boolean; delay?: number } = {}) =>
      addOnce(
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

test('what was added before an answer was lost is found in the list', async () => {
  const mall = createMall()
  expect(await settled(mall.withdraw())).toMatchObject({ id: 2 })
  expect(await settled(mall.withdraw())).toMatchObject({ id: 3 })
})

test('as long as the list is refused nothing more is sent, and the next tap finds what was done', async () => {
  const mall = createMall()
  const first = mall.withdraw()
  mall.isBusy = true
  expect(await settled(first)).toBeUndefined()
  expect(await settled(mall.withdraw())).toBeUndefined()
  mall.isBusy = false
  expect(await settled(mall.withdraw())).toMatchObject({ id: 2 })
  expect(mall.sent).toBe(1)
})

test('a second page asks what became of the call of the first, which still waits', async () => {
  const mall = createMall()
  const first = mall.withdraw(50, { isLost: false, delay: 15_000 })
  await vi.advanceTimersByTimeAsync(1000)
  const second = mall.withdraw(50)
  const other = mall.withdraw(20, { isLost: false })
  expect(await settled(second)).toMatchObject({ money: 50 })
  expect(await first).toEqual(success)
  expect(await other).toEqual(success)
  expect(mall.rows.map(({ money }) => money)).toEqual([50, 20, 50])
})

test('after a reload the mall is given time', async () => {
  const mall = createMall()
  const former = vi.spyOn(mall, 'send').mockReturnValueOnce(new Promise(() => {}))
  void mall.withdraw()
  await vi.advanceTimersByTimeAsync(0)
  setTimeout(() => mall.rows.unshift({ id: 2, money: 50 }), 7000)
  vi.resetModules()
  const anew = await import('./addOnce')
  const list = anew.newRow(mall.list, ({ id }: Row) => id)
  expect(await settled(anew.addOnce('withdrawal of 50', list, () => mall.send()))).toEqual({ id: 2, money: 50 })
  expect(former).toHaveBeenCalledTimes(1)
})
