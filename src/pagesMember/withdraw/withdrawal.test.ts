import { expect, it } from 'vitest'
import type { WithdrawTerms, WithdrawType } from '@/api/records/balance'
import { withdrawalFault, withdrawalFee } from './withdrawal'

const terms: WithdrawTerms = {
  balance: '200.00',
  withdraw_limit_money: '10.00',
  withdraw_fee: '0.6',
  free_fee_start: '0',
  free_fee_end: '100',
  realname: '',
  alipay_account: '',
  withdraw_type: ['20', '30'],
}

it.each<[money: string, payout: WithdrawType | undefined, fault: string | undefined, more?: Partial<WithdrawTerms>]>([
  ['', '20', '请输入提现金额'],
  ['0.00', '20', '请输入提现金额'],
  ['200.01', '20', '账户余额不足'],
  ['9.99', '20', '最低提现10.00元'],
  ['0.01', '20', undefined, { withdraw_limit_money: '' }],
  ['10.00', undefined, '请选择提现方式'],
  ['10.00', '30', '请设置收款信息', { realname: '林小满' }],
  ['10.00', '30', undefined, { realname: '林小满', alipay_account: '13800000001' }],
  ['200.00', '20', undefined],
])('lets "%s" out by %s: %s', (money, payout, fault, more) => {
  expect(withdrawalFault(money, { ...terms, ...more }, payout)).toBe(fault)
})

it.each<[money: string, cost: [fee: string, rest: string] | undefined, more?: Partial<WithdrawTerms>]>([
  ['50.00', undefined],
  ['100.00', undefined],
  ['150.00', ['0.90', '149.10']],
  ['50.00', ['0.30', '49.70'], { free_fee_start: '', free_fee_end: '' }],
  ['50.00', undefined, { free_fee_start: '50', free_fee_end: '' }],
  ['49.99', ['0.30', '49.69'], { free_fee_start: '50', free_fee_end: '' }],
  ['150.00', undefined, { withdraw_fee: '' }],
  // Half a cent of the fee is rounded up.
  ['100.50', ['1.01', '99.49'], { withdraw_fee: 1 }],
  ['150.50', ['1.66', '148.84'], { withdraw_fee: 1.1 }],
])('keeps of %s the fee %j', (money, cost, more) => {
  const [fee, rest] = cost ?? []
  expect(withdrawalFee(money, { ...terms, ...more })).toEqual(cost && { fee, rest })
})
