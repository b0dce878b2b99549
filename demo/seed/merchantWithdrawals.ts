import type { MerchantRewardWithdraw } from '@/api/records/merchantReward'
import { fromNow } from '../clock'

const states = [
  ['0', '提现中'],
  ['10', '已打款'],
  ['20', '已驳回'],
] as const

/** The first member's withdrawals of his rewards for merchants: one in each state. */
export const merchantWithdrawals = (): (MerchantRewardWithdraw & { member_id: number })[] =>
  states.map(([status, status_text], index) => ({
    member_id: 1,
    apply_no: `TX${202_500_000 + index}`,
    create_time: fromNow({ days: -2 - index * 20 }),
    status,
    status_text,
    type: index === 1 ? '30' : '20',
    type_text: index === 1 ? '支付宝' : '微信',
    apply_commission: `${60 + index * 30}.00`,
  }))
