import type { Money } from '@/api/records/common'
import { money } from '../vary'
import type { Goods } from './goods'

/** The price of an item, or of one of its options, and its stock. */
interface CreditTerms {
  min_price: Money
  min_price_credit: number
  credit_shop_stock: number
}

export interface CreditGoods extends CreditTerms {
  id: number
  /** The id of the product, or of the coupon, that the item sells. */
  goods_id: number
  coupon_id: number
  sale: number
  /** The options that are sold for points. `id` is that of the points mall, `option_id` that of the shop. */
  options: (CreditTerms & { id: number; option_id: number })[]
  /** How many pieces a member may buy in all; 0 for no limit. */
  limit: number
  /** The only member level that may buy it. */
  level_id?: number
}

const item = (id: number, credit: number, more: Partial<CreditGoods> = {}): CreditGoods => ({
  id,
  goods_id: id,
  coupon_id: 0,
  min_price: '0.00',
  min_price_credit: credit,
  credit_shop_stock: 20,
  sale: 12,
  options: [],
  limit: 0,
  ...more,
})

const option = (option_id: number, min_price_credit: number, credit_shop_stock: number, min_price = '0.00') => ({
  id: option_id + 5_000_000,
  option_id,
  min_price,
  min_price_credit,
  credit_shop_stock,
})

/** Items that show one case each. An item has the id of its product. */
const special = (): CreditGoods[] => [
  item(1021, 450),
  item(1001, 180, {
    min_price: '9.90',
    options: [option(1_001_002, 180, 5, '9.90'), option(1_001_003, 200, 4, '9.90'), option(1_001_004, 220, 0, '9.90')],
  }),
  item(1017, 260, { min_price: '19.90' }),
  item(1011, 300),
  item(1010, 80),
  item(1012, 60, { limit: 1 }),
  item(1016, 990, { level_id: 3 }),
  item(1015, 5200, { min_price: '39.00' }),
]

/** All items: products at a fifth of their price and some points, coupons, and those that show one case. */
export const creditGoods = (goods: Goods[]): CreditGoods[] => [
  ...goods
    .filter(({ has_option }, place) => has_option === '0' && place % 3 === 2)
    .slice(0, 24)
    .map(({ id: goods_id, price }, index) =>
      item(index + 1, Math.ceil(Number(price)) * 10, {
        goods_id,
        min_price: index % 2 ? money(Number(price) / 5) : '0.00',
        credit_shop_stock: index === 5 ? 0 : 20 + index,
        sale: index * 7,
      }),
    ),
  ...[3, 2, 4, 8].map((coupon_id, index) =>
    item(90 + index, 200 + index * 300, {
      goods_id: 0,
      coupon_id,
      min_price: index === 3 ? '9.90' : '0.00',
      credit_shop_stock: 100,
      sale: 35,
    }),
  ),
  ...special(),
]
