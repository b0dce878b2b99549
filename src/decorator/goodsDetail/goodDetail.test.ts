import { beforeEach, describe, expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import '@/decorator'
import { store } from '@/store'
import { blocksOf } from './goodDetail'

interface Case {
  goods?: object
  activity?: object
  reply?: object
  data?: object
}

const yesterday = '2020-01-01 00:00:00'
const ahead = '2999-01-01 00:00:00'
const intracity = { express_enable: 1, intracity_enable: 1, verify_enable: 1, dispatch_price: '0.00' }

const blocks = ({ goods, activity = {}, reply, data }: Case) => {
  const shirt = { id: 7, type: '0', has_option: '0', price: '99.00', stock: 3, sales: 1, thumb: 'a.jpg', ext_field: {} }
  const info = { data: { goods: { ...shirt, ...goods }, ...data }, activity, intracity, plugin_account: {}, ...reply }
  return blocksOf(info as GoodsDetailInfo)
}
const rows = (goods: Case) => (blocks(goods).detail_sale?.data ?? []).map(({ type }) => type)

beforeEach(() => store.commit('setting/setSystemSetting', {}))

it.each<[string, Case]>([
  ['包邮', { goods: { dispatch_express: '1', dispatch_type: '0' } }],
  [
    '包邮',
    { goods: { dispatch_express: '1', dispatch_type: '1' }, data: { dispatch_template: { dispatch_price: '0.00' } } },
  ],
  [
    '¥8.5',
    { goods: { dispatch_express: '1', dispatch_type: '1' }, data: { dispatch_template: { dispatch_price: 8.5 } } },
  ],
  ['¥6', { goods: { dispatch_express: '1', dispatch_type: '2', dispatch_price: '6.00' } }],
  ['包邮', { goods: { dispatch_express: '1', dispatch_type: '2', dispatch_price: '6', dispatch_intracity: '1' } }],
  ['0.00', { goods: { type: '2', dispatch_express: '1', dispatch_type: '2', dispatch_price: '6.00' } }],
])('the delivery costs %s', (fee, goods) => {
  expect(blocks(goods).detail_info?.params?.expressFee).toBe(fee)
})

const times = { a: { min_price: 10 }, b: { min_price: '12.5' }, c: { min_price: 10 } }
it.each<[string, Case]>([
  ['99.00', {}],
  ['90.00', { activity: { member_price: { min_price: '90.00', max_price: '95.00' } } }],
  ['10.00-12.00', { goods: { has_option: '1', min_price: '10.00', max_price: '12.00' } }],
  ['20.00', { goods: { has_option: '1' }, activity: { member_price: { min_price: '20.00', max_price: '20.00' } } }],
  ['10.00-12.50', { goods: { type: '3' }, activity: { member_price: { min_price: '1' }, time_list: times } }],
  ['99.00', { goods: { type: '3', min_price: '5', max_price: '5' } }],
])('the price is %s', (price, goods) => {
  expect(blocks(goods).detail_info?.params?.price).toBe(price)
})

describe('the sale rows', () => {
  const served = { label: [{ name: '正品' }, { name: '' }], dispatch_intracity: '1' }
  const data = { dispatch_template: { not_dispatch: '西藏', delivery_type: '0' } }

  it.each<[string, Case, string[]]>([
    ['all', { goods: served, data }, ['coupon', 'active', 'biaoqian', 'bupeisong', 'samecity']],
    [
      'a blank list of regions',
      { data: { dispatch_template: { not_dispatch: ' ' } } },
      ['coupon', 'active', 'biaoqian'],
    ],
    ['a flash sale', { goods: served, data, activity: { seckill: {} } }, ['biaoqian', 'bupeisong', 'samecity']],
    ['a group without coupons', { activity: { groups: { rules: { use_coupon: '0' } } } }, ['active', 'biaoqian']],
  ])('of %s', (_name, goods, expected) => {
    expect(rows(goods)).toEqual(expected)
  })

  it('name every promotion, but neither points nor balance in a mall of several merchants', () => {
    const rules = { type: '2', preferential_type: '1', preferential_rules: [{ condition: 100, value: 8 }] }
    const activity = { fullReduce: { rules }, full_deduct: [{ enough: 9, deduct: 1 }], credit: {}, balance: {} }
    const goods = { deduction_credit_type: '1', deduction_balance_type: '2' }
    const promotions = () => {
      const row = blocks({ goods, activity }).detail_sale?.data?.find(({ type }) => type === 'active')
      return row?.type === 'active' ? row.items : []
    }
    expect(promotions().map(({ type }) => type)).toEqual(['fullReduce', 'full', 'score', 'balance'])
    expect(promotions()[0]).toMatchObject({
      name: '满折',
      data: { rules: [{ condition: 100, middle: '打', end: '折' }] },
    })
    store.commit('setting/setSystemSetting', { shop_type: '20' })
    expect(promotions().map(({ type }) => type)).toEqual(['fullReduce', 'full'])
  })
})

it.each<[string, boolean, object]>([
  ['支付定金 ￥10', true, { presell_type: '0', pay_front_end_time: yesterday, end_time: ahead }],
  ['支付定金 ￥10', false, { presell_type: '0', pay_front_end_time: ahead, end_time: ahead }],
  ['立即购买', true, { presell_type: '1', end_time: yesterday }],
])('a pre-sale offers "%s", closed: %s', (textbuy, is_buy_disable, terms) => {
  const { detail_navbar } = blocks({ activity: { presell: { goods_info: { front_money: 10 }, ...terms } } })
  expect(detail_navbar?.params).toMatchObject({ textbuy, is_buy_disable, hidecartbtn: 1 })
})
