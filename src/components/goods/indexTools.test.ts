import { expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { handleLimit, tipBeforeOper, type BuyRequest } from './indexTools'

const request = ({
  goods = {},
  activity = {},
  ...more
}: { goods?: object; activity?: object } & Partial<BuyRequest>) => {
  const data = { goods: { has_option: '0', stock: 9, ext_field: {}, ...goods }, buy_num: 0 }
  return { total: 1, detailInfo: { data, activity } as unknown as GoodsDetailInfo, ...more }
}
const ladder = { groups: { inner_type: '1' } }
const form_data = { id: 1, content: '[]' }

it.each<[string, BuyRequest, boolean, string | undefined]>([
  ['an option', request({ goods: { has_option: '1' } }), true, '请选择商品规格'],
  ['nothing more', request({ goods: { has_option: '1' }, option_id: 3 }), true, undefined],
  ['the answers of a form', request({ goods: { form_data } }), false, '请选择商品规格'],
  ['nothing after the form', request({ goods: { form_data } }), true, undefined],
  ['the size of the team', request({ activity: ladder }), false, '请选择拼团类型'],
  ['how many, in a team whose size is given', request({ activity: ladder, extend_params: { is_join: '1', is_ladder: '1', ladder: 2 } }), false, '请选择拼团类型'], // prettier-ignore
  ['no size to buy alone', request({ activity: ladder, is_origin: true }), false, undefined],
  [
    'no size in a team',
    request({ activity: ladder, extend_params: { is_join: '1', is_ladder: '0' } }),
    true,
    undefined,
  ],
])('asks for %s', (_, asked, fromPicker, tip) => {
  expect(tipBeforeOper(asked, fromPicker)).toBe(tip)
})

const seckill = { activity_stock: 5, buy_count: 2, rules: { limit_type: '1', limit_num: 3 } }
const running = { groups: { has_open: 1, activity_stock: 5 } }

it.each<[string, BuyRequest, number | string]>([
  ['beyond the limit of a flash sale', request({ activity: { seckill }, total: 2 }), '购买超过限制'],
  ['within it', request({ activity: { seckill } }), 1],
  ['sold out in it', request({ activity: { seckill }, goods: { stock: 0 } }), '库存不足'],
  ['alone, outside of it', request({ activity: { seckill }, total: 2, is_origin: true }), 2],
  ['with a team of his own', request({ activity: running }), '您已有正在进行的拼团'],
  ['by joining another team', request({ activity: running, extend_params: { is_join: '1' } }), 1],
  ['in a pre-sale', request({ activity: { presell: {} }, total: 4 }), 1],
  ['again in a pre-sale', request({ activity: { presell: { limit_num: 2, member_goods_count: 2 } } }), '购买超过限制'],
])('buying %s gives %s', (_, asked, outcome) => {
  const { total, refusal } = handleLimit(asked)
  expect(refusal ?? total).toBe(outcome)
})
