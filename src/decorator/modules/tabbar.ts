import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { goodsQuery, limitOf, loadNormalGoods } from './goodsLoaders'

type Tabbar = DecorateComponent<'tabbar'>

/** Loads the products of the chosen tab. */
class TabbarModule extends ModuleMixin<'tabbar'> {
  override beforeCreate(block: Tabbar, page: PageKey) {
    return this.getTabGoods(block, page, this.changesOf(block, page)?.params?.current)
  }

  /** Chooses a tab and loads its products, also to retry after a failure. Products shown before stay until then. */
  async getTabGoods(block: Tabbar, page: PageKey, current = 0) {
    void this.updateBlock(block, page, { params: { current } })
    void this.updateTab(block, page, current, { isLost: false })
    const group = block.data[current]?.goods
    const query = group && goodsQuery(group, limitOf(group.params))
    const data = query ? await loadNormalGoods(query).catch(() => undefined) : []
    const isKept = !data && this.tabsOf(block, page)[current]?.isLoaded
    if (isKept) return
    await this.updateTab(block, page, current, data ? { isLoaded: true, goods: { ...group, data } } : { isLost: true })
  }

  private tabsOf(block: Tabbar, page: PageKey): Tabbar['data'] {
    return this.changesOf(block, page)?.data ?? block.data
  }

  private updateTab(block: Tabbar, page: PageKey, current: number, change: Partial<Tabbar['data'][number]>) {
    const data = this.tabsOf(block, page).map((tab, index) => (index === current ? { ...tab, ...change } : tab))
    return this.updateBlock(block, page, { data })
  }
}

export const tabbar = new TabbarModule()
