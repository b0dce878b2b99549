import type { CreditGoodsDetailInfo, CreditGoodsRecord, ExchangedCoupon } from '@/api/records/creditGoods'
import { staticImg } from '@/util'
import { isDiscount } from './discount'

export const isCouponItem = ({ type }: Pick<CreditGoodsRecord, 'type'>) => Number(type) === 1

export const isCouponInfo = (info: CreditGoodsDetailInfo): info is ExchangedCoupon => isCouponItem(info.credit_shop)

/** Coupons of the points mall have no picture of their own; the app has one for each kind. */
export const couponPicture = (coupon: { coupon_sale_type?: string } = {}) =>
  staticImg(`creditShop/${isDiscount(coupon) ? 'discount' : 'full'}.png`)
