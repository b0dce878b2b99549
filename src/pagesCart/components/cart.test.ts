import { expect, it } from 'vitest'
import { nextTick } from 'vue'
import type { CartGroup, CartRow, CartShop } from '@/api/records/cart'
import { rowsOf, sectionsOf } from '@/common/cartRows'
import { store } from '@/store'
import { cart } from './cart'
import { reductionTexts } from './reduction'
import { allowedTotal } from './row'
import { mixesActivities } from './settlement'

const row = (fields: Partial<CartRow> = {}): CartRow => ({
  id: 1,
  goods_id: 1,
  option_id: 0,
  title: '',
  option_title: '',
  thumb: '',
  price: '9.90',
  total: 2,
  stock: '5',
  is_selected: true,
  buy_perm: '1',
  is_reelect: '0',
  is_lose_efficacy: '0',
  ...fields,
})

it('turns every layout of the reply into the same sections, and leaves out empty ones', () => {
  const [one, two] = [row(), row({ id: 2 })]
  const shop = { name: '', logo: '' }
  const layouts: [CartRow[] | CartGroup[] | CartShop[], string][] = [
    [[], ''],
    [[one, two], '1,2'],
    [[{ goods: [one] }, { goods: [] }, { goods: [two] }], '1;2'],
    [
      [
        { ...shop, id: 7, goods_list: [one, two] },
        { ...shop, id: 8, goods_list: [] },
      ],
      '7:1,2',
    ],
    [[{ ...shop, id: 7, goods_list: [{ goods: [one] }, { goods: [two] }] }], '7:1;2'],
  ]
  for (const [list, form] of layouts) {
    const written = sectionsOf(list).map(({ shop, groups }) => {
      const rows = groups.map((group) =>
        rowsOf([{ groups: [group] }])
          .map(({ id }) => id)
          .join(),
      )
      return (shop ? `${shop.id}:` : '') + rows.join(';')
    })
    expect(written.join('|')).toBe(form)
  }
})

const limited = { buy_limit: 1, single_min_buy: 2, single_max_buy: 4 }

it.each([
  ['more than there is', {}, 6, false, { total: 5, reason: '不能增加了' }],
  ['less than one', {}, 0, false, { total: 1, reason: '不能减少了' }],
  ['more than one order takes', limited, 5, false, { total: 4, reason: '不能增加了' }],
  ['less than one order takes', limited, 1, false, { total: 2, reason: '不能减少了' }],
  [
    'more than there is, though one order takes it',
    { ...limited, stock: '3' },
    4,
    false,
    { total: 3, reason: '不能增加了' },
  ],
  ['without a figure for the most', { ...limited, single_max_buy: '' }, 5, false, { total: 5 }],
  ['none, by typing', {}, 0, true, { total: 1 }],
  ['too much, by typing', {}, 99, true, { total: 5, reason: '库存不足' }],
])('corrects a wish for %s', (_case, fields, asked, isTyped, answer) => {
  expect(allowedTotal(row(fields), asked, isTyped)).toEqual(answer)
})

const rule = { condition: 100, value: 10 }

it.each<[string, Partial<CartGroup>]>([
  [
    '满100元减10元，满200元减30元',
    { activity_type: 1, preferential_type: 1, activity_rules: [rule, { condition: 200, value: 30 }] },
  ],
  ['已享满100元减10元', { activity_type: '1', preferential_type: '1', activity_rules: [rule], activity_value: rule }],
  ['每满3件打9折', { activity_type: 4, preferential_type: 2, activity_rules: [{ condition: 3, value: 9 }] }],
  ['每满200元打8.5折', { activity_type: 2, preferential_type: 0, activity_rules: [{ condition: 200, value: '8.5' }] }],
])('writes a reduction as %s', (text, group) => {
  expect(reductionTexts({ goods: [], ...group }).join('，')).toBe(text)
})

it.each([
  [['groups', ['groups'], undefined, ''], false],
  [[['groups'], 'seckill'], true],
  [[['groups', 'seckill']], true],
])('sees whether rows of %j mix activities', (types, isMixed) => {
  expect(mixesActivities(types.map((activity_type) => row({ activity_type })))).toBe(isMixed)
})

it('forgets the cart of a member who has logged out', async () => {
  const logIn = (id: number) => {
    store.commit('login/setUserInfo', { id })
    store.commit('login/setLogin', true)
  }
  for (const leave of [() => logIn(2), () => store.commit('login/setLogin', false)]) {
    logIn(1)
    await nextTick()
    cart.accept({
      list: [row()],
      lose_list: [],
      selected_num: 2,
      selected_goods: 1,
      all_selected: 1,
      total_price: 19.8,
    })
    expect(cart.sum).toBe(19.8)
    leave()
    await nextTick()
    expect([cart.isKnown, cart.rows]).toEqual([false, []])
  }
})
