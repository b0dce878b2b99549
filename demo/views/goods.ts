import type { GoodsDetailInfo, GoodsOption, GoodsOptionsInfo, GoodsRecord } from '@/api/records/goods'
import { cents, yuan } from '../cents'
import { sharedBy } from '../links'
import type { Activity } from '../seed/activities'
import type { Goods } from '../seed/goods'
import { fullDeducts } from '../seed/offers'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { money } from '../vary'
import { activityOf, boughtBy, optionPrice, priceIn, salesOf, statusOf } from './activities'
import { timesOf } from './appointments'
import { isTaken } from './coupons'
import { openTeams } from './teams'

/** Orders of this sum are sent free. */
export const freeFrom = cents('99.00')

/** Texts and keys are no parcels. */
export const isDownload = ({ type }: Pick<Goods, 'type'>) => type === '1' || type === '2'

/** For one piece alone, whoever brings it. */
const freightFor = ({ min_price, dispatch_price }: Goods) => (cents(min_price) >= freeFrom ? 0 : cents(dispatch_price))

/** What members of the higher levels pay, as a part of the price. */
const memberShares: Record<string, number> = { 2: 0.98, 3: 0.95 }

export const memberPrice = (price: string, member?: Member) => {
  const share = member && memberShares[member.level_id]
  return share ? money(Number(price) * share) : undefined
}

/** What the shop can sell beside ordinary goods. */
const pluginsOf = ({ extras }: Goods) =>
  extras.isPluginOff ? {} : { virtualAccount: 1, appointment: 1, verifyCounting: 1 }

/** What a distributor earns with one piece. */
const commissionOn = ({ extras, price }: Goods, member?: Member) =>
  member?.is_agent ? (extras.commission ?? money(Number(price) / 10)) : undefined

/** A deposit is paid for the full price; in other sales to all, everybody pays theirs, in whatever list the goods stands. */
const salePrices = (state: State, { price, min_price, max_price, ...goods }: Goods) => {
  const sale = activityOf(state, goods)
  if (!sale || !['seckill', 'presell'].includes(sale.name) || statusOf(sale) !== 1) return undefined
  if (sale.deposit) return { price, min_price, max_price }
  return { price: priceIn(sale, price), min_price: priceIn(sale, min_price), max_price: priceIn(sale, max_price) }
}

/** A goods as lists show it, to this shopper. */
export const listed = (state: State, goods: Goods, member?: Member): GoodsRecord => {
  const { specs, options, extras, content, ...record } = goods
  const prices = salePrices(state, goods)
  return {
    ...record,
    plugin_account: pluginsOf(goods),
    ...prices,
    activities: {
      ...salesOf(state, goods, member),
      member_price: prices ? undefined : memberPrice(goods.price, member),
      commission: commissionOn(goods, member),
    },
  }
}

/** Goods that a team may win now. */
const freeGoods = (state: State) =>
  state.activities
    .filter((activity) => activity.name === 'groupsFission' && statusOf(activity) === 1)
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
  const [price, min_price, max_price] = [goods.price, goods.min_price, goods.max_price].map((full) =>
    memberPrice(full, member),
  )
  const commission = commissionOn(goods, member)
  const dispatch_price = yuan(freightFor(goods))
  const hasTimes = price && goods.type === '3' && goods.has_option === '0'
  return {
    data: {
      goods: { ...record, dispatch_price, is_activity_goods: activity && statusOf(activity) === 1 ? 1 : 0 },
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
      member_price: price && min_price && max_price ? { price, min_price, max_price } : undefined,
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

/** What can be chosen; a purchase outside the sale asks for the ordinary terms. */
const memberTerms = (price: string, member?: Member) => {
  const min_price = memberPrice(price, member)
  return min_price ? { member_price: { min_price } } : undefined
}

/** The times of goods by appointment, with the member's price for each. */
const pricedTimes = (goods: Goods, option: GoodsOption, member?: Member) =>
  timesOf(goods, option).map((time) => ({ ...time, activity: memberTerms(time.price, member) }))

/** `activity`: on whose terms the goods are bought; nothing for who buys alone. */
export const optionsOf = (goods: Goods, activity?: Activity, member?: Member): GoodsOptionsInfo => {
  const sale = activity && statusOf(activity) === 1 ? activity : undefined
  return {
    spec: goods.specs,
    options: Object.fromEntries(
      Object.entries(goods.options).map(([key, option]) => [
        key,
        {
          ...option,
          activity: sale ? optionPrice(sale, option) : memberTerms(option.price, member),
          appointment: goods.type === '3' ? pricedTimes(goods, option, member) : undefined,
        },
      ]),
    ),
  }
}
