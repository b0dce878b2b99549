import { expect, it } from 'vitest'
import { emptyPayee, withdrawalFault } from './withdrawal'

const terms = { withdraw_limit: 1, min_withdraw_price: '50.00' }
const payee = { realname: '林小满', alipay: 'lin@example.com', alipay2: 'lin@example.com' }

it.each<[fault: string | undefined, ...Parameters<typeof withdrawalFault>]>([
  [undefined, '320.00', terms, '20', emptyPayee()],
  [undefined, '320.00', terms, '30', payee],
  ['提现金额不能为0', '0.00', terms, '20', payee],
  ['最低提现金额50.00,未满足', '30.00', terms, undefined, payee],
  [undefined, '30.00', { ...terms, withdraw_limit: '0' }, '20', payee],
  [undefined, '30.00', { ...terms, min_withdraw_price: '' }, '20', payee],
  ['请选择提现方式', '320.00', terms, undefined, payee],
  ['请填写姓名', '320.00', terms, '30', emptyPayee()],
  ['请填写支付宝确认账号', '320.00', terms, '30', { ...payee, alipay2: '' }],
  ['支付宝账号和确认账号不一致', '320.00', terms, '30', { ...payee, alipay2: 'lim@example.com' }],
])('checks a withdrawal: %s', (fault, ...withdrawal) => {
  expect(withdrawalFault(...withdrawal)).toBe(fault)
})
