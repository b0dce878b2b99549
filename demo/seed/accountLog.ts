import type { BalanceLog } from '@/api/records/balance'
import { fromNow } from '../clock'
import { money, repeated } from '../vary'
import type { Member } from './members'
import type { Order } from './orders'

/** One change of a member's balance or points. */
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
  ['balance', 10, '余额充值', '+300.00', -2],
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

const yuanOf = ({ pay_price }: Order) => Number(pay_price)

/** Entries that belong to an order: to which orders, and how the amount follows from the price. */
const ofOrders: Partial<Record<string, { isOf: (order: Order) => boolean; num: (order: Order) => string }>> = {
  购物消费: { isOf: ({ status }) => status !== '0' && status !== '-1', num: (order) => `-${money(yuanOf(order))}` },
  订单退款: { isOf: ({ refund_finish }) => refund_finish === '1', num: (order) => `+${money(yuanOf(order))}` },
  购物赠送: { isOf: ({ status }) => status === '30', num: (order) => `+${Math.floor(yuanOf(order))}` },
}

/** The first member's log. An entry may name an order of the month before it. */
const changes = (orders: Order[]): AccountEntry[] =>
  repeated(lines, 5 * lines.length).map(([account, status, status_text, num, days], index) => {
    const age = days - 61 * Math.floor(index / lines.length)
    const [monthBefore, create_time] = [age - 30, age].map((day) => fromNow({ days: day, minutes: -73 }))
    const kind = ofOrders[status_text]
    const order = orders.find(
      (other) => kind?.isOf(other) && monthBefore < other.create_time && other.create_time < create_time,
    )
    const entry = newEntry({ member_id: 1, account, status, status_text, num, create_time })
    return kind && order ? { ...entry, num: kind.num(order), order_id: order.id, order_no: order.order_no } : entry
  })

/** The logs of all members. Each begins with an opening amount, and adds up to what the member has. */
export const accountLog = (members: Member[], orders: Order[]): AccountEntry[] => {
  const own = changes(orders)
  const openings = members.flatMap((member) =>
    (['balance', 'credit'] as const).flatMap((account) => {
      const entries = own.filter((entry) => entry.member_id === member.id && entry.account === account)
      const sum = Number(member[account]) - entries.reduce((total, { num }) => total + Number(num), 0)
      const num = `+${account === 'balance' ? money(sum) : sum}`
      const opening = { status: 20, status_text: account === 'balance' ? '期初余额' : '期初积分', num }
      return sum ? [newEntry({ member_id: member.id, account, ...opening, create_time: member.create_time })] : []
    }),
  )
  return [...own, ...openings]
}
