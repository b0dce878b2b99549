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

/** 0 to come, 1 running, -1 over. */
export const statusOf = ({ start_time, end_time }: Activity) => {
  const now = written(new Date())
  return now < start_time ? 0 : now < end_time ? 1 : -1
}

/** A team takes members on the terms of its sale as long as it is open, though the sale be over. */
const saleOfTeam = ({ activities, teams }: State, goodsId: number, teamId?: string) => {
  const team = teams.find(({ id, goods_id }) => String(id) === teamId && goods_id === goodsId)
  const sale = team && isOpen(team) && activities.find(({ id }) => id === team.activity_id)
  return sale ? { ...sale, end_time: team.end_time } : undefined
}

/** The activity of the goods that runs or, if none does, the one that is announced; for who joins a team, that of the team. */
export const activityOf = (state: State, { id }: Pick<Goods, 'id'>, teamId?: string) => {
  const joined = saleOfTeam(state, id, teamId)
  if (joined) return joined
  const taking = state.activities.filter((activity) => activity.goods.includes(id) && statusOf(activity) >= 0)
  return taking.find((activity) => statusOf(activity) === 1) ?? taking[0]
}

/** The same, if it runs now. */
export const running = (activity: Activity | undefined) => (activity && statusOf(activity) === 1 ? activity : undefined)

/** How many pieces of each goods a sale has. */
const piecesForSale = 60

/** How many of them are left. What was closed or given back can be sold again. */
export const leftInSale = ({ orders }: State, { id }: Pick<Activity, 'id'>, goodsId: number) => {
  const sold = orders
    .flatMap(({ taken = [] }) => taken.filter(({ sale_id, goods_id }) => sale_id === id && goods_id === goodsId))
    .reduce((sum, { total }) => sum + total, 0)
  return Math.max(0, piecesForSale - sold)
}

/** Whether nobody buys the goods alone while its sale runs: some groups leave it open, rebates and free orders never do. */
export const sellsToTeamsOnly = (state: State, goods: Goods) => {
  const sale = running(activityOf(state, goods))
  return Boolean(sale?.teamSize && (sale.teamsOnly || sale.name !== 'groups'))
}

export const priceIn = ({ share }: { share: number }, price: string) => money(Number(price) * share)

/** How many pieces of a goods the member has ordered; a closed order doesn't count. */
export const boughtBy = ({ orders }: State, goods: Goods, member?: Member) =>
  orders
    // An order of the points mall names its own items.
    .filter(
      ({ member_id, status, activity_type }) => member_id === member?.id && status !== '-1' && activity_type !== '5',
    )
    .flatMap(({ orderGoods }) => orderGoods)
    .reduce((sum, { goods_id, total }) => (goods_id === goods.id ? sum + Number(total) : sum), 0)

/** What the member has had of the goods, and what the sale still has. */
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

/** Which options take part, by their ids; the picker sells no others. */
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

/** What a team with rewards promises. */
export const rebateRules = (activity: Activity, goods: Goods) =>
  groupsRebate(activity, goods, { bought: 0, left: 0 }).rules

const frontMoney = ({ share, deposit }: Activity, price: string) => Number(price) * share * (deposit ?? 1)

/** What the money that was paid first counts for. */
const deducted = ({ deposit, depositWorth = 1.2 }: Activity, paid: number) => (deposit ? paid * depositWorth : paid)

/** What a piece brings altogether, in a pre-sale with the rest that follows its deposit. */
export const fullPriceIn = (activity: Activity, price: string) => {
  if (!activity.deposit) return Number(priceIn(activity, price))
  const front = frontMoney(activity, price)
  return Number(price) - deducted(activity, front) + front
}

/** The prices of a pre-sale are what is paid first: the deposit, or everything. */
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

/** The sales in which a goods takes part, by name, as lists and its own page tell them. */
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
  // Nothing announces a pre-sale.
  return name === 'presell'
    ? {}
    : { preheat_activity: { ...records[name](activity, goods, counts), activity_type: name } }
}

/** What one option costs in a sale that still has so many pieces. */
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
