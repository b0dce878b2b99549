import type { PaymentReply } from '@/api/records/payment'
import { refuse } from './reply'
import { newEntry, type AccountEntry } from './seed/accountLog'
import type { Member } from './seed/members'
import type { State } from './state'
import { money } from './vary'

type Reason = Pick<AccountEntry, 'status' | 'status_text'> & Partial<AccountEntry>

/** Moves money or points and writes it into the member's log. */
export const book = (
  state: State,
  member: Member,
  account: AccountEntry['account'],
  amount: number,
  reason: Reason,
) => {
  const text = account === 'balance' ? money(Math.abs(amount)) : String(Math.abs(amount))
  const sum = Number(member[account]) + amount
  member[account] = account === 'balance' ? money(sum) : String(sum)
  state.accountLog.unshift(
    newEntry({ member_id: member.id, account, num: `${amount < 0 ? '-' : '+'}${text}`, ...reason }),
  )
}

/** Pays from the balance at once; for the others the phone gets what its payment service shows. */
export const pay = (
  state: State,
  member: Member,
  payType: string | undefined,
  price: string,
  reason: Reason,
): PaymentReply => {
  if (payType !== 'balance') return { data: { price, subject: reason.status_text } }
  if (Number(member.balance) < Number(price)) throw refuse(211258, '余额不足', { balance: member.balance })
  book(state, member, 'balance', -Number(price), reason)
  return { data: {} }
}

export const payList = { balance: { enable: 1 }, wechat: { enable: 1 }, alipay: { enable: 1 } }
