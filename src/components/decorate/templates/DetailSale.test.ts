// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { store } from '@/store'
import DetailSale from './DetailSale.vue'

type Sale = DecorateComponent<'detail_sale'>

const inAnHour = new Date(Date.now() + 3_600_000).toLocaleString('sv')
const team = (id: number, more = {}) => ({ id, success_num: 3, count: 1, end_time: inAnHour, is_join: '0', ladder: 2, ...more }) // prettier-ignore

const draw = (block: object) =>
  mount(DetailSale, { props: { componentData: { id: 'detail_sale', style: {}, params: {}, ...block } as Sale } })

const selling = (activityName: string, teams: object[], more = {}) => ({
  params: { activityName, isBargain: true, activityData: { inner_type: '1', team: teams, rules: { success_num: 3 }, ...more } }, // prettier-ignore
})

beforeEach(() => {
  vi.spyOn(store, 'dispatch').mockResolvedValue(undefined)
})

const services = { type: 'biaoqian', label: '服务', items: ['甲', '乙', '丙', '丁'].map((name) => ({ name })) }

describe('the sale block of a product', () => {
  it.each<[string, object, boolean]>([
    ['without anything to tell', { data: [{ type: 'coupon', label: '优惠券', items: [] }] }, false],
    ['with services', { data: [services] }, true],
    ['by agreement', { data: [services], params: { buy_button_status: 1 } }, false],
    ['by agreement but for an activity', { data: [services], params: { buy_button_status: 1, isBargain: true } }, true],
    ['to teams, of which none is open', selling('groupsRebate', []), false],
    ['to an open team', selling('groups', [team(1)]), true],
  ])('%s shows: %s', (_name, block, isShown) => {
    expect(draw(block).find('section').exists()).toBe(isShown)
  })

  it('names three services and the first promotion of each type', () => {
    const full = { type: 'full', name: '满减', enough: 10, deduct: 1 }
    const free = { type: 'freeExpress', name: '包邮', classify: 'single_full_unit_num', value: 2 }
    const items = [full, { ...full, enough: 20 }, free, { ...free, value: 3 }]
    const text = draw({ data: [{ type: 'active', label: '活动', items }, services] }).text()
    expect(text).toContain('满￥10立减￥1包邮单商品满2件包邮')
    expect(text).toContain('甲乙丙')
    expect(text).not.toMatch(/丁|￥20|3件/)
  })

  it('shows the distance to the next pick-up point, except in a chain of stores', async () => {
    const verifyData = { is_verify: true, title: '自提点', verify_point_title: '东门店', verify_point_distance: 0 }
    const block = draw({ data: [services], verifyData })
    expect(block.text()).toContain('东门店<100m')
    store.commit('setting/setIsChainShop', true)
    await block.vm.$nextTick()
    expect(block.text()).not.toContain('东门店')
    store.commit('setting/setIsChainShop', false)
  })
})

describe('the open teams', () => {
  it.each([
    ['groups', { activeName: 'groups', ladder: 2 }, 'detail_sale/clickGroupsItem'],
    ['groupsRebate', { activeName: 'groupsRebate', ladder: 2 }, 'detail_sale/clickGroupsRebateItem'],
    ['groupsFission', { activeName: 'groupsFission' }, 'detail_sale/clickGroupsFissionItem'],
  ])('of %s let others join and their members look', async (name, terms, ownTarget) => {
    const own = team(2, { is_join: '1' })
    const block = draw(selling(name, [team(1), own, team(3)]))
    const rows = block.findAll('.group-item')
    expect(rows).toHaveLength(2)
    for (const tapped of [...rows, block.find('.detail-sale-group-title')]) await tapped.trigger('click')
    expect(block.emitted('custom-event')).toEqual([
      [{ target: 'detail_navbar/clickItem', data: { btn: 'buy', is_join: '1', team_id: 1, ...terms } }],
      [{ target: ownTarget, data: { item: own } }],
      [expect.objectContaining({ target: 'detail_sale/clickGroups' })],
    ])
  })

  it('show the price for each size of a team, and the reward for those who get no free order', () => {
    const rules = { success_num: { 1: 2, 2: 3 } }
    const every_ladder_min_price = { 1: '10', 2: '9' }
    expect(draw(selling('groups', [team(1)], { rules, every_ladder_min_price })).text()).toContain(
      '2人团¥10，3人团¥9先',
    )
    const rebate = { success_num: 3, rand_num: 2, rebate_type: '2', rebate_balance: { 7: { type: '1', value: 5 } } }
    const sale = selling('groupsRebate', [team(1)], { step: 1, rules: rebate })
    const text = draw({ params: { ...sale.params, goods: { id: 7 } } }).text()
    expect(text).toContain('成团2人发货1人未中退款未中发放支付5%余额奖励')
  })
})
