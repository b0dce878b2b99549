import { cents, yuan } from '../cents'
import { ownedBy } from '../lists'
import { hashedId, type Member } from '../seed/members'
import type { Order } from '../seed/orders'
import type { State } from '../state'
import { isOver, paidLines } from './lines'
import { buyerOf } from './means'

/** Percent of the price for who brought the buyer, and for who brought him in turn. */
export const rates = [10, 3]

const inviterOf = ({ members }: State, { inviter_id }: Member) => members.find(({ id }) => id === inviter_id)

/** Who brought the member, and who brought them, the nearest first. */
const chainAbove = (state: State, member: Member): Member[] => {
  const inviter = inviterOf(state, member)
  return inviter ? [inviter, ...chainAbove(state, inviter)] : []
}

/** Who comes by a distributor's link is his from then on; nobody changes hands, and no circle is closed. */
export const followLink = (state: State, shopper: Member, link: string) => {
  if (shopper.inviter_id) return
  const inviter = state.members.find((member) => String(member.id) === link || hashedId(member) === link)
  if (!inviter?.is_agent || [inviter, ...chainAbove(state, inviter)].includes(shopper)) return
  shopper.inviter_id = inviter.id
}

/** The distributors who earn by an order, as they stood when it was placed. */
export const earnersOf = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  order.earners ??= buyer
    ? chainAbove(state, buyer)
        .slice(0, rates.length)
        .map(({ id, is_agent }) => (is_agent ? id : 0))
    : []
  return order.earners
}

/** Everybody whom the member brought at that level: 1 himself, 2 through somebody. */
export const broughtBy = (state: State, member: Member, level: number): Member[] => {
  const own = state.members.filter(({ inviter_id }) => inviter_id === member.id)
  return level > 1 ? own.flatMap((child) => broughtBy(state, child, level - 1)) : own
}

export interface Earning {
  order: Order
  level: number
  /** By the order's lines, in cents, of what was paid and not refunded. What was exchanged for points earns nothing. */
  lines: number[]
  sum: number
}

const earningOf = (state: State, order: Order, level: number): Earning => {
  const isSale = order.status !== '-1' && order.activity_type !== '5'
  const paid = paidLines(order)
  const lines = order.orderGoods.map((line, place) => {
    const { money, returned = isOver(line) ? money : 0 } = paid[place]
    if (!isSale || money <= returned) return 0
    const own = state.goods.find(({ id }) => id === Number(line.goods_id))?.extras.commission
    if (own !== undefined && level === 1)
      return Math.round((cents(own) * Number(line.total) * (money - returned)) / money)
    return Math.round(((money - returned) * rates[level - 1]) / 100)
  })
  return { order, level, lines, sum: lines.reduce((sum, amount) => sum + amount, 0) }
}

/** What a distributor earns by each order of his people, the newest first. */
export const earningsOf = (state: State, { id }: Member): Earning[] =>
  state.orders.flatMap((order) => {
    const level = earnersOf(state, order).indexOf(id) + 1
    return level ? [earningOf(state, order, level)] : []
  })

const waiting = ['10', '11', '20']
const isWaiting = ({ order }: Earning) => waiting.includes(order.status)
const isSettled = ({ order }: Earning) => order.status === '30'

/** States of a withdrawal. */
const toReview = 0
const toPay = 10
const paid = 20

/** A distributor's money, all of it reckoned from his orders and withdrawals. It is his once the buyer has his goods. */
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
    // What was refunded after its commission was paid out is held back from the next.
    withdrawable: yuan(Math.max(0, settled - withdrawn(toReview, toPay, paid))),
    inReview: yuan(withdrawn(toReview)),
    toPay: yuan(withdrawn(toPay)),
    paid: yuan(withdrawn(paid)),
    withdrawals: withdrawals.length,
  }
}

export const isAwaitingSettlement = isWaiting
