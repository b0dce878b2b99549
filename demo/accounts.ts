import { refuse } from './refusal'
import { newEntry, type AccountEntry } from './seed/accountLog'
import type { Member } from './seed/members'
import type { State } from './state'
import { money } from './vary'

type Reason = Pick<AccountEntry, 'status' | 'status_text'> & Partial<AccountEntry>

const tooLittle = { balance: { code: 211258, text: '余额不足' }, credit: { code: 510118, text: '积分不足' } }

/**
 * Changes a member's balance or points, and writes the change into the log of that account. Refuses to spend more than
 * the member has.
 */
export const book = (
  state: State,
  member: Member,
  account: AccountEntry['account'],
  amount: number,
  reason: Reason,
) => {
  const text = account === 'balance' ? money(Math.abs(amount)) : String(Math.abs(amount))
  const sum = Math.round((Number(member[account]) + amount) * 100) / 100
  if (amount < 0 && sum < 0) throw refuse(tooLittle[account].code, tooLittle[account].text)
  member[account] = account === 'balance' ? money(sum) : String(sum)
  state.accountLog.unshift(
    newEntry({ member_id: member.id, account, num: `${amount < 0 ? '-' : '+'}${text}`, ...reason }),
  )
}
