import { expect, it } from 'vitest'
import { activityLeft, activityPrice, getActivityName, isSoldAlone } from './activity'

it.each<[Record<string, unknown> | undefined, string]>([
  [{ groups: {}, seckill: {} }, 'seckill'],
  [{ groupsFission: {}, presell: [] }, 'presell'],
  [{ seckill: null, groups: {} }, 'groups'],
  [{ preheat_activity: {} }, ''],
  [undefined, ''],
])('a product with %j is sold under "%s"', (activities, name) => {
  expect(getActivityName(activities)).toBe(name)
})

it('finds the price in each form of the reply', () => {
  expect(activityPrice({ activity_price: '9.00', goods_info: [{ price: '8.00' }] })).toBe('9.00')
  expect(activityPrice({ goods_info: [{ activity_price: '7.00' }] })).toBe('7.00')
  expect(activityPrice({ goods_info: [{ price: '8.00' }] })).toBe('8.00')
  expect(activityPrice({ price_range: { min_price: '5.00', max_price: '6.00' } }, true)).toBe('5.00')
  expect(activityPrice({ activity_price: '9.00' }, true)).toBe('9.00')
  expect(activityPrice({ price_range: { min_price: '5.00', max_price: '6.00' } })).toBe('5.00')
  expect(activityPrice(undefined)).toBeUndefined()
})

it.each([
  [{ limit_type: '1', limit_num: '2' }, 1, 1],
  [{ limit_type: '1', limit_num: 9 }, undefined, 9],
  // `limit_type` "0" means no limit, whatever `limit_num` says.
  [{ limit_type: '0', limit_num: 0 }, 3, Infinity],
  [undefined, 3, Infinity],
])('with the rules %j, a member who has bought %s may buy %d more', (rules, buy_count, left) => {
  expect(activityLeft({ rules, buy_count })).toBe(left)
})

it.each([
  [undefined, true],
  [{ seckill: {} }, true],
  [{ groups: { rules: { single_buy: 1 } } }, true],
  [{ groups: { rules: { single_buy: '0' } } }, false],
  [{ groupsRebate: {} }, false],
  [{ groupsFission: {} }, false],
])('a product with %j can be bought without a team: %s', (activities, isAlone) => {
  expect(isSoldAlone(activities as never)).toBe(isAlone)
})
