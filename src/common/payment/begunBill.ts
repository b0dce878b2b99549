import type { Answer, ApiResult } from '@/api'
import type { PayType } from '@/api/records/payment'
import { topPage } from '@/shell'
import { wantsAnother } from '../addOnce'
import { findAttempt, forgetAttempt, keepAttempt } from '../attempts'
import { findOutcome, mallWorkTime, replyTo, resultOf } from '../outcome'
import { endOf, type Bill } from './payment'

interface Begun<Order> {
  type: PayType
  order: Order
}

/**
 * Remembers the last bill of this name whose payment has begun, until its outcome is known, even if the app is closed
 * meanwhile. `check` asks the mall whether it was paid.
 */
export const begunBill = <Order>(name: string, check: (type: PayType, order: Order) => Answer<ApiResult>) => {
  const begun = () => findAttempt<Begun<Order>>(name)
  const forget = () => forgetAttempt(name)

  /** Returns the bill if it has been paid, and then forgets it. */
  const takePaid = async (): Promise<Begun<Order> | undefined> => {
    const bill = begun()?.facts
    const end = bill && endOf(await replyTo(check(bill.type, bill.order)))
    if (end) forget()
    return end === 'paid' ? bill : undefined
  }

  /** Only a payment from the balance can still succeed by itself: the mall works on it even if the app is closed. */
  const isUnderWay = () => {
    const { facts, time = 0 } = begun() ?? {}
    return facts?.type === 'balance' && Date.now() < time + mallWorkTime
  }

  return {
    /**
     * For a page that opens: returns the bill if it was paid after the shopper had left. Waits until the mall knows.
     */
    async findPaid(): Promise<Begun<Order> | undefined> {
      const paid = await takePaid()
      if (paid || !isUnderWay()) return paid
      return resultOf(await findOutcome(takePaid, isUnderWay, '正在确认上次提交的结果'))
    },
    /**
     * For a shopper who wants to buy the same again. Returns the order if he has yet to pay it, "paid" if he has paid
     * it and doesn't want another, and undefined if he needs a new order.
     */
    async resume(): Promise<Order | 'paid' | undefined> {
      const page = topPage()
      // If the shopper has left meanwhile, nobody asks him over another page.
      if (await takePaid()) return topPage() === page && (await wantsAnother('done')) ? undefined : 'paid'
      return begun()?.facts?.order
    },
    /** The part of the `Bill` for `settle` that checks and remembers the payment of this order. */
    billOf: (order: Order): Pick<Bill, 'check' | 'memory'> => {
      let earlier: Begun<Order> | undefined
      return {
        check: (type) => check(type, order),
        memory: {
          keep(type) {
            earlier = begun()?.facts
            forget()
            keepAttempt(name, { type, order })
          },
          undo() {
            forget()
            if (earlier) keepAttempt(name, earlier)
          },
          forget,
        },
      }
    },
  }
}
