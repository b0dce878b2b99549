import type { ActivityName } from '@/api/records/activity'
import { fromNow } from '../clock'
import type { Goods } from './goods'

/** A sale: when it runs, what it costs, and which products take part. */
export interface Activity {
  id: number
  name: ActivityName
  title: string
  start_time: string
  end_time: string
  goods: number[]
  /** The sale's price, as a part of the full price. */
  share: number
  /** How many members a team needs. */
  teamSize?: number
  /** Prices that fall with the size of the team, smallest team first. */
  ladder?: { size: number; share: number }[]
  /** Whether the products can't be bought alone while the sale runs. */
  teamsOnly?: true
  /** The deposit of a pre-sale, as a part of the price. */
  deposit?: number
  /** What a deposit counts for, as a multiple of what was paid; 1.2 if missing. */
  depositWorth?: number
  /** When the time for deposits ends, and that for the rest begins. Missing if everything is paid at once. */
  deposit_end_time?: string
  /** How many pieces a member may buy: 0 for no limit, 5 if missing. */
  limit?: number
}

type Plan = Pick<Activity, 'name' | 'title' | 'share' | 'teamSize' | 'deposit'>

const plans: Plan[] = [
  { name: 'seckill', title: '限时秒杀', share: 0.6 },
  { name: 'groups', title: '多人拼团', share: 0.75, teamSize: 3 },
  { name: 'groupsRebate', title: '拼团返利', share: 0.85, teamSize: 3 },
  { name: 'groupsFission', title: '拼团免单', share: 0.9, teamSize: 5 },
  { name: 'presell', title: '新品预售', share: 0.8, deposit: 0.2 },
]

const periods = [
  { start: { days: -1 }, end: { days: 2, hours: 5 } },
  { start: { days: 1 }, end: { days: 4 } },
  { start: { days: -9 }, end: { days: -2 } },
]

/**
 * The products of a sale: every twentieth of the catalogue from `place` on, so that no product is in two sales at once.
 */
const taking = (goods: Goods[], place: number) => goods.filter((_, index) => index % 20 === place).map(({ id }) => id)

/**
 * For each kind of sale one that runs, one that is announced and one that is over; two kinds also have a second form.
 */
export const activities = (goods: Goods[]): Activity[] => [
  ...periods.flatMap(({ start, end }, period) =>
    plans.map((plan, kind) => ({
      ...plan,
      id: (kind + 1) * 10 + period + 1,
      start_time: fromNow(start),
      end_time: fromNow(end),
      deposit_end_time: plan.deposit ? fromNow({ ...end, days: end.days - 1 }) : undefined,
      goods: taking(goods, period * 5 + kind),
    })),
  ),
  {
    name: 'groups',
    id: 24,
    title: '人多更优惠',
    share: 0.85,
    teamSize: 2,
    ladder: [
      { size: 2, share: 0.85 },
      { size: 5, share: 0.75 },
      { size: 10, share: 0.65 },
    ],
    start_time: fromNow({ days: -1 }),
    end_time: fromNow({ days: 6 }),
    goods: taking(goods, 15),
  },
  {
    name: 'presell',
    id: 54,
    title: '全款预售',
    share: 0.7,
    start_time: fromNow({ days: -1 }),
    end_time: fromNow({ days: 6 }),
    goods: taking(goods, 16),
  },
]
