import { expect, it } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import '@/store'
import { activityBands } from './activityBand'

const bandsOf = (params: object) => activityBands(params as DecorateComponent<'detail_info'>['params'])

const range = { price_range: { min_price: '9.00', max_price: '25000.00' } }

it('shows a running group purchase below an announced flash sale, each with its own countdown', () => {
  const groups = { inner_type: '0', activity_price: '8', end_time: 'end', rules: { success_num: 3 } }
  const preheat_activity = { activity_type: 'seckill', start_time: 'start', activity_price: '7.5' }
  expect(bandsOf({ activityName: 'groups', groups, preheat_activity, delPrice: '20' })).toMatchObject([
    { name: 'seckill', isRunning: false, price: '7.50', turn: 'start' },
    { name: 'groups', isRunning: true, price: '8.00', turn: 'end', tag: '3人拼团价', formerPrice: '20.00' },
  ])
})

it.each([
  ['seckill', { stock: 5, seckill: { activity_stock: 3 } }, { price: '0.00', note: '秒杀库存: 3件' }],
  ['seckill', { has_option: '1', seckill: range }, { price: '9.00-2.50万' }],
  ['groups', { groups: { inner_type: '1', ...range } }, { price: '9.00', tag: '人多更优惠' }],
  [
    'groupsFission',
    { groupsFission: { activity_price: '40.5', free_number_count: 5, rules: { success_num: 2 } } },
    { price: '40.50', formerPrice: '0.00', tag: '2人成团即享免单', note: '已免单5单' },
  ],
])('the band of %s with %j', (activityName, params, band) => {
  expect(bandsOf({ activityName, ...params })).toMatchObject([band])
})
