import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { loadGoods } from './goodsLoaders'

/** Key of the block that the page of a merchant's shop fills itself. */
const merchantGroup = 'goods_merchant'

/** Loads the products of goods blocks. */
class GoodsModule extends ModuleMixin<'goods'> {
  override async beforeCreate(block: DecorateComponent<'goods'>, page: PageKey) {
    if (block._comIndex_ === merchantGroup) return
    await this.fillBlock(block, page, await loadGoods(block).catch(() => undefined))
  }
}

export const goods = new GoodsModule()
