// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { ActivityRecord } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import ActivityGoods from '@/components/decorate/templates/ActivityGoods.vue'
import { store } from '@/store'
import ActivityCountdown from './ActivityCountdown.vue'
import { seckillView } from './seckillView'
import { teamView } from './teamView'

type TeamKind = 'groups' | 'groupsRebate' | 'groupsFission'

const teams = (id: TeamKind, item: object, params = {}) =>
  ({
    id,
    _comIndex_: id,
    params: { listtype: 'list', ...params },
    style: {},
    data: [{ gid: 7, id: 7, has_option: '0', ...item }],
  }) as DecorateComponent<TeamKind>

const rebate = (rebate_type: string, reward: object) => ({
  groupsRebateData: { activity_price: '66.00', rules: { success_num: '3', rebate_type, ...reward } },
})

it.each<[string, TeamKind, object, object, object?]>([
  ['a price for one', 'groupsRebate', rebate('1', {}), { price: '66', team: '3人团', note: '返优惠券' }],
  ['a share', 'groupsRebate', rebate('2', { rebate_balance: { 7: { value: 5, type: '1' } } }), { note: '返余额5%' }],
  ['an amount', 'groupsRebate', rebate('2', { rebate_balance: { 7: { value: 5, type: '0' } } }), { note: '返余额￥5' }],
  ['points', 'groupsRebate', rebate('3', { rebate_credit: { 7: 20 } }), { note: '返积分20' }],
  ['a red packet', 'groupsRebate', rebate('4', { rebate_red_package: { money: '1.5' } }), { note: '返红包￥1.5' }],
  [
    'no reward that belongs to another product',
    'groupsRebate',
    rebate('3', { rebate_credit: { 8: 20 } }),
    { note: '' },
  ],
  [
    'which members get a free order',
    'groupsFission',
    { groupsFissionData: { inner_type: 2 } },
    { terms: ['2人团', '随机免单'], price: '0' },
  ],
  ['a product without an activity', 'groupsFission', {}, { terms: ['2人团', '顺位免单'], team: '2人团', price: '0' }],
  [
    'the lowest price of a ladder, cut off and not rounded',
    'groups',
    { groupsData: { inner_type: '1', price_range: { min_price: '19999.00' } } },
    { team: '阶梯团', price: '1.99万' },
  ],
])('a team card shows %s', (_, kind, item, card) => {
  expect(teamView(teams(kind, item, { showreward: '1' })).cards[0]).toMatchObject(card)
})

describe('a flash sale', () => {
  const item: DecorateGoodsItem = { gid: 1, id: 11, title: '茶杯', has_option: '0', productprice: 20 }
  const sale = (params: object, listtype: 'scroll' | 'list' = 'scroll'): DecorateComponent<'seckill'> => ({
    id: 'seckill',
    _comIndex_: 'seckill',
    params: { goodsnum: 2, showacttitle: '1', showmore: '1', activityData: { id: 5 }, ...params },
    style: { listtype },
    data: [item, { ...item, id: 12 }, { ...item, id: 13 }],
  })

  afterEach(() => store.commit('setting/setSystemSetting', {}))

  it('leads to its activity, or to all its products if merchants put them in', async () => {
    const moreOf = async (params: object) => {
      const block = mount(ActivityGoods, { props: { componentData: sale(params) } })
      expect(block.findAll('.goods-card')).toHaveLength(2)
      await block.get('.activity-head-more').trigger('click')
      const events = block.emitted('custom-event')?.map(([event]) => event as BlockEvent)
      return events?.map(({ target, data }) => [target, data])
    }
    expect(await moreOf({ activityGoodsType: '0' })).toEqual([['seckill/clickMore', { id: 5, type: 'activity' }]])
    store.commit('setting/setSystemSetting', { shop_type: '20' })
    const all = { goodsID: '11,12,13', type: 'goods' }
    expect(await moreOf({ activityGoodsType: '0' })).toEqual([['seckill/clickMore', all]])
  })

  it('shows the price label of a row only where no countdown takes its place', () => {
    const tag = (activityGoodsType: '0' | '1', listtype: 'scroll' | 'list') =>
      seckillView(sale({ activityGoodsType, showtag: '1' }, listtype)).priceLabel
    store.commit('setting/setSystemSetting', { shop_type: '20' })
    expect([tag('1', 'list'), tag('0', 'list'), tag('0', 'scroll')]).toEqual(['秒杀价', undefined, '秒杀价'])
  })
})

describe('the countdown of an activity', () => {
  beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 4, 1, 12) }))
  afterEach(() => void vi.useRealTimers())

  const count = (activity: Partial<ActivityRecord>) =>
    mount(ActivityCountdown, { props: { activity: { id: 1, start_time: '', end_time: '', ...activity } } })
  const coming = { start_time: '2026-05-01 12:02:00', end_time: '2026-05-01 13:00:00' }

  it('counts down to the start of an announced activity, then to its end', async () => {
    const countdown = count({ ...coming, is_preheat: '1' })
    expect(countdown.text()).toBe('距开始0天00:02:00')
    await vi.advanceTimersByTimeAsync(121000)
    expect(countdown.text()).toBe('距结束0天00:57:59')
    expect(countdown.emitted('turn')).toHaveLength(1)
    vi.setSystemTime(new Date(2026, 4, 1, 13))
    await vi.advanceTimersByTimeAsync(1000)
    expect(countdown.classes()).toContain('unknown')
  })

  it('is invisible until an activity begins that was not announced', async () => {
    const countdown = count(coming)
    expect(countdown.classes()).toContain('unknown')
    await vi.advanceTimersByTimeAsync(121000)
    expect(countdown.classes()).not.toContain('unknown')
  })
})
