import { expect, it, vi } from 'vitest'
import { reactive, watchEffect } from 'vue'
import { unasked } from '@/api/request/unasked'
import { pagedList } from './pagedList'

vi.mock('@/api', () => import('@/api/endpoint'))

type Page = { list: { id: number }[]; total?: number; page_size?: number }
type Reply = { error: number; message: string } & Page

/** A list whose replies the test sends itself, in any order. */
const listByHand = () => {
  const calls: {
    page: number
    tab: string
    answer(page: Page, error?: number): Promise<void>
    fail(): Promise<void>
  }[] = []
  const settled = () => new Promise<void>((resolve) => setTimeout(resolve))
  const goods = pagedList(
    (page, tab: string) =>
      new Promise<Reply & { error: 0 }>((resolve, reject) => {
        calls.push({
          page,
          tab,
          answer: (reply, error = 0) => {
            resolve({ message: '', ...reply, error } as Reply & { error: 0 })
            return settled()
          },
          fail: () => {
            reject({ message: 'timeout', status: 0 })
            return settled()
          },
        })
      }),
  )
  return { goods, calls }
}

const items = (...ids: number[]) => ids.map((id) => ({ id }))

it('loads pages until the total is reached, one at a time', async () => {
  const { goods, calls } = listByHand()
  void goods.more()
  void goods.load('all')
  void goods.more()
  expect(calls).toHaveLength(1)
  expect(goods.loading).toBe(true)
  await calls[0].answer({ list: items(1, 2), total: 3 })
  expect([goods.loading, goods.ended]).toEqual([false, false])
  void goods.more()
  expect(calls[1]).toMatchObject({ page: 2, tab: 'all' })
  await calls[1].answer({ list: items(3), total: 3 })
  expect(goods.list).toEqual(items(1, 2, 3))
  expect(goods.ended).toBe(true)
  void goods.more()
  expect(calls).toHaveLength(2)
})

it('without a total, ends at a page that is not full', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(1, 2), page_size: 2 })
  expect(goods.ended).toBe(false)
  void goods.more()
  await calls[1].answer({ list: [], page_size: 2 })
  expect(goods).toMatchObject({ ended: true, empty: false })
})

it('shows each row once if the list grows between two pages, and goes on after a page without new rows', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(5, 4), total: 5 })
  void goods.more()
  await calls[1].answer({ list: items(5, 4), total: 7 })
  expect(goods).toMatchObject({ list: items(5, 4), ended: false })
  void goods.more()
  await calls[2].answer({ list: items(3, 2), total: 7 })
  void goods.more()
  await calls[3].answer({ list: items(1), total: 7 })
  expect(goods).toMatchObject({ list: items(5, 4, 3, 2, 1), ended: true })
})

it('shows all rows of a mall that sends no ids', async () => {
  const { goods, calls } = listByHand()
  const rows = (...names: string[]) => names.map((name) => ({ name })) as object[] as { id: number }[]
  void goods.load('all')
  await calls[0].answer({ list: rows('cup', 'tea'), total: 3 })
  void goods.more()
  await calls[1].answer({ list: rows('boots'), total: 3 })
  expect(goods.list).toEqual(rows('cup', 'tea', 'boots'))
})

it('ignores late replies to a former query', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(1), total: 9 })
  void goods.more()
  void goods.load('paid')
  expect(goods).toMatchObject({ list: [], empty: false, loading: true })
  await calls[2].answer({ list: items(7), total: 1 })
  await calls[1].answer({ list: items(2), total: 9 })
  expect(goods).toMatchObject({ list: items(7), ended: true, loading: false })
})

it('keeps the items while the same query loads again, and repeats a failed load', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(1, 2), total: 2 })
  void goods.load('all')
  expect(goods.list).toEqual(items(1, 2))
  await calls[1].fail()
  expect(goods).toMatchObject({ list: items(1, 2), failed: true, loading: false })
  void goods.more()
  expect(calls[2].page).toBe(1)
  await calls[2].answer({ list: [] }, 200)
  expect(goods.failed).toBe(true)
  void goods.more()
  await calls[3].answer({ list: [], total: 0 })
  expect(goods).toMatchObject({ list: [], failed: false, ended: true, empty: true })
})

it('stays as it was if a load gets lost that nobody has asked for, unless it is refused', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(1), total: 9 })
  unasked(() => goods.refresh())
  await calls[1].fail()
  expect([goods.loading, goods.failed, goods.list]).toEqual([false, false, items(1)])
  void goods.refresh()
  unasked(() => goods.refresh())
  await calls[3].fail()
  expect(goods.failed).toBe(true)
  unasked(() => goods.refresh())
  await calls[4].answer({ list: [] }, 131)
  expect(goods.failed).toBe(true)
})

it('refreshes all loaded pages at once', async () => {
  const { goods, calls } = listByHand()
  void goods.load('all')
  await calls[0].answer({ list: items(1, 2), total: 5 })
  void goods.more()
  await calls[1].answer({ list: items(3, 4), total: 5 })
  void goods.refresh()
  await calls[2].answer({ list: items(2, 3), total: 4 })
  expect(goods.list).toEqual(items(1, 2, 3, 4))
  expect(calls[3]).toMatchObject({ page: 2, tab: 'all' })
  await calls[3].fail()
  expect(goods).toMatchObject({ list: items(1, 2, 3, 4), failed: true })
  void goods.more()
  await calls[4].answer({ list: items(2, 3), total: 4 })
  await calls[5].answer({ list: items(4, 5), total: 4 })
  expect(goods).toMatchObject({ list: items(2, 3, 4, 5), ended: true })
})

it('redraws when a page changes an item of the list in its data', async () => {
  const { goods, calls } = listByHand()
  const data = reactive({ goods })
  void data.goods.load('all')
  await calls[0].answer({ list: items(1), total: 1 })
  const drawn = vi.fn()
  watchEffect(() => drawn(data.goods.list[0].id), { flush: 'sync' })
  data.goods.list[0].id = 5
  expect(drawn).toHaveBeenLastCalledWith(5)
})
