import type { ActivityName } from '@/api/records/activity'
import { fromNow } from '../clock'
import type { Goods } from './goods'

/** A sale for a time: what it costs then, and which goods take part. */
export interface Activity {
  id: number
  name: ActivityName
  title: string
  start_time: string
  end_time: string
  goods: number[]
  /** The part of the price that is asked. */
  share: number
  /** How many buy together. */
  teamSize?: number
  /** Prices that fall with the size of the team. */
  ladder?: { size: number; share: number }[]
  /** Nobody buys alone while it runs. */
  teamsOnly?: true
  /** A pre-sale that asks for this part first. */
  deposit?: number
  /** How much more a deposit is worth than was paid; a fifth if nothing is said. */
  depositWorth?: number
  /** The rest is paid from then on; missing where all is paid at once. */
  deposit_end_time?: string
  /** How many pieces a member may buy; 0 without a limit, 5 if nothing is said. */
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

/** The place of an activity's goods in the catalogue: every twentieth, so that none is in two sales at once. */
const taking = (goods: Goods[], place: number) => goods.filter((_, index) => index % 20 === place).map(({ id }) => id)

/** Of each kind one that runs, one to come and one that is over; and two kinds in a second form. */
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
