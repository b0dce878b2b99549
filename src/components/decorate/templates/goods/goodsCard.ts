import type { DecorateGoodsItem, GoodsGroup } from '@/api/records/design/goods'
import { getActivityName } from '@/common/activity'
import { isDiscount } from '@/common/discount'
import type { CardFacts } from '@/components/goods/GoodsCard.vue'
import { media } from '@/mall/media'
import { goodsMoney, splitWritten, staticImg } from '@/util'
import { isOn } from '@/util/isOn'

type Group = Pick<GoodsGroup, 'params' | 'style'>

/** Settings of the shop that apply to all cards. */
interface ShopWords {
  /** Its name for points. */
  credit: string
  hasCommission: boolean
}

export interface GoodsCard extends CardFacts {
  item: DecorateGoodsItem
}

const couponPicture = (item: DecorateGoodsItem, liststyle = '') => {
  const name = isDiscount(item) ? 'discount' : 'full'
  return staticImg(`creditShop/${name}${liststyle.includes('one') ? '_block' : ''}.png`)
}

const struckPriceOf = (item: DecorateGoodsItem, credit: string) => {
  if (item.act_type !== '1') {
    return Number.parseFloat(String(item.productprice)) >= 0 ? `￥${goodsMoney(item.productprice)}` : ''
  }
  const points = item.shop_coupon_credit
  const money = Number(item.shop_coupon_balance) ? `￥${goodsMoney(item.shop_coupon_balance)}` : ''
  return Number(points) > 0 ? `${points}${credit}${money}` : ''
}

const pricesOf = (item: DecorateGoodsItem, { params }: Group, { credit }: ShopWords) => {
  const points = item.act_type && item.credit_shop_credit ? `${item.credit_shop_credit}${credit}` : undefined
  const money = item.act_type ? item.credit_shop_price : item.price
  const price =
    points && !Number(money) ? { priceText: points } : { credit: points, price: splitWritten(goodsMoney(money)) }
  const struckPrice = isOn(params.showproductprice) && struckPriceOf(item, credit)
  const label = params.productpricetext ? `${params.productpricetext}:` : ''
  return {
    ...(isOn(params.showprice) && price),
    struckPrice: struckPrice ? label + struckPrice : undefined,
  }
}

const commissionOf = ({ commission }: DecorateGoodsItem, { params, style }: Group, shop: ShopWords) => {
  if (!shop.hasCommission || Number(params.commisionstyle) === -1 || !(Number(commission) > 0)) return undefined
  const label = style.liststyle === 'block three' ? '' : params.commisiontext || '预计佣金'
  return `${label}￥${goodsMoney(commission)}`
}

export const goodsCard = (item: DecorateGoodsItem, group: Group, shop: ShopWords): GoodsCard => {
  const activities = item.activities ?? {}
  // Products in an activity can only be bought on their own page.
  const hasActivity = Boolean(getActivityName(activities))
  const isSoldByButton = isOn(item.buy_button_status) && !hasActivity && !('preheat_activity' in activities)
  const { params, style } = group
  const isSoldOut = String(item.stock) === '0'
  return {
    item,
    picture: item.act_type === '1' ? couponPicture(item, style.liststyle) : media(item.thumb),
    title: item.title,
    subtitle: item.sub_title,
    ...(isSoldByButton
      ? { priceText: item.ext_field?.buy_button_settings?.price_text || item.buy_button_settings?.price_text }
      : {
          ...pricesOf(item, group, shop),
          sales: isOn(params.showsales) ? `${params.salestext || '销量'}:${item.sales ?? 0}` : undefined,
        }),
    canBuy: !isSoldByButton && !hasActivity && !isSoldOut,
    commission: commissionOf(item, group, shop),
    isSoldOut,
  }
}
