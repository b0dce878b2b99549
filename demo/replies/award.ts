import { fromNow } from '../clock'
import { named, pageOf } from '../lists'
import { replies } from '../reply'

const running = [
  { id: 1, title: '春季冲刺赛', thumb: '', status: '1', finish_stage: '1', send_award_status: '0' as const },
  { id: 2, title: '会员日加码', thumb: '', status: '0', finish_stage: '0', send_award_status: '0' as const },
]
/** One a month, back to the year before last. */
const over = Array.from({ length: 24 }, (_, index) => ({
  id: 3 + index,
  title: `${fromNow({ days: -31 * (index + 1) }).slice(0, 7)} 冲刺赛`,
  thumb: '',
  status: '1',
  finish_stage: '2',
  send_award_status: '1' as const,
}))

export const performanceAward = replies('performanceAwardApi', {
  getPerActList: ({ data }) => pageOf(running, data.page),
  getPerActEndList: ({ data }) => pageOf(over, data.page),
  getPerActData({ data }) {
    const { id, thumb, status } = named([...running, ...over], data.id, '活动不存在')
    const end_time = fromNow({ days: id >= 3 ? -31 * (id - 2) : 20 })
    return {
      data: {
        thumb,
        content: '<p>活动期间一级下线的订单金额达到目标，即可获得奖励。</p>',
        status: id >= 3 ? -2 : Number(status),
        start_time: fromNow({ days: id >= 3 ? -31 * (id - 1) : id === 2 ? 5 : -30 }),
        end_time,
        stop_time: end_time,
        level_type: 0,
        commission_level: [],
        condition: ['order_money_1', 'order_count_1'],
        award_stage: [1, 3].map((stage) => ({
          condition: { order_money_1: 1000 * stage, order_count_1: 10 * stage },
          award: { select: ['credit', 'balance'], credit: 100 * stage, balance: `${50 * stage}.00` },
        })),
        record: { finish_stage: 1, send_award_status: '0', order_money_1: 1860, order_count_1: 14 },
      },
    }
  },
})

const steps = [
  { min: 0, max: 2000, ladder_commission_rate: 1 },
  { min: 2000, max: 8000, ladder_commission_rate: 2 },
  { min: 8000, max: -1, ladder_commission_rate: 3 },
]

export const ladder = replies('ladderApi', {
  getLadderData: () => ({
    data: {
      ladder_commission_wait: '36.00',
      ladder_commission_can: '128.00',
      ladder_commission_count: '364.00',
      ladder_commission_withdraw: '200.00',
    },
  }),
  getLadderList: () => ({
    data: {
      member_assessment: {
        now: { step: 2, number: 3260 },
        rule: steps.map((step, index) => ({ ...step, step: index + 1 })),
        commission_level: 2,
        commission_level_name: '中级分销商',
      },
      assessment: {
        assessment_type: '1',
        is_degrade: '0',
        description: '<p>按自然月统计订单金额，达到阶梯后享对应奖励比例。</p>',
        rule: { 2: { level_name: '中级分销商', degrade_min: 0, rule: steps } },
      },
    },
  }),
})
