import { expect, it, vi } from 'vitest'
import type { CommissionOrder, CommissionRank } from '@/api/records/commission'
import { withPlaceholders } from './components/commissionRanking'
import { soldAt } from './components/soldAt'
import { stateOf } from './order/orderState'
import { withdrawalFault } from './withdraw/withdrawal'

vi.mock('@/api', () => ({}))
vi.mock('@/store', () => ({}))

const order = (changes: Partial<CommissionOrder>): CommissionOrder => ({
  id: 1,
  order_no: '',
  create_time: '',
  status: '10',
  avatar: '',
  nickname: '',
  level: 1,
  commission: '1.00',
  activity_type: '0',
  orderGoods: [],
  ...changes,
})

it('shows an order whose team is incomplete as 待成团', () => {
  const open = { success: '0' } as const
  expect(stateOf(order({ activity_type: '3', groups_team_info: open }))).toBe('待成团')
  expect(stateOf(order({ activity_type: 4, groups_rebate_team_info: open }))).toBe('待成团')
  expect(stateOf(order({ activity_type: '3', groups_team_info: { success: '1' } }))).toBe('待发货')
  expect(stateOf(order({ activity_type: '3', groups_team_info: open, status: '20' }))).toBe('待收货')
})

it('adds the deposit to the price of a pre-sale that has one', () => {
  const presell = (type: number) => ({ activity_type: '1', presell_data: { type, front_price: '10.00' } })
  expect(soldAt(presell(0), '99')).toBe('109.00')
  expect(soldAt(presell(1), '99')).toBe('99')
  expect(soldAt({ activity_type: 0 }, '99')).toBe('99')
})

it('fills a ranking with placeholders only if it has no more than three members', () => {
  const ranks = (count: number): CommissionRank[] =>
    Array.from({ length: count }, (_, index) => ({
      top: index + 1,
      avatar: '',
      nickname: '林',
      commission_total: '8.00',
    }))
  const shown = (count: number) => withPlaceholders(ranks(count)).map(({ nickname, total }) => nickname + total)
  expect(shown(5)).toEqual(Array(5).fill('林￥8.00'))
  expect(shown(2)).toEqual(['林￥8.00', '林￥8.00', '-', ...Array(7).fill('虚位以待￥')])
})

const terms = { can_withdraw_commission: '50.00', withdraw_limit: '10.00' }

it.each([
  ['', undefined, '请输入提现金额'],
  ['0.00', undefined, '请输入提现金额'],
  ['50.01', undefined, '佣金不足'],
  ['9.99', undefined, '未达到最低提现额度'],
  ['10.00', { realname: '林', alipay: '' }, '请设置收款信息'],
  ['10.00', { realname: '林', alipay: '138' }, undefined],
  ['50.00', undefined, undefined],
])('checks a withdrawal of %j: %o', (money, payee, fault) => {
  expect(withdrawalFault(money, terms, payee)).toBe(fault)
})
