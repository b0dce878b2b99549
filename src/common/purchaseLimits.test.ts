import { expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { limitPurchase, limitQuantity, type Choice, type PurchaseLimits } from './purchaseLimits'

const limits = { buy_limit: 1, max_buy: 10, single_min_buy: 2, single_max_buy: 5 }

it.each<[PurchaseLimits, number, number, number, number | string]>([
  // limits, bought before, stock, wanted, allowed
  [limits, 2, 50, 1, 2],
  [limits, 2, 50, 7, 5],
  [limits, 7, 50, 5, 3],
  [limits, 9, 50, 1, '起购2件'],
  [limits, 0, 1, 2, '起购2件'],
  [limits, 10, 50, 1, '已达到最多限购个数'],
  [{ ...limits, buy_limit: 0 }, 10, 50, 7, 7],
  // Limits that aren't set.
  [{ buy_limit: '1', max_buy: '', single_min_buy: '', single_max_buy: '' }, 10, 50, 7, 7],
  [{ buy_limit: 1, max_buy: 10 }, 9, 50, 1, 1],
  [{ buy_limit: 1, single_max_buy: 9 }, 0, 5, 6, '库存不足'],
])('%j after %i bought, with %i in stock, make %i into %s', (ext_field, buy_num, stock, total, allowed) => {
  const outcome = limitQuantity({ ext_field, stock }, buy_num, total)
  expect(outcome.refusal ?? outcome.total).toBe(allowed)
})

const seckill = { activity_stock: 5, buy_count: 2, rules: { limit_type: '1', limit_num: 3 } }
const running = { groups: { has_open: 1, activity_stock: 5 } }

it.each<[string, object, Partial<Choice> & { stock?: number }, number | string]>([
  ['beyond the limit of a flash sale', { seckill }, { total: 2 }, '购买超过限制'],
  ['within it', { seckill }, {}, 1],
  ['sold out in it', { seckill }, { stock: 0 }, '库存不足'],
  ['alone, outside of it', { seckill }, { total: 2, is_origin: true }, 2],
  ['with a team of his own', running, {}, '您已有正在进行的拼团'],
  ['by joining another team', running, { extend_params: { is_join: '1' } }, 1],
  ['in a pre-sale', { presell: {} }, { total: 4 }, 1],
  ['again in a pre-sale', { presell: { limit_num: 2, member_goods_count: 2 } }, {}, '购买超过限制'],
])('buying %s gives %s', (_, activity, { stock = 9, ...choice }, outcome) => {
  const data = { goods: { stock, ext_field: {} }, buy_num: 0 }
  const { total, refusal } = limitPurchase({ activity, data } as unknown as GoodsDetailInfo, { total: 1, ...choice })
  expect(refusal ?? total).toBe(outcome)
})
