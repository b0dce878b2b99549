import { succeeded, type Answer, type ApiResult } from '@/api'
import type { PayList, PaymentReply, PayType } from '@/api/records/payment'
import { awaitOutcome, mallWorkTime, replyTo } from '../outcome'
import { requestPayment } from './requestPayment'

/** What is paid: an order, a coupon, a gift card, a merchant's fee. */
export interface Bill {
  /** The ways to pay that are offered; a single one is mostly taken without a question. */
  types: PayType[]
  pay(type: PayType): Answer<ApiResult<PaymentReply>>
  /** Succeeds once the money has come. */
  check(type: PayType): Answer<ApiResult>
  /** The shopper has agreed already: his balance is used without another question. */
  isAgreed?: boolean
  /** The sheet opens for a single way too. */
  isAlwaysAsked?: boolean
  /** Who gives up is asked once more, since the bill has only just been made out. */
  isNew?: boolean
  /** A balance that falls short ends the payment; otherwise the shopper may choose another way. */
  endsWhenShort?: boolean
  /** A payment from the balance is over with its success: `check` may know only of those to services. */
  trustsBalance?: boolean
  /** Where it is remembered until its outcome is known, should the phone end the app while it is paid. */
  memory?: { keep(type: PayType): void; forget(): void }
}

/** The one who speaks with the shopper. */
export interface Cashier {
  /** Returns undefined when the shopper closes the sheet. */
  choose(): Promise<PayType | undefined>
  confirm(question: 'balance' | 'delivery' | 'recharge' | 'giveUp'): Promise<boolean>
  /** Between this and the next question or the end, the shopper waits. */
  wait(): void
  refuse(message: string): void
  /** The page that asked for the payment still stands. */
  isThere(): boolean
}

/**
 * How a payment ended. Unpaid: the shopper may try again where he is. Abandoned: he gave a new bill up. Changed: the back
 * end no longer waits for the money. Gone: he left the page meanwhile.
 */
export type PaymentEnd = 'paid' | 'unpaid' | 'abandoned' | 'recharge' | 'changed' | 'gone'
type Step = 'choose' | 'confirm' | 'pay' | 'transfer' | 'check' | 'lowBalance' | 'giveUp'

/** The ways to pay that are switched on, in the order in which they came. */
export const enabledTypes = (list: PayList) =>
  (Object.keys(list) as PayType[]).filter((type) => Number(list[type]?.enable) === 1)

const lowBalanceCode = 211258
/** The order was closed, or has been paid by another road. */
const changedCodes = [221038, 221039]

/** Milliseconds until the back end may have heard of a payment, and between two questions for it. */
const firstCheck = 1000
const nextCheck = 2000

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

const isChanged = (reply?: Pick<ApiResult, 'error'>) => changedCodes.includes(Number(reply?.error))

/** How a payment has ended by the reply to its `check`; undefined while the money may still come. */
export const endOf = <Reply>(reply?: ApiResult<Reply>): 'paid' | 'changed' | undefined => {
  if (reply && succeeded(reply)) return 'paid'
  return isChanged(reply) ? 'changed' : undefined
}

/** No error of the mall's. */
const notPaidYet = -1

/** For a `check` to which the mall also says no in a reply that succeeds. */
export const paidWhen = (
  isPaid: boolean,
  { error, message }: Pick<ApiResult, 'error' | 'message'> = { error: 0, message: '' },
): ApiResult => ({
  message,
  error: Number(error) || (isPaid ? 0 : notPaidYet),
})

/** Asks until the money has come or will never come; a lost line only delays the answer. */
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
      // A service gets its money from the shopper; all else is paid by the call itself.
      const isService = type === 'wechat' || type === 'alipay'
      const findEnd = async () => endOf(await bill.check(type))
      const outcome = await awaitOutcome(call, findEnd, isService ? undefined : mallWorkTime)
      // The shopper has been told that it is open. Another try pays the same bill, which can't be paid twice.
      if (outcome.state === 'open') return 'unpaid'
      if (outcome.state === 'done') {
        const { result } = outcome
        if (result === 'paid' || result === 'changed') return result
        parameters = result.data
        if (isService) return 'transfer'
        return type === 'balance' && bill.trustsBalance ? 'paid' : 'check'
      }
      const refusal = await replyTo(call)
      if (type === 'balance' && Number(refusal?.error) === lowBalanceCode) return 'lowBalance'
      // A bill that can't be paid any more may have been paid before.
      const reply = isChanged(refusal) ? await replyTo(bill.check(type)) : refusal
      const end = endOf(reply)
      if (end) return end
      // The next try needs a bill that can be paid.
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
    step = await steps[step]()
  }
  if (step === 'paid' || step === 'changed') bill.memory?.forget()
  return step
}
