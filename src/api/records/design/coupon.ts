import type { Id, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

/** A coupon as the operator put it on the page. */
export interface CouponEntry {
  id: Id
  /** "1": received on its own page, else in the list of coupons. */
  pick_type: string
  /** The amount off, or the discount in tenths of the price. */
  price: Numeric
  /** 2 a discount, else an amount off. */
  coupon_sale_type: Numeric
  /** The order amount from which the coupon counts. */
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
