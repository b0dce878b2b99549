import type { GoodsRecord } from '@/api/records/goods'
import { openPage } from '@/router/open'
import { keepPreview } from './preview'

/** Opens the page of a goods, which begins with what its card shows. */
export const openGoods = (goods: Pick<GoodsRecord, 'id' | 'thumb' | 'title' | 'price'>) => {
  keepPreview(goods.id, goods)
  openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
