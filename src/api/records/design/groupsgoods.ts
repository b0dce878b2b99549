import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** Goods of group buying as the operator wrote them down; they lead nowhere. */
    groupsgoods: {
      style: {
        liststyle?: 'block one' | 'block two' | 'block' | 'block three' | 'list'
        /** Of the mark in the picture's corner. */
        groupscorner?: string
        productpricecolor?: string
        pricecolor?: string
        buybtncolor?: string
      }
      data: {
        thumb?: MediaPath
        title?: string
        /** The price alone, and in a team of `bargain`. */
        productprice?: Numeric
        price?: Numeric
        bargain?: Numeric
      }[]
    }
  }
}
