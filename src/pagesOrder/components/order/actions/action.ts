import type { CountingRefundContact, OrderDetail, OrderGoodsRecord } from '@/api/records/order'
import type { AnyOrder } from '../orderFacts'

/** Where the buttons stand: on a card of the order list, or at the foot of the order's own page. */
export type OrderPlace = 'list' | 'detail'

/** What the shopper is asked about before the back end does it. */
export interface OrderChange {
  question: { title?: string; content: string }
  /** Returns undefined unless it was done. */
  carryOut(): Promise<unknown>
  /** What the shopper is told when it is done. */
  done?: string
  /** The order is no more. */
  isDeletion?: true
}

/** What an action needs of the page on which its button stands; `OrderActions` offers it. */
export interface ActionPage {
  place: OrderPlace
  /** Returns whether the order was changed while the shopper was on this page. */
  change(change: OrderChange): Promise<boolean>
  pay(order: AnyOrder): Promise<void>
  /** Shows the code with which the order is picked up or verified. */
  showCode(order: AnyOrder): Promise<void>
  showContact(contact: CountingRefundContact): void
  /** Shows what the order has earned by its receipt. */
  showRewards(order: AnyOrder): void
}

/** Something that a shopper can do with an order, and its button. */
export interface OrderAction {
  label: string | Record<OrderPlace, string> | ((order: AnyOrder) => string)
  /** The buttons of a place stand in the order of these numbers, from left to right. */
  position: { list: number; detail?: number } | { list?: number; detail: number }
  /** Filled with the colour of the theme, everywhere or in one place. */
  main?: true | OrderPlace
  isShown(order: AnyOrder, canComment: boolean): boolean
  /** It is still there when after-sales of the whole order are over. */
  staysAfterRefund?: true
  /** Whether it stands at one line of the order too, on the order's own page. */
  isShownAtLine?(order: OrderDetail, line: OrderGoodsRecord): boolean
  isDisabled?(order: AnyOrder): boolean
  /** With a line it concerns this one alone. */
  act(order: AnyOrder, page: ActionPage, line?: OrderGoodsRecord): unknown
}
