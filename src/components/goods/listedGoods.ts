import type { Numeric } from '@/api/records/common'
import type { CornerMarker } from '@/api/records/design/goods'
import type { GoodsRecord } from '@/api/records/goods'
import { getActivityName, presellTerms, salePrice, takesDeposit } from '@/common/activity'
import { freeOrderWords } from '@/mall'
import { media } from '@/mall/media'
import { cssUrl, splitWritten, staticImg } from '@/util'
import { isOn } from '@/util/isOn'
import { fullMoney, groupMoney } from '@/util/money'
import type { CardFacts } from './GoodsCard.vue'

const teamLook = { background: 'linear-gradient(90deg, #ff9a3c, #ff6b1a)' }
const activityMarkers = {
  seckill: { icon: 'icon-m-shandian', text: '限时秒杀', look: { background: '#f5313d' } },
  groups: { icon: 'icon-m-pintuan2-1', text: '多人拼团', look: teamLook },
  groupsRebate: { icon: 'icon-m-pintuan2-1', text: '拼团返利', look: teamLook },
  groupsFission: {
    icon: 'icon-m-miandan',
    look: { background: 'linear-gradient(90deg, #ff6a4d, #e8262f)' },
  },
}

const badge = (text: string, picture: string): CornerMarker => ({
  text,
  shape: 'triangle',
  look: { backgroundImage: cssUrl(staticImg(`goods/${picture}.png`)) },
})

/** Names the activity whose price the card shows. */
export const saleMarker = (activities: GoodsRecord['activities']): CornerMarker | undefined => {
  const activity = getActivityName(activities)
  if (!activity) return undefined
  if (activity === 'presell') return badge('预售', '4')
  return { shape: 'rectangle', text: freeOrderWords().pintuanmiandan, ...activityMarkers[activity] }
}

/** The marker in the corner of the picture: the activity, or else that the product is recommended, new or hot. */
export const markerOf = (goods: GoodsRecord): CornerMarker | undefined => {
  const ofSale = saleMarker(goods.activities)
  if (ofSale) return ofSale
  if (isOn(goods.is_recommand)) return badge('推荐', '3')
  if (isOn(goods.is_new)) return badge('新品', '1')
  return isOn(goods.is_hot) ? badge('热卖', '4') : undefined
}

/** A product with a button of its own in place of buying has no price, unless an activity sells it. */
const hasPrice = ({ buy_button_status, activities }: GoodsRecord) =>
  !Number(buy_button_status ?? 0) || Boolean(getActivityName(activities) || activities?.preheat_activity)

const depositOf = (goods: GoodsRecord) => {
  const { presell } = goods.activities ?? {}
  if (!presell || !takesDeposit(presell)) return undefined
  const { paid, counted } = presellTerms(presell, isOn(goods.has_option))
  return `￥${paid ?? 0}抵￥${Number(counted) || 0}`
}

/** The fields of a product on which its price depends. */
type Priced = Pick<GoodsRecord, 'activities'> & { price?: Numeric; min_price?: Numeric; has_option?: Numeric }

const salePriceOf = ({ activities, has_option }: Priced) => salePrice(activities, isOn(has_option)) || '0'

/** What all kinds of cards show of a product. */
export const commonFacts = (goods: GoodsRecord): CardFacts => {
  const { activities, ext_field } = goods
  const isPriced = hasPrice(goods)
  return {
    picture: media(goods.thumb),
    title: goods.title,
    subtitle: goods.sub_title,
    deposit: depositOf(goods),
    priceText: isPriced ? undefined : ext_field?.buy_button_settings?.price_text,
    sales: isPriced && isOn(ext_field?.show_sales) ? `销量:${goods.sales}` : undefined,
    canBuy: isPriced && !getActivityName(activities),
    commission: activities?.commission ? `预计佣金￥${activities.commission}` : undefined,
    isSoldOut: Number(goods.stock) < 1,
  }
}

/** A product among others that the shopper may like. */
export const suggestedCard = (goods: GoodsRecord): CardFacts => {
  const card = commonFacts(goods)
  if (!hasPrice(goods)) return card
  const { activities, original_price, price } = goods
  const activity = getActivityName(activities)
  const normal = activity && activity !== 'presell' ? salePriceOf(goods) : price
  return {
    ...card,
    price: splitWritten(String(activities?.member_price ?? normal)),
    struckPrice: Number(original_price) ? `￥${fullMoney(original_price)}` : undefined,
    sales: activity === 'seckill' ? undefined : card.sales,
    button: activity && activity !== 'presell' ? '去购买' : undefined,
  }
}

/** The price in an activity, undefined if there is none. A deposit isn't a price. */
const inSale = (goods: Priced) => {
  const { presell } = goods.activities ?? {}
  const price = takesDeposit(presell) ? '0' : salePriceOf(goods)
  return Number(price) ? price : undefined
}

/** What the shopper pays: the activity's price, else the member price, else the normal one. */
export const paidPrice = (goods: Priced) =>
  inSale(goods) ?? goods.activities?.member_price ?? goods.price ?? goods.min_price

/** `paidPrice`, written as lists do. */
export const shopperPrice = (goods: GoodsRecord) => {
  const price = String(paidPrice(goods))
  return inSale(goods) && !goods.activities?.presell ? fullMoney(price) : price
}

/** A product in a list that can be searched and sorted. */
export const foundCard = (goods: GoodsRecord): CardFacts => {
  const card = commonFacts(goods)
  if (!hasPrice(goods)) return { ...card, commission: undefined }
  const { activities, original_price } = goods
  const activity = getActivityName(activities)
  return {
    ...card,
    price: splitWritten(shopperPrice(goods)),
    struckPrice: Number(original_price) && activity !== 'presell' ? `￥${original_price}` : undefined,
  }
}

/** A product on the page of categories. */
export const shelvedCard = (goods: GoodsRecord): CardFacts => {
  const { picture, title, subtitle, priceText, sales, canBuy, isSoldOut } = commonFacts(goods)
  const plain = { picture, title, subtitle, priceText, isSoldOut, canBuy: canBuy && !isSoldOut }
  if (!hasPrice(goods)) return plain
  const { activities, original_price, price } = goods
  return {
    ...plain,
    price: splitWritten(fullMoney(activities?.member_price || price)),
    struckPrice: Number(original_price) > 0 ? `￥${fullMoney(original_price)}` : undefined,
    sales: [isSoldOut && '已售罄', sales].filter(Boolean).join(' '),
  }
}

/** A product that counts towards a full reduction. */
export const reducedCard = (goods: GoodsRecord): CardFacts => {
  const { picture, title, subtitle, isSoldOut } = commonFacts(goods)
  const { activities, min_price, original_price, sales } = goods
  return {
    picture,
    title,
    subtitle,
    isSoldOut,
    price: splitWritten(groupMoney(activities?.member_price ?? min_price)),
    struckPrice: Number(original_price) > 0 ? `￥${groupMoney(original_price)}` : undefined,
    sales: Number(sales) ? `销量：${sales}` : undefined,
    canBuy: true,
  }
}
