import type { GoodsDetailInfo, GoodsOption, GoodsOptionsInfo, GoodsRecord } from '@/api/records/goods'
import { cents, yuan } from '../cents'
import { sharedBy } from '../links'
import type { Activity } from '../seed/activities'
import type { Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import { fullDeducts } from '../seed/offers'
import type { State } from '../state'
import { money } from '../vary'
import { activityOf, boughtBy, fullPriceIn, leftInSale, optionPrice, priceIn, ifRunning, salesOf } from './activities'
import { timesOf } from './appointments'
import { isTaken } from './coupons'
import { openTeams } from './teams'

/** Orders from this amount on are sent free of charge. */
export const freeFrom = cents('99.00')

/** Whether a product is delivered as a text or as keys, without a parcel. */
export const isDownload = ({ type }: Pick<Goods, 'type'>) => type === '1' || type === '2'

/** The freight of a single piece. */
const freightFor = ({ min_price, dispatch_price }: Goods) => (cents(min_price) >= freeFrom ? 0 : cents(dispatch_price))

/** The price of the higher member levels, as a part of the full price. */
const memberShares: Record<string, number> = { 2: 0.98, 3: 0.95 }

export const memberPrice = (price: string, member?: Member) => {
  const share = member && memberShares[member.level_id]
  return share ? money(Number(price) * share) : undefined
}

/** The plugins that let the shop sell other things than parcels. Without them, the app sells no such product. */
const pluginsOf = ({ extras }: Goods) =>
  extras.isPluginOff ? {} : { virtualAccount: 1, appointment: 1, verifyCounting: 1 }

/** What a distributor earns with one piece at its present price; undefined for other members. */
const commissionOn = ({ extras, price }: Goods, sale?: Activity, member?: Member) =>
  member?.is_agent
    ? (extras.commission ?? yuan(Math.round(cents(sale ? fullPriceIn(sale, price) : price) / 10)))
    : undefined

const pricesBy = ({ price, min_price, max_price }: Goods, paid: (full: string) => string) => ({
  price: paid(price),
  min_price: paid(min_price),
  max_price: paid(max_price),
})

/** The member's prices outside of a sale. */
export const ordinaryPrices = (goods: Goods, member?: Member) =>
  pricesBy(goods, (full) => memberPrice(full, member) ?? full)

/**
 * The prices that lists show to a member: those of a running sale, or else his own. Pre-sales with a deposit show the
 * full price.
 */
export const paidPrices = (state: State, goods: Goods, member?: Member) => {
  const sale = ifRunning(activityOf(state, goods))
  if (!sale) return ordinaryPrices(goods, member)
  return pricesBy(goods, (full) => (sale.deposit ? full : priceIn(sale, full)))
}

/** A product as lists show it to this member. */
export const listed = (state: State, goods: Goods, member?: Member): GoodsRecord => {
  const { specs, options, extras, content, ...record } = goods
  const sale = ifRunning(activityOf(state, goods))
  return {
    ...record,
    ...paidPrices(state, goods, member),
    plugin_account: pluginsOf(goods),
    activities: {
      ...salesOf(state, goods, member),
      member_price: sale ? undefined : memberPrice(goods.price, member),
      commission: commissionOn(goods, sale, member),
    },
  }
}

/** A product in the list of a team sale, which also shows the price for buying alone. */
export const listedForTeams = (state: State, goods: Goods, member?: Member): GoodsRecord => ({
  ...listed(state, goods, member),
  ...ordinaryPrices(goods, member),
})

/** The products that are now sold with free orders. */
const freeGoods = (state: State) =>
  state.activities
    .filter((activity) => activity.name === 'groupsFission' && ifRunning(activity))
    .flatMap(({ goods }) => state.goods.filter(({ id }) => goods.includes(id)))
    .map(({ id, title, thumb }) => ({ goods_id: id, title, thumb }))

export const detail = (
  state: State,
  goods: Goods,
  origin: string,
  member?: Member,
  teamId?: string,
): GoodsDetailInfo => {
  const { specs, options, extras, ...record } = goods
  const merchant = state.merchants.find(({ id }) => id === goods.sub_shop_id)
  const activity = activityOf(state, goods, teamId)
  const sales = salesOf(state, goods, member, activity)
  const teamSale = sales.groups ?? sales.groupsRebate ?? sales.groupsFission
  if (teamSale) teamSale.team = openTeams(state, goods.id, member)
  if (sales.groupsFission) sales.groupsFission.more_goods_info = freeGoods(state)
  const sale = ifRunning(activity)
  const hasOwnPrice = memberPrice(goods.price, member) !== undefined
  const ownPrices = ordinaryPrices(goods, member)
  const commission = commissionOn(goods, sale, member)
  const dispatch_price = yuan(freightFor(goods))
  const hasTimes = hasOwnPrice && goods.type === '3' && goods.has_option === '0'
  return {
    data: {
      goods: {
        ...record,
        // Also shows the price outside of the sale. There is none in a pre-sale.
        ...(sale && sale.name !== 'presell' ? ownPrices : {}),
        dispatch_price,
        is_activity_goods: sale ? 1 : 0,
      },
      sub_shop_info: merchant && {
        id: merchant.id,
        name: merchant.name,
        logo: merchant.logo,
        goods_num: state.goods.filter(({ sub_shop_id }) => sub_shop_id === merchant.id).length,
        is_self_shop: merchant.is_self_shop,
        sub_shop_status: merchant.sub_shop_status,
      },
      dispatch_template: { not_dispatch: '', delivery_type: '0', dispatch_price },
      buy_num: boughtBy(state, goods, member),
    },
    activity: {
      ...sales,
      member_price: hasOwnPrice ? ownPrices : undefined,
      time_list: hasTimes
        ? Object.fromEntries(timesOf(goods).map((time) => [time.id, { min_price: memberPrice(time.price, member)! }]))
        : undefined,
      commission: commission ? { max: commission } : undefined,
      full_deduct: fullDeducts,
      free_dispatch: isDownload(goods) ? undefined : { full_free_dispatch: '99.00' },
      credit: {},
      balance: {},
      ...extras.offers,
    },
    goods_coupon: state.coupons
      .filter(({ id }) => extras.coupons?.includes(id))
      .map((coupon) => ({ ...coupon, is_has: isTaken(state, coupon.id, member) ? 1 : 0 })),
    intracity: { express_enable: 1, intracity_enable: 1, verify_enable: 1, dispatch_price },
    plugin_account: pluginsOf(goods),
    is_favorite: state.favorites.some(({ member_id, goods_id }) => member_id === member?.id && goods_id === goods.id)
      ? 1
      : 0,
    perm: { buy: true },
    poster_url: origin + sharedBy(member, `/pagesGoods/detail/index?goods_id=${goods.id}`),
  }
}

/** The member's price of an option, if he has one. */
const memberTerms = (price: string, member?: Member) => {
  const min_price = memberPrice(price, member)
  return min_price ? { member_price: { min_price } } : undefined
}

/** The times of an appointment, with the member's prices. */
const pricedTimes = (goods: Goods, option: GoodsOption, member?: Member) =>
  timesOf(goods, option).map((time) => ({ ...time, activity: memberTerms(time.price, member) }))

/**
 * The options of a product with their prices. `activity` is the sale in which they are bought; undefined for buying
 * alone.
 */
export const optionsOf = (state: State, goods: Goods, activity?: Activity, member?: Member): GoodsOptionsInfo => {
  const sale = ifRunning(activity)
  const left = sale && leftInSale(state, sale, goods.id)
  return {
    spec: goods.specs,
    options: Object.fromEntries(
      Object.entries(goods.options).map(([key, option]) => [
        key,
        {
          ...option,
          activity: sale ? optionPrice(sale, option, left) : memberTerms(option.price, member),
          appointment: goods.type === '3' ? pricedTimes(goods, option, member) : undefined,
        },
      ]),
    ),
  }
}
