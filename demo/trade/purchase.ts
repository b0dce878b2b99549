import type { AppointmentSlot } from '@/api/records/appointment'
import type { ActivityAllowance, OrderedGoods } from '@/api/records/checkout'
import type { Money } from '@/api/records/common'
import { piecesOf } from '../asked'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { refuse, type Sent } from '../reply'
import type { Activity } from '../seed/activities'
import type { CartItem } from '../seed/choices'
import type { Coupon } from '../seed/coupons'
import type { CreditGoods } from '../seed/creditGoods'
import { newGoods, optionOf, type Goods } from '../seed/goods'
import type { State } from '../state'
import { activityOf, boughtBy, ifRunning, salesOf, sellsToTeamsOnly } from '../views/activities'
import { isOfClosedShop, selectedRows } from '../views/cart'
import { exchangedBy, isOpenTo } from '../views/creditGoods'
import { bookedTimes } from './appointments'
import type { Buying } from './buying'

/** One line of an order that is being placed. */
export interface Purchase {
  goods: Goods
  option_id: number
  option_title: string
  total: number
  /** The price of one piece without any discount. */
  price: Money
  /** The points that one piece costs in the points mall. */
  credit: number
  stock: number
  /** The sale under whose terms it is bought. */
  sale?: Activity
  /** Its entry in the points mall, if it is bought there. */
  item?: CreditGoods
  coupon?: Coupon
  /** The booked times of an appointment. */
  times?: AppointmentSlot[]
  /** The buyer's answers to the product's form, if they came with it into the cart. */
  answers?: CartItem['answers']
}

const refuseWhenClosed = (state: State, goods: Goods) => {
  if (isOfClosedShop(state, goods)) throw refuse(200421, '商户已打烊')
}

const forSale = (state: State, id: string | undefined) => {
  const found = state.goods.find((candidate) => String(candidate.id) === id)
  if (!found || found.extras.isPluginOff) throw refuse(200420, '商品已下架')
  refuseWhenClosed(state, found)
  return found
}

const needsTeam = (activity: Activity) => activity.teamSize !== undefined

/** The products that the call names. Without any, the selected rows of the cart are bought. */
export const namedGoods = ({ data }: Buying) =>
  Array.isArray(data.goods_info) ? data.goods_info.filter(({ goods_id }) => goods_id) : []

/** Refuses to sell a product alone that is sold only to teams. */
const refuseAlone = (state: State, goods: Goods) => {
  if (sellsToTeamsOnly(state, goods)) throw refuse(200422, '该商品仅支持拼团购买')
}

/** Refuses products that can't be put into the cart: only physical ones can. */
export const checkForCart = (state: State, goods: Goods) => {
  refuseWhenClosed(state, goods)
  refuseAlone(state, goods)
  if (goods.type !== '0' || Number(goods.buy_button_status) === 1) throw refuse(200423, '该商品不支持加入购物车')
}

/**
 * The sale that counts for a purchase. Team prices are only for orders in a team, and the cart always sells at ordinary
 * prices.
 */
const saleOf = (buying: Buying, goods: Goods) => {
  const { state, data } = buying
  const isOrdinary = data.is_original_buy === '1' || !namedGoods(buying).length
  const team = isOrdinary ? undefined : data.extend_params
  if (!team) refuseAlone(state, goods)
  if (isOrdinary) return undefined
  const joined = team?.is_join === '1' ? team.team_id : undefined
  const activity = activityOf(state, goods, joined)
  const sale = ifRunning(activity)
  // An order in a team is refused when its sale is over, rather than placed as an ordinary one.
  if (team && !(sale && needsTeam(sale))) {
    const isAnnounced = !sale && activity && needsTeam(activity)
    throw refuse(230201, isAnnounced ? '活动尚未开始' : joined ? '该团已结束' : '活动已结束')
  }
  return sale && needsTeam(sale) && !team ? undefined : sale
}

const purchaseOf = (buying: Buying, { goods_id, option_id, total }: Sent<OrderedGoods>): Purchase => {
  const goods = forSale(buying.state, goods_id)
  const { option, title } = optionOf(goods, Number(option_id))
  if (goods.has_option === '1' && !option) throw refuse(200501, '请选择商品规格')
  const price = option?.price ?? goods.price
  const times = goods.type === '3' ? bookedTimes(buying, goods, option) : undefined
  return {
    goods,
    option_id: Number(option?.id ?? 0),
    option_title: title,
    total: times?.length ? times.reduce((sum, time) => sum + Number(time.total), 0) : piecesOf(total || '1'),
    price,
    credit: 0,
    stock: Number(option?.stock ?? goods.stock),
    sale: saleOf(buying, goods),
    times,
  }
}

/** A coupon of the points mall, in the form of a product that needs no delivery. */
const couponGoods = (shop: State['shop'], id: number, { coupon_name, content }: Coupon): Goods => {
  const idea = { department: '', title: coupon_name, subtitle: content, picture: '', gallery: [], video: '' }
  return { ...newGoods(shop, { ...idea, price: 0, originalPrice: 0 }, id), type: '1' }
}

