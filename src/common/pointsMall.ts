import type { Numeric } from '@/api/records/common'
import type { CreditGoodsDetailInfo, CreditGoodsRecord, ExchangedCoupon } from '@/api/records/creditGoods'
import { store } from '@/store/instance'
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

/** How many points the member lacks for a price; nothing while he is not known. */
export const missingPoints = (price: Numeric): number | undefined => {
  const { isLogin, userInfo } = store.state.login
  if (!isLogin || userInfo.credit === undefined) return undefined
  return Math.max(0, Number(price) - Number(userInfo.credit))
}
