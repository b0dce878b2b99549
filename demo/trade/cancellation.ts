import type { Order } from '../seed/orders'
import type { State } from '../state'
import { returnMeans } from './means'
import { setStatus } from './shipping'
import { returnStock } from './stock'

/** Closes an unpaid order. Its stock, points, coupon and other means are given back. */
export const closeOrder = (state: State, order: Order, cancel_reason: string) => {
  returnStock(state, order)
  returnMeans(state, order)
  order.cancel_reason = cancel_reason
  setStatus(order, '-1')
}
