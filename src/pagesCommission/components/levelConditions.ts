import type { CommissionLabel, CommissionLevelDetail, LevelCondition } from '@/api/records/commission'
import { isOn } from '@/util/isOn'

type Labels = Record<CommissionLabel, string>

/** The text and unit of each condition, in the order in which the page lists them. */
const conditions: Record<LevelCondition, (labels: Labels) => [text: string, unit: string]> = {
  order_money: ({ commission_order }) => [`${commission_order}总额达到`, '元'],
  order_money_1: ({ level_name_1, commission_order }) => [`${level_name_1}${commission_order}总额达到`, '元'],
  order_count: ({ commission_order }) => [`${commission_order}总数达到`, '单'],
  order_count_1: ({ level_name_1, commission_order }) => [`${level_name_1}${commission_order}总数达到`, '单'],
  self_order_money: () => ['自购订单总额达到', '元'],
  self_order_count: () => ['自购订单数达到', '单'],
  child_count: () => ['下线总人数达到', '人'],
  child_count_1: ({ level_name_1 }) => [`${level_name_1}下线总人数达到`, '人'],
  child_agent_count: ({ agent_name }) => [`下线${agent_name}人数达到`, '人'],
  child_agent_count_1: ({ level_name_1, agent_name }) => [`${level_name_1}下线${agent_name}达到`, '人'],
  withdraw_money: ({ commission }) => [`已提现${commission}金额达到`, '元'],
}

export interface ConditionRow {
  text: string
  value?: string
  isDone: boolean
}

/** The conditions of a level, and which of them are met. Returns undefined for a level without conditions. */
export const conditionRows = (
  { condition, goods_info }: CommissionLevelDetail,
  labels: Labels,
): ConditionRow[] | undefined => {
  if (!condition) return undefined
  const rows = (Object.keys(conditions) as LevelCondition[]).flatMap((name): ConditionRow[] => {
    const value = condition[name]
    if (!value || value === '0') return []
    const [text, unit] = conditions[name](labels)
    return [{ text, value: `${value}${unit}`, isDone: isOn(condition[`${name}_finish`]) }]
  })
  if (condition.goods_ids) rows.push({ text: '购买以下商品', isDone: goods_info.member_goods_ids.length > 0 })
  return rows
}
