import type { GroupsRebateRecord } from '@/api/records/activity'
import type { Id } from '@/api/records/common'
import type { TeamReply } from '@/api/records/team'
import { freeOrderWords } from '@/mall'
import type { TextPart } from '@/mall/promotion'
import { isOn } from '@/util/isOn'

/** One step on the way to the reward of a group purchase. */
export interface RewardStep {
  /** Name of the app's picture. */
  picture: string
  title: TextPart[]
  note?: TextPart[]
}

type RebateRules = Partial<GroupsRebateRecord['rules']>

const rewardOf = (rules: RebateRules, goodsId: Id): TextPart[] => {
  const balance = rules.rebate_balance?.[goodsId]
  const share = isOn(balance?.type) ? `${balance?.value}%` : `￥${balance?.value ?? 0}`
  const money = rules.rebate_red_package?.money
  const rewards: Partial<Record<string, TextPart[]>> = {
    1: [{ figure: '优惠券奖励' }],
    2: [{ figure: share }, '余额奖励'],
    3: [{ figure: String(rules.rebate_credit?.[goodsId] ?? 0) }, '积分奖励'],
    // Only the product's page gets the amount in the red packet from the mall.
    4: money ? [{ figure: `￥${money}` }, '红包奖励'] : [],
  }
  return rewards[rules.rebate_type ?? ''] ?? []
}

/** Some members of the team get the product, the others their money back and a reward. */
export const rebateSteps = (rules: RebateRules, goodsId: Id): RewardStep[] => {
  const size = Number(rules.success_num) || 0
  const winners = Number(rules.rand_num) || 0
  const isShare = rules.rebate_type === '2' && isOn(rules.rebate_balance?.[goodsId]?.type)
  return [
    { picture: 'activity/groups_rebate/icon1.png', title: ['参与拼团'], note: [{ figure: String(size) }, '人成团'] },
    {
      picture: 'activity/groups_rebate/icon2.png',
      title: ['成团', { figure: String(winners) }, '人发货'],
      note: [{ figure: `${size - winners}人` }, '未中退款'],
    },
    {
      picture: 'activity/groups_rebate/icon3.png',
      title: [isShare ? '未中发放支付' : '未中发放'],
      note: rewardOf(rules, goodsId),
    },
  ]
}

/** The members of the team get their money back. */
export const freeOrderSteps = ({ success_num, max_free_value }: TeamReply['team_detail']): RewardStep[] => {
  const { miandan } = freeOrderWords()
  return [
    {
      picture: 'activity/groups_fission/icon1.png',
      title: ['参与拼团'],
      note: [{ figure: String(success_num || 0) }, `人${miandan}`],
    },
    { picture: 'activity/groups_fission/icon2.png', title: ['订单完成'] },
    {
      picture: 'activity/groups_fission/icon3.png',
      title: [`最高${miandan}`],
      note: [{ figure: `￥ ${max_free_value || 0}` }],
    },
  ]
}
