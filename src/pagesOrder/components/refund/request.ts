import type { ListedRefund } from '@/api/records/refund'
import type { Query } from '@/shell'

/** Identifies an after-sales case: without `order_goods_id` it concerns the whole order. */
export type RefundKey = { order_id: string; order_goods_id?: string }

export type RefundRequest = RefundKey & { need_platform?: '1' }

export const readKey = ({ order_id = '', order_goods_id }: Query): RefundKey =>
  order_goods_id ? { order_id, order_goods_id } : { order_id }

/** Returns a filter that finds the case in the list of cases. */
export const isAbout =
  ({ order_id, order_goods_id = '0' }: RefundKey) =>
  (listed: Pick<ListedRefund, 'order_id' | 'order_goods_id'>) =>
    String(listed.order_id) === order_id && listed.order_goods_id === order_goods_id

/** `need_platform`: the shopper asks the platform to decide after the merchant has refused. */
export const readRequest = (query: Query): RefundRequest =>
  query.need_platform ? { ...readKey(query), need_platform: '1' } : readKey(query)
