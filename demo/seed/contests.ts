import type { AwardActivityDetail, AwardStage } from '@/api/records/performanceAward'
import { fromNow } from '../clock'

/** A contest among distributors. Whoever reaches a stage gets its award once the shop sends it. */
export interface Contest extends Pick<AwardActivityDetail, 'thumb' | 'content' | 'start_time' | 'end_time'> {
  id: number
  title: string
  stages: AwardStage[]
  /** When the shop ended the contest early. Awards that it hadn't sent by then have lapsed. */
  stop_time?: string
  /** The levels that take part; all if missing. */
  levels?: string[]
}

const month = 31

const orders = (order_count_1: number, order_money_1: number) => ({ order_count_1, order_money_1 })

const monthlyStages: AwardStage[] = [
  { condition: orders(1, 500), award: { select: ['credit', 'balance'], credit: 100, balance: '20.00' } },
  { condition: orders(6, 8000), award: { select: ['credit', 'balance'], credit: 300, balance: '150.00' } },
]

/** Together they show all kinds of awards, one to three stages, and all statuses that the first member can have. */
export const contests = (): Contest[] => [
  {
    id: 1,
    title: '金牌推荐官 三阶挑战',
    thumb: 'cubes/best-sellers.jpg',
    content: '活动期间，一级下线的订单付款后计入业绩，退款的订单不计。\n奖励由商家在达标后三个工作日内发放。',
    start_time: fromNow({ days: -month }),
    end_time: fromNow({ days: 20 }),
    stages: [
      {
        condition: { ...orders(2, 1000), child_agent_count_1: 1, child_count_1: 5 },
        award: {
          select: ['credit', 'coupon'],
          credit: 100,
          coupon_info: [{ content: '满199减30' }, { content: '全场8.8折' }],
        },
      },
      {
        condition: { ...orders(5, 3000), child_agent_count_1: 2, child_count_1: 10 },
        award: { select: ['balance', 'redpack'], balance: '88.00', redpack: { money: '18.80' } },
      },
      {
        condition: { ...orders(60, 50_000), child_agent_count_1: 5, child_count_1: 20 },
        award: { select: ['credit', 'upgrade', 'custom'], credit: 2000, custom: '品牌行李箱一只' },
      },
    ],
  },
  {
    id: 2,
    title: '会员日加码',
    thumb: 'banners/member-day.jpg',
    content: '',
    start_time: fromNow({ days: 5 }),
    end_time: fromNow({ days: 20 }),
    stages: [{ condition: orders(3, 600), award: { select: ['redpack'], redpack: { money: '6.60' } } }],
  },
  {
    id: 3,
    title: '伙伴招募季',
    thumb: 'cubes/together.jpg',
    content: '邀请好友成为分销商，一起分享好物。',
    start_time: fromNow({ days: -10 }),
    end_time: fromNow({ days: 10 }),
    levels: ['中级分销商', '高级分销商'],
    stages: [
      { condition: { child_agent_count_1: 3 }, award: { select: ['upgrade'] } },
      { condition: { child_agent_count_1: 10 }, award: { select: ['custom'], custom: '年度大会门票一张' } },
    ],
  },
  {
    id: 4,
    title: '首单有礼',
    thumb: 'articles/01.jpg',
    content: '',
    start_time: fromNow({ days: -20 }),
    end_time: fromNow({ days: 40 }),
    stages: [{ condition: { order_count_1: 1 }, award: { select: ['credit'], credit: 50 } }],
  },
  ...Array.from({ length: 24 }, (_, index) => {
    const end_time = fromNow({ days: -month * (index + 1) })
    const start_time = fromNow({ days: -month * (index + 2) })
    return {
      id: 5 + index,
      title: `${start_time.slice(0, 7)} 冲刺赛`,
      thumb: index % 2 ? 'banners/flash-sale.jpg' : 'banners/electronics-night.jpg',
      content: '',
      start_time,
      end_time,
      stop_time: index === 1 ? fromNow({ days: -month * 2 - 4 }) : undefined,
      stages: monthlyStages,
    }
  }),
]

/** The awards that a distributor has received: those of all stages up to this one. */
interface SentAward {
  member_id: number
  contest_id: number
  stage: number
}

/** The awards of the latest contest still have to be sent, and those of the one before have lapsed. */
export const sentAwards = (): SentAward[] =>
  [4, ...Array.from({ length: 22 }, (_, index) => 7 + index)].map((contest_id) => ({
    member_id: 1,
    contest_id,
    stage: 2,
  }))
