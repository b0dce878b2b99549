import { orderStatus, presellStatus, type OrderRecord } from '@/api/records/order'
import { isDeposit } from '../order/orderFacts'

/** The amount on a card of the order list: the price or, for an unpaid pre-sale, the payment that is due next. */
export const listedAmount = (order: OrderRecord) => {
  const { pay_price, presell_data, status } = order
  if (status !== orderStatus.unpaid || !isDeposit(order)) return { label: '总金额', money: pay_price }
  return Number(presell_data?.status) === presellStatus.depositDue
    ? { label: '待支付定金', money: presell_data?.front_price }
    : { label: '待支付尾款', money: pay_price }
}
