import { expect, it } from 'vitest'
import type { BalanceLog } from '@/api/records/balance'
import { staticImg } from '@/util'
import { movementEntry } from './movements'

const gain: BalanceLog = {
  status: '10',
  status_text: '余额充值',
  num: '+12.50',
  create_time: '2026-12-23 10:00:00',
  order_no: '',
  order_id: 0,
  user_delete: '0',
}

it.each([
  [{}, { title: '余额充值', amount: '+12.5元', tone: 'red', picture: staticImg('member/detail/balance-recharge.png') }],
  [
    { num: '-3.50', status: 14 },
    { amount: '-3.5元', tone: 'green', picture: staticImg('member/detail/shopping.png') },
  ],
  [
    { num: '0.00', status: 99 },
    { amount: '0元', tone: 'green', picture: staticImg('member/detail/balance-recharge.png') },
  ],
  [{ status: 56, remark: '拼团返利' }, { title: '拼团返利' }],
  [{ status: 10, remark: '后台充值' }, { title: '余额充值' }],
  [{ order_no: 'A1', order_id: 7, user_delete: '1' }, { order: { id: 7, number: 'A1', isDeleted: true } }],
] satisfies [Partial<BalanceLog>, object][])('reads %j', (change, entry) => {
  expect(movementEntry({ ...gain, ...change }, '元')).toMatchObject(entry)
})
