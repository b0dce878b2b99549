import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Id } from '@/api/records/common'
import { chooseStore } from '@/api/request/chosenStore'
import { reqCacher } from '@/api/request/reqCacher'
import { decorator } from '@/decorator'
import { getLocationAddress, noPosition, openMapLocation } from '@/mall/place'
import { router } from '@/router'
import { store } from '@/store'

/** Saves the chosen store. What was loaded from the store chosen before is dropped. */
export const keepChainShop = (shop: Partial<ChainShopRecord> & { id: Id }) => {
  chooseStore(String(shop.id))
  store.commit('chainShop/setChainShopInfo', shop)
  reqCacher.clearAllCache()
  decorator.forgetStore()
}

/** Changes the store that the shopper buys from, and stays on the current page. */
export const enterChainShop = (id: Id) => {
  keepChainShop({ id })
  return store.dispatch('chainShop/getChainInfo')
}

/** Changes the store that the shopper buys from, and opens the home page. */
export const switchChainShop = (shop: ChainShopRecord) => {
  keepChainShop(shop)
  void router.replaceAll('/pages/index/index?refresh=1')
}

/** Finds out where the shopper is, and reloads the list of stores with their distances. */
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
