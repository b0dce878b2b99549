// @vitest-environment jsdom
import { expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { Choice } from '@/common/purchaseLimits'
import { tipBeforeOper } from './indexTools'

const request = ({
  goods = {},
  activity = {},
  ...more
}: { goods?: object; activity?: object } & Partial<Choice>): [GoodsDetailInfo, Choice] => {
  const data = { goods: { has_option: '0', ...goods } }
  return [{ data, activity } as unknown as GoodsDetailInfo, { total: 1, ...more }]
}
const ladder = { groups: { inner_type: '1' } }
const form_data = { id: 1, content: '[]' }

it.each<[string, [GoodsDetailInfo, Choice], boolean, string | undefined]>([
  ['an option', request({ goods: { has_option: '1' } }), true, '请选择商品规格'],
  ['nothing more', request({ goods: { has_option: '1' }, option_id: 3 }), true, undefined],
  ['the answers of a form', request({ goods: { form_data } }), false, '请选择商品规格'],
  ['nothing after the form', request({ goods: { form_data } }), true, undefined],
  ['the size of the team', request({ activity: ladder }), false, '请选择拼团类型'],
  ['the picker, also in a team whose size is given', request({ activity: ladder, extend_params: { is_join: '1', is_ladder: '1', ladder: 2 } }), false, '请选择拼团类型'], // prettier-ignore
  ['no size to buy alone', request({ activity: ladder, is_origin: true }), false, undefined],
  [
    'no size in a team',
    request({ activity: ladder, extend_params: { is_join: '1', is_ladder: '0' } }),
    true,
    undefined,
  ],
])('asks for %s', (_, asked, fromPicker, tip) => {
  expect(tipBeforeOper(...asked, fromPicker)).toBe(tip)
})
