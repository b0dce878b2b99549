// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { ActivityName } from '@/api/records/activity'
import type { TeamGoods } from '@/api/records/design/activityGoods'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'

/**
 * vi.mock is moved above the imports, so the mocks its factories use must be created even earlier,
 * which vi.hoisted does.
 */
const { goodApi, mall } = vi.hoisted(() => ({
  goodApi: { goodList: vi.fn(), getActivityGoods: vi.fn(), getActivity: vi.fn() },
  mall: { isMultiMerchant: vi.fn() },
}))
// Only api is replaced; the other exports come from the real endpoint module, so replies are still
// judged by real code.
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { goodApi } }))
vi.mock('@/mall', async (original) => ({ ...(await original<object>()), ...mall }))

beforeEach(() => {
  // Resetting also removes the mocked replies, so the defaults have to be set after it.
  vi.resetAllMocks()
  // The decorator is shared by all tests in this file, so blocks left on page 20 would show up in
  // the next test.
  decorator.getPage(20).clearPageInfo()
  goodApi.goodList.mockResolvedValue({ error: 200705 })
  goodApi.getActivityGoods.mockResolvedValue({ error: 200705 })
  goodApi.getActivity.mockResolvedValue({ error: 0, id: 3, end_time: '2030-01-01 00:00:00' })
})

/**
 * The block is stored under its _comIndex_, "sale", which is where shown looks for it. Its product
 * 7 is the id expected in the queries.
 */
const block = (id: ActivityName, params: TeamGoods['params']): DecorateComponent<ActivityName> => ({
  id,
  _comIndex_: 'sale',
  params,
  style: {},
  data: [{ gid: 7, id: 7 }],
})
/**
 * Waits for the products. The module doesn't await the activity's own request, so the checks on
 * activeInfo rely on a mock that answers at once.
 */
const load = (id: ActivityName, params: TeamGoods['params'] = {}) =>
  decorator.getModule(id).beforeCreate(block(id, params), 20)
const shown = () => decorator.getPage(20).data.pageInfo.sale

describe('the products of an activity', () => {
  const chosen = { activityData: { id: 3 } }

  // The columns are activity, params, several merchants, endpoint, expected activity_id and
  // whether the activity is loaded. Only seckill with type "0" in a mall of several merchants
  // switches to getActivityGoods and drops its id; changing the type or taking groupsRebate
  // instead goes back to goodList. A pre-sale without an activity sends an empty string, where
  // groups sends undefined.
  it.each<[ActivityName, TeamGoods['params'], boolean, 'goodList' | 'getActivityGoods', object, boolean]>([
    ['groups', chosen, false, 'goodList', { activity_id: 3 }, true],
    ['groups', {}, false, 'goodList', { activity_id: undefined }, false],
    ['presell', chosen, false, 'goodList', { activity_id: 3 }, false],
    ['presell', {}, false, 'goodList', { activity_id: '' }, false],
    ['seckill', { ...chosen, activityGoodsType: '0' }, false, 'goodList', { activity_id: 3 }, true],
    ['seckill', { ...chosen, activityGoodsType: '0' }, true, 'getActivityGoods', { activity_id: undefined }, false],
    ['seckill', { ...chosen, activityGoodsType: '1' }, true, 'goodList', { activity_id: 3 }, true],
    ['groupsRebate', { ...chosen, activityGoodsType: '0' }, true, 'goodList', { activity_id: 3 }, true],
  ])('%s with %o (several merchants: %s) come from %s', async (id, params, isMulti, endpoint, query, hasActivity) => {
    mall.isMultiMerchant.mockReturnValue(isMulti)
    await load(id, params)
    const { goodList, getActivityGoods, getActivity } = goodApi
    // Joining the calls of both endpoints proves that there was one request in total; the next
    // check tells which endpoint got it.
    expect([...goodList.mock.calls, ...getActivityGoods.mock.calls]).toEqual([
      [
        { id: [7], get_activity: 1, activity_type: id, ...query },
        { cache: 10000, errorToast: false },
      ],
    ])
    expect(goodApi[endpoint]).toHaveBeenCalledOnce()
    expect(getActivity).toHaveBeenCalledTimes(hasActivity ? 1 : 0)
    expect(shown()?.params).toEqual(hasActivity ? { activeInfo: expect.objectContaining({ id: 3 }) } : undefined)
  })

  const running = { id: 3, start_time: '', end_time: '' }
  // Kinds that start with "groups" compare with min_price, 8, the others with original_price, 20.
  // An announced activity fills the data of each kind except the pre-sale, whose field stays
  // undefined.
  it.each([
    ['groups', { groups: running }, { productprice: 8, groupsData: running }],
    ['groupsFission', { preheat_activity: running }, { productprice: 8, groupsFissionData: running }],
    ['seckill', { preheat_activity: running }, { productprice: 20, seckillData: running }],
    ['presell', { preheat_activity: running }, { productprice: 20, presellData: undefined }],
    ['presell', undefined, { productprice: 20, presellData: undefined }],
  ] as const)('of %s carry their activity: %o', async (id, activities, fields) => {
    const record = { id: 7, title: '保温杯', price: '10.00', original_price: '20.00', min_price: '8.00', activities }
    goodApi.goodList.mockResolvedValue({ error: 0, list: [record] })
    await load(id)
    expect(shown()?.data).toMatchObject([{ gid: 7, id: 7, price: 10, ...fields }])
  })
})

// The three loads share one page, so each step starts from what the one before left: one product,
// still one after the rejected request, and none after the reply with an error code.
it('empties the block when its activity is gone, and keeps the products when the request fails', async () => {
  goodApi.goodList.mockResolvedValue({ error: 0, list: [{ id: 7 }] })
  await load('groups')
  goodApi.goodList.mockRejectedValue(new Error('offline'))
  await load('groups')
  expect(shown()?.data).toHaveLength(1)
  goodApi.goodList.mockResolvedValue({ error: 200814 })
  await load('groups')
  expect(shown()?.data).toEqual([])
})
