// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { api } from '@/api'
import type { MerchantCoupon } from '@/api/records/coupon'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import { depositOf } from '@/components/activity/deposit'
import { localStorage } from '@/shell'
import { store } from '@/store'
import CodeButton from './CodeButton.vue'
import { priceSize } from './coupon/couponText'
import { liveRoom } from './live/liveRoom'
import { memberFigures } from './member/figures'
import MerchantCoupons from './merchant/MerchantCoupons.vue'
import Merchgroup from './Merchgroup.vue'

const toast = vi.hoisted(() => vi.fn())
vi.mock('@/shell', async (load) => ({ ...(await load<object>()), showToast: toast }))

const mocks = { $Route: { path: '/pagesMerchant/index/index', query: { shop: '7' } } }

it.each([
  ['100.00', 1, 2, 0, 48],
  ['100.00', 4, 3, 0, 34],
  ['123456789012', 1, 1, 0, 48],
  ['123456789012', 3, 3, 0, 23],
  ['1000.00', 4, 4, 60, 36],
  ['1000.00', 4, 2, 60, 30],
])('the price %s of look %i, %i in a row, beside margins of %i, is %i high', (price, look, inRow, margin, size) => {
  expect(priceSize(price, look, inRow, margin)).toBe(size)
})

it.each([
  [{ presell_type: 0, goods_info: { front_money: '5.00', front_money_deduct: '10.00' } }, '0', '￥5抵￥10'],
  [{ presell_type: '0', price_range: { min_price: '2.50', min_price_deduct: '4.00' } }, '1', '￥2.5抵￥4'],
  [{ presell_type: 0 }, '0', '￥0抵￥0'],
  [{ presell_type: 1 }, '0', undefined],
])('the deposit of %o', (presellData, has_option, text) => {
  expect(depositOf({ gid: 1, has_option, presellData: presellData as never })).toBe(text)
})

it('shows the parts of a live room that the operator has set to "0"', () => {
  const block = { id: 'liver', _comIndex_: 'liver', params: { liverstyle: 'list' }, style: {}, data: [] } as const
  const shown = { ...block.params, showstatus: '0', shownickname: 0, showgoods: '0' } as const
  const room = { id: 1, status: 102, start_time: '2026-05-01 20:00:00', goods_count: 5, goods_list: [{ thumb: 'a' }, { thumb: 'b' }] } // prettier-ignore
  const drawn = liveRoom(room, { ...block, params: shown, data: [] })
  expect(drawn).toMatchObject({ status: { text: '预告：05-01 20:00' }, host: '主播：', more: '+3' })
  expect(liveRoom(room, { ...block, data: [] })).toMatchObject({ status: undefined, host: undefined, goods: [] })
  expect(liveRoom({ id: 1, status: 108 }, { ...block, params: shown, data: [] }).status).toBeUndefined()
})

it.each([
  [undefined, false, ['￥8', 0]],
  [['3', '0'], false, ['￥8']],
  [['3', '0'], true, ['￥8', '2']],
  [[], true, []],
])('of the figures %o, with gift cards %s, a member sees %o', (financeBtn, hasGiftCards, figures) => {
  const info = { money: '8', credit: '0.00', gift_card_count: '2' } as never
  const block = { id: 'member', _comIndex_: 'member', params: { financeBtn }, style: {}, info } as const
  expect(memberFigures(block, hasGiftCards).map(({ figure }) => figure)).toEqual(figures)
})

it('raises the bars of a page only while a code lies over it', async () => {
  const button = mount(CodeButton, { props: { click: 0 }, global: { mocks } })
  await button.trigger('click')
  expect(store.state.decorate.maskStatus).toBe(false)
})

describe('merchants', () => {
  const block: DecorateComponent<'merchgroup'> = {
    id: 'merchgroup',
    _comIndex_: 'merchgroup',
    params: {
      merchdata: '0',
      maxnum: 1,
      showtype: 'good',
      styletype: 'common',
      showenterbtn: '1',
      enterbtntype: 2,
    },
    style: {},
    data: [
      {
        id: 5,
        merchid: 5,
        goods: [{}, { seckill: {} }].map((activities, id) => ({
          id,
          title: '',
          sub_title: '',
          thumb: '',
          price: '9.00',
          delprice: '',
          sales: 0,
          buy_button_status: '1',
          buy_button_settings: { price_text: '面议' } as never,
          activities: activities as never,
        })),
      },
      { id: 6, merchid: 6 },
    ],
  }

  it('open on a tap on any kind of button, and show the price of products in an activity', async () => {
    const group = mount(Merchgroup, { props: { componentData: block }, global: { mocks } })
    expect(group.findAll('.merchant-goods-price').map((price) => price.text())).toEqual(['面议', '￥9.00'])
    await group.findAll('header button')[1].trigger('click')
    expect(localStorage.getItem('merchant__id')).toBe('6')
    const [[event]] = group.emitted('custom-event') as [[BlockEvent]]
    expect(event).toMatchObject({ target: 'merchgroup/clickBtn', data: { item: { merchid: 6 }, index: 1 } })
  })
})

describe("a merchant's coupons", () => {
  const coupon = { id: 3, coupon_sale_type: '2', discount_price: '8.50', enough: '59.00', receive: true }
  const success = (reply: object) => Promise.resolve({ error: 0, ...reply }) as never

  beforeEach(() => void vi.spyOn(api.memberApi, 'getCouponCenterList').mockReturnValue(success({ list: [coupon] })))
  afterEach(() => void vi.restoreAllMocks())

  it('are received once on a double tap, and then reloaded', async () => {
    const receive = vi.spyOn(api.memberApi, 'getCoupon').mockReturnValue(success({}))
    vi.spyOn(api.memberApi, 'getMyCouponList').mockReturnValue(success({ list: [], total: 0 }))
    const loaded = [coupon] as unknown as MerchantCoupon[]
    const strip = mount(MerchantCoupons, { props: { shop: 7, loaded }, global: { mocks } })
    expect(strip.text()).toContain('8.5折')
    void strip.get('button').trigger('click')
    void strip.get('button').trigger('click')
    await flushPromises()
    expect(receive).toHaveBeenCalledOnce()
    expect(toast).toHaveBeenCalledWith('领取成功')
    expect(api.memberApi.getCouponCenterList).toHaveBeenCalledExactlyOnceWith(
      { pager: 0, get_sub_shop_coupon: 1, sub_shop_id: '7' },
      { cache: 100 },
    )
  })
})
