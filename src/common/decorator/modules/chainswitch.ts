/*
 * Refreshes the chain store through the app's store and then copies it onto the page that is about
 * to show the block. The dispatch has to finish first, since the shop is read from the state
 * afterwards.
 */
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'
import type { DecorateComponent, PageKey } from '../types'

/** Shows the store in which the shopper buys. */
export class ChainswitchModule extends ModuleMixin<'chainswitch'> {
  override async beforeCreate(_block: DecorateComponent<'chainswitch'>, page: PageKey) {
    await store.dispatch('chainShop/getChainInfo')
    const shop = store.state.chainShop.chain_shop_info
    // The key is fixed, not the block's own, so all such blocks of a page share one entry. A shop
    // without an id leaves that entry as it was.
    if (shop.id) await decorator.getPage(page).setPageInfo({ chainswitch: { data: shop } })
  }
}

export const chainswitch = new ChainswitchModule()
