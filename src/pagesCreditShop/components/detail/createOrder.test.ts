import { beforeEach, expect, it, vi } from 'vitest'
import type { ExchangedGoods } from '@/api/records/creditGoods'
import '@/decorator'
import { store } from '@/store/creditQuickPurchase'
import type { NewOrder } from '@/store/purchaseSteps'
import { createOrder } from './createOrder'

const { api, showToast } = vi.hoisted(() => ({ api: { orderApi: { submitGoodsForm: vi.fn() } }, showToast: vi.fn() }))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api }))
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showToast }))
vi.mock('@/common/form/validDiyForm', () => ({ validDiyForm: ({ id }: { id: number }) => ({ form_id: id }) }))

const item = { id: 90, type: '0', credit_shop_stock: 3, min_price_credit: 200, min_price: '0.00' }
const shirt = { id: 7, type: '0', has_option: '1', dispatch_express: '1' }
const withForm = { ...shirt, has_option: '0', form_data: { id: 5, content: '[]' } }

beforeEach(() => {
  vi.clearAllMocks()
  store.commit('login/setLogin', true)
  api.orderApi.submitGoodsForm.mockResolvedValue({ error: 1 })
})

interface Case {
  goods?: object
  credit_shop?: object
  buy?: unknown
  option_id?: number
  /** The toast after exchanging from a card and from the item's page, or true if the order begins. */
  card: string | true
  page: string | true
}

it.each<[string, Case]>([
  ['without an option', { card: '请选择商品规格', page: '请选择商品规格' }],
  ['by appointment without one', { goods: { ...shirt, type: '3' }, card: true, page: '请选择商品规格' }],
  [
    'that is sold out and closed to the member',
    {
      credit_shop: { credit_shop_stock: '0' },
      buy: '',
      option_id: 4,
      card: '您暂时没有购买权限',
      page: '您暂时没有购买权限!',
    },
  ],
  [
    'that is sold out',
    { credit_shop: { credit_shop_stock: '0' }, option_id: 4, card: '商品已售罄', page: '商品已售罄' },
  ],
  [
    'that nobody can send',
    {
      goods: { ...shirt, dispatch_express: '0' },
      option_id: 4,
      card: '没有可用的配送方式',
      page: '没有可用的配送方式',
    },
  ],
  ['whose form the shop refuses', { goods: withForm, card: true, page: '' }],
  ['that is a coupon', { credit_shop: { type: '1' }, goods: { id: 3, has_option: '1' }, card: true, page: true }],
  ['that can be had', { option_id: 4, card: true, page: true }],
])('an item %s', async (_name, { goods = shirt, credit_shop, buy = '0', option_id, card, page }) => {
  const info = {
    credit_shop: { ...item, ...credit_shop },
    data: { goods },
    perm: { buy },
    intracity: { express_enable: 1 },
  } as unknown as ExchangedGoods
  const told = async (road: () => Promise<NewOrder | undefined>) => {
    showToast.mockClear()
    const order = await road()
    if (order) expect(order.query).toMatchObject({ goods_id: 90, total: 1, plugin: 'creditShop' })
    return order ? true : (showToast.mock.calls[0]?.[0] ?? '')
  }
  store.commit('creditQuickPurchase/setGoodDetail', info)
  expect(await told(() => store.dispatch('creditQuickPurchase/createOrder', { option_id }))).toBe(card)
  expect(await told(() => createOrder(info, { option_id }))).toBe(page)
})
