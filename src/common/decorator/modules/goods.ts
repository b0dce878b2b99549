import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../index'
import type { DecorateComponent, PageKey } from '../types'
import { loadGoods } from './goodsLoaders'

/** The shop page of a merchant fills this group itself. */
const merchantGroup = 'goods_merchant'

/** Fills the goods groups. */
export class GoodsModule extends ModuleMixin<'goods'> {
  override async beforeCreate(block: DecorateComponent<'goods'>, page: PageKey) {
    if (block._comIndex_ === merchantGroup) return
    const data = await loadGoods(block).catch(() => undefined)
    // Without an answer the goods of an earlier load stay.
    const isFilled = decorator.getPage(page).data.pageInfo[block._comIndex_]?.data
    if (data || !isFilled) await this.updateBlock(block, page, { data: data ?? [] })
  }
}

export const goods = new GoodsModule()
