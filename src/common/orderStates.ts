import type { OrderStatus } from '@/api/records/order'

export const orderStates: Record<OrderStatus, string> = {
  '0': '待付款',
  '10': '待发货',
  '11': '部分发货',
  '20': '待收货',
  '30': '已完成',
  '-1': '已关闭',
}
