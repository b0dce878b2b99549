import { expect, it } from 'vitest'
import type { RefundType } from '@/api/records/refund'
import { refundProgress, refundState } from './refundStates'

const types: RefundType[] = [1, 2, 3]

it.each([-1, 0, 1, 2, 3, 4, 9, 10, 11, 12])('lets the shopper withdraw what is open, in state %i', (status) => {
  const isOpen = status >= 0 && status < 10
  for (const refund_type of types) {
    expect(refundState({ status, refund_type }).actions.includes('cancel')).toBe(isOpen)
  }
  expect(refundProgress(status) === '申请售后中').toBe(isOpen)
})

it.each([
  { status: 2, titles: ['', '', '已退货'], actions: ['', '', 'changeShipment'] },
  { status: 3, titles: ['', '已退货', '卖家已发货'], actions: ['', 'changeShipment', 'confirmReceipt'] },
  { status: 11, titles: ['退款成功', '退货退款成功', '换货成功'], actions: ['', '', ''] },
])('tells refund, return and exchange apart in state $status', ({ status, titles, actions }) => {
  const states = types.map((refund_type) => refundState({ status, refund_type }))
  expect(states.map(({ title }) => title)).toEqual(titles)
  expect(states.map((state) => state.actions.filter((action) => action !== 'cancel').join())).toEqual(actions)
})
