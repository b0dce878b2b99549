import type { CreditGoodsDetailInfo, CreditGoodsRecord, ExchangedCoupon } from '@/api/records/creditGoods'
import { staticImg } from '@/util'
import { isDiscount } from './discount'

export const isCouponItem = ({ type }: Pick<CreditGoodsRecord, 'type'>) => Number(type) === 1

export const isCouponInfo = (info: CreditGoodsDetailInfo): info is ExchangedCoupon => isCouponItem(info.credit_shop)

/** A coupon of the points mall has no picture of its own. */
export const couponPicture = (coupon: { coupon_sale_type?: string } = {}) =>
  staticImg(`creditShop/${isDiscount(coupon) ? 'discount' : 'full'}.png`)
