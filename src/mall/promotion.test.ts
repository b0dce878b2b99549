import { afterEach, expect, it } from 'vitest'
import type { Promotion } from '@/api/records/design/goodsSale'
import { store } from '@/store'
import { promotionText, reductionOf } from './promotion'

const reduction = (type: number, preferential_type: number, ...rules: [number, number][]): Promotion => {
  const preferential_rules = rules.map(([condition, value]) => ({ condition, value }))
  const record = { id: 1, type, status: 1, start_time: '', end_time: '' }
  return {
    type: 'fullReduce',
    name: '满减',
    data: reductionOf({ ...record, rules: { type, preferential_type, preferential_rules } }),
  }
}

const written = (promotion: Promotion) =>
  promotionText(promotion)
    .map((part) => (typeof part === 'string' ? part : `[${part.figure}]`))
    .join('')

afterEach(() => store.commit('setting/setSystemSetting', { shop_type: '0' }))

it.each<[string, Promotion, string?]>([
  [
    '满[￥100]减[￥10]；满[￥200]减[￥30]',
    reduction(1, 1, [100, 10], [200, 30]),
    '商户满[￥100]减[￥10]；商户满[￥200]减[￥30]',
  ],
  ['每满[￥100]打[8]折', reduction(2, 2, [100, 8])],
  ['满[2]件减[￥10]', reduction(3, 1, [2, 10])],
  ['每满[3]件打[8]折', reduction(4, 2, [3, 8])],
  ['全场满[￥100]立减[￥10]', { type: 'full', name: '满减', enough: '100', deduct: '10' }, '商户满[￥100]立减[￥10]'],
  [
    '全场满[￥99]包邮',
    { type: 'freeExpress', name: '包邮', classify: 'full_free_dispatch', value: 99 },
    '商户满[￥99]包邮',
  ],
  ['单商品满[2件]包邮', { type: 'freeExpress', name: '包邮', classify: 'single_full_unit_num', value: 2 }],
  ['单商品满[￥150]包邮', { type: 'freeExpress', name: '包邮', classify: 'single_full_quota_price', value: 150 }],
  ['该商品支持全国包邮', { type: 'freeExpress', name: '包邮', classify: 'all_dispatch', value: 1 }],
  ['支持积分抵扣', { type: 'score', deduction_type: '1', deduction_price: 5 }],
  ['支持余额抵扣[5]元', { type: 'balance', deduction_type: '2', deduction_price: 5 }],
])('a promotion reads %s', (text, promotion, amongMerchants) => {
  expect(written(promotion)).toBe(text)
  if (!amongMerchants) return
  store.commit('setting/setSystemSetting', { shop_type: '20' })
  expect(written(promotion)).toBe(amongMerchants)
})
