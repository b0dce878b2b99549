import { fromNow } from '../clock'
import type { Order } from '../seed/orders'
import type { State } from '../state'
import { returnMeans } from './means'
import { setStatus } from './shipping'
import { returnStock } from './stock'

/** Ends an unpaid order; what it had taken goes back. */
export const close = (state: State, order: Order, cancel_reason: string) => {
  returnStock(state, order)
  returnMeans(state, order)
  order.cancel_reason = cancel_reason
  setStatus(order, '-1')
}

/** Unpaid orders close when their time is up, whether or not somebody looks at them. */
export const closeOverdue = (state: State) => {
  const now = fromNow()
  for (const order of state.orders)
    if (order.status === '0' && order.auto_close_time < now) close(state, order, '超时未支付，系统自动关闭')
}
