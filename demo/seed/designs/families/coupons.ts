import type { CouponEntry } from '@/api/records/design/coupon'
import type { DecorateKinds } from '@/api/records/design/types'
import { block, customPage, heading } from '../page'

type Coupon = DecorateKinds['coupon']

const data: CouponEntry[] = [
  { id: 1, price: '20.00', enough: '99.00', coupon_sale_type: '1', pick_type: '1' },
  { id: 2, price: '30.00', enough: '199.00', coupon_sale_type: '1', pick_type: '1' },
  { id: 4, price: '8.80', enough: '59.00', coupon_sale_type: '2', pick_type: '1' },
  { id: 6, price: '100.00', enough: '699.00', coupon_sale_type: '1', pick_type: '0' },
]

/** A row of coupons that the shopper can receive. */
const couponRow = (key: string, params: Coupon['params'], count = data.length) =>
  block('coupon', key, {
    params,
    style: { margintop: 16, marginleft: 24, marginbottom: 0, topradius: 12, bottomradius: 12, marginbetween: 16 },
    data: data.slice(0, count),
  })

export const coupons = customPage(21, '优惠券', [
  heading('one', '金色票券'),
  couponRow('gold', { couponstyle: '1', num_row: '2' }),
  couponRow('gold-three', { couponstyle: '1', num_row: '3' }, 3),
  heading('two', '红框票券'),
  couponRow('framed', { couponstyle: '2', num_row: '4' }),
  couponRow('framed-one', { couponstyle: '2', num_row: '1' }, 1),
  heading('three', '浅色票券'),
  couponRow('pale', { couponstyle: '3', num_row: '2', couponcolor: 'blue' }),
  couponRow('pale-three', { couponstyle: '3', num_row: '3', couponcolor: 'black' }, 3),
  heading('four', '彩色票券'),
  couponRow('bright', { couponstyle: '4', num_row: '2', couponcolor: 'orange' }),
  couponRow('bright-three', { couponstyle: '4', num_row: '3', couponcolor: 'green' }, 3),
  couponRow('bright-one', { couponstyle: '4', num_row: '1' }, 2),
  block('blank', 'end', { style: { height: 32 } }),
])
