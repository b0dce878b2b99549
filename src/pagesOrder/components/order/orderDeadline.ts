import type { DateTime } from '@/api/records/common'
import { orderActivity, presellStatus } from '@/api/records/order'
import { readTime } from '@/util'
import { isDeposit, rulesOf, type AnyOrder } from './orderFacts'

/** What happens at the deadline of an unpaid order: it closes, or the payment of a pre-sale's rest begins or ends. */
export type Deadline = 'closing' | 'restOpens' | 'restEnds'

const isAhead = (time?: DateTime) => (readTime(time)?.getTime() ?? 0) > Date.now()

export const orderDeadline = (order: AnyOrder): { kind: Deadline; end: DateTime } => {
  const { activity_type, auto_close_time, presell_data } = order
  const isDepositPaid =
    activity_type === orderActivity.presell &&
    isDeposit(order) &&
    Number(presell_data?.status) === presellStatus.restDue
  const presell = isDepositPaid ? rulesOf(order)[0]?.presell : undefined
  if (presell && isAhead(presell.pay_final_start_time)) return { kind: 'restOpens', end: presell.pay_final_start_time }
  if (presell && isAhead(presell.end_time)) return { kind: 'restEnds', end: presell.end_time }
  return { kind: 'closing', end: auto_close_time }
}
