import { expect, it } from 'vitest'
import type { VerifyDetail } from '@/api/records/verification'
import { recordRows, recordStamp, resultRows, resultStamp } from './recordRows'

const never = '0000-00-00 00:00:00'
const [finished, cancelled, used] = ['2026-05-01 10:00:00', '2026-05-02 10:00:00', '2026-05-03 10:00:00']

const detail = (order: object, verify_order: object, more: object = {}) =>
  ({
    code: '88014028',
    order: { order_type: 10, status: 20, refund_status: 0, finish_time: never, cancel_time: never, ...order },
    verify_order: { status: 0, ...verify_order },
    ...more,
  }) as VerifyDetail

const textOf = (rows: ReturnType<typeof recordRows>, title: string) => rows.find((row) => row.title === title)?.text
const done = { status: 30, finish_time: finished }
const card = { order_type: 50 }

it.each<[string, VerifyDetail, string | undefined, string | undefined]>([
  ['a pick-up that is done', detail(done, { status: 10 }), 'success', 'success'],
  ['an expired code', detail({}, { status: -1 }), 'timeout', 'timeout'],
  ['a refunded order', detail({ status: -1, refund_status: 10 }, { status: -1 }), 'back', 'back'],
  ['a card with uses left', detail(card, { status: 9 }), undefined, 'success'],
  ['a card that expired unused', detail(card, { status: 9, auto_status: 1 }), undefined, 'timeout'],
  ['a code not used yet', detail({}, {}), undefined, undefined],
])('stamps %s', (_what, order, result, record) =>
  expect([resultStamp(order), recordStamp(order)]).toEqual([result, record]),
)

it('shows when an order was verified, or else when its state changed, if it did', () => {
  const closed = { status: -1, finish_time: finished }
  expect(textOf(resultRows(detail(done, { status: 10 }), ''), '核销时间')).toBe(finished)
  expect(textOf(resultRows(detail({ ...closed, cancel_time: cancelled }, { status: -1 }), ''), '变更时间')).toBe(
    cancelled,
  )
  expect(textOf(resultRows(detail(closed, { status: -1 }), ''), '变更时间')).toBe(finished)
  expect(textOf(resultRows(detail({}, { status: -1 }), ''), '变更时间')).toBeUndefined()
  expect(textOf(recordRows(detail(card, { status: 9, log_create_time: used })), '变更时间')).toBe(used)
})

it.each([
  [{ log_is_used: 1 }, '已核销'],
  [{ log_is_used: 0, status: -1 }, '已失效'],
  [{ log_is_used: 0, status: 9 }, ''],
  [{ status: 10 }, '已核销'],
  [{ status: 0 }, '已失效'],
])('shows the state of the code of a card: %o', (code, note) =>
  expect(recordRows(detail(card, code)).at(-1)).toMatchObject({ title: '核销码', note }),
)
