import type { Goods } from './goods'
import { money } from '../vary'

export interface CreditGoods {
  id: number
  /** The goods or the coupon behind it. */
  goods_id: number
  coupon_id: number
  min_price: string
  min_price_credit: number
  credit_shop_stock: number
  sale: number
}

/** Goods of the mall at a fifth of their price and some points, and coupons. */
export const creditGoods = (goods: Goods[]): CreditGoods[] => [
  ...goods
    .filter(({ has_option }, place) => has_option === '0' && place % 3 === 2)
    .slice(0, 24)
    .map(({ id, price }, index) => ({
      id: index + 1,
      goods_id: id,
      coupon_id: 0,
      min_price: index % 2 ? money(Number(price) / 5) : '0.00',
      min_price_credit: Math.ceil(Number(price)) * 10,
      credit_shop_stock: index === 5 ? 0 : 20 + index,
      sale: index * 7,
    })),
  ...[3, 2, 4, 8].map((coupon_id, index) => ({
    id: 90 + index,
    goods_id: 0,
    coupon_id,
    min_price: index === 3 ? '9.90' : '0.00',
    min_price_credit: 200 + index * 300,
    credit_shop_stock: 100,
    sale: 35,
  })),
]
