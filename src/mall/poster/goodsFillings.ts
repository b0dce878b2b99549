import type { GoodsDetailInfo } from '@/api/records/goods'
import { getActivityName, salePrice, takesDeposit } from '@/common/activity'
import { formartOptPrice } from '@/util/display'
import { isOn } from '@/util/isOn'
import type { Fillings } from './elements'

type Prices = Record<'min_price' | 'max_price', string>
const range = ({ min_price, max_price = min_price }: Prices) => String(formartOptPrice(`${min_price}-${max_price}`))

/** The content for the poster of a product, with the price of its activity or the member's own price. */
export const goodsFillings = ({ data: { goods }, activity }: GoodsDetailInfo): Fillings => {
  const hasOptions = isOn(goods.has_option)
  const { seckill, presell, member_price, preheat_activity, commission } = activity ?? {}
  const ownPrice = hasOptions ? range(goods) : goods.price
  const memberPrice = member_price && (hasOptions ? range(member_price) : member_price.min_price)
  const { buy_button_settings } = goods.ext_field
  const isInActivity = getActivityName(activity) || preheat_activity
  const button = isInActivity ? {} : { buy_button_settings, buy_button_status: goods.buy_button_status }
  const inSale = salePrice(activity, hasOptions)
  // The poster must not take a deposit for the price.
  const currency = takesDeposit(presell) ? '定金￥' : undefined
  return {
    poster_goodimg: { imgurl: goods.thumb },
    poster_goodname: { content: goods.title },
    poster_price: {
      content: inSale ?? memberPrice ?? ownPrice,
      currency,
      ...button,
    },
    // In group buying, this is the price without a team.
    poster_sellprice: seckill || presell ? { content: inSale, currency } : { content: ownPrice, ...button },
    poster_delprice: { content: goods.original_price },
    poster_commission: { commission: commission?.max },
  }
}
