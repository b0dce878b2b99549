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
