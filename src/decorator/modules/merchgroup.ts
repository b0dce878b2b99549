import { api, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import type { MerchantCard } from '@/api/records/design/merchant'
import { designedPage, type DecorateComponent, type PageKey } from '@/api/records/design/types'
import type { ListedMerchant } from '@/api/records/merchant'
import { media } from '@/mall/media'
import { store } from '@/store'
import { staticImg } from '@/util'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

type Merchgroup = DecorateComponent<'merchgroup'>

const mostAtHome = 20

const idsOf = (list: { id: Id }[]) => list.map(({ id }) => id).join()

const merchantCard = (merchant: ListedMerchant): MerchantCard => ({
  id: merchant.id,
  merchid: merchant.id,
  name: merchant.name,
  desc: `在售商品${merchant.goods_num}件`,
  logo: media(merchant.logo) || staticImg('decorate/merchant_logo_default.png'),
  is_self_shop: merchant.is_self_shop,
  distance: merchant.distance,
  goods: merchant.goods.map((goods) => ({
    id: goods.id,
    title: goods.title,
    sub_title: goods.sub_title,
    thumb: goods.thumb,
    price: goods.price,
    delprice: goods.original_price,
    sales: goods.sales,
    buy_button_status: goods.buy_button_status,
    buy_button_settings: goods.ext_field?.buy_button_settings,
    activities: goods.activities,
  })),
})

/** Loads the merchants that a block lists. */
class MerchgroupModule extends ModuleMixin<'merchgroup'> {
  override async beforeCreate(block: Merchgroup, page: PageKey) {
    const dependsOnPlace = Number(block.params.openlocation) === 1
    if (dependsOnPlace) decorator.getModule('search').dependMerchant(block._comIndex_, () => this.load(block, page))
    await this.load(block, page)
  }

  /** Shows the merchants of another industry; `current` is the index of its tab. */
  async searchMerchantsIndustry(block: Merchgroup, page: PageKey, current: number) {
    void this.updateBlock(block, page, { isLoading: true, params: { current, isLost: false } })
    await this.load(block, page)
  }

  private async load(block: Merchgroup, page: PageKey) {
    const isHome = decorator.getPageType(page) === designedPage.home
    const tab = () => this.changesOf(block, page)?.params?.current
    const current = tab()
    // On the home page the block has no tabs; elsewhere the first one is marked until the shopper chooses another.
    const query = this.queryOf(block, isHome ? undefined : (current ?? 0))
    if (!query) return
    const reply = await successOf(api.merchantsApi.getMerchantsList({ ...query, get_activity: 1 }))
    // The shopper may have chosen another tab meanwhile.
    if (current !== tab()) return
    const cards = reply?.list.map(merchantCard)
    if (current !== undefined) void this.updateBlock(block, page, { isLoading: false, params: { isLost: !reply } })
    // Merchants that were chosen one by one are all shown.
    const isCut = isHome && Number(block.params.merchdata) !== 0
    await this.fillBlock(block, page, isCut ? cards?.slice(0, Number(block.params.maxnum) || mostAtHome) : cards)
  }

  /**
   * Returns the query for the block's merchants, of all industries unless a `tab` is given. Undefined if there are
   * none.
   */
  private queryOf({ params, data }: Merchgroup, tab?: number) {
    const { merchdata, industries = [], groups = [], openlocation } = params
    const industry = tab === undefined ? undefined : industries[tab]
    const sources: Partial<Record<string, object>> = {
      0: data.length ? { id: idsOf(data) } : undefined,
      1: { industry_id: idsOf(industry ? [industry] : industries) },
      2: { group_id: idsOf(groups) },
      3: {},
    }
    const source = sources[String(merchdata)]
    return source && { ...source, ...(Number(openlocation) === 1 && store.state.setting.locationPosition) }
  }
}

export const merchgroup = new MerchgroupModule()
