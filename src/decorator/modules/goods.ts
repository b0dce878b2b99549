import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { loadGoods } from './goodsLoaders'

/** The shop page of a merchant fills this group itself. */
const merchantGroup = 'goods_merchant'

/** Fills the goods groups. */
class GoodsModule extends ModuleMixin<'goods'> {
  override async beforeCreate(block: DecorateComponent<'goods'>, page: PageKey) {
    if (block._comIndex_ === merchantGroup) return
    await this.fillBlock(block, page, await loadGoods(block).catch(() => undefined))
  }
}

export const goods = new GoodsModule()
