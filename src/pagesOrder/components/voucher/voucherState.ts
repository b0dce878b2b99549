import { orderStatus, orderType, type OrderDetail } from '@/api/records/order'
import { voucherStatus } from '@/api/records/voucher'
import { isRefunded } from '../order/orderFacts'

type Stamp = 'success' | 'back' | 'timeout'

const stampOf = (order: OrderDetail, used: number): Stamp | undefined => {
  if (used === voucherStatus.expired) return 'timeout'
  if (used === voucherStatus.unused && isRefunded(order)) return 'back'
  return used >= voucherStatus.used && order.status === orderStatus.completed ? 'success' : undefined
}

/** How the code of an order is drawn: struck through once the shop no longer accepts it, with a stamp that says why. */
export const voucherState = (order: OrderDetail) => {
  const used = Number(order.verify_info?.status ?? 0)
  const isLive =
    order.order_type === orderType.countingCard
      ? used === voucherStatus.unused || used === voucherStatus.partlyUsed
      : order.status === orderStatus.onItsWay
  return { isStruck: !isLive, isFaded: !isLive || used === voucherStatus.expired, stamp: stampOf(order, used) }
}
