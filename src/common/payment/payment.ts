import { succeeded, type Answer, type ApiResult } from '@/api'
import type { PayList, PaymentReply, PayType } from '@/api/records/payment'
import { pause } from '@/util/tasks'
import { awaitOutcome, mallWorkTime, replyTo } from '../outcome'
import { requestPayment } from './requestPayment'

/** Something to pay: an order, a coupon, a gift card, a merchant's fee. */
export interface Bill {
  /** The ways to pay that are offered; if there is only one, the shopper doesn't have to choose it. */
  types: PayType[]
  pay(type: PayType): Answer<ApiResult<PaymentReply>>
  /** Asks the mall whether the bill is paid: the call succeeds once the money has come. */
  check(type: PayType): Answer<ApiResult>
  /** The shopper has agreed already: the payment from his balance isn't confirmed again. */
  isAgreed?: boolean
  /** The shopper chooses even if there is only one way to pay. */
  isAlwaysAsked?: boolean
  /** The bill was made just now: a shopper who closes the payment has to confirm that. */
  isNew?: boolean
  /** If the balance is too low, the payment ends; otherwise the shopper may choose another way to pay. */
  endsWhenShort?: boolean
  /** `pay` from the balance needs no `check` after it, which may know only payments by a service. */
  trustsBalance?: boolean
  /**
   * Remembers the payment until its outcome is known, as the phone may close the app meanwhile. `undo` takes back the
   * last `keep`: the money of an earlier payment may still come.
   */
  memory?: { keep(type: PayType): void; undo(): void; forget(): void }
}

/** What `settle` asks of the component that talks to the shopper. */
interface Cashier {
  /** Returns undefined when the shopper closes the sheet. */
  choose(): Promise<PayType | undefined>
  confirm(question: 'balance' | 'delivery' | 'recharge' | 'giveUp'): Promise<boolean>
  /** Shows that the shopper has to wait, until the next question or the end. */
  wait(): void
  refuse(message: string): void
  /** Whether the page of the payment is still open. */
  isThere(): boolean
  /** Waits until that page is on screen. Returns false if the shopper has closed it, or given up the payment. */
  isBack(): Promise<boolean>
}

/**
 * How a payment ended.
 * - unpaid: the shopper may try again on the same page.
 * - abandoned: he has given up a new bill.
 * - recharge: he wants to top up his balance first.
 * - changed: the bill can't be paid any more, as its order was closed.
 * - gone: he has left the page meanwhile.
 */
export type PaymentEnd = 'paid' | 'unpaid' | 'abandoned' | 'recharge' | 'changed' | 'gone'
type Step = 'choose' | 'confirm' | 'pay' | 'transfer' | 'check' | 'lowBalance' | 'giveUp'

/** The ways to pay that are switched on, in the mall's order. */
export const enabledTypes = (list: PayList) =>
  (Object.keys(list) as PayType[]).filter((type) => Number(list[type]?.enable) === 1)

const lowBalanceCode = 211258
/** The order was closed, or has already been paid in another way. */
const changedCodes = [221038, 221039]

/** Milliseconds before the first `check` after a payment by a service, and between two of them. */
const firstCheck = 1000
const nextCheck = 2000

const isChanged = (reply?: Pick<ApiResult, 'error'>) => changedCodes.includes(Number(reply?.error))

/** Reads the reply of `check`; undefined while the money may still come. */
export const endOf = (reply?: ApiResult<unknown>): 'paid' | 'changed' | undefined => {
  if (reply && succeeded(reply)) return 'paid'
  return isChanged(reply) ? 'changed' : undefined
}

/** A code that the mall itself doesn't use. */
const notPaidYet = -1

/** For a `check` that succeeds even for an unpaid bill, and tells in a field whether it is paid. */
export const paidWhen = (
  isPaid: boolean,
  { error, message }: Pick<ApiResult, 'error' | 'message'> = { error: 0, message: '' },
): ApiResult => ({
  message,
  error: Number(error) || (isPaid ? 0 : notPaidYet),
})

