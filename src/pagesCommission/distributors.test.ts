import { describe, expect, it } from 'vitest'
import type { CommissionApplication, CommissionCentre, CommissionLevelDetail } from '@/api/records/commission'
import { store } from '@/store'
import { resultOf } from './apply/applyResults'
import { conditionRows } from './components/levelConditions'
import { centreBlocks } from './index/centreBlocks'

const labels = store.getters['commissionSet/labels']

it('uses the default of a label that the operator left out', () => {
  store.commit('commissionSet/setCommissionSetting', { agent_name: '合伙人', commission: undefined, withdraw: '' })
  expect(store.getters['commissionSet/labels']).toMatchObject({
    agent_name: '合伙人',
    commission: '佣金',
    withdraw: '',
    my_down_line: '我的下线',
  })
})

describe('an application', () => {
  const none: CommissionApplication = {
    status: '',
    become_condition: 4,
    is_audit: 1,
    show_reject: 0,
    show_agreement: 1,
    inviter_name: '',
    banner: '',
  }

  it.each<[string, Partial<CommissionApplication>, string | undefined]>([
    ['has no result before it is sent', {}, undefined],
    ['waits for the audit', { status: '0' }, '请耐心等待审核'],
    ['has no result if the status is a number', { status: 0 }, undefined],
    ['was refused', { status: '-1', show_reject: 1 }, '抱歉，审核未通过'],
    ['can be sent again if the shop hides refusals', { status: '-1' }, undefined],
    ['waits for the audit if there is no condition to meet', { become_condition: 0 }, '请耐心等待审核'],
    ['waits for the audit if the mall leaves out that there is no condition', { become_condition: undefined }, '请耐心等待审核'],
    ['has no result if there is neither a condition nor an audit', { become_condition: 0, is_audit: 0 }, undefined],
  ])('%s', (_what, application, title) => {
    expect(resultOf({ ...none, ...application })?.title).toBe(title)
  })
})

describe('the conditions of a level', () => {
  const detail = (condition: CommissionLevelDetail['condition'], bought: number[] = []): CommissionLevelDetail => ({
    detail: { commission_1: 10, commission_2: 3, commission_3: 0, upgrade_type: 1 },
    commission_level: 2,
    condition,
    goods_info: { goods_ids: [1, 2], member_goods_ids: bought },
  })

  it('are listed in a fixed order, with their state', () => {
    const condition = {
      child_count: '20',
      order_money: '0.00',
      order_money_finish: 1,
      order_count: 0,
      goods_ids: [1, 2],
    }
    expect(conditionRows(detail(condition, [2]), labels)).toEqual([
      { text: '分销订单总额达到', value: '0.00元', isDone: true },
      { text: '下线总人数达到', value: '20人', isDone: false },
      { text: '购买以下商品', isDone: true },
    ])
  })

  it('are undefined for a level without any', () => expect(conditionRows(detail(undefined), labels)).toBeUndefined())
})

describe('the menu of the centre', () => {
  const centre = {
    agent_info: {},
    commission_price: {},
    total: { commission_total: '12.30', commission_order: 4 },
    wait_performance_award: '',
  } as CommissionCentre
  const menu = (show_commission_level: '0' | '1', pluginsPerms = {}) =>
    centreBlocks({ centre, labels, setting: { show_commission_level }, pluginsPerms }).blockgroup?.data?.map(
      ({ text, tipnum, tiptext }) => `${text} ${tipnum}${tiptext}`.trim(),
    )

  it('has entries for levels, awards and assessment only if the shop uses them', () => {
    const usual = ['分销佣金 12.30元', '分销订单 4笔', '提现明细 0笔', '我的下线 0人']
    expect(menu('0')).toEqual([...usual, '佣金排名'])
    expect(menu('1', { performanceAward: '1', commissionAssessment: '1' })).toEqual([
      ...usual,
      '等级说明',
      '佣金排名',
      '达标奖励 0待发',
      '业绩考核',
    ])
  })
})
