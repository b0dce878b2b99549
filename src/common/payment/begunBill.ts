import type { Answer, ApiResult } from '@/api'
import type { PayType } from '@/api/records/payment'
import { wantsAnother } from '../addOnce'
import { findAttempt, forgetAttempt, keepAttempt } from '../attempts'
import { findOutcome, mallWorkTime, replyTo, resultOf } from '../outcome'
import { endOf, type Bill } from './payment'

interface Begun<Order> {
  type: PayType
  order: Order
}

/**
 * The last bill of this name whose payment has begun: kept until its outcome is known, also for the next run of the app.
 * `check` asks the mall whether it was paid.
 */
export const begunBill = <Order>(name: string, check: (type: PayType, order: Order) => Answer<ApiResult>) => {
  const begun = () => findAttempt<Begun<Order>>(name)
  const forget = () => forgetAttempt(name)

  /** The bill if it has been paid by now. Once that is known, it is forgotten. */
  const takePaid = async (): Promise<Begun<Order> | undefined> => {
    const bill = begun()?.facts
    const end = bill && endOf(await replyTo(check(bill.type, bill.order)))
    if (end) forget()
    return end === 'paid' ? bill : undefined
  }

  /** Only a payment from the balance is the mall's own work, which goes on when the app is closed. */
  const isUnderWay = () => {
    const { facts, time = 0 } = begun() ?? {}
    return facts?.type === 'balance' && Date.now() < time + mallWorkTime
  }

  return {
    /** For a page that opens: the bill if it was paid while nobody waited for it. Asks until the mall can tell. */
    async findPaid(): Promise<Begun<Order> | undefined> {
      const paid = await takePaid()
      if (paid || !isUnderWay()) return paid
      return resultOf(await findOutcome(takePaid, isUnderWay, '正在确认上次提交的结果'))
    },
    /**
     * For a shopper who wants the same again: the order that he has yet to pay, or "paid" if he has it and wants no more.
     * Undefined where he needs a new order.
     */
    async resume(): Promise<Order | 'paid' | undefined> {
      if (await takePaid()) return (await wantsAnother('done')) ? undefined : 'paid'
      return begun()?.facts?.order
    },
    /** What `settle` has to know of a bill for this order, beside how it is paid. */
    billOf: (order: Order): Pick<Bill, 'check' | 'memory'> => ({
      check: (type) => check(type, order),
      memory: {
        keep(type) {
          forget()
          keepAttempt(name, { type, order })
        },
        forget,
      },
    }),
  }
}
