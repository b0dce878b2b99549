import { expect, test } from 'vitest'
import { readReply } from './readReply'

test('a reply reads alike however the mall writes what is empty, and its flags and codes', () => {
  const sent = {
    error: '0',
    message: '',
    list: [null, { id: 7, title: null, status: 30, has_option: 1, stock: 5 }],
    coupons: null,
    lose_list: '',
    presell_data: [],
    sub_shop_info: '',
    price: '',
    activity: { seckill: null, balance: [], coupon: '', groups: { is_join: '0' } },
    reward: null,
  }
  expect(readReply(sent as never)).toEqual({
    error: 0,
    message: '',
    list: [{ id: 7, status: '30', has_option: '1', stock: 5 }],
    coupons: [],
    lose_list: [],
    price: '',
    activity: { coupon: '', groups: { is_join: '0' } },
    reward: [],
  })
})

test('a field whose number 0 means something of its own is left as it was sent', () => {
  expect(readReply({ error: 0, message: '', status: 0 }, 'status')).toEqual({ error: 0, message: '', status: 0 })
})
