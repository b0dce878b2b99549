import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Id } from '@/api/records/common'
import { reqCacher } from '@/api/request/reqCacher'
import { decorator } from '@/decorator'
import { getLocationAddress, noPosition, openMapLocation } from '@/mall/place'
import { router } from '@/router'
import { localStorage } from '@/shell'
import { store } from '@/store'

/** Nothing kept from the former store may answer the new one's pages. */
export const keepChainShop = (id: Id) => {
  localStorage.setItem('sub_shop_id', String(id))
  reqCacher.clearAllCache()
}

/** The shopper buys in another store of the chain from now on, and stays on his page. */
export const enterChainShop = (id: Id) => {
  keepChainShop(id)
  return store.dispatch('chainShop/getChainInfo')
}

/** The shopper goes on in another store of the chain. */
export const switchChainShop = (shop: ChainShopRecord) => {
  keepChainShop(shop.id)
  store.commit('chainShop/setChainShopInfo', shop)
  void router.replaceAll('/pages/index/index?refresh=1')
}

/** Lists the stores anew from where the shopper is now. */
export const locateChainShops = async () => {
  if ((await getLocationAddress()) === noPosition) return
  const chainlist = await decorator.loadModule('chainlist')
  await chainlist.getChainList(router.currentRoute.value)
}

export const shopAddress = ({ province, city, area, address }: Partial<ChainShopRecord>) =>
  [province, city, area, address].join('')

export const showChainShop = async ({ lat, lng, name, ...address }: ChainShopRecord) => {
  if ((await getLocationAddress()) === noPosition) return
  await openMapLocation({ latitude: lat, longitude: lng, title: name, ...address })
}
