import type { Id } from '@/api/records/common'
import { keepPreview, type GoodsPreview } from '@/common/goodsPreview'
import { openPage } from '@/router/open'

/** Opens the page of a goods, which begins with what its card shows. */
export const openGoods = (goods: GoodsPreview & { id: Id }) => {
  keepPreview(goods.id, goods)
  openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
