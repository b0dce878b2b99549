import type { Id } from '@/api/records/common'
import { openPage } from '@/router/open'
import { keepPreview, type GoodsPreview } from './goodsPreview'
import { paidPrice } from './listedGoods'

/** Opens the page of a goods, which begins with what its card shows. */
export const openGoods = (goods: GoodsPreview & Parameters<typeof paidPrice>[0] & { id: Id }) => {
  keepPreview(goods.id, { ...goods, price: paidPrice(goods) })
  openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
