import { book } from '../accounts'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { refuse } from '../reply'
import { stranger } from '../seed/teams'
import type { State } from '../state'
import { buyerOf } from '../trade/means'
import { releaseTeam } from '../trade/paid'
import { closeAndRefund } from '../trade/refund'
import { hasFailed, isComplete } from '../views/teams'
import { orderPage, sendMessage, type Act } from './act'

const teamNamed = ({ teams }: State, id: string | undefined) => {
  const team = findItem(teams, id, '团不存在')
  if (isComplete(team)) throw refuse(400, `Team ${team.id} is complete`)
  if (hasFailed(team)) throw refuse(400, `Team ${team.id} has run out of time`)
  return team
}

const buyersIn = ({ orders }: State, id: number) =>
  orders.filter(({ team_id, status }) => team_id === id && status !== '-1')

const lasting = (minutes: string | undefined, otherwise: number) => {
  const length = Number(minutes ?? otherwise)
  if (!Number.isFinite(length) || length < 0) throw refuse(400, 'The minutes have to be a number')
  return fromNow({ minutes: length })
}

export const sales: Record<string, Act> = {
  'fill-team': {
    takes: 'TEAM',
    does: 'completes a team with strangers, so that its orders can be sent',
    run(state, id) {
      const team = teamNamed(state, id)
      while (!isComplete(team))
        team.members.push({ ...stranger(team.id * 5 + team.members.length), create_time: fromNow() })
      releaseTeam(state, team)
      for (const { id: order, member_id, orderGoods } of buyersIn(state, team.id))
        sendMessage(state, member_id, 0, '拼团成功', `${orderGoods[0].title}已成团，商家将尽快发货`, orderPage(order))
      return `Team ${id} is complete with ${team.size} members`
    },
  },
  'fail-team': {
    takes: 'TEAM',
    does: 'lets an incomplete team run out of time, and refunds its orders',
    run(state, id) {
      const team = teamNamed(state, id)
      team.end_time = fromNow()
      const orders = buyersIn(state, team.id)
      for (const order of orders) closeAndRefund(state, order, '拼团失败，款项已退回')
      return `Team ${id} has failed; ${orders.length} orders were paid back`
    },
  },
  'free-team': {
    takes: 'TEAM',
    does: 'refunds the orders of a complete team that has won free orders',
    run(state, id) {
      const team = findItem(state.teams, id, '团不存在')
      if (
        findItem(state.activities, team.activity_id).name !== 'groupsFission' ||
        !isComplete(team) ||
        team.free_send_time
      )
        throw refuse(400, `Team ${team.id} has won no free orders, or has them already`)
      team.free_send_time = fromNow()
      const orders = buyersIn(state, team.id)
      for (const order of orders) {
        const buyer = buyerOf(state, order)
        const about = { order_id: order.id, order_no: order.order_no }
        if (buyer)
          book(state, buyer, 'balance', Number(order.pay_price), { status: 16, status_text: '拼团免单', ...about })
      }
      return `${orders.length} orders of team ${id} are free`
    },
  },
  'start-sale': {
    takes: 'ACTIVITY [MINUTES]',
    does: 'starts a sale now, for a day or for so many minutes',
    run(state, id, minutes) {
      const activity = findItem(state.activities, id, '活动不存在')
      activity.start_time = fromNow()
      activity.end_time = lasting(minutes, 24 * 60)
      if (activity.deposit_end_time) activity.deposit_end_time = activity.end_time
      return `${activity.title} runs until ${activity.end_time}`
    },
  },
  'end-sale': {
    takes: 'ACTIVITY [MINUTES]',
    does: 'ends a sale now or in so many minutes',
    run(state, id, minutes) {
      const activity = findItem(state.activities, id, '活动不存在')
      activity.end_time = lasting(minutes, 0)
      return `${activity.title} ends at ${activity.end_time}`
    },
  },
  'end-deposits': {
    takes: 'ACTIVITY',
    does: 'ends the time for the deposits of a pre-sale: from now on the rest can be paid',
    run(state, id) {
      const activity = findItem(state.activities, id, '活动不存在')
      if (!activity.deposit) throw refuse(400, 'Only a pre-sale with a deposit has two phases')
      activity.deposit_end_time = fromNow()
      for (const { orderGoods, rules } of state.orders)
        if (rules[0]?.presell && activity.goods.includes(Number(orderGoods[0].goods_id)))
          rules[0].presell.pay_final_start_time = activity.deposit_end_time
      return `The rest of ${activity.title} is due until ${activity.end_time}`
    },
  },
  restock: {
    takes: 'GOODS PIECES',
    does: 'sets the stock of a product, and of each of its options',
    run(state, id, pieces) {
      const goods = findItem(state.goods, id, '商品不存在')
      const stock = Number(pieces)
      if (!Number.isInteger(stock) || stock < 0) throw refuse(400, 'The pieces have to be a number')
      for (const own of [...state.shelves.values()].flat().filter((other) => other.id === goods.id)) {
        const options = Object.values(own.options)
        for (const option of options) option.stock = stock
        own.stock = stock * Math.max(options.length, 1)
      }
      return `${goods.title}: ${goods.stock} in stock`
    },
  },
}
