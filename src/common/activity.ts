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

/** The kinds of activity. Goods in several are shown and sold under the first. */
export const GOODS_ACTIVIYIES: readonly ActivityName[] = [
  'presell',
  'seckill',
  'groups',
  'groupsRebate',
  'groupsFission',
]

/** Under these a goods can also be bought alone, at its normal price. */
export const SINGLE_BUY_ACTIVE: readonly ActivityName[] = ['groups', 'seckill', 'groupsRebate', 'groupsFission']

/** Whether the goods can be had outside a team too: some groups leave it open, rebates and free orders never do. */
export const isSoldAlone = ({ groups, groupsRebate, groupsFission }: GoodsActivityMap = {}) =>
  !groupsRebate && !groupsFission && String(groups?.rules?.single_buy) !== '0'

/** The activity of a goods, from its activities by name; empty without one. */
export const getActivityName = (activities: Partial<Record<ActivityName, unknown>> = {}): ActivityName | '' =>
  GOODS_ACTIVIYIES.find((name) => activities[name]) ?? ''

/** What the back end answers for an activity without goods, and for one that is no more. */
const noGoods = [200705, 200814]

export const hasNoGoods = (error: Numeric | undefined) => noGoods.includes(Number(error))

export const isOver = (activity: { status?: Numeric } | undefined) => Number(activity?.status) < 0

/** Goods without options have one entry, others one by option. */
type Priced = Pick<ActivityRecord, 'activity_price'> & {
  price_range?: Partial<ActivityRecord['price_range']>
  goods_info?: object | { activity_price?: Money; price?: Money }[]
}

/** The price in the activity; of goods with options the lowest. Some replies tell only one of the two. */
export const activityPrice = (activity: Priced | undefined, hasOptions = false): Money | undefined => {
  const { activity_price, goods_info, price_range } = activity ?? {}
  const entry = goods_info && '0' in goods_info ? goods_info[0] : undefined
  const single = activity_price ?? entry?.activity_price ?? entry?.price
  const lowest = price_range?.min_price
  return hasOptions ? (lowest ?? single) : (single ?? lowest)
}

/** Else they are told by option. */
const areOfGoods = (terms: NonNullable<PresellRecord['goods_info']>): terms is PresellTerms =>
  typeof terms.front_money !== 'object'

type Presell = Partial<Pick<PresellRecord, 'goods_info' | 'price_range' | 'presell_stock'>>

/** Whether a pre-sale takes a deposit first, and the rest later. */
export const takesDeposit = (presell?: { presell_type?: Numeric }) =>
  Number(presell?.presell_type) === presellType.deposit

/** Whether the price of the product's groups falls with their size. */
export const hasLevels = ({ groups }: Pick<GoodsActivityMap, 'groups'> = {}) => isOn(groups?.inner_type)

/** What a pre-sale takes first, what that counts for, and how many pieces it has; of goods with options the lowest. */
export const presellTerms = ({ goods_info, price_range, presell_stock }: Presell, hasOptions: boolean) => {
  if (hasOptions) return { paid: price_range?.min_price, counted: price_range?.min_price_deduct, stock: presell_stock }
  const terms: Partial<PresellTerms> = goods_info && areOfGoods(goods_info) ? goods_info : {}
  return { paid: terms.front_money, counted: terms.front_money_deduct, stock: terms.presell_stock }
}

/**
 * What the goods cost in the sale that they are in, wherever that is told; of a pre-sale what it takes first, of a team
 * whose price falls with its size the lowest. Nothing outside a sale.
 */
export const salePrice = (activities: Activities = {}, hasOptions: boolean): Money | undefined => {
  const name = getActivityName(activities)
  if (!name) return undefined
  const { presell } = activities
  if (name === 'presell') return presell ? presellTerms(presell, hasOptions).paid : undefined
  return activityPrice(activities[name], hasOptions || (name === 'groups' && hasLevels(activities)))
}

/** How many pieces the activity still lets this member buy. */
export const activityLeft = ({ rules, buy_count }: Pick<ActivityRecord, 'rules' | 'buy_count'>) => {
  const { limit_type = '0', limit_num } = rules ?? {}
  return String(limit_type) === '0' ? Infinity : Number(limit_num) - Number(buy_count ?? 0)
}
