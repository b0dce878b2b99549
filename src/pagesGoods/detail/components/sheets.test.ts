// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { Component } from 'vue'
import { api } from '@/api'
import GoodsActive from '@/components/goods/detail/GoodsActive.vue'
import GoodsCoupon from '@/components/goods/detail/GoodsCoupon.vue'
import { store } from '@/store'
import { components } from '@/tessaroLib'
import GroupModal from './GroupModal.vue'
import RewardModal from './RewardModal.vue'

const draw = (component: Component, props: object) =>
  mount(component, {
    props,
    global: { components, mocks: { $store: store }, stubs: { teleport: true, transition: true } },
  })

beforeEach(() => {
  store.state.login.isLogin = true
  vi.clearAllMocks()
})
afterEach(() => {
  Object.assign(store.state.login, { isLogin: false, isNeedBind: false, isBind: undefined })
  store.commit('setting/setSystemSetting', { shop_type: '0', registry_settings: undefined })
  vi.restoreAllMocks()
})

describe('the coupons of a product', () => {
  const coupon = { id: 7, coupon_sale_type: '2', discount_price: '8.50', enough: '99.00', is_has: 0, time_limit: '1' }
  const onOnRefresh = vi.fn()
  const list = () => draw(GoodsCoupon, { info: { type: 'coupon', items: [{ ...coupon, limit_day: 7 }] }, onOnRefresh })

  it.each([
    [0, true],
    [100, false],
  ])('are received once by a double tap; reply %i marks them: %s', async (error, isReceived) => {
    const receive = vi.spyOn(api.memberApi, 'getCoupon').mockResolvedValue({ error } as never)
    vi.spyOn(api.memberApi, 'getMyCouponList').mockResolvedValue({ error: 0, list: [] } as never)
    const coupons = list()
    expect(coupons.text()).toContain('8.5折满99可用')
    expect(coupons.text()).toContain('即领取日内7天有效')
    const button = coupons.find('button')
    await Promise.all([button.trigger('click'), button.trigger('click')])
    await flushPromises()
    expect(receive).toHaveBeenCalledTimes(1)
    expect(coupons.find('.goods-coupon-stamp').exists()).toBe(isReceived)
    expect(onOnRefresh).toHaveBeenCalledTimes(isReceived ? 1 : 0)
  })

  it('are loaded again when one was received after their sheet had closed', async () => {
    vi.spyOn(api.memberApi, 'getMyCouponList').mockResolvedValue({ error: 0, list: [] } as never)
    let answer = (_reply: object) => {}
    vi.spyOn(api.memberApi, 'getCoupon').mockReturnValue(new Promise((resolve) => (answer = resolve)) as never)
    const coupons = list()
    await coupons.find('button').trigger('click')
    await flushPromises()
    coupons.unmount()
    answer({ error: 0 })
    await flushPromises()
    expect(onOnRefresh).toHaveBeenCalledOnce()
  })

  it('wait for a bound number where the shop asks for one', async () => {
    const receive = vi.spyOn(api.memberApi, 'getCoupon')
    Object.assign(store.state.login, { isNeedBind: true, isBind: false })
    store.commit('setting/setSystemSetting', {
      registry_settings: { bind_scene: { get_coupon: '1' }, h5_login_method: 0 },
    })
    const coupons = list()
    await coupons.find('button').trigger('click')
    await flushPromises()
    expect(receive).not.toHaveBeenCalled()
    expect(coupons.emitted('on-input')).toEqual([[false]])
  })
})

describe('the list of all teams', () => {
  const end_time = new Date(Date.now() + 3_600_000).toLocaleString('sv')
  const teams = (count: number) =>
    Array.from({ length: count }, (_, id) => ({ id, success_num: 3, count: 1, end_time, is_join: id ? '0' : '1' }))
  const sheet = (activityName: string, count: number) =>
    draw(GroupModal, { value: true, sale: { activityName, activityData: { team: teams(count) } } })

  it.each([
    ['groups', 4, 4, false],
    ['groups', 7, 5, true],
    ['groupsFission', 7, 7, false],
  ])('of %s shows of %i teams %i, and says so: %s', (name, count, shown, saysSo) => {
    const list = sheet(name, count)
    expect(list.findAll('.group-item')).toHaveLength(shown)
    expect(list.text().includes('仅显示5个可参与的拼团')).toBe(saysSo)
  })

  it('leads a member to the page of his kind of team, and closes', async () => {
    const list = sheet('groupsRebate', 2)
    await list.find('.group-item').trigger('click')
    expect(list.emitted('custom-event')).toMatchObject([[{ target: 'detail_sale/clickGroupsRebateItem' }]])
    expect(list.emitted('input')).toEqual([[false]])
  })
})

it('a reward below one point or yuan has no card, but a red packet always has', () => {
  const reward = { credit: '0.8', balance: '2.50', red_package: { money: '0.50' } }
  const cards = draw(RewardModal, { value: true, reward }).findAll('.reward-card')
  expect(cards.map((card) => card.text())).toEqual(['￥2.5购物奖励余额', '￥0.5购物奖励红包'])
})

it('a full reduction leads to its products, and is not listed where several merchants sell', () => {
  const full = { type: 'full', name: '满减', enough: 9, deduct: 1 }
  const reduction = { type: 'fullReduce', name: '满减', data: { id: 3, rules: [] } }
  const list = () => draw(GoodsActive, { info: { type: 'active', items: [reduction, full] } })
  expect(
    list()
      .findAll('li')
      .map((item) => item.find('button').exists()),
  ).toEqual([true, false])
  store.commit('setting/setSystemSetting', { shop_type: '20' })
  expect(list().text()).toBe('满减商户满￥9立减￥1')
})
