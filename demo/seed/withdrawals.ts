import type { WithdrawRecord } from '@/api/records/balance'
import { fromNow } from '../clock'
import { repeated } from '../vary'

type Withdrawal = WithdrawRecord & { member_id: number }

const kinds = (): Withdrawal[] => [
  {
    member_id: 1,
    pay_type: '20',
    pay_type_text: '微信钱包',
    create_time: '',
    status: '20',
    status_text: '已打款',
    money: '200.00',
    real_money: '198.00',
    deduct_money: '2.00',
  },
  {
    member_id: 1,
    pay_type: '30',
    pay_type_text: '支付宝账户',
    create_time: '',
    status: '40',
    status_text: '已驳回',
    money: '50.00',
    real_money: '50.00',
    deduct_money: '0.00',
  },
]

export const withdrawals = (): Withdrawal[] =>
  repeated(kinds(), 24).map((withdrawal, index) => ({
    ...withdrawal,
    create_time: fromNow({ days: -41 - 49 * index }),
  }))
