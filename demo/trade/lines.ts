import type { OrderGoodsRecord } from '@/api/records/order'
import type { Order } from '../seed/orders'

/** It was refunded. */
export const isOver = ({ refund_status }: OrderGoodsRecord) => refund_status === '10' || refund_status === '11'

/** The lines that the buyer still has, or waits for. */
export const standing = ({ orderGoods }: Order) => orderGoods.filter((line) => !isOver(line))
