import type { GoodsRecord } from '@/api/records/goods'
import { keepPreview } from '@/common/goodsPreview'
import { openPage } from '@/router/open'

/** Opens the page of a goods, which begins with what its card shows. */
export const openGoods = (goods: Pick<GoodsRecord, 'id' | 'thumb' | 'title' | 'price'>) => {
  keepPreview(goods.id, goods)
  openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
