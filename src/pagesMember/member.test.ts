import { expect, it, vi } from 'vitest'
import type { MemberLevel } from '@/api/records/member'
import { levelEntries } from './level/levels'
import { payeeFault } from './memberInfo/payee'

vi.mock('@/api', () => ({}))
vi.mock('@/store', () => ({}))

it.each([
  ['', '', '', '请输入姓名'],
  ['林小满', '13800000001', '', '请确认支付宝账号'],
  ['林小满', 'ab', 'abc', '两次输入账号不一致'],
  ['林小满', 'abc', 'abc', '请输入正确的支付宝账号'],
  ['林小满', 'lin.xm@mail.example.com', 'lin.xm@mail.example.com', undefined],
  ['林小满', '13800000001', '13800000001', undefined],
])('a payee "%s" with the account "%s" and "%s": %s', (realname, alipay, alipay_account_repeat, fault) => {
  expect(payeeFault({ realname, alipay, alipay_account_repeat })).toBe(fault)
})

it('explains the levels in the order of their rank', () => {
  const level = (rank: number, more: Partial<MemberLevel>): MemberLevel => ({
    id: rank,
    level: String(rank),
    level_name: `V${rank}`,
    is_default: '0',
    update_condition: '1',
    update_text: '满500元',
    is_discount: '1',
    discount: '9.50',
    goods_ids: [],
    ...more,
  })
  const entries = levelEntries([
    level(10, { update_condition: '0' }),
    level(2, { update_condition: '3', goods_ids: [7, 8] }),
    level(1, { is_default: '1', is_discount: '0' }),
  ])
  expect(entries).toEqual([
    { id: 1, name: 'V1', explanation: '系统默认会员等级。', condition: '无', goods: [] },
    {
      id: 2,
      name: 'V2',
      explanation: '满500元可升级到该等级(V2)，可享受9.5折权益哦',
      condition: '满500元',
      discount: 9.5,
      goods: [7, 8],
    },
    {
      id: 10,
      name: 'V10',
      explanation: '商城用户不可自动升级成为该等级下的用户。',
      condition: '不自动升级',
      discount: 9.5,
      goods: [],
    },
  ])
})
