import type { CountingRefundContact, OrderDetail, OrderGoodsRecord } from '@/api/records/order'
import type { AnyOrder } from '../orderFacts'

/** The place of the buttons: a card in the order list, or the foot of the order's own page. */
export type OrderPlace = 'list' | 'detail'

/** A change of an order that the shopper has to confirm. */
export interface OrderChange {
  question: { title?: string; content: string }
  /** Sends the change; returns undefined if it was not made. */
  carryOut(): Promise<unknown>
  /** The toast after a success. */
  done?: string
  /** The order no longer exists afterwards. */
  isDeletion?: true
}

/** What an action can ask of the page with its button; `OrderActions` implements it. */
interface ActionPage {
  place: OrderPlace
  /** An action that has waited for a reply opens another page only if the shopper is still on this one. */
  isOnScreen(): boolean
  /** Returns true if the order was changed and the shopper is still on this page. */
  change(order: AnyOrder, change: OrderChange): Promise<boolean>
  pay(order: AnyOrder): Promise<void>
  /** Shows the code with which the order is picked up or verified. */
  showCode(order: AnyOrder): Promise<void>
  showContact(contact: CountingRefundContact): void
  /** Shows the rewards that the shopper earned by confirming the receipt. */
  showRewards(order: AnyOrder): void
}

/** An action on an order, and its button. */
export interface OrderAction {
  label: string | Record<OrderPlace, string> | ((order: AnyOrder) => string)
  /**
   * Sorts the buttons of each place from left to right, among those of all files of this folder; without a number the
   * button is missing there.
   */
  position: { list: number; detail?: number } | { list?: number; detail: number }
  /** The button is filled with the theme's colour, everywhere or in one place only. */
  main?: true | OrderPlace
  isShown(order: AnyOrder, canComment: boolean): boolean
  /** The button stays after the whole order was refunded. */
  staysAfterRefund?: true
  /** Whether the order's own page also shows the button at this line. */
  isShownAtLine?(order: OrderDetail, line: OrderGoodsRecord): boolean
  isDisabled?(order: AnyOrder): boolean
  /** Carries the action out, for the whole order or for one line. */
  act(order: AnyOrder, page: ActionPage, line?: OrderGoodsRecord): unknown
}
