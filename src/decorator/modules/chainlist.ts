import { api, succeeded } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

const filterOf = ({ chaintype, groups = [], chains = [] }: DecorateComponent<'chainlist'>['params']) => {
  if (Number(chaintype) === 1) return { group_id: groups[0]?.id }
  return Number(chaintype) === 2 ? { ids: chains.map(({ id }) => id).join() } : {}
}

/** Lists the stores of the chain. */
class ChainlistModule extends ModuleMixin<'chainlist'> {
  override async beforeCreate({ params, _comIndex_ }: DecorateComponent<'chainlist'>, page: PageKey) {
    // The page with the list of stores applies the same filter.
    store.commit('chainShop/setChainListParams', filterOf(params))
    decorator.getModule('search').dependMerchant(_comIndex_, () => this.getChainList(page))
    await this.getChainList(page)
  }

  /** Loads the stores, sorted by their distance from the shopper. */
  async getChainList(page: PageKey) {
    const { lat, lng } = store.state.setting.locationPosition
    const reply = await api.chainShopApi.getShopList({ ...store.state.chainShop.chain_list_params, lat, lng })
    if (!succeeded(reply)) return
    const { data } = reply
    localStorage.setItem('noChainShop', data.length ? '0' : '1')
    await decorator.getPage(page).setPageInfo({ chainlist: { data } })
  }
}

export const chainlist = new ChainlistModule()
