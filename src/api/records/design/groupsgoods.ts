import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** Products for group buying, with texts by the operator; a tap on them does nothing. */
    groupsgoods: {
      style: {
        liststyle?: 'block one' | 'block two' | 'block' | 'block three' | 'list'
        /** The colour of the mark in the picture's corner. */
        groupscorner?: string
        productpricecolor?: string
        pricecolor?: string
        buybtncolor?: string
      }
      data: {
        thumb?: MediaPath
        title?: string
        /** The normal price, and the price in a team of `bargain` members. */
        productprice?: Numeric
        price?: Numeric
        bargain?: Numeric
      }[]
    }
  }
}
