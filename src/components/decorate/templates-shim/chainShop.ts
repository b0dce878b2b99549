import { api, succeeded } from '@/api'
import type { ChainShopRecord } from '@/api/records/chainShop'
import { decorator } from '@/common/decorator'
import { reqCacher } from '@/common/request/reqCacher'
import { getLocationAddress, openMapLocation } from '@/common/util'
import { router } from '@/router'
import { localStorage } from '@/shell'
import { store } from '@/store'

/** The shopper goes on in another store of the chain. */
export const switchChainShop = (shop: ChainShopRecord) => {
  localStorage.setItem('sub_shop_id', String(shop.id))
  store.commit('chainShop/setChainShopInfo', shop)
  // Nothing kept from the former store may answer the new one's pages.
  reqCacher.clearAllCache()
  void router.replaceAll('/pages/index/index?refresh=1')
}

/** Lists the stores anew from where the shopper is now. */
export const locateChainShops = async () => {
  if ((await getLocationAddress()) === -1) return
  const { lat, lng } = store.state.setting.locationPosition
  const reply = await api.chainShopApi.getShopList({ ...store.state.chainShop.chain_list_params, lat, lng })
  if (!succeeded(reply)) return
  localStorage.setItem('noChainShop', reply.data.length ? '0' : '1')
  void decorator.getPage(router.currentRoute.value).setPageInfo({ chainlist: { data: reply.data } })
}

export const showChainShop = async ({ lat, lng, name, ...address }: ChainShopRecord) => {
  if ((await getLocationAddress()) === -1) return
  await openMapLocation({ latitude: lat, longitude: lng, title: name, ...address })
}
