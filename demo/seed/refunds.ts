import type { RefundRecord, RefundType } from '@/api/records/refund'
import { fromNow } from '../clock'
import type { Order } from './orders'

export interface Refund extends RefundRecord {
  status: number
  refund_type: RefundType
  member_id: number
  order_id: number
  /** 0 for the whole order. */
  order_goods_id: number
}

const refundTypes = { 1: '仅退款', 2: '退货退款', 3: '换货' }

export const returnAddress = '浙江省杭州市余杭区良渚街道好运路88号2号仓'

type Application = Pick<Refund, 'member_id' | 'order_id' | 'order_goods_id' | 'refund_type' | 'price'> & Partial<Refund>

export const newRefund = (application: Application): Refund => ({
  refund_type_text: refundTypes[application.refund_type],
  status: 0,
  credit: 0,
  content: '',
  create_time: fromNow(),
  reject_reason: '',
  timeout_cancel: fromNow({ days: 7 }),
  queue_id: 0,
  images: '',
  refund_name: '售后部',
  refund_mobile: '0571-88000009',
  refund_address: returnAddress,
  member_express_name: '',
  member_express_sn: '',
  member_express_code: '',
  member_express_encoding: '',
  seller_express_name: '',
  seller_express_sn: '',
  seller_express_code: '',
  seller_express_encoding: '',
  ...application,
})

const about = ({ id, member_id, pay_price }: Order) => ({
  member_id,
  order_id: id,
  order_goods_id: 0,
  price: pay_price,
})

/** One return that was approved, and one completed refund. */
export const refunds = (orders: Order[]): Refund[] =>
  orders.flatMap((order) => {
    if (order.is_refund === '1') {
      const content = '有两罐瓶身压瘪了，想退掉'
      return [
        newRefund({
          ...about(order),
          refund_type: 2,
          status: 1,
          queue_id: 1,
          content,
          create_time: fromNow({ days: -1 }),
        }),
      ]
    }
    if (order.refund_finish === '1') {
      const create_time = fromNow({ days: -26 })
      return [newRefund({ ...about(order), refund_type: 1, status: 10, content: '尺码拍大了', create_time })]
    }
    return []
  })
