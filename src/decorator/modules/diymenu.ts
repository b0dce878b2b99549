import { api, successOf } from '@/api'
import type { DiymenuEntry } from '@/api/records/design/diymenu'
import { designedPage, type DecorateComponent, type PageKey, type PageType } from '@/api/records/design/types'
import { store } from '@/store'
import { deepCopy } from '@/util/objects'
import { ModuleMixin } from '../base/ModuleMixin'
import { defaultDiymenu } from '../designs/diymenu'
import { decorator } from '../instance'

const cartPage = '/pagesCart/index'

/** Milliseconds for which the cart count is cached while the app does not change the cart. */
const countTime = 1000000

/** Milliseconds until a menu that is missing is requested again. Each further failure doubles them. */
const firstPause = 3000

/** The pages whose bottom menu shows the number of products in the cart. */
const menuPages: PageType[] = Object.values(designedPage).filter((type) => type !== designedPage.merchant)

/** Entries that lead nowhere may have a list or a number as their link. */
const readEntry = <Entry extends DiymenuEntry>(entry: Entry): Entry => ({
  ...entry,
  target_url: typeof entry.target_url === 'string' ? entry.target_url : '',
})

/** Loads the shop's bottom menu and the number of products in the cart. */
export class DiymenuModule extends ModuleMixin<'diymenu'> {
  /** The cart count as last loaded. Undefined after a reload, when the badges still show the stored count. */
  cacheCartNum?: number

  /**
   * Loads a page's bottom menu; custom pages have a different one. Returns undefined if there is none or on failure.
   * As the shopper can't leave a home page without a menu, one that failed to load is requested again.
   */
  async getDiymenu(page: PageKey, pause = firstPause): Promise<DecorateComponent<'diymenu'> | undefined> {
    const type = decorator.getPageType(page) === designedPage.custom ? designedPage.custom : designedPage.home
    const reply = await successOf(api.decorateApi.decorateNewMenu({ type }, { errorToast: false }))
    const content = reply?.menu?.content
    const isMissing = () => !decorator.getPage(page).data.pageInfo.diymenu?.items
    if (!reply && isMissing()) setTimeout(() => isMissing() && void this.getDiymenu(page, 2 * pause), pause)
    if (!content) return undefined
    if (Number(content.cart_number) && content.items.some(({ target_url }) => target_url === cartPage)) {
      void this.getCartNum()
    }
    // An item without a sub-menu may come without its list, or with an empty text or record.
    const items = content.items.map((item) => ({
      ...readEntry(item),
      child: Object.values(item.child ?? []).map(readEntry),
    }))
    const menu = { ...defaultDiymenu(), ...content, items, show: true, cart_num: this.cacheCartNum ?? 0 }
    decorator.updateMenu(menu, type)
    void decorator.getPage(page).setPageInfo({ diymenu: deepCopy(menu) })
    return menu
  }

  /**
   * Loads the cart count for all badges, without a word if that fails. `force` ignores the cache, as after a change of the
   * cart. Never rejects.
   */
  async getCartNum(force = false): Promise<void> {
    if (!store.state.login.isLogin) return this.showCount(0)
    const reply = await successOf(api.goodApi.getCartNum({}, { cache: force ? 1 : countTime, errorToast: false }))
    if (reply) this.showCount(Number(reply.count) || 0)
  }

  private showCount(count: number) {
    if (count === this.cacheCartNum) return
    this.cacheCartNum = count
    void decorator.getPage('goodDetail').setPageInfo({ detail_navbar: { params: { badge: count } } })
    for (const page of menuPages) void decorator.getPage(page).setPageInfo({ diymenu: { cart_num: count } })
  }
}

export const diymenu = new DiymenuModule()
