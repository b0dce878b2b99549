import type { BalanceLog } from '@/api/records/balance'
import type { LogEntry } from '@/components/money/MoneyLogRow.vue'
import { shortMoney, staticImg } from '@/util'

/** Pictures by `status`, which tells what changed the balance or the points. */
const pictures: Partial<Record<number, string>> = {
  0: 'balance-recharge',
  10: 'balance-recharge',
  11: 'recharge',
  12: 'balance-cash',
  13: 'balance-deduction',
  14: 'shopping',
  15: 'balance-refund',
  16: 'balance-gift',
  17: 'commission-withdrawal',
  20: 'score-give',
  21: 'score',
  22: 'recharge',
  23: 'cancel-bill',
  24: 'refund',
  25: 'points-refund',
  49: 'article',
  50: 'article',
  56: 'balance-fission',
}

/** Changes with this status are titled with the shop's `remark`. */
const remarkStatus = 56

/** The log row for a change of the balance, whose unit is 元, or of the points, which have none. */
export const movementEntry = (
  { status, status_text, remark, num, create_time, order_no, order_id, user_delete }: BalanceLog,
  unit: '元' | '',
): LogEntry => {
  const isGain = Number(num) > 0
  return {
    picture: staticImg(`member/detail/${pictures[Number(status)] ?? pictures[0]}.png`),
    title: (Number(status) === remarkStatus && remark) || status_text,
    time: create_time,
    amount: `${isGain ? '+' : ''}${shortMoney(num)}${unit}`,
    tone: isGain ? 'red' : 'green',
    ...(order_no && { order: { id: order_id, number: order_no, isDeleted: user_delete === '1' } }),
  }
}
