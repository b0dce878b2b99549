import { expect, test } from 'vitest'
import { readReply } from './readReply'

test('a reply reads alike however the mall writes what is empty, its lists, flags and codes', () => {
  const sent = {
    error: '0',
    message: '',
    list: [null, { id: 7, title: null, status: 30, has_option: 1, stock: 5 }],
    coupons: null,
    lose_list: '',
    presell_data: [],
    sub_shop_info: '',
    price: '',
    activity: { seckill: null, balance: [], coupon: '', groups: { is_join: false }, groupsRebate: '' },
    reward: null,
    reward_array: [2, '4'],
    orderGoods: { 1: { id: 8 }, 3: { id: 9 } },
    goods_info: { 12: { activity_price: '9.90' } },
  }
  expect(readReply(sent as never)).toEqual({
    error: 0,
    message: '',
    list: [{ id: 7, status: '30', has_option: '1', stock: 5 }],
    coupons: [],
    lose_list: [],
    price: '',
    activity: { balance: [], groups: { is_join: '0' } },
    reward: [],
    reward_array: ['2', '4'],
    orderGoods: [{ id: 8 }, { id: 9 }],
    goods_info: { 12: { activity_price: '9.90' } },
  })
})

test.each([
  [true, [true, 1, '1']],
  [false, [false, 0, '0', '', null]],
])('%s is read from whatever a mall writes for it', (answer, written) => {
  const list = written.map((is_selected) => ({ is_selected }))
  expect(readReply({ error: 0, message: '', list }).list).toEqual(written.map(() => ({ is_selected: answer })))
})

test('a field whose number 0 means something of its own is left as it was sent', () => {
  expect(readReply({ error: 0, message: '', status: 0 }, 'status')).toMatchObject({ status: 0 })
})
