import type { OrderGoodsRecord } from '@/api/records/order'
import { cents } from '../cents'
import type { Order, PaidLine } from '../seed/orders'
import { divided } from './bill'

/** Whether a line was refunded. */
export const isRefunded = ({ refund_status }: OrderGoodsRecord) => refund_status === '10' || refund_status === '11'

/** The lines that were not refunded. */
export const keptLines = ({ orderGoods }: Order) => orderGoods.filter((line) => !isRefunded(line))

const hasDeposit = ({ presell_data }: Order) => Number(presell_data?.type) === 0

/**
 * What the buyer paid for an order in cents, its deposit included. What he spent of a gift card or his balance was
 * taken off the price before.
 */
export const paidPriceOf = (order: Order) =>
  cents(order.pay_price) + (hasDeposit(order) ? cents(order.presell_data?.front_price) : 0)

/** What the buyer paid for an order in cents, without refunds. */
export const keptPriceOf = (order: Order) =>
  keptLines(order).length ? paidPriceOf(order) - (order.returned?.money ?? 0) : 0

/** What each line has cost. Orders of the seed don't tell: their price is divided by the prices of their lines. */
export const paidLines = (order: Order): PaidLine[] => {
  const { orderGoods, spent, dispatch_price } = order
  if (order.paid) return order.paid
  const money = paidPriceOf(order) + (spent?.balance ?? 0) + (spent?.card ?? 0) - cents(dispatch_price)
  const moneyParts = divided(
    money,
    orderGoods.map(({ price }) => cents(price)),
  )
  const creditParts = divided(
    spent?.credit ?? 0,
    orderGoods.map(({ credit }) => Number(credit)),
  )
  return (order.paid = orderGoods.map((_, line) => ({ money: moneyParts[line], credit: creditParts[line] })))
}
