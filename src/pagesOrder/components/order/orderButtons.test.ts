// @vitest-environment jsdom
import { afterEach, expect, it } from 'vitest'
import type { OrderDetail, OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { store } from '@/store'
import { lineButtons, orderButtons } from './orderButtons'
import { detail, inDays, line, listed, service } from './sampleOrders'

const labels = (order: OrderRecord | OrderDetail, place: 'list' | 'detail') =>
  orderButtons(order, place, true)
    .map(({ label, isDisabled }) => (isDisabled ? `(${label})` : label))
    .join(' ')

const presell = (opens: number) => ({
  activity_type: '1' as const,
  presell_data: { type: 0, status: 1, front_price: '5.00' },
  rules: { presell_type: 0, status: 1, pay_final_start_time: inDays(opens), end_time: inDays(9) },
})
const { rules: early, ...earlyPresell } = presell(1)
const { rules: due, ...duePresell } = presell(-1)
const contact = {
  refund_status: 1,
  refund_name: '',
  refund_click_type: 1,
  refund_phone_number: '',
  refund_pop_content: '',
  refund_pop_pic: '',
}
const refusing = { refund: '0', return: '0', exchange: '1' } as const

afterEach(() => {
  store.commit('setting/setSystemSetting', {})
  store.commit('setting/setVerifySetting', {})
})

const allowPickUp = (shop_type = 10) => {
  store.commit('setting/setSystemSetting', { shop_type })
  store.commit('setting/setVerifySetting', { verify_perm: true, verify_buyers_independent: shop_type === 10 ? 1 : 0 })
}

it.each<[Partial<OrderDetail>, string]>([
  [{ status: '0' }, '取消订单 立即付款'],
  [{ status: '0', ...earlyPresell, extra_discount_rules_package: [{ presell: early }] }, '(立即付款)'],
  [{ status: '0', ...duePresell, extra_discount_rules_package: [{ presell: due }] }, '立即付款'],
  [{ status: '10' }, '申请售后'],
  [{ status: '10', is_refund: '1', refund_type: '1' }, '售后详情'],
  [{ status: '10', activity_type: '3', groups_data: { id: 1, success: '0' } }, '查看团详情'],
  [{ status: '10', activity_type: '3', groups_data: { id: 1, success: '1' } }, '申请售后 查看团详情'],
  [{ status: '10', create_from: '55', custom_order_data: { custom_order_pay_type: 0 } }, ''],
  [{ status: '10', orderGoods: [line, { ...line, refund_rule: refusing }] }, '申请售后'],
  [
    {
      status: '10',
      orderGoods: [
        { ...line, refund_rule: { refund: '1', return: '0', exchange: '0' } },
        { ...line, refund_rule: refusing },
      ],
    },
    '',
  ],
  [{ status: '11' }, '查看物流 申请售后'],
  [{ status: '20' }, '查看物流 申请售后 确认收货'],
  [{ status: '20', dispatch_type: '30' }, '确认收货'],
  [{ status: '20', dispatch_type: '20' }, '申请售后 确认自提'],
  [
    { status: '20', dispatch_type: '20', orderGoods: [service], verify_counting_settings: contact },
    '售后客服 确认核销',
  ],
  [{ status: '30' }, '查看物流 申请售后 删除订单 立即评价'],
  [
    { status: '30', activity_type: '5', refund_setting: { single_refund_enable: '1', refund_time_status: 0 } },
    '查看物流 删除订单',
  ],
  [
    { status: '30', activity_type: '6', comment_status: 1, groups_fission_data: { id: 1, success: '1' } },
    '查看物流 申请售后 删除订单 查看免单详情',
  ],
  [{ status: '-1', activity_type: '4', groups_rebate_has_rebate: 1 }, '删除订单 查看返利'],
  [{ status: '20', orderGoods: [{ ...line, refund_status: '10' }] }, '删除订单'],
])('offers on the page of the order %j: %s', (order, expected) => {
  allowPickUp()
  expect(labels(detail(order), 'detail')).toBe(expected)
})

it.each<[Partial<OrderRecord>, string]>([
  [{ status: '0' }, '取消订单 去支付'],
  [{ status: '0', ...earlyPresell, extra_discount_rules_package: JSON.stringify([{ presell: early }]) }, '(去支付)'],
  // Rules that can't be parsed must not break the whole list.
  [{ status: '0', ...earlyPresell, extra_discount_rules_package: '[{' }, '去支付'],
  [{ status: '20', dispatch_type: '20' }, '查看券码 确认自提'],
  [{ status: '30' }, '查看物流 删除订单 评价'],
  [{ status: '20', refund_finish: '1' }, '删除订单'],
])('offers in the list for %j: %s', (order, expected) => {
  allowPickUp()
  expect(labels(listed(order), 'list')).toBe(expected)
})

it('lets each merchant of a mall decide whether buyers confirm a pick-up', () => {
  allowPickUp(20)
  const waiting = { status: '20', dispatch_type: '20' } as const
  const allowing = { verify_buyers_independent: '1' } as const
  expect(labels(detail({ ...waiting, verify_setting: allowing }), 'detail')).toBe('申请售后 确认自提')
  expect(labels(detail(waiting), 'detail')).toBe('申请售后')
  expect(labels(listed({ ...waiting, verify_info: { verify_service: '1', verify_setting: allowing } }), 'list')).toBe(
    '查看券码 确认自提',
  )
  expect(labels(listed({ ...waiting, verify_info: { verify_service: '0', verify_setting: allowing } }), 'list')).toBe(
    '',
  )
})

it.each<[string, Partial<OrderDetail>, Partial<OrderGoodsRecord>, string]>([
  ['sent', {}, {}, '申请售后'],
  ['with after-sales of its own', { is_refund: '1' }, { is_single_refund: '1' }, '售后详情'],
  ['of an order that is given back whole', { is_refund: '1', refund_type: '1' }, {}, ''],
  ['refunded', { is_refund: '1' }, { refund_status: '10' }, ''],
  ['that can only be kept', {}, { refund_rule: { refund: '0', return: '0', exchange: '0' } }, ''],
  ['on its way through the city', { dispatch_type: '30' }, {}, ''],
  ['of card keys', {}, { type: '2' }, ''],
  ['of a counting card', { verify_counting_settings: contact }, { type: '5' }, '售后客服'],
])('offers for a line %s: %s', (_name, order, changes, expected) => {
  const sent = { ...line, status: '20', is_single_refund: '0', ...changes } as const
  const whole = detail({ status: '20', ...order, orderGoods: [sent, { ...line, id: 2 }] })
  expect(lineButtons(whole, sent).map(({ label }) => label)).toEqual(expected ? [expected] : [])
})
