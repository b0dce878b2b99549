import type { CreditGoodsDetailInfo, CreditGoodsRecord, ExchangedCoupon } from '@/api/records/creditGoods'
import { creditName } from './mall'
import { staticImg } from './util'

export const isCouponItem = ({ type }: Pick<CreditGoodsRecord, 'type'>) => Number(type) === 1

export const isCouponInfo = (info: CreditGoodsDetailInfo): info is ExchangedCoupon => isCouponItem(info.credit_shop)

/** A coupon of the points mall has no picture of its own. */
export const couponPicture = (coupon?: { coupon_sale_type?: string }) =>
  staticImg(`creditShop/${Number(coupon?.coupon_sale_type) === 2 ? 'discount' : 'full'}.png`)

/** "100积分+￥9.90"; what is nothing is left out. */
export const pointsAndMoney = (credit: unknown, money: string) =>
  [Number(credit) && `${credit}${creditName()}`, Number(money) && `￥${money}`].filter(Boolean).join('+')
