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

  /** Shows the store as it was chosen, then loads how far it is from the shopper. */
  private async getChainInfo(page: PageKey) {
    this.show(page)
    await store.dispatch('chainShop/getChainInfo')
    this.show(page)
  }

  private show(page: PageKey) {
    const { chain_shop_info: shop } = store.state.chainShop
    if (shop.id) void decorator.getPage(page).setPageInfo({ chainswitch: { data: shop } })
  }
}

export const chainswitch = new ChainswitchModule()
