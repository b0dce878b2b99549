import type { OrderDetail, OrderGoodsRecord } from '@/api/records/order'
import { isInRefundTime, isRefundable } from './orderButtons'
import { isCustomOrder, isLineRefunded, refundContactOf } from './orderFacts'

export type LineAction = 'refund' | 'refundDetail' | 'verifyCounting'

/** After-sales of one line of the order; card keys have none. */
const isRefundOpen = (order: OrderDetail, line: OrderGoodsRecord) =>
  order.refund_type !== '1' &&
  !isLineRefunded(line) &&
  line.is_single_refund === '0' &&
  Object.values(line.refund_rule ?? {}).includes('1') &&
  order.refund_setting?.single_refund_enable === '1' &&
  isInRefundTime(line.status, order) &&
  isRefundable(order)

const hasRefund = (order: OrderDetail, { is_single_refund }: OrderGoodsRecord) =>
  order.refund_type !== '1' && order.is_refund === '1' && is_single_refund === '1' && !isCustomOrder(order)

/** The buttons of one line on the order's page. */
export const lineButtons = (order: OrderDetail, line: OrderGoodsRecord): { name: LineAction; label: string }[] => {
  const [first] = order.orderGoods
  const contact = first.type === '5' ? refundContactOf(order) : undefined
  return [
    ...(first.type !== '2' && isRefundOpen(order, line) ? [{ name: 'refund' as const, label: '申请售后' }] : []),
    ...(first.type !== '2' && hasRefund(order, line) ? [{ name: 'refundDetail' as const, label: '售后详情' }] : []),
    ...(contact ? [{ name: 'verifyCounting' as const, label: contact.refund_name || '售后客服' }] : []),
  ]
}
