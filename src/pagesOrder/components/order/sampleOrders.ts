import type { OrderDetail, OrderGoodsRecord, OrderRecord } from '@/api/records/order'
import { newOrder } from '../../../../demo/seed/orders'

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

const base = (order: object) => newOrder({ id: 1, member_id: 1, orderGoods: [line], is_refund: '0', ...order })

/** As a list has it. */
export const listed = (order: Partial<OrderRecord>): OrderRecord => ({ ...base(order), ...order, id: 1 })

/** As its own page has it. */
export const detail = (order: Partial<OrderDetail>): OrderDetail => ({
  ...base(order),
  goods_info: [],
  comment_setting: { order_comment: 1 },
  ...order,
  id: 1,
})
