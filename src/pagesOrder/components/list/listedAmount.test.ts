import { expect, it } from 'vitest'
import type { OrderRecord } from '@/api/records/order'
import { listed } from '../order/sampleOrders'
import { listedAmount } from './listedAmount'

const presell = (status: number) => ({ presell_data: { type: 0, status, front_price: '10.00' } })

it.each<[Partial<OrderRecord>, string]>([
  [{ status: '0' }, '总金额 70.00'],
  [{ status: '0', ...presell(0) }, '待支付定金 10.00'],
  [{ status: '0', ...presell(1) }, '待支付尾款 70.00'],
  [{ status: '10', ...presell(2) }, '总金额 70.00'],
])('tells what is to be paid of the order %j: %s', (order, expected) => {
  const { label, money } = listedAmount(listed({ pay_price: '70.00', ...order }))
  expect(`${label} ${money}`).toBe(expected)
})
