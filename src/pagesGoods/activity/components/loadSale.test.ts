import { beforeEach, expect, it, vi } from 'vitest'
import type { ActivityName } from '@/api/records/activity'
import { loadSale, wantedIn } from './loadSale'

const goodApi = vi.hoisted(() => ({ getActivity: vi.fn(), goodList: vi.fn() }))
vi.mock('@/api', async (original) => ({ ...(await original<object>()), api: { goodApi } }))

beforeEach(() => {
  goodApi.getActivity.mockReset().mockResolvedValue({ error: 0, status: 1 })
  goodApi.goodList.mockReset().mockResolvedValue({ error: 0, list: [{ id: 1 }], total: 1 })
})

it.each<[ActivityName, Record<string, string>, object | undefined]>([
  ['groups', { type: 'activity', id: '4' }, { activity_id: '4' }],
  ['seckill', { type: 'goods', goodsID: '4,5' }, { id: ['4', '5'] }],
  ['seckill', { id: '4' }, undefined],
  ['groupsRebate', { id: '4' }, { activity_id: '4' }],
  ['groupsFission', {}, undefined],
  ['presell', { activityId: '4' }, { activity_id: '4' }],
  ['presell', {}, { activity_id: '' }],
])('the list of %s reads from the query %j that it shows %j', (sale, query, wanted) => {
  expect(wantedIn(sale, query)).toEqual(wanted)
})

it('returns the activity with its products', async () => {
  expect(await loadSale(1, 'groups', { activity_id: '4' })).toMatchObject({
    list: [{ id: 1 }],
    activity: { status: 1 },
  })
  expect(await loadSale(1, 'groups', { id: ['1'] })).toMatchObject({ list: [{ id: 1 }] })
  expect(goodApi.getActivity).toHaveBeenCalledOnce()
})

it('reports that an activity is over, even if its products are refused', async () => {
  goodApi.getActivity.mockResolvedValue({ error: 0, status: -1 })
  goodApi.goodList.mockResolvedValue({ error: 5 })
  expect(await loadSale(1, 'groups', { activity_id: '4' })).toMatchObject({ error: 0, activity: { status: -1 } })
})

it('returns an empty list if the query names nothing, or the activity has no products', async () => {
  expect(await loadSale(1, 'seckill')).toMatchObject({ error: 0, list: [] })
  expect(goodApi.goodList).not.toHaveBeenCalled()
  goodApi.goodList.mockResolvedValue({ error: 200705 })
  expect(await loadSale(1, 'seckill', { activity_id: '4' })).toMatchObject({ error: 0, list: [] })
})

it('shows the products of a refused activity only in a pre-sale', async () => {
  goodApi.getActivity.mockResolvedValue({ error: 5 })
  expect(await loadSale(1, 'seckill', { activity_id: '4' })).toMatchObject({ error: 0, list: [] })
  expect(await loadSale(1, 'presell', { activity_id: '4' })).toMatchObject({ list: [{ id: 1 }] })
})
