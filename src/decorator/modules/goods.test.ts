// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { GoodsGroup } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { goodsQuery } from './goodsLoaders'

const { goodList, getCreditShopList } = vi.hoisted(() => ({ goodList: vi.fn(), getCreditShopList: vi.fn() }))
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { goodApi: { goodList }, creditShopApi: { getCreditShopList } },
}))

beforeEach(() => {
  goodList.mockReset()
})

const group = (params: Partial<GoodsGroup['params']>, ...gids: number[]): GoodsGroup => ({
  params: { goodstype: '0', ...params },
  style: {},
  data: gids.map((gid) => ({ gid })),
})

it.each([
  [group({ goodsdata: '0', goodssort: '2' }, 4, 0, 7), { id: [4, 7], pagesize: 2, sort: '', by: '' }],
  [group({ goodsdata: '0' }, 0), undefined],
  [
    group({ goodsdata: '1', cateid: 9, goodsnum: '6', goodssort: '3' }, 1),
    { category_id: 9, pagesize: 6, sort: 'price', by: 'asc' },
  ],
  [group({ goodsdata: '1', cateid: '' }, 1), undefined],
  [
    group({ goodsdata: '2', groupid: 3, goodsnum: 4, goodssort: 1 }, 1),
    { group_id: 3, pagesize: 4, sort: 'sales', by: 'desc' },
  ],
  [group({ goodsdata: '3', goodsnum: 9 }, 1, 2), { is_new: 1, pagesize: 2, sort: '' }],
  [group({ goodsdata: 'is_hot' }, 1), { is_hot: 1 }],
])('asks for what the operator wants: %#', (design, query) => {
  if (query) expect(goodsQuery(design)).toMatchObject({ ...query, page: 1, get_activity: 1 })
  else expect(goodsQuery(design)).toBeUndefined()
})

const record = (id: number, fields = {}) => ({ id, title: `${id}`, price: '10.50', original_price: '20.00', ...fields })

describe('a goods block', () => {
  const block: DecorateComponent<'goods'> = { id: 'goods', _comIndex_: 'goods_a', ...group({ goodsdata: '0' }, 1) }
  const load = () => decorator.getModule('goods').beforeCreate(block, 20)
  const shown = () => decorator.getPage(20).data.pageInfo.goods_a?.data

  it('shows the member price, and keeps its products when a later request fails', async () => {
    goodList.mockRejectedValueOnce(new Error('offline'))
    await load()
    expect(shown()).toEqual([])
    goodList.mockResolvedValueOnce({
      error: 0,
      list: [record(1, { activities: { member_price: '9.00' } }), null, record(2)],
    })
    await load()
    expect(shown()).toMatchObject([
      { gid: 1, price: 9, productprice: 20 },
      { gid: 2, price: 10.5 },
    ])
    goodList.mockRejectedValueOnce(new Error('offline'))
    await load()
    expect(shown()).toHaveLength(2)
    goodList.mockResolvedValueOnce({ error: 200705 })
    await load()
    expect(shown()).toEqual([])
  })

  it('loads products and coupons from the points mall', async () => {
    const item = { id: 5, goods_id: 8, min_price: '5.00', min_price_credit: 100, credit_shop_stock: 3, sale: '2' }
    getCreditShopList.mockResolvedValueOnce({
      error: 0,
      list: [
        { ...item, type: '0', shop_goods: { title: '茶杯', price: '30.00' } },
        { ...item, type: '1', shop_coupon: { coupon_name: '满减券', credit: 50 } },
      ],
    })
    await decorator
      .getModule('goods')
      .beforeCreate({ ...block, params: { goodstype: '1', creditgoodsdata: '0' }, data: [{ gid: 5, id: 5 }] }, 20)
    expect(getCreditShopList.mock.calls[0][0]).toEqual({ status: '1', id: '5' })
    expect(shown()).toMatchObject([
      { credit_good: true, gid: 5, act_type: '0', title: '茶杯', credit_shop_credit: 100 },
      { credit_good: true, gid: 5, act_type: '1', title: '满减券', shop_coupon_credit: 50 },
    ])
  })
})

it('keeps the products of every tab, even if replies come in another order', async () => {
  const tab = (title: string) => ({ title, goods: group({ goodsdata: '1', cateid: title, goodsnum: 2 }, 1) })
  const block: DecorateComponent<'tabbar'> = {
    id: 'tabbar',
    _comIndex_: 'tabbar_a',
    params: {},
    style: {},
    data: [tab('a'), tab('b'), tab('c')],
  }
  const replies: Record<string, (goods: number[]) => void> = {}
  goodList.mockImplementation(
    ({ category_id }: { category_id: string }) =>
      new Promise((resolve) => {
        replies[category_id] = (ids) => resolve({ error: 0, list: ids.map((id) => record(id)) })
      }),
  )
  const tabbar = decorator.getModule('tabbar')
  const loads = [tabbar.beforeCreate(block, 20), tabbar.getTabGoods(block, 20, 1)]
  replies.b([3, 4])
  await loads[1]
  replies.a([1])
  await loads[0]
  const { params, data } = decorator.getPage(20).data.pageInfo.tabbar_a as typeof block
  expect(params.current).toBe(1)
  expect(data.map(({ isLoaded, goods }) => isLoaded && goods.data.map(({ gid }) => gid))).toEqual([
    [1],
    [3, 4],
    undefined,
  ])

  goodList.mockRejectedValue(new Error('offline'))
  for (const tab of [1, 2]) await tabbar.getTabGoods(block, 20, tab)
  const tabs = (decorator.getPage(20).data.pageInfo.tabbar_a as typeof block).data
  expect(tabs.map(({ isLost }) => Boolean(isLost))).toEqual([false, false, true])
})
