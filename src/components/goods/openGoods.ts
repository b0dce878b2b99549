import type { Id } from '@/api/records/common'
import { openPage } from '@/router/open'
import { keepPreview, type GoodsPreview } from './goodsPreview'
import { paidPrice } from './listedGoods'

/** Opens the page of a product, which shows what its card showed until it has loaded. */
export const openGoods = (goods: GoodsPreview & Parameters<typeof paidPrice>[0] & { id: Id }) => {
  keepPreview(goods.id, { ...goods, price: paidPrice(goods) })
  openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
