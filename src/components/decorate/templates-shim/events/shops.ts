import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Id } from '@/api/records/common'
import type { DecorateComponent } from '@/api/records/design/types'
import { openMerchant } from '@/components/goods/openMerchant'
import { decorator } from '@/decorator'
import { router } from '@/router'
import { locateChainShops, showChainShop, switchChainShop } from '@/router/chainShop'
import { openPage, toPage } from '@/router/open'
import { call } from '@/shell'

/** Events of blocks about the stores of a chain and about merchants. */
export const shopEvents = {
  'chainShop/toDetail': ({ id }: { id: Id }) => openPage('/pagesChainShop/detail/index', { id }),
  'chainShop/toList': toPage('/pagesChainShop/list/index', { switchChainShop: '1' }),
  'chainShop/switchChainShop': ({ chainInfo }: { chainInfo: ChainShopRecord }) => switchChainShop(chainInfo),
  'chainShop/getLocation': locateChainShops,
  'chainShop/openLocation': ({ chainInfo }: { chainInfo: ChainShopRecord }) => showChainShop(chainInfo),
  'chainShop/makePhoneCall': ({ tel }: { tel: string }) => call(tel),
  'merchgroup/clickBtn': ({ item: { merchid, name } }: { item: { merchid: Id; name?: string } }) =>
    openMerchant({ id: merchid, name }),
  'merchgroup/clickGood': ({ good }: { good: { id: Id } }) =>
    openPage('/pagesGoods/detail/index', { goods_id: good.id }),
  async 'merchgroup/turnTab'(tab: { index: number; componentData: DecorateComponent<'merchgroup'> }) {
    const merchgroup = await decorator.loadModule('merchgroup')
    await merchgroup.searchMerchantsIndustry(tab.componentData, router.currentRoute.value, tab.index)
  },
  'merchshopentrance/clickBtn'({ params }: DecorateComponent<'merchshopentrance'>) {
    const { id, name } = params
    if (id) openMerchant({ id, name })
  },
}
