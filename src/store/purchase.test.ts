import { beforeEach, expect, it, vi } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import '@/decorator'
import { orderCreate } from './orderCreate'
import { composeOrder } from './purchaseSteps'
import { store } from './quickPurchase'

const { api, showToast } = vi.hoisted(() => ({
  api: {
    goodApi: {
      cartList: vi.fn(),
      changeCartNum: vi.fn(),
      getCartNum: vi.fn(),
      getGoodOptions: vi.fn(),
      goodDetail: vi.fn(),
    },
    orderApi: { submitGoodsForm: vi.fn() },
  },
  showToast: vi.fn(),
}))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api }))
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showToast }))

type Goods = Partial<GoodsDetailInfo['data']['goods']>
const shirt: Goods = {
  id: 7,
  type: '0',
  has_option: '1',
  stock: 5,
  dispatch_express: '1',
  ext_field: { buy_limit: 1, max_buy: 20, single_max_buy: 9 },
}
const hold = (goods: Goods = {}) => {
  const data = { goods: { ...shirt, ...goods }, buy_num: 0 }
  store.commit('quickPurchase/setGoodDetail', {
    data,
    intracity: { express_enable: 1 },
    perm: { buy: true },
  } as GoodsDetailInfo)
}

beforeEach(() => {
  vi.clearAllMocks()
  store.commit('login/setLogin', true)
  api.goodApi.changeCartNum.mockResolvedValue({ error: 0 })
  api.goodApi.getCartNum.mockResolvedValue({ error: 0, count: 1 })
  api.goodApi.cartList.mockResolvedValue({ error: 0, list: [] })
})

it.each<[string, Goods, { option_id?: number; total: number }, string]>([
  ['no option', {}, { total: 1 }, '请选择商品规格'],
  ['more than there is', {}, { option_id: 3, total: 6 }, '库存不足'],
  ['sold out goods', { stock: '0', ext_field: {} }, { option_id: 3, total: 1 }, '商品已售罄'],
  ['no way to send it', { dispatch_express: '0' }, { option_id: 3, total: 1 }, '没有可用的配送方式'],
])('refuses an order with %s', async (_, goods, choice, reason) => {
  hold(goods)
  expect(await store.dispatch('quickPurchase/createOrder', choice)).toBeUndefined()
  expect(showToast.mock.calls).toEqual([[reason]])
})

it('asks a guest to log in, and refuses a member who may not buy', async () => {
  const order = () => store.dispatch('quickPurchase/createOrder', { option_id: 3, total: 1 })
  hold()
  store.commit('login/setLogin', false)
  expect([await order(), store.state.login.loginVisible, showToast.mock.calls]).toEqual([undefined, true, []])
  store.commit('login/setLogin', true)
  store.state.quickPurchase.detailInfo!.perm.buy = false
  expect([await order(), showToast.mock.calls]).toEqual([undefined, [['您暂时没有购买权限']]])
})

it('leaves an order that is open alone, and begins the next one without its team and its times', async () => {
  const open = { extend_params: { is_join: '1', team_id: 88 }, appointment_info: [{ appointment_id: 1 }] }
  store.commit('orderCreate/setGroupsInfo', { is_join: '1', team_id: 88 })
  store.commit('orderCreate/setappointmentInfo', [{ date: '2026-05-01', appointment_id: 1, total: 1 }])
  // The allowance is above the stock, the quantity is not.
  hold()
  const query = { goods_id: 7, option_id: 3, total: 2, type: '0' }
  const order = await store.dispatch('quickPurchase/createOrder', { option_id: 3, total: 2 })
  expect(order?.query).toEqual(query)
  expect(store.state.orderCreate).toMatchObject(open)
  composeOrder(order!.purchase)
  expect(store.state.orderCreate).toMatchObject({
    goods_info: [{ goods_id: 7, option_id: 3, total: 2 }],
    extend_params: null,
    appointment_info: [],
  })
})

it('offers a product at the price of its flash sale, but for the cart at the normal one', async () => {
  api.goodApi.goodDetail.mockResolvedValue({ error: 0, data: { goods: shirt }, activity: { seckill: {} } })
  api.goodApi.getGoodOptions.mockImplementation(async ({ is_original_buy }) => ({ error: 0, is_original_buy }))
  for (const [isForCart, terms] of [
    [false, { activeName: 'seckill', is_original_buy: undefined }],
    [true, { activeName: undefined, is_original_buy: '1' }],
  ] as const) {
    await store.dispatch('quickPurchase/getQuickPurchaseData', { goodId: 7, isForCart })
    expect(store.state.quickPurchase.optionsInfo).toMatchObject(terms)
  }
})

it('ignores the option of a former product when a product without options goes into the cart', async () => {
  hold({ has_option: '0' })
  expect(await store.dispatch('quickPurchase/addCart', { option_id: 99, total: 1 })).toBe(true)
  expect(api.goodApi.changeCartNum.mock.calls[0][0]).toEqual({
    goods_id: 7,
    option_id: 0,
    total: 1,
    mode: 1,
    is_activity_goods: 0,
  })
  expect(showToast).toHaveBeenCalledWith('成功添加购物车')
  api.goodApi.changeCartNum.mockResolvedValue({ error: 1, message: '' })
  expect(await store.dispatch('quickPurchase/addCart', { total: 1 })).toBe(false)
  expect(showToast).toHaveBeenLastCalledWith('加入购物车失败')
})

it.each([
  ['20,10', { dispatch_express: '1', express_enable: 1, dispatch_verify: 1, verify_enable: '1' }, '20'],
  ['20,10', { dispatch_express: '1', express_enable: 1, dispatch_verify: '0', verify_enable: 1 }, '10'],
  ['30,20', { dispatch_express: '1', express_enable: 1, dispatch_verify: '0' }, '10'],
  ['', { dispatch_verify: '1', verify_enable: 1 }, '10'],
])('sorted by %j and with %j, a new order has the way of dispatch %s', (dispatch_sort, status, type) => {
  store.state.setting.systemSetting = { dispatch_sort }
  const state = orderCreate.state()
  orderCreate.mutations.setDispatchStatus(state, status)
  expect(state.dispatch_type).toBe(type)
})

it('begins an order without the gift card of a former one, but with its buyer', () => {
  const state = orderCreate.state()
  orderCreate.mutations.setOrderCreateInfo(state, {
    select_gift_card_id: 3,
    buyer_remark: '轻放',
    buyer_name: '林小满',
  })
  orderCreate.mutations.setDispatchStatus(state, {})
  expect(state).toMatchObject({ select_gift_card_id: '', buyer_remark: '', buyer_name: '林小满' })
})
