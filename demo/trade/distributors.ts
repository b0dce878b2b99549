import { yuan } from '../cents'
import { fromNow } from '../clock'
import { ownedBy } from '../lists'
import type { Member } from '../seed/members'
import type { ShopId } from '../shopId'
import type { State } from '../state'
import { keptPriceOf, keptLines } from './lines'

/**
 * How members become distributors: by buying one of these products, by spending so much money, or by an application
 * that the shop accepts.
 */
type Entry = { goods: number[] } | { money: number } | { form: number }

const entries: Record<ShopId, Entry> = { 1: { form: 3 }, 2: { goods: [1001, 1015] }, 3: { money: 800 } }

export const entryOf = ({ shop }: State) => entries[shop]

const paidOrders = (state: State, member: Member) =>
  ownedBy(state.orders, member).filter(({ status }) => !['0', '-1'].includes(status))

/** What a member has paid, without refunds; with `days`, only in the last days. */
export const spentBy = (state: State, member: Member, days = Infinity) => {
  const from = Number.isFinite(days) ? fromNow({ days: -days }) : ''
  return yuan(
    paidOrders(state, member)
      .filter(({ pay_time }) => pay_time >= from)
      .reduce((sum, order) => sum + keptPriceOf(order), 0),
  )
}

/** Which of the products the member has bought. */
export const boughtOf = (state: State, member: Member, goods: number[]) => {
  const bought = paidOrders(state, member).flatMap((order) => keptLines(order).map(({ goods_id }) => Number(goods_id)))
  return goods.filter((id) => bought.includes(id))
}

export const makeDistributor = (member: Member) => {
  if (member.is_agent) return
  Object.assign(member, { is_agent: true, is_new_agent: true, agent_since: fromNow(), application: undefined })
}

/** Makes a member a distributor if he has bought what the shop asks for. */
export const admitBuyer = (state: State, member: Member) => {
  const entry = entryOf(state)
  const isIn =
    ('goods' in entry && boughtOf(state, member, entry.goods).length) ||
    ('money' in entry && Number(spentBy(state, member)) >= entry.money)
  if (isIn) makeDistributor(member)
}
