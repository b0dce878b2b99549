import type { CommissionWithdraw } from '@/api/records/commission'
import { fromNow } from '../clock'
import { money } from '../vary'

export const commissionWithdrawals = (): (CommissionWithdraw & { member_id: number })[] =>
  Array.from({ length: 24 }, (_, index) => {
    const amount = money(60 + index * 3)
    return {
      id: 24 - index,
      member_id: 1,
      type_text: index % 3 ? '余额' : '微信钱包',
      apply_time: fromNow({ days: -52 - 14 * index }),
      status: 20,
      status_text: '已打款',
      apply_commission: amount,
      charge_deduction: '0.00',
      final_commission: amount,
    }
  })
