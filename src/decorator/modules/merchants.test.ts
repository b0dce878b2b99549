// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent, DecorateKinds, PageType } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { merchgroup } from './merchgroup'

const { merchantsApi, chainShopApi, getCartNum, getCouponCenterList } = vi.hoisted(() => ({
  merchantsApi: { getMerchantsList: vi.fn(), getMerchantInfo: vi.fn() },
  chainShopApi: { getShopList: vi.fn(), getShopDetail: vi.fn() },
  getCartNum: vi.fn(),
  getCouponCenterList: vi.fn(),
}))
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { merchantsApi, chainShopApi, goodApi: { getCartNum }, memberApi: { getCouponCenterList } },
}))

beforeEach(() => {
  vi.resetAllMocks()
  for (const page of [0, 10] as const) decorator.getPage(page).clearPageInfo()
  store.commit('setting/setLocationPosition', { lat: 30, lng: 120 })
})

describe('a list of merchants', () => {
  type Params = DecorateKinds['merchgroup']['params']
  const industries = [
    { id: 4, name: '数码' },
    { id: 5, name: '生鲜' },
  ]
  const block = (params: Params, ...ids: number[]): DecorateComponent<'merchgroup'> => ({
    id: 'merchgroup',
    _comIndex_: 'shops',
    params,
    style: {},
    data: ids.map((id) => ({ id })),
  })
  const merchants = (count: number) => ({
    error: 0,
    list: Array.from({ length: count }, (_, id) => ({ id, goods: [] })),
  })

  const shown = (page: PageType = 0) =>
    decorator.getPage(page).data.pageInfo.shops?.data as { id: number }[] | undefined

  it.each<[Params, number[], PageType, object | undefined]>([
    [{ merchdata: '0' }, [8, 9], 0, { id: '8,9' }],
    [{ merchdata: '0' }, [], 0, undefined],
    [{ merchdata: '1', industries }, [], 10, { industry_id: '4,5' }],
    [{ merchdata: '1', industries }, [], 0, { industry_id: '4' }],
    [{ merchdata: 2, groups: industries }, [], 0, { group_id: '4,5' }],
    [{ merchdata: '3', openlocation: 1 }, [], 0, { lat: '30', lng: '120' }],
  ])('of %o with %o chosen, on page %i, asks for %o', async (params, ids, page, query) => {
    merchantsApi.getMerchantsList.mockResolvedValue(merchants(1))
    await merchgroup.beforeCreate(block(params, ...ids), page)
    expect(merchantsApi.getMerchantsList.mock.calls).toEqual(query ? [[{ ...query, get_activity: 1 }]] : [])
  })

  it.each<[PageType, string, number]>([
    [10, '', 20],
    [10, '3', 3],
    [0, '3', 25],
  ])('on page %i with a limit of "%s" shows %i of 25', async (page, maxnum, count) => {
    merchantsApi.getMerchantsList.mockResolvedValue(merchants(25))
    await merchgroup.beforeCreate(block({ merchdata: '3', maxnum }), page)
    expect(shown(page)).toHaveLength(count)
  })

  it('shows the industry chosen last, whichever reply comes first, and keeps it when the city changes', async () => {
    const answers: ((reply: object) => void)[] = []
    merchantsApi.getMerchantsList.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
    const byIndustry = block({ merchdata: '1', industries, openlocation: 1 })
    const loads = [merchgroup.beforeCreate(byIndustry, 0), merchgroup.searchMerchantsIndustry(byIndustry, 0, 1)]
    answers[1](merchants(2))
    answers[0](merchants(1))
    await Promise.all(loads)
    expect(shown()).toHaveLength(2)
    decorator.getModule('search').notify()
    expect(merchantsApi.getMerchantsList.mock.lastCall?.[0]).toMatchObject({ industry_id: '5' })
  })

  it('does not show the merchants of one industry when those of another could not be loaded', async () => {
    const byIndustry = block({ merchdata: '1', industries })
    const state = () => decorator.getPage(0).data.pageInfo.shops
    merchantsApi.getMerchantsList.mockResolvedValueOnce(merchants(2))
    await merchgroup.beforeCreate(byIndustry, 0)
    merchantsApi.getMerchantsList.mockRejectedValueOnce({})
    const turning = merchgroup.searchMerchantsIndustry(byIndustry, 0, 1)
    expect(state()).toMatchObject({ isLoading: true, params: { current: 1 } })
    await turning
    expect(state()).toMatchObject({ isLoading: false, params: { current: 1, isLost: true } })
    merchantsApi.getMerchantsList.mockResolvedValueOnce(merchants(1))
    await merchgroup.searchMerchantsIndustry(byIndustry, 0, 1)
    expect(state()).toMatchObject({ isLoading: false, params: { isLost: false }, data: [{ id: 0 }] })
  })
})

