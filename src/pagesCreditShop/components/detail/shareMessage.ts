import type { CreditGoodsDetailInfo } from '@/api/records/creditGoods'
import { couponPicture, isCouponInfo } from '@/common/pointsMall'
import { creditName } from '@/mall'
import { media } from '@/mall/media'
import { personalised } from '@/mall/shareCard'
import type { ChatShare } from '@/shell'
import { describe } from './itemView'
import { shareCard } from './shareCard'

/** The data for the poster of an item. */
export const posterOf = (info: CreditGoodsDetailInfo) => {
  const { title, formerPrice } = describe(info)
  const { min_price_credit, min_price } = info.credit_shop
  return {
    poster_url: info.poster_url,
    thumb: isCouponInfo(info) ? couponPicture(info.data.goods) : media(info.data.goods.thumb),
    title,
    price: `${min_price_credit}${creditName()}+${min_price}元`,
    // The poster puts the "￥" before the price of a product.
    original_price: isCouponInfo(info) ? formerPrice : info.data.goods.min_price,
  }
}

/** The message that sends an item to a friend. */
export const chatShareOf = async (info: CreditGoodsDetailInfo, path: string): Promise<ChatShare> => {
  const poster = posterOf(info)
  const own = { title: poster.title, imageUrl: poster.thumb }
  return { ...((await personalised(poster.title, (setting) => shareCard(setting, poster))) ?? own), path }
}
