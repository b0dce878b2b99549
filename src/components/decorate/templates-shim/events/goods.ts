import type { Id } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { DetailNavbarAction } from '@/api/records/design/goodsDetail'
import type { DecorateComponent } from '@/api/records/design/types'
import { openGoods } from '@/components/goods/openGoods'
import { openMerchant } from '@/components/goods/openMerchant'
import { decorator } from '@/decorator'
import { router } from '@/router'
import { openLink, openPage } from '@/router/open'
import type { PagePath } from '@/routes/address'
import { homePage } from '@/routes/route'

const openItem = ({ value }: { value: DecorateGoodsItem }) => {
  if (value.credit_good) openPage('/pagesCreditShop/detail', { id: value.id })
  else if (value.gid) openGoods({ ...value, id: value.gid })
}

/** Opens the list of all products of an activity, or of those named in the query. */
const openActivity = (path: PagePath) => (query: { type?: string; id?: Id; goodsID?: string }) => {
  if (query.type) openPage(path, query)
}
const openActivityById =
  (path: PagePath) =>
  ({ id }: { id?: Id }) => {
    if (id) openPage(path, { id })
  }

/** Events of blocks with products and activities, and of the bar on a product's page. */
export const goodsEvents = {
  'detail_navbar/clickItem'({ btn, sub_shop_info_id, sub_shop_name, url }: DetailNavbarAction) {
    if (btn === 'customer') openLink(url)
    else if (btn === 'shop' && sub_shop_info_id) openMerchant({ id: sub_shop_info_id, name: sub_shop_name })
    else if (btn === 'shop') void router.replaceAll(homePage)
  },
  'goods/clickGood': openItem,
  'groups/clickGood': openItem,
  'groups/clickMore': openActivity('/pagesGoods/activity/groupsList'),
  'groupsFission/clickGood': openItem,
  'groupsFission/clickMore': openActivityById('/pagesGoods/activity/groupsFissionList'),
  'groupsRebate/clickGood': openItem,
  'groupsRebate/clickMore': openActivityById('/pagesGoods/activity/groupsRebateList'),
  'presell/clickMore': ({ activityId }: { activityId?: Id }) =>
    openPage('/pagesGoods/activity/presellList', { activityId }),
  'seckill/clickGood': openItem,
  'seckill/clickMore': openActivity('/pagesGoods/activity/seckillList'),
  'tabbar/clickItem': ({ data, key }: { data: DecorateComponent<'tabbar'>; key: number }) =>
    decorator.getModule('tabbar').getTabGoods(data, router.currentRoute.value, key),
}
