import type { Answer, ApiResult } from '@/api'
import type { PayType } from '@/api/records/payment'
import { wantsMore } from '../addOnce'
import { attemptOf, forgetAttempt, keepAttempt } from '../attempts'
import { findOut, working } from '../sendOnce'
import { answerOf, outcomeOf, type Bill } from './payment'

/**
 * The last bill of this name whose payment has begun, from then until its outcome is known, also to the next run of the
 * app. `check` asks the mall whether it was paid.
 */
export const begunBill = <Order>(name: string, check: (type: PayType, order: Order) => Answer<ApiResult>) => {
  const begun = () => attemptOf<{ type: PayType; order: Order }>(name)
  const forget = () => forgetAttempt(name)

  /** Whether it has been paid by now, of which nobody has heard yet. */
  const isPaid = async (): Promise<boolean> => {
    const { facts: bill } = begun() ?? {}
    const outcome = bill && outcomeOf(await answerOf(check(bill.type, bill.order)))
    if (outcome) forget()
    return outcome === 'paid'
  }

  return {
    /** For a page that opens: the same, as soon as the mall can tell. Only on the balance it may still be at work. */
    async findPaid(): Promise<boolean> {
      const isUnderWay = () => {
        const { facts, time = 0 } = begun() ?? {}
        return facts?.type === 'balance' && Date.now() < time + working
      }
      return (await isPaid()) || (isUnderWay() && Boolean(await findOut(isPaid, isUnderWay, '正在确认上次提交的结果')))
    },
    /** For a shopper who wants the same again: "paid" if he has it and wants no more, else the order still to be paid. */
    async resume(): Promise<Order | 'paid' | undefined> {
      if (await isPaid()) return (await wantsMore()) ? undefined : 'paid'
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
