import type { Answer, ApiResult } from '@/api'
import type { PayType } from '@/api/records/payment'
import { wantsMore } from '../addOnce'
import { attemptOf, forgetAttempt, keepAttempt } from '../attempts'
import { findOut, working } from '../sendOnce'
import { answerOf, outcomeOf, type Bill } from './payment'

interface Begun<Order> {
  type: PayType
  order: Order
}

/**
 * The last bill of this name whose payment has begun, from then until its outcome is known, also to the next run of the
 * app. `check` asks the mall whether it was paid.
 */
export const begunBill = <Order>(name: string, check: (type: PayType, order: Order) => Answer<ApiResult>) => {
  const begun = () => attemptOf<Begun<Order>>(name)
  const forget = () => forgetAttempt(name)

  /** The bill if it has been paid by now, of which nobody has heard yet. */
  const paidBill = async (): Promise<Begun<Order> | undefined> => {
    const { facts: bill } = begun() ?? {}
    const outcome = bill && outcomeOf(await answerOf(check(bill.type, bill.order)))
    if (outcome) forget()
    return outcome === 'paid' ? bill : undefined
  }

  return {
    /** For a page that opens: the same, as soon as the mall can tell. Only on the balance it may still be at work. */
    async findPaid(): Promise<Begun<Order> | undefined> {
      const isUnderWay = () => {
        const { facts, time = 0 } = begun() ?? {}
        return facts?.type === 'balance' && Date.now() < time + working
      }
      const paid = await paidBill()
      if (paid || !isUnderWay()) return paid
      return (await findOut(paidBill, isUnderWay, '正在确认上次提交的结果')) || undefined
    },
    /** For a shopper who wants the same again: "paid" if he has it and wants no more, else the order still to be paid. */
    async resume(): Promise<Order | 'paid' | undefined> {
      if (await paidBill()) return (await wantsMore()) ? undefined : 'paid'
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
