import type { TeamParameters } from '@/api/records/checkout'
import type { OptionPrice } from './prices'

/** "add" offers to put the product into the cart, "buy" to buy it, "spec" both. */
export type PickerMode = 'add' | 'buy' | 'spec'

export type PickerAction = 'cart' | 'buy' | 'bargaining'

export interface ButtonReport {
  type: PickerAction
  /** The product is in an activity, but the shopper buys it alone at its normal price. */
  is_origin: boolean
  /** The team in which the shopper buys. */
  extend_params?: TeamParameters
}

/** What the option picker reports to its parent. */
export type GoodsPickerEvent =
  /** The key and the price of the chosen option, at each opening and each change; an empty key while none is chosen. */
  | { type: 'choose'; data: { data: string; options?: OptionPrice; is_origin: boolean } }
  /** The quantity that is shown. */
  | { type: 'changeNum'; data: { total: number } }
  | { type: 'clickBtn'; data: ButtonReport }
