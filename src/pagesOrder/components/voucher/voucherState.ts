import type { OrderDetail } from '@/api/records/order'
import { isRefunded } from '../order/orderFacts'

type Stamp = 'success' | 'back' | 'timeout'

const countingCard = '50'

const stampOf = (order: OrderDetail, used: number): Stamp | undefined => {
  if (used === -1) return 'timeout'
  if (used === 0 && isRefunded(order)) return 'back'
  return used >= 10 && order.status === '30' ? 'success' : undefined
}

/** Whether the shop still takes the code of an order, and what has become of it. */
export const voucherState = (order: OrderDetail) => {
  const used = Number(order.verify_info?.status ?? 0)
  const isLive = order.order_type === countingCard ? used === 0 || used === 9 : order.status === '20'
  return { isStruck: !isLive, isFaded: !isLive || used === -1, stamp: stampOf(order, used) }
}
