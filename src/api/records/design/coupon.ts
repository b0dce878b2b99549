import type { Id, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

/** A coupon that the operator has put on the page. */
export interface CouponEntry {
  id: Id
  /** "1": a tap opens the coupon's own page, else the list of coupons. */
  pick_type: string
  /** The amount off, or the discount in tenths of the price. */
  price: Numeric
  /** 2 a percentage off, else an amount: `isDiscount`. */
  coupon_sale_type: Numeric
  /** The least order amount for which the coupon is valid. */
  enough: Numeric
}

declare module './types' {
  interface DecorateKinds {
    /** Coupons to receive. */
    coupon: {
      params: {
        /** The look of a card, from 1 to 4. */
        couponstyle?: Numeric
        /** Cards in a row; 4: one row that scrolls sideways. */
        num_row?: Numeric
        couponcolor?: 'red' | 'green' | 'blue' | 'orange' | 'black' | ''
      }
      style: BoxStyle & {
        /** Space between the rows. */
        marginbetween?: Numeric
      }
      data: CouponEntry[]
    }
  }
}
