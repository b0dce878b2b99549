import { orderStatus, type OrderStatus } from '@/api/records/order'

export const orderStates: Record<OrderStatus, string> = {
  [orderStatus.unpaid]: '待付款',
  [orderStatus.toSend]: '待发货',
  [orderStatus.partlySent]: '部分发货',
  [orderStatus.onItsWay]: '待收货',
  [orderStatus.completed]: '已完成',
  [orderStatus.closed]: '已关闭',
}
