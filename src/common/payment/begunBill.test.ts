import { beforeEach, expect, test, vi } from 'vitest'
import type { PayType } from '@/api/records/payment'
import { forgetAttempt } from '../attempts'
import { begunBill } from './begunBill'

const shopper = vi.hoisted(() => ({ wantsMore: false }))
vi.mock('@/shell', async (original) => ({
  ...(await original<object>()),
  showDialog: async () => shopper.wantsMore,
}))

const [paid, unpaid, closed] = [0, 1, 221039]
const order = { id: 9 }

/** Begins a payment and leaves. The mall's next answers tell whether it was paid; the last one stands. */
const leave = (type: PayType, ...answers: number[]) => {
  const answer = () => (answers.length > 1 ? answers.shift() : answers[0])
  const bills = begunBill('payment', async () => ({ error: answer(), message: '' }) as never)
  bills.billOf(order).memory?.keep(type)
  return bills
}

beforeEach(() => {
  vi.useFakeTimers()
  forgetAttempt('payment')
})

test.each<[what: string, type: PayType, answers: number[], isPaid: boolean, next?: typeof order]>([
  ['from the balance that the mall is still at work on', 'balance', [unpaid, unpaid, paid], true],
  ['from the balance that never came', 'balance', [unpaid], false, order],
  ['by a service that was paid', 'wechat', [paid], true],
  ['by a service that he has left, without a wait', 'wechat', [unpaid, unpaid, paid], false, order],
  ['of an order that was closed', 'wechat', [closed], false],
])('a shopper who comes back finds a payment %s', async (_what, type, answers, isPaid, next) => {
  const bills = leave(type, ...answers)
  const found = bills.findPaid()
  await vi.runAllTimersAsync()
  expect(await found).toEqual(isPaid ? { type, order } : undefined)
  // The same order if he has yet to pay it, else a new one.
  expect(await bills.resume()).toEqual(next)
})

test.each([
  ['asks for another', true, undefined],
  ['has what he wanted', false, 'paid'],
])('a shopper who has paid and %s', async (_what, wantsMore, next) => {
  shopper.wantsMore = wantsMore
  expect(await leave('wechat', paid).resume()).toBe(next)
})

test('a payment that could not begin gives way to the one before', async () => {
  const bills = leave('wechat', unpaid)
  const { memory } = bills.billOf({ id: 10 })
  memory?.keep('balance')
  expect(await bills.resume()).toEqual({ id: 10 })
  memory?.undo()
  expect(await bills.resume()).toEqual(order)
})
