import { book } from '../accounts'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import type { Order } from '../seed/orders'
import type { Team } from '../seed/teams'
import type { State } from '../state'
import { vary } from '../vary'
import { hasFailed, isComplete } from '../views/teams'
import { closeOrder } from './cancellation'
import { buyerOf } from './means'
import { closeAndRefund, withdrawRefund } from './refund'

/** In a team with a rebate, one member gets no goods. He gets his money back, and a twentieth of it on top. */
const isLeftOut = ({ activities }: State, { id, activity_id, members }: Team, { member_id }: Order) =>
  activities.find((activity) => activity.id === activity_id)?.name === 'groupsRebate' &&
  members[vary(id, 0, members.length - 1)].member_id === member_id

const giveRebate = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  const money = yuan(Math.round(cents(order.pay_price) / 20))
  closeAndRefund(state, order, '未中奖，款项已退回')
  Object.assign(order, { groups_rebate_has_rebate: 1, rebate: { money, time: fromNow() } })
  if (buyer) book(state, buyer, 'balance', Number(money), { status: 16, status_text: '拼团返利', order_id: order.id })
}

const settleTeam = (state: State, order: Order) => {
  const team = state.teams.find(({ id }) => id === order.team_id)
  if (team && hasFailed(team)) closeAndRefund(state, order, '拼团失败，款项已退回')
  else if (team && isComplete(team) && isLeftOut(state, team, order)) giveRebate(state, order)
}

/**
 * Does what time alone brings about: unpaid orders close, teams are settled, and after-sales cases end whose goods were
 * not sent back by their deadline. Runs before each call, as the mall has no clock of its own.
 */
export const settleOverdue = (state: State) => {
  const now = fromNow()
  for (const order of state.orders) {
    if (order.status === '0' && order.auto_close_time < now) closeOrder(state, order, '超时未支付，系统自动关闭')
    if (order.status === '10' && order.team_id) settleTeam(state, order)
  }
  const unreturned = state.refunds.filter(
    ({ status, queue_id, timeout_cancel }) => status === 1 && Number(queue_id) && timeout_cancel < now,
  )
  for (const refund of unreturned) withdrawRefund(state, refund)
}
