import type { GoodsRecord } from '@/api/records/goods'
import { media } from '@/common/util'
import type { DecorateGoodsItem } from './kinds/goods'

/** The card of a goods. A block adds the prices and the activity under which it shows the goods. */
export const goodsItem = (goods: GoodsRecord): DecorateGoodsItem => ({
  gid: goods.id,
  id: goods.id,
  title: goods.title,
  sub_title: goods.sub_title,
  thumb: media(goods.thumb),
  price: Number(goods.price),
  sales: goods.sales,
  stock: goods.stock,
  has_option: goods.has_option,
  type: goods.type,
  commission: goods.activities?.commission ?? null,
})
