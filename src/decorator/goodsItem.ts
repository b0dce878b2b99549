import type { ActivityName } from '@/api/records/activity'
import type { DecorateGoodsItem, GoodsGroup } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import type { GoodsRecord } from '@/api/records/goods'
import { GOODS_ACTIVIYIES, isOver } from '@/common/activity'
import { activityStage } from '@/common/countdown'
import { media } from '@/mall/media'
import { isOn } from '@/util/isOn'

/** The most goods that a group shows; nothing where all show, as those do that were chosen one by one. */
export const mostShown = ({ goodstype, goodsdata, creditgoodsdata, goodsnum }: GoodsGroup['params']) => {
  const isChosen = String(isOn(goodstype) ? creditgoodsdata : goodsdata) === '0'
  return isChosen ? undefined : Number(goodsnum) || undefined
}

/** The card of a goods. A block adds the prices and the activity under which it shows the goods. */
export const goodsItem = (goods: GoodsRecord): DecorateGoodsItem => ({
  gid: goods.id,
  id: goods.id,
  title: goods.title,
  sub_title: goods.sub_title,
  thumb: media(goods.thumb),
  price: Number(goods.price),
  sales: goods.sales,
  stock: goods.stock,
  has_option: goods.has_option,
  type: goods.type,
  commission: goods.activities?.commission,
})

/** A goods as the shopper buys it without an activity: a member at his own price. */
export const normalItem = (goods: GoodsRecord): DecorateGoodsItem => ({
  ...goodsItem(goods),
  price: Number(goods.activities?.member_price || goods.price),
  productprice: Number(goods.original_price),
  plugin_account: goods.plugin_account,
  buy_button_status: goods.buy_button_status,
  buy_button_settings: goods.ext_field?.buy_button_settings,
  activities: goods.activities,
})

/** What a team pays is compared with the lowest price of the goods, any other price with the former one. */
const isForTeams = (name: ActivityName) => name.startsWith('groups')

/** A goods with its activity; all but pre-sales are announced before they begin. */
export const activityItem = (name: ActivityName, goods: GoodsRecord): DecorateGoodsItem => {
  const { activities } = goods
  const announced = name === 'presell' ? undefined : activities?.preheat_activity
  return {
    ...goodsItem(goods),
    productprice: Number(isForTeams(name) ? goods.min_price : goods.original_price),
    activities,
    [`${name}Data`]: activities?.[name] ?? announced,
  }
}

/** A block with the goods of the activity after whose kind it is named. */
type SaleBlock = DecorateComponent<ActivityName>

export const isSaleBlock = (block: DecorateComponent): block is SaleBlock =>
  GOODS_ACTIVIYIES.some((name) => name === block.id)

const saleOf = ({ id }: SaleBlock, item: DecorateGoodsItem) => item[`${id}Data`]

/** Its goods that are sold under the activity, or will be: no others have a price there. */
export const goodsOnSale = (block: SaleBlock) =>
  block.data.filter((item) => {
    const sale = saleOf(block, item)
    return sale && !isOver(sale) && activityStage(sale) !== 'over'
  })

/** When the first of them leaves it. */
export const nextEnd = (block: SaleBlock): string | undefined =>
  block.data.map((item) => saleOf(block, item)?.end_time ?? '').sort()[0]
