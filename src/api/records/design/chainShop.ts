import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

interface Named {
  id: Id
  name?: string
}

declare module './types' {
  interface DecorateKinds {
    /** The stores of a chain, to choose one from. */
    chainlist: {
      params: {
        /** "0" all, "1" a group of stores, "2" those chosen one by one. */
        chaintype: Numeric
        groups?: Named[]
        chains?: Named[]
        /** The most stores to show. */
        maxnum?: Numeric
        /** "noshow" hides it. */
        logostyle?: string
        positionicon?: string
        navigateicon?: string
        telicon?: string
        bgstyle?: string
      }
      style: BoxStyle & {
        bgcolor?: string
        positioniconcolor?: string
        positioncolor?: string
        positiondivider?: string
        relocationcolor?: string
        dividercolor?: string
        titlecolor?: string
        labelcolor?: string
        addresscolor?: string
        businesscolor?: string
        distancecolor?: string
        navigatebgcolor?: string
        navigatecolor?: string
        telbgcolor?: string
        telcolor?: string
      }
      data: ChainShopRecord[]
    }
    /** The store in which the shopper buys, and a link to choose another. */
    chainswitch: {
      params: { logostyle?: string; switchicon?: string; bgstyle?: string; bgimg?: MediaPath }
      style: BoxStyle & {
        bgcolor?: string
        titlecolor?: string
        distancecolor?: string
        dividercolor?: string
        bordercolor?: string
        iconcolor?: string
        textcolor?: string
      }
      data?: Partial<ChainShopRecord>
    }
  }
}
