import { expect, test, vi } from 'vitest'
import { api } from '@/api'
import { newCoupon } from './coupon'

const face = { coupon_sale_type: '1', discount_price: '5.00', enough: '0.00' }

test.each([
  { what: 'the coupon asked for', coupon: { title: '立减券', discount_price: 5 }, isFound: true },
  { what: 'one of another name', coupon: { title: '新人见面礼' }, isFound: false },
  { what: 'one that is worth more', coupon: { title: '立减券', enough: '99.00' }, isFound: false },
])('takes $what for the new coupon: $isFound', async ({ coupon, isFound }) => {
  const kind = { error: 0, data: { ...face, id: 3, coupon_name: '立减券' } }
  vi.spyOn(api.memberApi, 'getCouponDetail').mockResolvedValue(kind as never)
  const mine = [
    { ...face, ...coupon, id: 12 },
    { ...face, title: '立减券', id: 11 },
  ]
  const found = await newCoupon(3).findNew(mine as never, [11])
  expect(found?.id).toBe(isFound ? 12 : undefined)
})
