import type { Numeric } from '@/api/records/common'
import type { GoodsGroup } from './goods'
import type { BoxStyle, Link } from './shared'

/** The colours of the tabs; `active…` are for the chosen one. */
export interface TabColors {
  background?: string
  textcolor?: string
  activecolor?: string
  activebgcolor?: string
}

declare module './types' {
  interface DecorateKinds {
    /** Tabs above the home page, each showing another designed page or opening a page. */
    topmenu: {
      params?: object
      style: TabColors
      data: (Link & { title: string })[]
    }
    /** Tabs within a page, each with a group of products below. */
    tabbar: {
      params: {
        /** Position of the chosen tab. */
        current?: number
      }
      style: BoxStyle &
        TabColors & {
          /** Space between the tabs and the products. */
          margininside?: Numeric
          /** "2" starts new rows of four, anything else scrolls sideways. */
          showtype?: string
        }
      data: {
        title: string
        goods: GoodsGroup
        /** True once the products have loaded; the design only has their ids. */
        isLoaded?: boolean
        /** The products could not be loaded. */
        isLost?: boolean
      }[]
    }
  }
}
