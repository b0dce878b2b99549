import { api, fresh, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import { designedPage } from '@/api/records/design/types'
import type { MerchantRecord } from '@/api/records/merchant'
import { merchantPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { activityItem } from '../goodsItem'
import { decorator } from '../instance'
import { designIdOf } from '../parameters'

const pages = ['index', 'goods', 'category', 'service'] as const

type ActivityType = 'groups' | 'seckill'

/** Flash sales are a row of cards, group purchases a list in which each product takes more space. */
const placeholders: Record<ActivityType, DecorateGoodsItem[]> = {
  seckill: Array.from({ length: 3 }, () => ({ gid: 0 })),
  groups: [{ gid: 0 }],
}

/** The shops of all merchants in the mall. `designId` is the id of the merchant whose blocks are held here. */
class MerchantDecoratorPage extends PageMixin<ReturnType<typeof merchantPageState>> {
  constructor() {
    const routes = pages.map((page) => `/pagesMerchant/index/${page}` as const)
    super({ store: 'merchantPage', pageType: designedPage.merchant, routes }, merchantPageState())
  }

  override onLoad() {}

  override onUnload() {
    this.clearAll()
  }

  /** Keeps the data that the blocks have loaded: the shopper may come back from a product. */
  clearAll() {
    this.clearForms()
    this.toggleShowSkeleten(true)
  }

  toggleShowSkeleten(showSkeleten: boolean) {
    this.setData({ showSkeleten })
  }

  changePageTemp(styleType = 0) {
    this.setData({ styleType })
  }

  /** False once the shopper has opened another shop, which must not show what belongs to this one. */
  isOpen(shop: Id) {
    return designIdOf(designedPage.merchant, decorator.data.pageQuery) === String(shop)
  }

  /** Loads the products of the activities that the shop shows. */
  async loadActivities(merchant: MerchantRecord) {
    if (!this.isOpen(merchant.id)) return
    const { id, groups_show_activity, groups_activity_id, seckill_show_activity, seckill_activity_id } = merchant
    const loads: Promise<void>[] = []
    const hasGroups = Number(groups_show_activity) && groups_activity_id
    const hasSeckill = Number(seckill_show_activity) && seckill_activity_id
    if (hasGroups) loads.push(this.handleActivityData(id, groups_activity_id, 'groups'))
    if (hasSeckill) loads.push(this.handleActivityData(id, seckill_activity_id, 'seckill'))
    await Promise.all(loads)
  }

  private async handleActivityData(sub_shop_id: Id, activity_id: Id, type: ActivityType) {
    const key = `${type}_merchant`
    // Placeholders keep the block's space, or it would push the page down under the shopper's finger.
    const isFirstLoad = !this.data.pageInfo[key]
    if (isFirstLoad) void this.setPageInfo({ [key]: { isLoading: true, data: placeholders[type] } })
    const block = await this.loadActivity(sub_shop_id, activity_id, type).catch(() => undefined)
    if (!this.isOpen(sub_shop_id)) return
    if (block) void this.setPageInfo({ [key]: { ...block, isLoading: false } })
    else if (isFirstLoad) this.clearPageInfo([key])
  }

  private async loadActivity(sub_shop_id: Id, activity_id: Id, type: ActivityType) {
    const activity = await api.goodApi.getActivity({ activity_id }, { ...fresh, errorToast: false })
    if (!succeeded(activity)) return undefined
    const goods = await api.goodApi.goodList({ get_activity: 1, activity_type: type, activity_id, sub_shop_id })
    if (!succeeded(goods)) return undefined
    const data = goods.list.map((record) => activityItem(type, record))
    return { data, params: { activeInfo: activity, activityData: activity } }
  }
}

export const merchant = new MerchantDecoratorPage()
