import { expect, it } from 'vitest'
import type { RebateRecord } from '@/api/records/team'
import { rebateKind, rebateStep } from './rebate'

const packet = (status: number) => ({ id: 3, status, expire_time: '', update_time: '' })
const coupon = (coupon_sale_type: '1' | '2', discount_price: string) => ({ enough: '100', coupon_sale_type, discount_price }) // prettier-ignore

it.each<[Omit<RebateRecord, 'id' | 'create_time'>, string, string[], string]>([
  [{ type: '1', coupon_data: [coupon('1', '10'), coupon('2', '8.5')] }, '优惠券', ['满￥100减￥10', '满￥100享8.50折'], 'view'], // prettier-ignore
  [{ type: 2, rebate_data: 5 }, '余额', ['￥5.00'], 'view'],
  [{ type: 3, rebate_data: 100 }, '积分', ['100'], 'view'],
  [{ type: 4, rebate_data: { money: '3', blessing: '' }, red_package: packet(0) }, '微信红包', ['￥3.00'], 'claim'],
  [{ type: '4', red_package: packet(1) }, '微信红包', ['￥0.00'], 'view'],
  [{ type: 4, red_package: packet(2) }, '微信红包', ['￥0.00'], 'expired'],
])('describes the reward %j', (record, name, lines, step) => {
  const rebate = { id: 1, create_time: '', ...record }
  const kind = rebateKind(rebate)
  expect([kind.name, kind.lines(rebate), rebateStep(rebate)]).toEqual([name, lines, step])
})
