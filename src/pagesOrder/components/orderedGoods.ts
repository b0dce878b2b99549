import type { Id, Numeric } from '@/api/records/common'
import { orderActivity, type OrderGoodsRecord } from '@/api/records/order'
import { couponPicture } from '@/common/pointsMall'
import { media } from '@/mall/media'
import { router } from '@/router'

/** The picture of an ordered product. A coupon of the points mall has none, and gets one that the app provides. */
export const orderedPicture = ({ thumb, ext_field }: Pick<OrderGoodsRecord, 'thumb' | 'ext_field'>) => {
  if (!Number(ext_field?.is_credit_shop_coupon)) return media(thumb)
  return couponPicture(ext_field)
}

/** Tells from a single line whether its order came from the points mall, for `openOrderedGoods`. */
export const activityOf = ({ plugin_identification }: Pick<OrderGoodsRecord, 'plugin_identification'>) => ({
  activity_type: plugin_identification?.is_credit_shop === '1' ? orderActivity.pointsMall : '0',
})

/** Opens the page of a product where it was bought: in the points mall or in the shop. */
export const openOrderedGoods = ({ activity_type }: { activity_type?: Numeric }, goods_id: Id) => {
  const id = String(goods_id)
  return String(activity_type) === orderActivity.pointsMall
    ? router.auto({ path: '/pagesCreditShop/detail', query: { id } })
    : router.auto({ path: '/pagesGoods/detail/index', query: { goods_id: id } })
}
