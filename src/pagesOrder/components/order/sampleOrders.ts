import type { OrderDetail, OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { formatDate } from '@/util/time'

export const line: OrderGoodsRecord = {
  id: 1,
  goods_id: 1,
  title: '',
  thumb: '',
  option_title: '',
  type: '0',
  total: 1,
  price: '10.00',
  price_unit: '10.00',
  credit: '0',
  credit_unit: '0',
  status: '0',
  refund_rule: { refund: '1', return: '1', exchange: '1' },
}
export const service: OrderGoodsRecord = { ...line, type: '5' }

/** The time so many days from now, in the back end's format. */
export const inDays = (days: number) => formatDate(new Date(Date.now() + days * 86_400_000), 'yyyy-MM-dd hh:mm:ss')

const base = {
  id: 1,
  order_no: '1',
  status: '0',
  activity_type: '0',
  order_type: '0',
  create_time: inDays(0),
  pay_time: '',
  auto_close_time: inDays(1),
  pay_price: '10.00',
  pay_credit: '0',
  goods_price: '10.00',
  change_price: '0.00',
  dispatch_price: '0.00',
  dispatch_type: '10',
  buyer_name: '',
  buyer_mobile: '',
  address_province: '',
  address_city: '',
  address_area: '',
  address_detail: '',
  sub_shop_id: 0,
  is_refund: '0',
  refund_setting: { single_refund_enable: '1', refund_time_status: 1 },
  comment_status: 0,
  buyer_remark: '',
  orderGoods: [line],
} satisfies OrderRecord

/** Gives the lines of the order its status. */
const inState = <Order extends OrderRecord | OrderDetail>(order: Order): Order => ({
  ...order,
  orderGoods: order.orderGoods.map((row) => ({
    ...row,
    // Only a whole order can be partly sent (11): its lines are still to be sent (10).
    status: row.status !== '0' ? row.status : order.status === '11' ? '10' : order.status,
  })),
})

/** An order as the order list returns it. */
export const listed = (order: Partial<OrderRecord>) => inState<OrderRecord>({ ...base, ...order })

/** An order as its own page gets it. */
export const detail = (order: Partial<OrderDetail>) =>
  inState<OrderDetail>({ ...base, goods_info: [], comment_setting: { order_comment: 1 }, ...order })
