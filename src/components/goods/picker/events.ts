import type { TeamParameters } from '@/api/records/checkout'
import type { OptionPrice } from './prices'

/** "add" puts into the cart, "buy" buys, "spec" offers both. */
export type PickerMode = 'add' | 'buy' | 'spec'

export type PickerAction = 'cart' | 'buy' | 'bargaining'

export interface ButtonReport {
  type: PickerAction
  /** The product is in an activity, and the shopper buys alone. */
  is_origin: boolean
  /** His team. */
  extend_params?: TeamParameters
}

/** What the option picker tells its owner. */
export type GoodsPickerEvent =
  /** The key of the option and its price, at each opening and each change; an empty key while none is chosen. */
  | { type: 'choose'; data: { data: string; options?: OptionPrice; is_origin: boolean } }
  /** The quantity that is shown. */
  | { type: 'changeNum'; data: { total: number } }
  | { type: 'clickBtn'; data: ButtonReport }
