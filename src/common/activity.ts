import type {
  Activities,
  ActivityName,
  ActivityRecord,
  GoodsActivityMap,
  PresellRecord,
  PresellTerms,
} from '@/api/records/activity'
import type { Money, Numeric } from '@/api/records/common'
import { presellType } from '@/api/records/order'
import { isOn } from '@/util/isOn'

/** The kinds of activity. A product that is in several of them is shown and sold under the first in this order. */
export const GOODS_ACTIVIYIES: readonly ActivityName[] = [
  'presell',
  'seckill',
  'groups',
  'groupsRebate',
  'groupsFission',
]

/** In these a product can also be bought outside the activity, at its normal price. */
export const SINGLE_BUY_ACTIVE: readonly ActivityName[] = ['groups', 'seckill', 'groupsRebate', 'groupsFission']

/**
 * Whether a product can be bought without joining a team: in ordinary groups as the operator has set, in others never.
 */
export const isSoldAlone = ({ groups, groupsRebate, groupsFission }: GoodsActivityMap = {}) =>
  !groupsRebate && !groupsFission && String(groups?.rules?.single_buy) !== '0'

/** Returns the activity under which a product is sold, or an empty text if it is in none. */
export const getActivityName = (activities: Partial<Record<ActivityName, unknown>> = {}): ActivityName | '' =>
  GOODS_ACTIVIYIES.find((name) => activities[name]) ?? ''

/** The refusals for an activity without products, and for one that was deleted. */
const noGoods = [200705, 200814]

export const hasNoGoods = (error: Numeric | undefined) => noGoods.includes(Number(error))

export const isOver = (activity: { status?: Numeric } | undefined) => Number(activity?.status) < 0

/** `goods_info` has a single entry for a product without options, else one for each option. */
type Priced = Pick<ActivityRecord, 'activity_price'> & {
  price_range?: Partial<ActivityRecord['price_range']>
  goods_info?: object | { activity_price?: Money; price?: Money }[]
}

/**
 * The price in the activity, or the lowest one if the product has options. Some replies contain only the single price
 * or only the range, so each stands in for the other.
 */
export const activityPrice = (activity: Priced | undefined, hasOptions = false): Money | undefined => {
  const { activity_price, goods_info, price_range } = activity ?? {}
  const entry = goods_info && '0' in goods_info ? goods_info[0] : undefined
  const single = activity_price ?? entry?.activity_price ?? entry?.price
  const lowest = price_range?.min_price
  return hasOptions ? (lowest ?? single) : (single ?? lowest)
}

/** Whether these are the terms of the product itself, not a record of terms by option. */
const isOfProduct = (terms: NonNullable<PresellRecord['goods_info']>): terms is PresellTerms =>
  typeof terms.front_money !== 'object'

type Presell = Partial<Pick<PresellRecord, 'goods_info' | 'price_range' | 'presell_stock'>>

/** Whether the shopper pays a deposit first, and the rest later. */
export const takesDeposit = (presell?: { presell_type?: Numeric }) =>
  Number(presell?.presell_type) === presellType.deposit

/** Whether larger teams pay a lower price for the product. */
export const hasLevels = ({ groups }: Pick<GoodsActivityMap, 'groups'> = {}) => isOn(groups?.inner_type)

/**
 * What is paid first in a pre-sale (`paid`), how much of the price that covers (`counted`), and the stock. If the
 * product has options, the amounts are the lowest ones.
 */
export const presellTerms = ({ goods_info, price_range, presell_stock }: Presell, hasOptions: boolean) => {
  if (hasOptions) return { paid: price_range?.min_price, counted: price_range?.min_price_deduct, stock: presell_stock }
  const terms: Partial<PresellTerms> = goods_info && isOfProduct(goods_info) ? goods_info : {}
  return { paid: terms.front_money, counted: terms.front_money_deduct, stock: terms.presell_stock }
}

/**
 * The price of a product in its activity: in a pre-sale what is paid first, in a group on levels the lowest price.
 * Undefined if it is in no activity.
 */
export const salePrice = (activities: Activities = {}, hasOptions: boolean): Money | undefined => {
  const name = getActivityName(activities)
  if (!name) return undefined
  const { presell } = activities
  if (name === 'presell') return presell ? presellTerms(presell, hasOptions).paid : undefined
  return activityPrice(activities[name], hasOptions || (name === 'groups' && hasLevels(activities)))
}

/** How many pieces this member may still buy in the activity. */
export const activityLeft = ({ rules, buy_count }: Pick<ActivityRecord, 'rules' | 'buy_count'>) => {
  const { limit_type = '0', limit_num } = rules ?? {}
  return String(limit_type) === '0' ? Infinity : Number(limit_num) - Number(buy_count ?? 0)
}
