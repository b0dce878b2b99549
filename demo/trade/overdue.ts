import { fromNow } from '../clock'
import type { State } from '../state'
import { hasFailed } from '../views/teams'
import { close } from './cancellation'
import { takeBack } from './refund'

/** What time alone brings about, whether or not somebody looks: unpaid orders close, and failed teams get their money back. */
export const settleOverdue = (state: State) => {
  const now = fromNow()
  for (const order of state.orders) {
    if (order.status === '0' && order.auto_close_time < now) close(state, order, '超时未支付，系统自动关闭')
    if (order.status !== '10' || !order.team_id) continue
    const team = state.teams.find(({ id }) => id === order.team_id)
    if (team && hasFailed(team)) takeBack(state, order, '拼团失败，款项已退回')
  }
}
