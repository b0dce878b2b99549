// @vitest-environment jsdom
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { CouponRecord } from '@/api/records/coupon'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { isCovered } from '@/tessaroLib/covers'
import { formatDate } from '@/util'
import HomePopups from './HomePopups.vue'
import StartDialogs from './StartDialogs.vue'

const { memberApi, orderApi, platformName } = vi.hoisted(() => ({
  memberApi: { sendGifts: vi.fn(), checkNewGifts: vi.fn(), getNoRedpacket: vi.fn() },
  orderApi: { getFirstCloseOrder: vi.fn(), orderDetail: vi.fn() },
  platformName: vi.fn(() => 'android'),
}))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { memberApi, orderApi } }))
vi.mock('@/shell', async (load) => ({
  ...(await load<object>()),
  platformName,
  quitApp: vi.fn(),
  pictureReady: async () => {},
}))

const global = {
  mocks: {
    $store: store,
    $utils: { media: String, staticImg: String, is_merchant: false },
    $Router: { auto: vi.fn() },
  },
  stubs: {
    transition: true,
    teleport: true,
    GoodsPicture: true,
    RichText: true,
    Btn: { template: '<button @click="$emit(\'btn-click\')"><slot /></button>' },
  },
}

const coupon = {
  id: 1,
  coupon_sale_type: '2',
  discount_price: '8.50',
  coupon_name: '新人折扣券',
  content: '',
} as CouponRecord
const gifts = { error: 0, popup_type: '0', coupon_info: [coupon], credit: 100, balance: '0.50' }
const orderClosing = (minutes: number) => ({
  error: 0,
  order: {
    id: 7,
    auto_close_time: formatDate(new Date(Date.now() + minutes * 60000), 'yyyy-MM-dd hh:mm:ss'),
    goods_info: [
      { id: 1, title: '连衣裙', option_title: '红+S', price_unit: '0.10', total: 3 },
      { id: 2, title: '草莓', option_title: '', price_unit: '9.90', total: 1 },
    ],
  },
})
const tellAdvert = (show: boolean | null) => store.commit('decorate/advsModule/updateState', { show })

enableAutoUnmount(afterEach)
beforeEach(() => {
  vi.clearAllMocks()
  vi.useFakeTimers({ now: new Date('2026-05-01T12:00:00') })
  orderApi.orderDetail.mockResolvedValue({ error: 0, status: '0', pay_price: '8.88' })
  memberApi.sendGifts.mockResolvedValue(gifts)
  memberApi.checkNewGifts.mockResolvedValue(gifts)
  memberApi.getNoRedpacket.mockResolvedValue({ error: 0, list: [] })
  store.state.login.isLogin = null
  store.commit('setShowNewGiftsFlag', false)
  store.commit('setShowUnPaidOrderFlag', false)
  tellAdvert(null)
  Object.assign(store.state.setting.pluginsPerms, { newGifts: true })
  store.state.setting.systemSetting.strengthen_state = '1'
})

describe('the pop-ups over the home page', () => {
  it('wait for the advert and the login check, and show once for each start of the app', async () => {
    orderApi.getFirstCloseOrder.mockResolvedValue(orderClosing(5))
    const popups = mount(HomePopups, { global })
    tellAdvert(false)
    await flushPromises()
    expect(memberApi.checkNewGifts).not.toHaveBeenCalled()
    store.commit('login/setLogin', true)
    await flushPromises()
    expect(memberApi.checkNewGifts).not.toHaveBeenCalled()
    expect(popups.find('.unpaid-order').text()).toContain('05:00后自动关闭')
    expect(popups.find('.unpaid-order').text()).toContain('红，S')
    expect(popups.find('.unpaid-order button').text()).toBe('立即支付（ 共计:￥8.88 ）')
    expect(popups.findAll('.reward-ticket').map((ticket) => ticket.text())).toEqual([
      '8.5折新人折扣券',
      '100积分新人专享积分',
    ])
    await vi.advanceTimersByTimeAsync(5 * 60000)
    expect(popups.find('.unpaid-order').exists()).toBe(false)

    popups.unmount()
    const again = mount(HomePopups, { global })
    await flushPromises()
    expect(again.find('.popup-layer').exists()).toBe(false)
  })

  it('show later what arrives after the shopper has left the page', async () => {
    orderApi.getFirstCloseOrder.mockResolvedValue(orderClosing(5))
    memberApi.sendGifts.mockResolvedValueOnce(gifts).mockResolvedValue({ error: 390100, message: '暂无新人礼' })
    tellAdvert(false)
    store.commit('login/setLogin', true)
    mount(HomePopups, { global }).unmount()
    await flushPromises()
    const popups = mount(HomePopups, { global })
    await flushPromises()
    expect(popups.find('.reward-popup').exists()).toBe(true)
    expect(popups.find('.unpaid-order').exists()).toBe(true)
  })

  it('offer a guest gifts for logging in, and then show what he has received', async () => {
    const popups = mount(HomePopups, { global })
    tellAdvert(false)
    store.commit('login/setLogin', false)
    await flushPromises()
    expect(orderApi.getFirstCloseOrder).not.toHaveBeenCalled()
    const button = popups.find('.reward-popup-button')
    expect(button.text()).toBe('立即领取')
    await button.trigger('click')
    expect(popups.find('.reward-popup').exists()).toBe(false)
    expect(store.state.login.loginVisible).toBe(true)
    store.commit('login/setLogin', true)
    await flushPromises()
    expect(popups.find('.reward-popup-button').text()).toBe('我知道了')
  })

  it('do not show an order that has expired, or gifts that are refused', async () => {
    orderApi.getFirstCloseOrder.mockResolvedValue(orderClosing(-1))
    memberApi.sendGifts.mockResolvedValue({ error: 390100, message: '暂无新人礼' })
    const popups = mount(HomePopups, { global })
    tellAdvert(false)
    store.commit('login/setLogin', true)
    await flushPromises()
    expect(popups.find('.popup-layer').exists()).toBe(false)
    expect(store.state.showUnPaidOrderFlag).toBe(false)
  })
})

describe('the questions at the start', () => {
  const tap = async (dialogs: ReturnType<typeof mount>, text: string) => {
    await dialogs
      .findAll('button')
      .find((button) => button.text() === text)!
      .trigger('click')
    const keepsPageClosed = isCovered()
    await vi.advanceTimersByTimeAsync(500)
    return keepsPageClosed
  }

  it('ask for consent until it is given, and only then offer the update', async () => {
    platformName.mockReturnValue('ios')
    store.commit('member/setUpdateInfo', { updateInfo: { description: '更快' }, isShowUpdate: true })
    const dialogs = mount(StartDialogs, { global })
    expect(dialogs.text()).toBe('')
    // The settings are loaded after the page has opened.
    store.state.setting.appSettings = { enable_wechat_login: 0, privacy_agreement: { title: '', content: '隐私政策' } }
    // The dialog opens once its text is prepared.
    await vi.dynamicImportSettled()
    await flushPromises()
    expect(await tap(dialogs, '不同意')).toBe(true)
    expect(await tap(dialogs, '仍不同意')).toBe(true)
    await tap(dialogs, '同意并继续')
    expect(localStorage.getItem('show_privacy')).toBe('1')
    expect(dialogs.text()).toContain('发现新版本')
    expect(await tap(dialogs, '暂不更新')).toBe(false)
    expect(dialogs.text()).toBe('')
  })
})
