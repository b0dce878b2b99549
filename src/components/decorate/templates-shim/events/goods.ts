import type { Id } from '@/api/records/common'
import { decorator } from '@/common/decorator'
import type { DecorateGoodsItem } from '@/common/decorator/kinds/goods'
import type { DetailNavbarAction } from '@/common/decorator/kinds/goodsDetail'
import type { DecorateComponent } from '@/common/decorator/types'
import { openGoods } from '@/components/goods/openGoods'
import { router } from '@/router'
import type { PagePath } from '@/router/address'
import { homePage } from '@/router/route'
import { openLink, openMerchant, openPage } from '@/router/open'

const openItem = ({ value }: { value: DecorateGoodsItem }) => {
  if (value.credit_good) openPage('/pagesCreditShop/detail', { id: value.id })
  else if (value.gid) openGoods({ ...value, id: value.gid })
}

/** The rest of an activity's goods; the query says which activity or which goods. */
const openActivity = (path: PagePath) => (query: { type?: string; id?: Id; goodsID?: string }) => {
  if (query.type) openPage(path, query)
}
const openActivityById =
  (path: PagePath) =>
  ({ id }: { id?: Id }) => {
    if (id) openPage(path, { id })
  }

/** Goods, their activities, and the bar of their own page. */
export const goodsEvents = {
  'detail_navbar/clickItem'({ btn, sub_shop_info_id, url }: DetailNavbarAction) {
    if (btn === 'customer') openLink(url)
    else if (btn === 'shop' && sub_shop_info_id) openMerchant(sub_shop_info_id)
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
