import { cents, yuan } from '../cents'
import { ownedBy } from '../lists'
import { hashedId, type Member } from '../seed/members'
import type { Order } from '../seed/orders'
import type { State } from '../state'
import { isRefunded, paidLines } from './lines'
import { buyerOf } from './means'

/** Commission in percent: for the distributor who brought the buyer, and for the one who brought that distributor. */
export const rates = [10, 3]

const inviterOf = ({ members }: State, { inviter_id }: Member) => members.find(({ id }) => id === inviter_id)

/** The member's inviter, the inviter's inviter and so on. */
const chainAbove = (state: State, member: Member): Member[] => {
  const inviter = inviterOf(state, member)
  return inviter ? [inviter, ...chainAbove(state, inviter)] : []
}

/**
 * A member who follows a distributor's link belongs to him from then on. He never changes to another one, and no two
 * members can be each other's inviters.
 */
export const followLink = (state: State, shopper: Member, link: string) => {
  if (shopper.inviter_id) return
  const inviter = state.members.find((member) => String(member.id) === link || hashedId(member) === link)
  if (!inviter?.is_agent || [inviter, ...chainAbove(state, inviter)].includes(shopper)) return
  shopper.inviter_id = inviter.id
}

/** The ids of the distributors who earn by an order, by level, as they were when it was placed. */
export const earnersOf = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  order.earners ??= buyer
    ? chainAbove(state, buyer)
        .slice(0, rates.length)
        .map(({ id, is_agent }) => (is_agent ? id : 0))
    : []
  return order.earners
}

/** The members whom a distributor has brought: himself at level 1, through others at the higher levels. */
export const broughtBy = (state: State, member: Member, level: number): Member[] => {
  const own = state.members.filter(({ inviter_id }) => inviter_id === member.id)
  return level > 1 ? own.flatMap((child) => broughtBy(state, child, level - 1)) : own
}

export interface Earning {
  order: Order
  level: number
  /** Cents for each line of the order, for what was paid and not refunded. Goods from the points mall earn nothing. */
  lines: number[]
  sum: number
}

const earningOf = (state: State, order: Order, level: number): Earning => {
  const isSale = order.status !== '-1' && order.activity_type !== '5'
  const paid = paidLines(order)
  const lines = order.orderGoods.map((line, place) => {
    const { money, returned = isRefunded(line) ? money : 0 } = paid[place]
    if (!isSale || money <= returned) return 0
    const own = state.goods.find(({ id }) => id === Number(line.goods_id))?.extras.commission
    if (own !== undefined && level === 1)
      return Math.round((cents(own) * Number(line.total) * (money - returned)) / money)
    return Math.round(((money - returned) * rates[level - 1]) / 100)
  })
  return { order, level, lines, sum: lines.reduce((sum, amount) => sum + amount, 0) }
}

/** A distributor's earnings, newest order first. */
export const earningsOf = (state: State, { id }: Member): Earning[] =>
  state.orders.flatMap((order) => {
    const level = earnersOf(state, order).indexOf(id) + 1
    return level ? [earningOf(state, order, level)] : []
  })

const waiting = ['10', '11', '20']
const isWaiting = ({ order }: Earning) => waiting.includes(order.status)
const isSettled = ({ order }: Earning) => order.status === '30'

/** The states of a withdrawal. */
const toReview = 0
const toPay = 10
const paid = 20

/**
 * A distributor's money, calculated from his orders and withdrawals. He can withdraw the commission of an order once it
 * is completed.
 */
export const purseOf = (state: State, member: Member) => {
  const earnings = earningsOf(state, member)
  const sum = (counts: (earning: Earning) => boolean) =>
    earnings.filter(counts).reduce((total, earning) => total + earning.sum, 0)
  const withdrawals = ownedBy(state.commissionWithdrawals, member)
  const withdrawn = (...statuses: number[]) =>
    withdrawals
      .filter(({ status }) => statuses.includes(Number(status)))
      .reduce((total, { apply_commission }) => total + cents(apply_commission), 0)
  const settled = sum(isSettled)
  return {
    total: yuan(settled + sum(isWaiting)),
    waiting: yuan(sum(isWaiting)),
    // When an order is refunded after its commission was paid out, the next commission makes up for it.
    withdrawable: yuan(Math.max(0, settled - withdrawn(toReview, toPay, paid))),
    inReview: yuan(withdrawn(toReview)),
    toPay: yuan(withdrawn(toPay)),
    paid: yuan(withdrawn(paid)),
    withdrawals: withdrawals.length,
  }
}

export const isAwaitingSettlement = isWaiting
