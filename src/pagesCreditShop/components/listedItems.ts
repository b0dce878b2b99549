import type { ListedCreditGoods } from '@/api/records/creditGoods'
import { couponPicture, isCouponItem, missingPoints } from '@/common/pointsMall'
import { creditName } from '@/common/mall'
import { media } from '@/common/media'
import { splitWritten } from '@/common/util'
import type { CardFacts } from '@/components/goods/GoodsCard.vue'

/** What the member's points say to a price. */
const reachOf = (price: ListedCreditGoods['min_price_credit']) => {
  const missing = missingPoints(price)
  if (missing === undefined) return undefined
  return missing ? `还差${missing}${creditName()}` : `${creditName()}足够`
}

const isSoldOut = ({ credit_shop_stock }: ListedCreditGoods) => Number(credit_shop_stock) < 1

/** The member has the points for it, and it can be had. */
export const isInReach = (item: ListedCreditGoods) => !isSoldOut(item) && missingPoints(item.min_price_credit) === 0

export const itemCard = (item: ListedCreditGoods): CardFacts => {
  const { shop_goods: goods, shop_coupon: coupon, min_price, min_price_credit } = item
  const points = `${min_price_credit}${creditName()}`
  return {
    picture: isCouponItem(item) ? couponPicture(coupon) : media(goods?.thumb),
    title: isCouponItem(item) ? coupon?.coupon_name : goods?.title,
    ...(Number(min_price) ? { credit: points, price: splitWritten(min_price) } : { priceText: points }),
    sales: isSoldOut(item) ? undefined : reachOf(min_price_credit),
    canBuy: !isSoldOut(item),
    isSoldOut: isSoldOut(item),
  }
}