/** Repeats `check` until the money has come, or can't come any more. Calls that fail are repeated as well. */
export const awaitMoney = async (
  check: () => Answer<ApiResult>,
  isThere: () => boolean,
): Promise<Extract<PaymentEnd, 'paid' | 'changed' | 'gone'>> => {
  while (isThere()) {
    const end = endOf(await replyTo(check()))
    if (end) return isThere() ? end : 'gone'
    await pause(nextCheck)
  }
  return 'gone'
}

/** Leads a shopper through the payment of a bill, step by step. */
export const settle = async (bill: Bill, cashier: Cashier): Promise<PaymentEnd> => {
  const isOnly = bill.types.length === 1 && !bill.isAlwaysAsked
  let [type] = bill.types
  let parameters: PaymentReply['data'] = {}
  const back = (): Step | PaymentEnd => {
    if (!isOnly) return 'choose'
    return bill.isNew ? 'abandoned' : 'unpaid'
  }

  const steps: Record<Step, () => Promise<Step | PaymentEnd>> = {
    async choose() {
      const chosen = await cashier.choose()
      if (!chosen) return bill.isNew ? 'giveUp' : 'unpaid'
      type = chosen
      return 'confirm'
    },

    async confirm() {
      if (type === 'delivery') return (await cashier.confirm('delivery')) ? 'pay' : 'unpaid'
      if (type !== 'balance' || bill.isAgreed) return 'pay'
      return (await cashier.confirm('balance')) ? 'pay' : back()
    },

    async pay() {
      cashier.wait()
      bill.memory?.keep(type)
      const call = bill.pay(type)
      // For WeChat and Alipay the call only prepares the payment; all other ways are paid by the call itself.
      const isService = type === 'wechat' || type === 'alipay'
      const findEnd = async () => endOf(await bill.check(type))
      const outcome = await awaitOutcome(call, findEnd, isService ? undefined : mallWorkTime)
      // The shopper has seen that the outcome is unknown. He may safely try again: a bill can't be paid twice.
      if (outcome.state === 'open') return 'unpaid'
      if (outcome.state === 'done') {
        const { result } = outcome
        if (result === 'paid' || result === 'changed') return result
        parameters = result.data
        if (isService) return 'transfer'
        return type === 'balance' && bill.trustsBalance ? 'paid' : 'check'
      }
      const refusal = await replyTo(call)
      if (type === 'balance' && Number(refusal?.error) === lowBalanceCode) {
        bill.memory?.undo()
        return 'lowBalance'
      }
      // If the bill can't be paid any more, an earlier try may have paid it.
      const reply = isChanged(refusal) ? await replyTo(bill.check(type)) : refusal
      const end = endOf(reply)
      if (end) return end
      // The refusal is certain: the next try needs a new bill.
      if (reply) bill.memory?.forget()
      cashier.refuse(refusal?.message || '支付失败')
      return 'unpaid'
    },

    async transfer() {
      const provider = type === 'alipay' ? 'alipay' : 'wechat'
      if ((await requestPayment({ provider, orderInfo: parameters })) === 'fail') return back()
      cashier.wait()
      await pause(firstCheck)
      return 'check'
    },

    check: () => awaitMoney(() => bill.check(type), cashier.isThere),

    async lowBalance() {
      if (await cashier.confirm('recharge')) return 'recharge'
      return bill.endsWhenShort ? 'unpaid' : 'choose'
    },

    giveUp: async () => ((await cashier.confirm('giveUp')) ? 'abandoned' : 'choose'),
  }

  let step: Step | PaymentEnd = isOnly ? 'confirm' : 'choose'
  const isStep = (name: string): name is Step => name in steps
  while (isStep(step)) {
    // On another page he may be buying something else, and would pay this bill for it.
    if (step !== 'check' && !(await cashier.isBack())) return 'gone'
    step = await steps[step]()
  }
  if (step === 'paid' || step === 'changed') bill.memory?.forget()
  return step
}
