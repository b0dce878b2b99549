import { afterEach, expect, it } from 'vitest'
import type { OrderDetail } from '@/api/records/order'
import { store } from '@/store'
import { orderDeadline } from '../order/orderDeadline'
import { detail, inDays } from '../order/sampleOrders'
import { readAccount } from './cardAccount'
import { orderRows } from './infoRows'
import { paidAmount, paidRows } from './paidRows'

afterEach(() => store.commit('setting/setSystemSetting', {}))

const presell = (opens: number, ends: number) => ({
  presell_type: 0,
  status: 1,
  pay_final_start_time: inDays(opens),
  end_time: inDays(ends),
  actual_deduct: '20.00',
})
const deposit = { type: 0, status: 1, front_price: '10.00' }

it.each([
  ['before the rest can be paid', presell(1, 2), deposit, 'restOpens'],
  ['while the rest is due', presell(-1, 2), deposit, 'restEnds'],
  ['after the activity', presell(-2, -1), deposit, 'closing'],
  ['before the deposit is paid', presell(1, 2), { ...deposit, status: 0 }, 'closing'],
])('counts a pre-sale %s to its own time', (_name, rules, presell_data, kind) => {
  const order = detail({ activity_type: '1', presell_data, extra_discount_rules_package: [{ presell: rules }] })
  const ends = { restOpens: rules.pay_final_start_time, restEnds: rules.end_time, closing: order.auto_close_time }
  expect(orderDeadline(order)).toEqual({ kind, end: ends[kind as keyof typeof ends] })
})

const sent = { goods_price: '30.00', goods_info: [{ goods_id: 1, type: '0' as const }] }

it.each<[string, Partial<OrderDetail>, string[], string]>([
  [
    'discounts as they were sent or with two decimals',
    { ...sent, dispatch_price: '8.00', extra_price_package: { groups: '3.5', coupon: '3.5' }, change_price: '-10' },
    ['商品小计 ￥30.00', '拼团优惠 -￥3.50', '优惠券 -￥3.5', '运费 ￥8', '订单改价 -￥10.00'],
    '￥9.00',
  ],
  [
    'no freight for what is picked up, and what the shop changed for a customer',
    { ...sent, dispatch_type: '20', extra_price_package: { custom_order_price: '2' } },
    ['商品小计 ￥30.00', '代客改价 +￥2.00'],
    '￥9.00',
  ],
  [
    'deposit and rest of a pre-sale together',
    { goods_price: '30.00', presell_data: deposit, extra_discount_rules_package: [{ presell: presell(1, 2) }] },
    ['商品小计 ￥30.00', '定金抵扣优惠 -￥20.00'],
    '￥19.00',
  ],
  [
    'points before money',
    { goods_price: '9.00', activity_type: '5', pay_credit: 100 },
    ['商品小计 100积分 + ￥9.00'],
    '100积分 +￥9.00',
  ],
  [
    'points alone',
    { pay_price: '', goods_price: '', activity_type: '5', pay_credit: 100 },
    ['商品小计 100积分'],
    '100积分',
  ],
])('writes %s', (_name, fields, rows, paid) => {
  const order = detail({ pay_price: '9.00', ...fields })
  expect(paidRows(order).map(({ title, price }) => `${title} ${price}`)).toEqual(rows)
  expect(paidAmount(order)).toBe(paid)
})

it('tells the discounts of a merchant from those of the mall', () => {
  store.commit('setting/setSystemSetting', { shop_type: 20 })
  const amounts = { coupon: '1.00', platform_coupon: '2.00', gift_card: '3.00' }
  expect(paidRows(detail({ ...sent, extra_price_package: amounts })).map(({ title }) => title)).toEqual([
    '商品小计',
    '店铺优惠券',
    '平台优惠券',
    '礼品卡',
    '运费',
  ])
})

it('leaves out what was not chosen, and keeps whole texts for a closer look', () => {
  const never = '0000-00-00 00:00:00'
  const invoice_info = { title: '小满文化', is_electronic: 2, is_company: 2, number: '91', address: '' }
  const order = detail({
    pay_time: never,
    // Some orders have no list of rules at all.
    extra_discount_rules_package: undefined,
    dispatch_type: '20',
    extra_package: { delivery_time: never },
    invoice_info,
  })
  const rows = orderRows(order).slice(2)
  expect(rows).toEqual([
    { title: '支付时间', text: '-' },
    {
      title: '发票信息',
      text: '电子 企业 小满文化',
      whole: '发票类型：电子发票\n抬头类型：企业\n发票抬头：小满文化\n税号：91',
    },
  ])
})

it('reads the keys of a card, also of a damaged one', () => {
  const account = {
    config: JSON.stringify([{ key: '卡号' }, { key: '密码' }]),
    data: JSON.stringify({ value1: 'A1', value2: 'x'.repeat(29) }),
    use_description: '1' as const,
    use_description_title: '说明',
    use_description_remark: '一年内有效',
  }
  expect(readAccount(account)).toMatchObject({
    isWrapped: true,
    whole: `卡号：A1\n密码：${'x'.repeat(29)}\n说明：一年内有效`,
  })
  expect(readAccount({ ...account, data: '{' }).fields).toEqual([
    { key: '卡号', value: '' },
    { key: '密码', value: '' },
  ])
})
