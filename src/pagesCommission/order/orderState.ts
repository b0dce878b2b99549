import type { CommissionOrder } from '@/api/records/commission'

const states: Partial<Record<string, string>> = {
  '0': '待付款',
  '10': '待发货',
  '11': '部分发货',
  '20': '待收货',
  '30': '已完成',
  '-1': '已关闭',
}

/** Where the team stands of an order that waits for one, by the activity. */
const teams: Partial<Record<string, 'groups_team_info' | 'groups_rebate_team_info'>> = {
  '3': 'groups_team_info',
  '4': 'groups_rebate_team_info',
}

export const stateOf = (order: CommissionOrder) => {
  const status = String(order.status)
  const team = teams[String(order.activity_type)]
  return status === '10' && team && String(order[team]?.success) === '0' ? '待成团' : states[status]
}
