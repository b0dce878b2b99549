import type { ListedCreditGoods } from '@/api/records/creditGoods'
import { couponPicture, isCouponItem } from '@/common/pointsMall'
import type { CardFacts } from '@/components/goods/GoodsCard.vue'
import { creditName } from '@/mall'
import { media } from '@/mall/media'
import { splitWritten } from '@/util'

const isSoldOut = ({ credit_shop_stock }: ListedCreditGoods) => Number(credit_shop_stock) < 1

export const itemCard = (item: ListedCreditGoods): CardFacts => {
  const { shop_goods: goods, shop_coupon: coupon, min_price, min_price_credit } = item
  const points = `${min_price_credit}${creditName()}`
  return {
    picture: isCouponItem(item) ? couponPicture(coupon) : media(goods?.thumb),
    title: isCouponItem(item) ? coupon?.coupon_name : goods?.title,
    ...(Number(min_price) ? { credit: points, price: splitWritten(min_price) } : { priceText: points }),
    canBuy: !isSoldOut(item),
    isSoldOut: isSoldOut(item),
  }
}
