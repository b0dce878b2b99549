import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

/** Shows the store that the shopper buys from. */
class ChainswitchModule extends ModuleMixin<'chainswitch'> {
  override async beforeCreate({ _comIndex_ }: DecorateComponent<'chainswitch'>, page: PageKey) {
    decorator.getModule('search').dependMerchant(_comIndex_, () => this.getChainInfo(page))
    await this.getChainInfo(page)
  }

  /** Loads the store, and how far it is from the shopper. */
  private async getChainInfo(page: PageKey) {
    await store.dispatch('chainShop/getChainInfo')
    const shop = store.state.chainShop.chain_shop_info
    if (shop.id) await decorator.getPage(page).setPageInfo({ chainswitch: { data: shop } })
  }
}

export const chainswitch = new ChainswitchModule()
