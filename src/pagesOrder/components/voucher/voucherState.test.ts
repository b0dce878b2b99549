import { expect, it } from 'vitest'
import type { OrderDetail } from '@/api/records/order'
import type { VoucherRecord } from '@/api/records/voucher'
import { detail, line } from '../order/sampleOrders'
import { voucherState } from './voucherState'

const refunded = [{ ...line, refund_status: '10' }]
const [goods, card] = ['10', '50'] as const

it.each<[string, Partial<OrderDetail>, number, object]>([
  ['waits for the buyer', { order_type: goods, status: '20' }, 0, {}],
  ['is used', { order_type: goods, status: '30' }, 10, { isStruck: true, isFaded: true, stamp: 'success' }],
  ['is expired', { order_type: goods, status: '20' }, -1, { isFaded: true, stamp: 'timeout' }],
  ['is given back', { status: '-1', orderGoods: refunded }, 0, { isStruck: true, isFaded: true, stamp: 'back' }],
  ['has uses left on a completed card', { order_type: card, status: '30' }, 9, {}],
  ['is an expired card', { order_type: card, status: '20' }, -1, { isStruck: true, isFaded: true, stamp: 'timeout' }],
])('tells of a code that %s', (_what, order, status, state) => {
  const verify_info = { status } as VoucherRecord
  expect(voucherState(detail({ ...order, verify_info }))).toEqual({ isStruck: false, isFaded: false, ...state })
})
