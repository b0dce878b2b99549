import type { ActivityName } from '@/api/records/activity'
import type { Id, MediaPath, Money, Numeric } from '@/api/records/common'
import type { GoodsOption } from '@/api/records/goods'
import { activityPrice, presellTerms, takesDeposit } from '@/common/activity'
import { isBooked } from '@/common/purchase'
import { formartOptPrice } from '@/util/display'
import { isOn } from '@/util/isOn'
import { rangeMoney } from '@/util/money'
import type { Terms } from './terms'

/** What the picker shows of the product or, once one is chosen, of the option. */
export interface OptionPrice {
  /** The option's id. */
  id?: Id
  /** One price, or a range. */
  price: string
  stock: number
  thumb: MediaPath
  /** The former price. */
  delPrice: Numeric
  /** What members of the shopper's level pay instead. */
  member_price?: string
  /** What is left to pay after a deposit. */
  final_price?: number
  /** The option's id in the points mall. */
  credit_option_id?: Id
  /** The titles of the chosen values. */
  optionName?: string
}

/** What an activity changes. In it there are no member prices. */
interface Sale extends Pick<OptionPrice, 'final_price'> {
  price: string | undefined
  stock?: Numeric
  member_price?: undefined
}

const written = ({ min_price, max_price = min_price }: { min_price: Money; max_price: Money }) =>
  String(formartOptPrice(`${min_price}-${max_price}`))

/** A stock that the mall leaves out counts as 0. */
const lowest = (...stocks: (Numeric | undefined)[]) => Math.min(...stocks.map((stock) => Number(stock ?? 0)))

const presellOfGoods = ({ info, goods }: Terms): Sale | undefined => {
  const presell = info.activity?.presell
  if (!presell) return undefined
  const { price_range } = presell
  const hasOptions = isOn(goods.has_option)
  const { paid, stock } = presellTerms(presell, hasOptions)
  return { price: hasOptions ? price_range && written(price_range) : paid, stock }
}

const saleOfGoods = (terms: Terms): Sale | undefined => {
  const { info, goods, name, isActive, isLadder, level } = terms
  if (name === 'presell') return presellOfGoods(terms)
  const activity = name && isActive ? info.activity?.[name] : undefined
  if (!activity) return undefined
  const { price_range } = activity
  const hasOptions = isOn(goods.has_option)
  const ofLevel = hasOptions ? undefined : info.activity?.groups?.every_ladder_min_price?.[level]
  const price = hasOptions || isLadder ? price_range && written(price_range) : activityPrice(activity)
  return { price: (isLadder && ofLevel) || price, stock: lowest(goods.stock, activity.activity_stock) }
}

const presellOfOption = ({ info }: Terms, { price, activity }: GoodsOption): Sale => {
  const { front_money, front_money_deduct } = activity?.presell ?? {}
  const isDeposit = takesDeposit(info.activity?.presell)
  return { price: front_money, final_price: isDeposit ? Number(price) - Number(front_money_deduct ?? 0) : 0 }
}

const priceInSale = ({ info, isLadder, level }: Terms, name: Exclude<ActivityName, 'presell'>, option: GoodsOption) => {
  if (name === 'seckill') return option.activity?.seckill?.activity_price
  const sale = option.activity?.[name]
  const range = info.activity?.[name]?.price_range
  return isLadder ? (sale?.ladder_price?.[level] ?? (range && written(range))) : sale?.price
}

const saleOfOption = (terms: Terms, option: GoodsOption): Sale | undefined => {
  const { info, name, isActive } = terms
  if (name === 'presell') return presellOfOption(terms, option)
  if (!name || !isActive) return undefined
  return {
    price: priceInSale(terms, name, option),
    stock: lowest(stockOf(terms, option), info.activity?.[name]?.activity_stock),
  }
}

/**
 * The stock of an option on these terms; 0 if it isn't part of the activity. Products by appointment have none, only
 * places in each of their times.
 */
