import type { CouponScope, CouponTerms } from '@/api/records/couponDetail'
import { fromNow } from '../clock'
import { money, repeated } from '../vary'
import type { Goods } from './goods'

export interface Coupon extends CouponTerms {
  id: number
  /** The id of the merchant who issues it; 0 for the mall itself. */
  sub_shop_id: number
  goods_limit: CouponScope['goods_limit']
  /** The ids of the products or categories that `goods_limit` is about. */
  named: number[]
}

/** A coupon that a member has received. */
export interface HeldCoupon {
  id: number
  member_id: number
  coupon_id: number
  end_time: string
  is_used: boolean
}

const amount = (id: number, coupon_name: string, off: string, enough: string, more: Partial<Coupon> = {}): Coupon => ({
  id,
  coupon_name,
  content: Number(enough) ? `满${Number(enough)}元可用` : '无门槛使用',
  coupon_sale_type: '1',
  discount_price: off,
  enough,
  time_limit: '0',
  start_time: fromNow({ days: -3 }),
  end_time: fromNow({ days: 27 }),
  limit_day: '0',
  sub_shop_id: 0,
  is_free: '1',
  balance: '0.00',
  credit: '0',
  goods_limit: '0',
  named: [],
  limit_member: '0',
  get_max_type: '1',
  get_max: 1,
  default_description: '1. 每个订单限用一张优惠券；2. 优惠券不可兑换现金；3. 订单取消后，未过期的优惠券将退回账户。',
  description: '',
  ...more,
})

export const coupons = (goods: Goods[]): Coupon[] => [
  amount(1, '新人见面礼', '20.00', '99.00', { time_limit: '1', limit_day: '7' }),
  amount(2, '满199减30', '30.00', '199.00'),
  amount(3, '无门槛立减券', '5.00', '0.00', { get_max: 3 }),
  amount(4, '全场8.8折', '8.80', '59.00', { coupon_sale_type: '2' }),
  amount(5, `${goods[0].department}专享券`, '40.00', '299.00', {
    goods_limit: '1',
    named: goods
      .filter(({ department }) => department === goods[0].department)
      .slice(0, 6)
      .map(({ id }) => id),
  }),
  amount(6, '会员日大额券', '100.00', '699.00', { is_free: '0', balance: '9.90', credit: '0' }),
  amount(7, '积分兑换券', '15.00', '88.00', { is_free: '0', balance: '0.00', credit: '200' }),
  amount(8, '金卡会员专享', '50.00', '300.00', { limit_member: ['金卡会员'] }),
  amount(9, '吃喝玩乐券', '12.00', '60.00', { goods_limit: '3', named: [800, 900], sub_shop_id: 7 }),
  amount(10, '新品除外9.5折', '9.50', '0.00', {
    coupon_sale_type: '2',
    goods_limit: '2',
    named: goods.filter(({ is_new }) => is_new).map(({ id }) => id),
    sub_shop_id: 5,
  }),
  amount(11, '尊享双倍券', '60.00', '200.00', { is_free: '0', balance: '1.00', credit: '100', get_max_type: '0' }),
  // Coupons for large purchases, so that the list has a second page.
  ...Array.from({ length: 8 }, (_, index) => {
    const enough = 1000 + 500 * index
    return amount(12 + index, `满${enough}减${enough / 10}`, money(enough / 10), money(enough))
  }),
]

/** The ids of the coupons that the first member can use. His used and expired ones follow them. */
const usable = [2, 3, 4, 8]

export const heldCoupons = (): HeldCoupon[] =>
  [...usable, ...repeated([1, 3], 24), ...repeated([2, 4], 24)].map((coupon_id, index) => {
    const place = index - usable.length
    return {
      id: index + 1,
      member_id: 1,
      coupon_id,
      is_used: place >= 0 && place < 24,
      end_time: fromNow({ days: place < 24 ? 6 + index * 4 : -place }),
    }
  })