/** A purchase in the points mall, where `goods_id` is the id of an item. */
const exchangeOf = ({ state }: Buying, { goods_id, option_id, total }: Sent<OrderedGoods>): Purchase => {
  const item = findItem(state.creditGoods, goods_id, '商品已下架')
  const coupon = state.coupons.find(({ id }) => id === item.coupon_id)
  const goods = coupon ? couponGoods(state.shop, item.id, coupon) : forSale(state, String(item.goods_id))
  const option = item.options.find(({ id }) => String(id) === option_id)
  if (item.options.length && !option) throw refuse(200501, '请选择商品规格')
  const { min_price, min_price_credit, credit_shop_stock } = option ?? item
  return {
    goods,
    option_id: option?.id ?? 0,
    option_title: option ? optionOf(goods, option.option_id).title : '',
    total: piecesOf(total || '1'),
    price: min_price,
    credit: min_price_credit,
    stock: credit_shop_stock,
    item,
    coupon,
  }
}

/** Marks a line of an order that is a coupon; the app shows it as one. */
export const couponMark = ({ coupon }: Purchase) =>
  coupon && {
    is_credit_shop_coupon: 1,
    content: coupon.content,
    coupon_sale_type: coupon.coupon_sale_type,
  }

/** How much a member may buy in a sale, and how much he has bought. */
export const allowanceOf = ({ state, member }: Buying, { goods, sale }: Purchase): ActivityAllowance | undefined => {
  const record = sale && salesOf(state, goods, member, sale)[sale.name]
  if (!record) return undefined
  const { activity_stock = 0, buy_count = 0, rules } = record
  const limit_num = ('limit_num' in record ? record.limit_num : rules?.limit_num) ?? 0
  return { activity_stock, buy_count, limit_num, limit_type: rules?.limit_type ?? '0' }
}

const sumOf = (purchases: Purchase[]) => purchases.reduce((sum, { total }) => sum + total, 0)

/** Refuses a purchase beyond the stock or the limits of the shop. */
const check = (buying: Buying, purchase: Purchase, purchases: Purchase[]) => {
  const { goods, item, sale, stock, option_id } = purchase
  const ofGoods = purchases.filter((other) => other.goods.id === goods.id && other.item === item)
  /** Limits count all options of a product together. */
  const pieces = sumOf(ofGoods)
  const allowance = allowanceOf(buying, purchase)
  const { buy_limit, max_buy, single_min_buy, single_max_buy } = goods.ext_field
  const hasLimits = !sale && !item && Number(buy_limit) === 1
  const left = hasLimits && max_buy ? Number(max_buy) - boughtBy(buying.state, goods, buying.member) : Infinity
  const saleLeft =
    allowance && Number(allowance.limit_type) ? Number(allowance.limit_num) - Number(allowance.buy_count) : Infinity
  const exchangeLeft = item?.limit ? item.limit - exchangedBy(buying.state, item, buying.member) : Infinity
  const refusals: [boolean, string][] = [
    [Boolean(item && !isOpenTo(item, buying.member)), '您暂时没有购买权限'],
    [exchangeLeft < pieces, '已达到最多购买个数'],
    [!item && Number(goods.buy_button_status) === 1, '该商品不支持直接购买'],
    [Boolean(sale?.deposit_end_time && sale.deposit_end_time < fromNow()), '定金支付已截止'],
    [goods.type === '3' && !purchase.times?.length, '请选择预约时间'],
    [stock < 1, '商品已售罄'],
    [sumOf(ofGoods.filter((other) => other.option_id === option_id)) > stock, '库存不足'],
    [pieces > Number(allowance?.activity_stock ?? Infinity), '活动库存不足'],
    [Math.min(left, saleLeft) < 1, '已达到最多限购个数'],
    [pieces > Math.min(left, saleLeft), `最多还能购买${Math.min(left, saleLeft)}件`],
    [hasLimits && pieces < Number(single_min_buy || 0), `${single_min_buy}件起购`],
    [hasLimits && pieces > Number(single_max_buy || Infinity), `单次最多购买${single_max_buy}件`],
  ]
  const refusal = refusals.find(([applies]) => applies)
  if (refusal) throw refuse(200502, refusal[1])
}

/** What is bought: the products that the call names, or else the selected rows of the cart. */
export const purchasesOf = (buying: Buying): Purchase[] => {
  const { data } = buying
  const listed = namedGoods(buying)
  const inCart = () =>
    selectedRows(buying).map(({ row: { goods_id, option_id, total }, item: { answers } }) => ({
      ...purchaseOf(buying, { goods_id: String(goods_id), option_id: String(option_id), total: String(total) }),
      answers,
    }))
  const purchases =
    data.app_name === 'creditShop'
      ? listed.map((ordered) => exchangeOf(buying, ordered))
      : listed.length
        ? listed.map((ordered) => purchaseOf(buying, ordered))
        : inCart()
  if (!purchases.length) throw refuse(230101, '请选择要购买的商品')
  for (const purchase of purchases) check(buying, purchase, purchases)
  return purchases
}

/** Groups the purchases by merchant. Products in a sale have to be ordered alone. */
export const byShop = (purchases: Purchase[]) => {
  const shops = new Map<number, Purchase[]>()
  for (const purchase of purchases) {
    const { sub_shop_id } = purchase.goods
    shops.set(sub_shop_id, [...(shops.get(sub_shop_id) ?? []), purchase])
  }
  for (const own of shops.values())
    if (own.some(({ sale }) => sale) && own.some(({ goods }) => goods !== own[0].goods))
      throw refuse(230102, '活动商品请单独购买')
  return [...shops]
}
