import type { ActivityName } from '@/api/records/activity'
import type { DecorateGoodsItem, GoodsGroup } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import type { GoodsRecord } from '@/api/records/goods'
import { GOODS_ACTIVIYIES, isOver } from '@/common/activity'
import { activityStage } from '@/common/countdown'
import { media } from '@/mall/media'
import { isOn } from '@/util/isOn'

/** How many products a block may show. Undefined means all, as for products that were chosen one by one. */
export const mostShown = ({ goodstype, goodsdata, creditgoodsdata, goodsnum }: GoodsGroup['params']) => {
  const isChosen = String(isOn(goodstype) ? creditgoodsdata : goodsdata) === '0'
  return isChosen ? undefined : Number(goodsnum) || undefined
}

/** What the cards of a product have in common in all blocks. Each block adds its prices and the activity. */
const goodsItem = (goods: GoodsRecord): DecorateGoodsItem => ({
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

/** The card of a product outside activities. Members see their own price. */
export const normalItem = (goods: GoodsRecord): DecorateGoodsItem => ({
  ...goodsItem(goods),
  price: Number(goods.activities?.member_price || goods.price),
  productprice: Number(goods.original_price),
  plugin_account: goods.plugin_account,
  buy_button_status: goods.buy_button_status,
  buy_button_settings: goods.ext_field?.buy_button_settings,
  activities: goods.activities,
})

/**
 * The price of a group purchase is compared with the product's lowest normal price, all others with the former price.
 */
const isForTeams = (name: ActivityName) => name.startsWith('groups')

/** The card of a product in an activity. All activities but pre-sales may be announced before they begin. */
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

/** A block with the products of an activity; its kind has the activity's name. */
type SaleBlock = DecorateComponent<ActivityName>

export const isSaleBlock = (block: DecorateComponent): block is SaleBlock =>
  GOODS_ACTIVIYIES.some((name) => name === block.id)

const saleOf = ({ id }: SaleBlock, item: DecorateGoodsItem) => item[`${id}Data`]

/** Leaves out products whose activity is over: they have no price in this block. */
export const goodsOnSale = (block: SaleBlock) =>
  block.data.filter((item) => {
    const sale = saleOf(block, item)
    return sale && !isOver(sale) && activityStage(sale) !== 'over'
  })

/** The time at which the first of the block's products leaves its activity. */
export const nextEnd = (block: SaleBlock): string | undefined =>
  block.data.map((item) => saleOf(block, item)?.end_time ?? '').sort()[0]