export const stockOf = ({ info, goods, name, isActive }: Terms, { id, stock, activity }: GoodsOption): number => {
  if (isBooked(goods)) return Infinity
  const bounds: (Numeric | undefined)[] = [stock]
  if (name && (isActive || name === 'presell')) {
    const left = name === 'presell' ? activity?.presell?.presell_stock : activity?.[name]?.activity_stock
    bounds.push(String(id) in (info.activity?.[name]?.goods_info ?? {}) ? left : 0)
  }
  if (info.credit_shop) bounds.push(activity?.credit_shop?.credit_shop_stock)
  return lowest(...bounds)
}

/** "100积分+5.00元", or "100积分" where it costs no money. */
const points = (credit: Numeric, unit: string, price: Money) => `${credit}${unit}${Number(price) ? `+${price}元` : ''}`

const inPoints = ({ info: { credit_shop }, credit_text }: Terms, option?: GoodsOption): Partial<OptionPrice> => {
  if (!credit_shop) return {}
  if (!option) {
    const { min_price_credit, min_price, credit_shop_stock } = credit_shop
    return { price: points(min_price_credit, credit_text, min_price), stock: Number(credit_shop_stock) }
  }
  const { id, credit_shop_credit = 0, credit_shop_price = '0' } = option.activity?.credit_shop ?? {}
  return { price: points(credit_shop_credit, credit_text, credit_shop_price), credit_option_id: id }
}

const ofGoods = ({ goods, info }: Terms): OptionPrice => {
  const { thumb, stock, original_price } = goods
  const member = info.activity?.member_price
  const [price, member_price] = isOn(goods.has_option)
    ? [written(goods), member && written(member)]
    : [goods.price, member?.min_price]
  return { thumb, price, member_price: member_price || undefined, stock: Number(stock), delPrice: original_price }
}

/**
 * The member prices of a product by appointment. If the mall names only one end of the range, it is that of `times`.
 */
const memberRange = (least: Money, most: Money, times: Money[] = []) => {
  const ends = [least, most].filter(Number)
  return rangeMoney(ends.length === 1 && times.length ? times : ends)
}

const ofBookedGoods = (terms: Terms): OptionPrice => {
  const { member_price, time_list = {} } = terms.info.activity ?? {}
  const times = Object.values(time_list).map(({ min_price }) => min_price)
  return {
    ...ofGoods(terms),
    price: written(terms.goods),
    member_price: member_price ? memberRange(member_price.min_price, member_price.max_price, times) : undefined,
    stock: Infinity,
  }
}

const memberPrice = ({ activity }: GoodsOption) => {
  const price = activity?.member_price
  return price && ('min_price' in price ? price.min_price : memberRange(price.min, price.max))
}

const ofOption = (terms: Terms, option: GoodsOption): OptionPrice => {
  const times = option.appointment ?? []
  return {
    id: option.id,
    thumb: option.thumb || terms.goods.thumb,
    price: times.length ? rangeMoney(times.map(({ price }) => price)) : option.price,
    member_price: memberPrice(option),
    stock: stockOf(terms, option),
    delPrice: times.length ? rangeMoney(times.map(({ original_price }) => original_price)) : option.original_price,
  }
}

/** Price and stock of the option, or of the whole product while none is chosen. */
export const priceOf = (terms: Terms, option?: GoodsOption): OptionPrice => {
  const ofAll = isBooked(terms.goods) ? ofBookedGoods : ofGoods
  const base = option ? ofOption(terms, option) : ofAll(terms)
  const sale = option ? saleOfOption(terms, option) : saleOfGoods(terms)
  const atSale = sale && {
    price: sale.price ?? base.price,
    stock: Number(sale.stock ?? base.stock),
    final_price: sale.final_price,
    member_price: undefined,
  }
  return { ...base, ...atSale, ...inPoints(terms, option) }
}
