import { api, successOf } from '@/api'
import type { ChainShopRecord } from '@/api/records/chainShop'
import { chosenStore } from '@/api/request/chosenStore'
import { store } from './instance'

const state = () => ({
  /** The chain store in which the shopper buys. */
  chain_shop_info: {
    logo: '',
    name: '',
    business_time: '',
    province: '',
    city: '',
    area: '',
    address: '',
    distance: '',
  } as Partial<ChainShopRecord>,
  /** False once the shopper refused the position. */
  auth_location: true,
  /** The page that opens after the shopper has chosen a store. */
  enter_url: { path: '/', query: {} } as { path: string; query: Record<string, unknown> },
  chain_list_params: {} as { ids?: string; group_id?: string | number },
})
type State = ReturnType<typeof state>

export const chainShop = {
  namespaced: true as const,
  state,
  mutations: {
    setChainShopInfo(state: State, shop: Partial<ChainShopRecord>) {
      state.chain_shop_info = shop
    },
    setAuthLocation(state: State, flag: boolean) {
      state.auth_location = flag
    },
    setEnterPath(state: State, route: State['enter_url']) {
      state.enter_url = route
    },
    setChainListParams(state: State, params: State['chain_list_params']) {
      state.chain_list_params = params
    },
  },
  actions: {
    /**
     * Loads the store with this id, else the one that the shopper has chosen. None is chosen once that one has closed.
     * Never rejects.
     */
    async getChainInfo(_: unknown, id?: string | number): Promise<void> {
      const chosen = chosenStore()
      const shop = Number(id) || chosen
      if (!shop) return
      const { lat, lng } = store.state.setting.locationPosition
      const reply = await successOf(api.chainShopApi.getShopDetail({ id: shop, lat, lng }, { errorToast: false }))
      // The shopper may have chosen another store meanwhile.
      const isCurrent = chosen === chosenStore()
      if (reply && isCurrent) store.commit('chainShop/setChainShopInfo', reply.data)
    },
  },
}
