import type { BalanceLog } from '@/api/records/balance'
import { fromNow } from '../clock'
import { repeated } from '../vary'
import type { Order } from './orders'

/** One change of a member's money or points. */
export interface AccountEntry extends BalanceLog {
  member_id: number
  account: 'balance' | 'credit'
}

type Change = Pick<AccountEntry, 'member_id' | 'account' | 'status' | 'status_text' | 'num'> & Partial<AccountEntry>

export const newEntry = (change: Change): AccountEntry => ({
  create_time: fromNow(),
  order_no: '',
  order_id: 0,
  user_delete: '0',
  ...change,
})

const lines: [account: AccountEntry['account'], status: number, text: string, num: string, days: number][] = [
  ['balance', 10, '余额充值', '+500.00', -2],
  ['balance', 14, '购物消费', '-128.00', -3],
  ['balance', 15, '订单退款', '+69.00', -26],
  ['balance', 16, '充值赠送', '+50.00', -30],
  ['balance', 12, '余额提现', '-200.00', -41],
  ['balance', 17, '佣金提现到余额', '+86.50', -52],
  ['credit', 20, '签到奖励', '+10', -1],
  ['credit', 20, '购物赠送', '+128', -3],
  ['credit', 21, '积分抵扣', '-500', -9],
  ['credit', 20, '评价奖励', '+20', -20],
  ['credit', 14, '积分商城兑换', '-200', -33],
  ['credit', 20, '生日礼', '+88', -60],
]

/** These came with an order. */
const ofOrders = ['购物消费', '订单退款', '购物赠送', '积分抵扣']

export const accountLog = (orders: Order[]): AccountEntry[] =>
  repeated(lines, 5 * lines.length).map(([account, status, status_text, num, days], index) => {
    const months = Math.floor(index / lines.length)
    const create_time = fromNow({ days: days - 61 * months, minutes: -73 })
    const { id: order_id, order_no } = ofOrders.includes(status_text)
      ? orders[index % orders.length]
      : { id: 0, order_no: '' }
    return newEntry({ member_id: 1, account, status, status_text, num, create_time, order_id, order_no })
  })
