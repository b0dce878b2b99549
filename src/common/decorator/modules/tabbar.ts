/*
 * Marks a tab as chosen at once, then loads its goods and writes them into that tab alone, leaving
 * the other tabs as they are.
 */
import { ModuleMixin } from '../base/ModuleMixin'
import type { DecorateComponent, PageKey } from '../types'
import { goodsQuery, limitOf, loadNormalGoods } from './goodsLoaders'

type Tabbar = DecorateComponent<'tabbar'>

/** Loads the goods of the chosen tab. */
export class TabbarModule extends ModuleMixin<'tabbar'> {
  override beforeCreate(block: Tabbar, page: PageKey) {
    // A block that loads again keeps the tab chosen before; without one the first tab is taken.
    return this.getTabGoods(block, page, this.changesOf(block, page)?.params?.current)
  }

  /** Chooses a tab. Goods that it showed before stay until the new ones are there. */
  async getTabGoods(block: Tabbar, page: PageKey, current = 0) {
    void this.updateBlock(block, page, { params: { current } })
    const group = block.data[current]?.goods
    const query = group && goodsQuery(group, limitOf(group.params))
    const goods = query && (await loadNormalGoods(query).catch(() => undefined))
    // The tabs are read after the wait, so goods that another tab received meanwhile are kept. If
    // loading fails, a tab loaded before keeps its goods and any other gets an empty list; both
    // count as loaded from then on.
    const data = (this.changesOf(block, page)?.data ?? block.data).map((tab, index) =>
      index === current
        ? { ...tab, isLoaded: true, goods: { ...tab.goods, data: goods ?? (tab.isLoaded ? tab.goods.data : []) } }
        : tab,
    )
    await this.updateBlock(block, page, { data })
  }
}

export const tabbar = new TabbarModule()
