import { expect, it, vi } from 'vitest'
import type { Code } from '@/api/records/common'
import type { AwardActivityDetail, AwardActivityItem } from '@/api/records/performanceAward'
import { handlerData, standingIn } from './awards'

vi.mock('@/store/instance', () => ({ store: { state: { setting: { systemSetting: { balance_text: '钱包' } } } } }))

const detail: AwardActivityDetail = {
  thumb: '',
  content: '',
  status: 1,
  start_time: '10-01',
  end_time: '10-31',
  stop_time: '10-15',
  level_type: 0,
  commission_level: [{ name: '一星' }, { name: '二星' }],
  condition: ['child_count_1', 'order_money_1'],
  award_stage: [
    {
      condition: { order_money_1: '100', child_count_1: 3 },
      award: {
        select: ['custom', 'coupon', 'redpack', 'balance', 'credit', 'upgrade'],
        credit: 5,
        balance: '8',
        redpack: { money: '5' },
        coupon_info: [{ content: '满9减1' }, { content: '8折' }],
        custom: '行李箱',
      },
    },
  ],
  record: { finish_stage: '1', send_award_status: '0', order_money_1: '99.50', child_count_1: '3' },
}

it('lists the awards and conditions of a stage in a fixed order', () => {
  const [{ awards, conditions }] = handlerData(detail).stages
  expect(awards.map(({ text, data }) => text + data)).toEqual([
    '积分5',
    '钱包￥8.00',
    '红包￥5.00',
    '满9减1优惠券',
    '8折优惠券',
    '自动升级至下一个分销商等级',
    '行李箱',
  ])
  expect(conditions.map(({ text, status }) => [text, status])).toEqual([
    ['一级分销订单总额达到', false],
    ['一级下线人数达到', true],
  ])
})

it('shows the period and the levels, and announces an award that is still to be sent', () => {
  const facts = (changes: Partial<AwardActivityDetail>) =>
    handlerData({ ...detail, ...changes }).informationList.map(({ content }) => content)
  expect(facts({})).toEqual(['10-01 ~ 10-31', '全部'])
  expect(facts({ status: '-2', level_type: '1' })).toEqual(['10-01 ~ 10-15', '一星；二星'])

  const awaits = (record: AwardActivityDetail['record']) => handlerData({ ...detail, record }).isAwaitingAward
  expect([
    awaits(detail.record),
    awaits({ finish_stage: 1, send_award_status: '1' }),
    awaits({ finish_stage: 0, send_award_status: '0' }),
    awaits(undefined),
  ]).toEqual([true, false, false, false])
})

const item = (
  status: Code,
  finish_stage: Code,
  send_award_status: AwardActivityItem['send_award_status'],
): AwardActivityItem => ({
  id: 1,
  title: '',
  thumb: '',
  status,
  finish_stage,
  send_award_status,
})

it.each([
  [item('0', '0', '-1'), false, undefined],
  [item('1', '0', '0'), false, '即将达成'],
  [item('1', '2', '0'), false, '您已达成2阶奖励'],
  [item('1', '0', '1'), true, '未达成'],
  [item('1', '1', '0'), true, '待发放'],
  [item('1', '1', '1'), true, '已发放'],
  [item('1', '1', '-1'), true, '已失效'],
])('shows the progress in %o, over: %s', (activity, isOver, text) => {
  expect(standingIn(activity, isOver)?.text).toBe(text)
})
