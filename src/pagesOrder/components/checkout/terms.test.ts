import { describe, expect, test } from 'vitest'
import type { ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import { store } from '@/store/orderCreate'
import { createCheckout } from './checkout'
import { priceRows } from './priceRows'
import { allowedQuantity, shownLimit } from './quantity'

const goodsOf = (ext_field: object = {}, total = 1, stock = 10) =>
  ({ goods_id: 1, option_id: 0, type: '0', total, stock, ext_field }) as ConfirmedGoods
const orderOf = (fields: object = {}) =>
  ({
    activity_type: '',
    dispatch_type: '10',
    goods_info: [goodsOf()],
    extra_price_package: {},
    extra_discount_rules_package: [],
    activity_return_data: {},
    ...fields,
  }) as unknown as OrderConfirmRecord

const sale = (rules: object, activity_stock = 10, buy_count = 1) =>
  orderOf({
    activity_type: 2,
    extra_discount_rules_package: [{ seckill: { rules, buy_count, goods_info: { 0: { activity_stock } } } }],
  })
const limited = { buy_limit: 1, single_min_buy: 2, single_max_buy: 5, max_buy: 3 }

describe('the quantity', () => {
  test.each([
    ['taken as asked', orderOf(), goodsOf(), 4, false, 4, undefined],
    ['beyond the stock', orderOf(), goodsOf(), 11, false, 10, '不能增加了'],
    ['typed above the limits', orderOf(), goodsOf(limited, 2), 9, true, 3, '最多限购3件'],
    ['typed below the limits', orderOf(), goodsOf(limited, 2), 1, true, 2, '最少购买2件'],
    ['beyond the allowance of a sale', sale({ limit_type: 1, limit_num: 3 }), goodsOf({}, 2), 5, true, 2, '限购2件'],
    ['beyond the stock of a sale', sale({ limit_type: 0 }, 2), goodsOf(), 3, false, 2, '库存不足'],
    ['with the allowance used up', sale({ limit_type: 1, limit_num: 1 }), goodsOf(), 2, false, 1, '限购0件'],
    ['fixed in a pre-sale', orderOf({ activity_type: 1 }), goodsOf(), 2, false, 1, undefined],
  ])('%s', (_name, order, goods, asked, isTyped, total, reason) => {
    expect(allowedQuantity(order, goods, asked, isTyped)).toEqual({ total, reason })
  })

  test('has its limit told beside it, where there is one', () => {
    expect(shownLimit(sale({ limit_type: 1, limit_num: 3 }), goodsOf())).toBe(2)
    expect(shownLimit(orderOf(), goodsOf(limited))).toBe(5)
    expect(shownLimit(orderOf(), goodsOf())).toBeUndefined()
  })
})

describe('the price', () => {
  const written = (order: OrderConfirmRecord, presell?: Parameters<typeof priceRows>[1]) =>
    priceRows(order, presell).map(({ title, price, desc = '' }) => `${title}${desc} ${price}`)

  test('shows a reduction of nothing only where the back end names it', () => {
    const extra_price_package = { member_price: '0.00', groups: '0.00', coupon: '5.00' }
    const coupon = { enough: '59.00', coupon_sale_type: 2, discount_price: '8.8' }
    const fields = { goods_price: '9.9', dispatch_price: '5.50', extra_price_package }
    expect(written(orderOf({ ...fields, extra_discount_rules_package: [{ coupon }] }))).toEqual([
      '商品小计 ￥9.90',
      '会员优惠 -￥0.00',
      '优惠券（满￥59.00享8.8折） -￥5.00',
      '运费 ￥5.5',
    ])
  })

  test('names points and money, and adds the deposit to the rest', () => {
    expect(written(orderOf({ goods_price: '9.9', pay_credit: 200, dispatch_type: '20' }))).toEqual([
      '商品小计 200积分+￥9.90',
    ])
    const presell = { presell_type: 0, front_money: '20', status: 0, pay_final_start_time: '', end_time: '' }
    expect(written(orderOf({ pay_price: '50.00', dispatch_type: '20' }), presell)).toEqual(['合计 ￥70.00'])
  })

  test('is asked about again if only the deposit has changed', () => {
    const dueWith = (front_money: string) => {
      const checkout = createCheckout()
      const presell = { presell_type: 0, front_money }
      checkout.order = orderOf({ activity_type: 1, pay_price: '70.00', extra_discount_rules_package: [{ presell }] })
      return checkout.due
    }
    expect([dueWith('10.00'), dueWith('20.00')]).toEqual(['定金￥10.00+尾款￥70.00', '定金￥20.00+尾款￥70.00'])
  })

  test('leaves the points out as soon as the shopper does', () => {
    const order = orderOf({ max_deduction_credit: 100, max_deduction_credit_money: '1.00', dispatch_type: '20' })
    expect(written(order)).toEqual(['积分抵扣 -￥1.00'])
    store.commit('orderCreate/setOrderCreateInfo', { deduct_credit: 0 })
    expect(written(order)).toEqual([])
  })
})