it("fills the top of a merchant's shop", async () => {
  const data = {
    name: '回声数码',
    template_style: '3',
    is_self_shop: 1,
    sub_shop_tag: { id: 2, name: '金牌商家' },
    verify_status: 20,
  }
  getCouponCenterList.mockResolvedValue({ error: 0, list: [{ id: 4 }] })
  decorator.setCurPagePath({ path: '/pagesMerchant/index/index', query: { shop: '3' } })
  const head = async (query: object, fields = {}) => {
    merchantsApi.getMerchantInfo.mockResolvedValue({ error: 0, data: { ...data, ...fields } })
    await (
      await decorator.loadModule('merchantInfo')
    ).getMerchantInfo(3, { path: '/pagesMerchant/index/index', query: { ...query } }, () => true)
    return decorator.getPage('merchant').data.pageInfo.merchantInfo?.params
  }
  expect(await head({})).toMatchObject({ name: '回声数码', styletype: 2, couponShow: true, coupons: [{ id: 4 }] })
  expect((await head({}))?.labels?.map(({ name }) => name)).toEqual(['自营', '金牌商家', '已认证'])
  const plain = { is_self_shop: 0, sub_shop_tag: { id: 0, name: '' }, verify_status: 10 }
  expect(await head({ previewTempType: '2' }, plain)).toMatchObject({ styletype: 1, labels: [] })
  expect(decorator.getPage('merchant').data.styleType).toBe(3)
})

it.each([
  [{ chaintype: '0' }, {}, '0'],
  [{ chaintype: '1', groups: [{ id: 6 }, { id: 7 }] }, { group_id: 6 }, '0'],
  [{ chaintype: '2', chains: [{ id: 1 }, { id: 2 }] }, { ids: '1,2' }, '1'],
])('lists the stores of a chain: %o', async (params, query, noChainShop) => {
  const shops = noChainShop === '1' ? [] : [{ id: 1 }]
  chainShopApi.getShopList.mockResolvedValue({ error: 0, data: shops })
  const block: DecorateComponent<'chainlist'> = { id: 'chainlist', _comIndex_: 'stores', params, style: {}, data: [] }
  await (await decorator.loadModule('chainlist')).beforeCreate(block, 0)
  expect(chainShopApi.getShopList).toHaveBeenCalledWith({ ...query, lat: '30', lng: '120' })
  expect(store.state.chainShop.chain_list_params).toEqual(query)
  expect(decorator.getPage(0).data.pageInfo.chainlist?.data).toEqual(shops)
  expect(localStorage.getItem('noChainShop')).toBe(noChainShop)
})

it('shows the chosen store, if there is one, and its distance once the shopper is located', async () => {
  chainShopApi.getShopDetail.mockImplementation(({ lat }) => ({ error: 0, data: { id: 2, distance: lat && 2320 } }))
  decorator.initStatus()
  store.commit('setting/setLocationPosition', { lat: '', lng: '' })
  const block: DecorateComponent<'chainswitch'> = { id: 'chainswitch', _comIndex_: 'store', params: {}, style: {} }
  const chainswitch = await decorator.loadModule('chainswitch')
  await chainswitch.beforeCreate(block, 0)
  expect(chainShopApi.getShopDetail).not.toHaveBeenCalled()
  localStorage.setItem('sub_shop_id', '2')
  await chainswitch.beforeCreate(block, 0)
  const distance = () => decorator.getPage(0).data.pageInfo.chainswitch?.data?.distance
  expect(distance()).toBe('')
  store.commit('setting/setLocationPosition', { lat: 31, lng: 121 })
  await vi.waitFor(() => expect(distance()).toBe(2320))
})
