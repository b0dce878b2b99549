import type {
  GroupsRebateRecord,
  GroupsRecord,
  ListedActivities,
  PresellRecord,
  SeckillRecord,
} from '@/api/records/activity'
import type { GoodsOption } from '@/api/records/goods'
import { written } from '../clock'
import type { Activity } from '../seed/activities'
import type { Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { money } from '../vary'
import { isOpen } from './teams'

/** The status of a sale: 0 announced, 1 running, -1 over. */
export const statusOf = ({ start_time, end_time }: Activity) => {
  const now = written(new Date())
  return now < start_time ? 0 : now < end_time ? 1 : -1
}

/** The sale of an open team. It counts for members who join, even after the sale itself has ended. */
const saleOfTeam = ({ activities, teams }: State, goodsId: number, teamId?: string) => {
  const team = teams.find(({ id, goods_id }) => String(id) === teamId && goods_id === goodsId)
  const sale = team && isOpen(team) && activities.find(({ id }) => id === team.activity_id)
  return sale ? { ...sale, end_time: team.end_time } : undefined
}

/**
 * The sale of a product: the one that runs, or else the one that is announced. For a member who joins a team, the sale
 * of that team.
 */
export const activityOf = (state: State, { id }: Pick<Goods, 'id'>, teamId?: string) => {
  const joined = saleOfTeam(state, id, teamId)
  if (joined) return joined
  const taking = state.activities.filter((activity) => activity.goods.includes(id) && statusOf(activity) >= 0)
  return taking.find((activity) => statusOf(activity) === 1) ?? taking[0]
}

/** The sale if it runs now, else undefined. */
export const ifRunning = (activity: Activity | undefined) =>
  activity && statusOf(activity) === 1 ? activity : undefined

/** How many pieces of each product a sale has. */
const piecesForSale = 60

/** How many pieces a sale has left. Pieces of closed and refunded orders are sold again. */
export const leftInSale = ({ orders }: State, { id }: Pick<Activity, 'id'>, goodsId: number) => {
  const sold = orders
    .flatMap(({ taken = [] }) => taken.filter(({ sale_id, goods_id }) => sale_id === id && goods_id === goodsId))
    .reduce((sum, { total }) => sum + total, 0)
  return Math.max(0, piecesForSale - sold)
}

/**
 * Whether a product can only be bought in a team while its sale runs. That holds for rebates and free orders, and for
 * some of the other team sales.
 */
export const sellsToTeamsOnly = (state: State, goods: Goods) => {
  const sale = ifRunning(activityOf(state, goods))
  return Boolean(sale?.teamSize && (sale.teamsOnly || sale.name !== 'groups'))
}

export const priceIn = ({ share }: { share: number }, price: string) => money(Number(price) * share)

/** How many pieces of a product the member has ordered, without closed orders. */
export const boughtBy = ({ orders }: State, goods: Goods, member?: Member) =>
  orders
    // In orders of the points mall, `goods_id` is the id of an item there.
    .filter(
      ({ member_id, status, activity_type }) => member_id === member?.id && status !== '-1' && activity_type !== '5',
    )
    .flatMap(({ orderGoods }) => orderGoods)
    .reduce((sum, { goods_id, total }) => (goods_id === goods.id ? sum + Number(total) : sum), 0)

/** How many pieces the member has bought, and how many the sale has left. */
interface Counts {
  bought: number
  left: number
}

const baseOf = (activity: Activity, goods: Goods, { bought, left }: Counts) => ({
  buy_count: bought,
  id: activity.id,
  status: statusOf(activity),
  start_time: activity.start_time,
  end_time: activity.end_time,
  is_preheat: '1' as const,
  activity_price: priceIn(activity, goods.price),
  price_range: { min_price: priceIn(activity, goods.min_price), max_price: priceIn(activity, goods.max_price) },
  activity_stock: left,
  rules: { limit_type: activity.limit === 0 ? '0' : '1', limit_num: activity.limit ?? 5, use_coupon: '1' as const },
})

/** The options that take part, by their ids. The option picker offers no others. */
const takingOptions = (activity: Activity, goods: Goods, { left }: Counts): object => {
  const options = Object.values(goods.options)
  if (!options.length) return {}
  return {
    goods_info: Object.fromEntries(
      options.map(({ id, price }) => [id, { activity_price: priceIn(activity, price), activity_stock: left }]),
    ),
  }
}

const seckill = (activity: Activity, goods: Goods, counts: Counts): SeckillRecord => ({
  ...baseOf(activity, goods, counts),
  goods_info: [{ activity_price: priceIn(activity, goods.price) }],
  ...takingOptions(activity, goods, counts),
})

const groups = (activity: Activity, goods: Goods, counts: Counts): GroupsRecord => {
  const base = baseOf(activity, goods, counts)
  const { ladder, teamSize = 2 } = activity
  return {
    ...base,
    ...takingOptions(activity, goods, counts),
    inner_type: ladder ? '1' : '0',
    every_ladder_min_price:
      ladder &&
      Object.fromEntries(ladder.map(({ share }, level) => [level + 1, money(Number(goods.min_price) * share)])),
    has_open: 0,
    team: [],
    rules: {
      ...base.rules,
      success_num: ladder ? Object.fromEntries(ladder.map(({ size }, level) => [level + 1, size])) : teamSize,
      single_buy: activity.teamsOnly ? '0' : '1',
    },
  }
}

const groupsRebate = (activity: Activity, goods: Goods, counts: Counts): GroupsRebateRecord => {
  const record = groups(activity, goods, counts)
  return {
    ...record,
    step: 1,
    rules: {
      ...record.rules,
      rand_num: (activity.teamSize ?? 2) - 1,
      rebate_type: '2',
      rebate_balance: { [goods.id]: { value: 5, type: '1' } },
    },
  }
}

const groupsFission = (activity: Activity, goods: Goods, counts: Counts): GroupsRecord => {
  const record = groups(activity, goods, counts)
  return {
    ...record,
    inner_type: '1',
    free_number_count: 5,
    rules: { ...record.rules, rules_description_status: 1, more_goods: 1 },
  }
}

/** The rules of a team sale with a rebate. */
export const rebateRules = (activity: Activity, goods: Goods) =>
  groupsRebate(activity, goods, { bought: 0, left: 0 }).rules

const frontMoney = ({ share, deposit }: Activity, price: string) => Number(price) * share * (deposit ?? 1)

/** What a deposit counts for. A pre-sale without a deposit is paid in full, at face value. */
const deducted = ({ deposit, depositWorth = 1.2 }: Activity, paid: number) => (deposit ? paid * depositWorth : paid)

/** The full price of a piece in a sale; in a pre-sale, the deposit and the rest. */
export const fullPriceIn = (activity: Activity, price: string) => {
  if (!activity.deposit) return Number(priceIn(activity, price))
  const front = frontMoney(activity, price)
  return Number(price) - deducted(activity, front) + front
}

/** A pre-sale. Its prices are what has to be paid first: the deposit, or the full price. */
const presell = (activity: Activity, goods: Goods, counts: Counts): PresellRecord => {
  const { deposit, start_time, end_time, deposit_end_time = end_time } = activity
  const [front, lowest, highest] = [goods.price, goods.min_price, goods.max_price].map((price) =>
    frontMoney(activity, price),
  )
  return {
    ...baseOf(activity, goods, counts),
    presell_type: deposit ? 0 : 1,
    price_range: {
      min_price: money(lowest),
      max_price: money(highest),
      min_price_deduct: money(deducted(activity, lowest)),
    },
    goods_info: {
      front_money: money(front),
      front_money_deduct: money(deducted(activity, front)),
      presell_stock: counts.left,
    },
    ...takingOptions(activity, goods, counts),
    pay_front_start_time: start_time,
    pay_front_end_time: deposit_end_time,
    pay_final_start_time: deposit_end_time,
    send_type: 1,
    send_day: 3,
    limit_num: activity.limit ?? 2,
    member_goods_count: counts.bought,
    presell_stock: counts.left,
  }
}

const records = { seckill, groups, groupsRebate, groupsFission, presell }

/** The sales of a product by name, as lists and the product's page show them. */
export const salesOf = (
  state: State,
  goods: Goods,
  member?: Member,
  activity = activityOf(state, goods),
): Omit<ListedActivities, 'member_price' | 'commission'> => {
  if (!activity) return {}
  const { name } = activity
  const counts = { bought: boughtBy(state, goods, member), left: leftInSale(state, activity, goods.id) }
  if (statusOf(activity) === 1) return { [name]: records[name](activity, goods, counts) }
  // Pre-sales are not announced.
  return name === 'presell'
    ? {}
    : { preheat_activity: { ...records[name](activity, goods, counts), activity_type: name } }
}

/** The price of an option in a sale that has `left` pieces. */
export const optionPrice = (
  activity: Activity,
  { price }: Pick<GoodsOption, 'price'>,
  left = piecesForSale,
): GoodsOption['activity'] => {
  const { name, ladder } = activity
  if (name === 'seckill') return { seckill: { activity_price: priceIn(activity, price), activity_stock: left } }
  if (name === 'presell') {
    const front = frontMoney(activity, price)
    const front_money_deduct = money(deducted(activity, front))
    return { presell: { front_money: money(front), front_money_deduct, presell_stock: left } }
  }
  return {
    [name]: {
      price: priceIn(activity, price),
      ladder_price: Object.fromEntries(
        (ladder ?? []).map(({ share }, level) => [level + 1, money(Number(price) * share)]),
      ),
      activity_stock: left,
    },
  }
}
