import type { CommissionWithdraw } from '@/api/records/commission'
import { fromNow } from '../clock'

export const commissionWithdrawals = (): (CommissionWithdraw & { member_id: number })[] => [
  {
    id: 1,
    member_id: 1,
    type_text: '余额',
    apply_time: fromNow({ days: -52 }),
    status: 20,
    status_text: '已打款',
    apply_commission: '86.50',
    charge_deduction: '0.00',
    final_commission: '86.50',
  },
]
