import type { CommissionOrder } from '@/api/records/commission'
import { orderActivity, orderStatus } from '@/api/records/order'
import { orderStates } from '@/common/orderStates'

/** The field that tells whether the order's team is complete, by `activity_type`. */
const teams: Partial<Record<string, 'groups_team_info' | 'groups_rebate_team_info'>> = {
  [orderActivity.groups]: 'groups_team_info',
  [orderActivity.groupsRebate]: 'groups_rebate_team_info',
}

export const stateOf = (order: CommissionOrder) => {
  const team = teams[String(order.activity_type)]
  const isForming = String(order.status) === orderStatus.toSend && team && String(order[team]?.success) === '0'
  return isForming ? '待成团' : orderStates[order.status]
}
