import { fromNow } from '../clock'
import { nextId } from '../lists'
import { refuse } from '../reply'
import type { Verification } from '../seed/blank'
import type { Member } from '../seed/members'
import { never, type Order } from '../seed/orders'
import { hasExpired, useCode, usesLeft } from '../services'
import type { State } from '../state'
import { teamOf } from '../views/orders'
import { isComplete } from '../views/teams'
import { complete } from './shipping'

/** The state of a pick-up code: 0 unused, 9 partly used, 10 used, -1 no longer valid. */
export const stateOfCode = (order: Order) => {
  if (order.status === '30') return 10
  if (order.status !== '20' || hasExpired(order)) return -1
  const codes = order.verify_counting_code ?? []
  return codes.some(({ is_used }) => Number(is_used)) ? 9 : 0
}

/** How many visits are left: one, or one for each booked time. */
const visitsLeft = ({ verifications }: State, { id, orderGoods }: Order) => {
  const booked = orderGoods.flatMap(({ appointment_info }) => appointment_info ?? []).length
  return Math.max(1, booked) - verifications.filter(({ order_id }) => order_id === id).length
}

/**
 * Where an order is handed over: the store where it was bought, its pick-up point, or else the point of the verifier.
 */
const placeOf = ({ pickUpPoints }: State, { chain_shop_info, pick_up_point_id }: Order, verifier?: Member) => {
  const point = pick_up_point_id || verifier?.verifies_at?.[0]
  return chain_shop_info?.name ?? (pickUpPoints.find(({ id }) => id === point) ?? pickUpPoints[0]).title
}

/** Confirms a pick-up or a service. Each visit uses up so many uses of a counting card. */
export const handOver = (state: State, order: Order, times = 1, verifier?: Member) => {
  const team = teamOf(state, order)
  if (order.dispatch_type !== '20' || order.status === '0' || (team && !isComplete(team)))
    throw refuse(510105, '订单当前不能核销')
  const code = stateOfCode(order)
  if (code === 10) throw refuse(510103, '核销码已使用')
  if (code < 0) throw refuse(510104, '核销码已失效')
  const isCard = Boolean(order.verify_counting)
  if (times > (isCard ? usesLeft(order) : 1)) throw refuse(510106, `最多可核销${isCard ? usesLeft(order) : 1}次`)
  if (isCard) for (let use = 0; use < times; use++) useCode(order, placeOf(state, order, verifier))
  state.verifications.unshift({
    id: nextId(state.verifications),
    order_id: order.id,
    times,
    create_time: fromNow(),
    verifier_id: verifier?.id,
  })
  if (isCard ? !usesLeft(order) : visitsLeft(state, order) < 1) complete(state, order)
}

/** Log entries for completed pick-ups of the seed, which has none: one for each order. */
const unwritten = ({ orders, verifications }: State): Verification[] =>
  orders
    .filter(
      ({ id, dispatch_type, status }) =>
        dispatch_type === '20' && status === '30' && !verifications.some(({ order_id }) => order_id === id),
    )
    .map(({ id, pay_time, create_time }) => ({
      id: 100_000 + id,
      order_id: id,
      times: 1,
      create_time: pay_time === never ? create_time : pay_time,
      verifier_id: 1,
    }))

/** All log entries, newest first. */
export const verificationsOf = (state: State) =>
  [...state.verifications, ...unwritten(state)].sort((one, other) => other.create_time.localeCompare(one.create_time))
