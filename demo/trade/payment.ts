import type { PayList, PaymentReply } from '@/api/records/payment'
import { book } from '../accounts'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { findItem, nextId, findOwnItem } from '../lists'
import { refuse, type Visit } from '../reply'
import type { PayableName, Payment } from '../seed/blank'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { isDepositDue } from './paid'
import { payables } from './payables'

type Payer = Pick<Visit, 'state' | 'member' | 'origin'>

export const payList = { balance: { enable: 1 }, wechat: { enable: 1 }, alipay: { enable: 1 } }

/** Shop 3 takes cash on delivery, but not for deposits. */
const takesCash = ({ shop, orders }: State, member: Member, ids: number[]) => {
  const wanted = ids.map((id) => findOwnItem(orders, member, id, '订单不存在'))
  return shop === 3 && wanted.every((order) => ['10', '30'].includes(order.dispatch_type) && !isDepositDue(order))
}

export const payListFor = (state: State, member: Member, ids: number[]): PayList =>
  takesCash(state, member, ids) ? { ...payList, delivery: { enable: 1 } } : payList

const isSettled = 221038
const isClosed = 221039
const isWaiting = 221040

const amountDue = (state: State, member: Member, name: PayableName, ids: number[]) => {
  if (!ids.length || (ids.length > 1 && !payables[name].together)) throw refuse(404, '订单不存在')
  const amounts = ids.map((id) => payables[name].due(state, member, id))
  return amounts.includes(undefined) ? undefined : amounts.reduce((sum, amount) => sum + cents(amount), 0)
}

/** Carries out a payment. Refuses it if the bill was paid or closed meanwhile. */
export const makePayment = (state: State, payment: Payment) => {
  const { ids, name, pay_type, price } = payment
  const member = findItem(state.members, String(payment.member_id))
  if (payment.made || amountDue(state, member, name, ids) !== cents(price))
    throw refuse(isSettled, '订单已支付或已关闭')
  const { subject, paid } = payables[name]
  if (pay_type === 'balance') {
    if (cents(member.balance) < cents(price)) throw refuse(211258, '余额不足', { balance: member.balance })
    const [order_id] = ids
    const order_no = name === 'order' ? findItem(state.orders, String(order_id)).order_no : ''
    book(state, member, 'balance', -Number(price), { status: 14, status_text: subject, order_id, order_no })
  }
  payment.made = fromNow()
  for (const id of ids) paid(state, member, id)
}

/**
 * Starts a payment. From the balance it is made at once, and cash on delivery needs no more. WeChat and Alipay report
 * to `notify_url` once it was made.
 */
export const startPayment = (
  { state, member, origin }: Payer,
  name: PayableName,
  ids: number[],
  payType: string | undefined,
): PaymentReply => {
  const pay_type = (['balance', 'wechat', 'alipay', 'delivery'] as const).find((type) => type === payType)
  if (!pay_type || (name === 'recharge' && pay_type === 'balance')) throw refuse(221041, '请选择支付方式')
  const isCash = pay_type === 'delivery'
  if (isCash && (name !== 'order' || !takesCash(state, member, ids))) throw refuse(221042, '订单不支持货到付款')
  const due = amountDue(state, member, name, ids)
  if (due === undefined) throw refuse(isSettled, '订单已支付或已关闭')
  const payment = { id: nextId(state.payments), member_id: member.id, name, ids, pay_type, price: yuan(due) }
  const isMade = isCash || pay_type === 'balance'
  if (isMade) makePayment(state, payment)
  state.payments.unshift(payment)
  if (isMade) return { data: {} }
  return {
    data: {
      price: payment.price,
      subject: payables[name].subject,
      notify_url: `${origin}/mall/demo/payments/${state.shop}/${payment.id}`,
    },
  }
}

/** The latest payment that was started for these. */
const paymentFor = ({ payments }: State, name: PayableName, ids: number[]) =>
  payments.find((payment) => payment.name === name && ids.every((id) => payment.ids.includes(id)))

/** Succeeds once the payment was made. Until then the refusal tells the app to ask again. */
export const checkPayment = ({ state, member }: Pick<Payer, 'state' | 'member'>, name: PayableName, ids: number[]) => {
  const payment = ids.length ? paymentFor(state, name, ids) : undefined
  if (payment?.member_id === member.id && payment.made) return {}
  if (amountDue(state, member, name, ids) === undefined) throw refuse(isClosed, '订单状态已变更')
  throw refuse(isWaiting, '')
}

/** How something was paid. What the seed holds counts as paid from the balance. */
export const payTypeOf = (state: State, id: number, wanted: PayableName = 'order') =>
  state.payments.find(({ name, ids, made }) => made && name === wanted && ids.includes(id))?.pay_type ?? 'balance'
