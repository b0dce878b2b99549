import type { Numeric } from '@/api/records/common'
import type { GoodsGroup } from './goods'
import type { BoxStyle, Link } from './shared'

/** Colours of the tabs; `active…` those of the chosen one. */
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
    /** Tabs in the page, each showing a goods group below them. */
    tabbar: {
      params: {
        /** Position of the chosen tab. */
        current?: number
      }
      style: BoxStyle &
        TabColors & {
          /** Between the tabs and the goods. */
          margininside?: Numeric
          /** "2" starts new rows of four, anything else scrolls sideways. */
          showtype?: string
        }
      data: {
        title: string
        goods: GoodsGroup
        /** The goods are there; before, the design only names them. */
        isLoaded?: boolean
        /** They could not be had. */
        isLost?: boolean
      }[]
    }
  }
}
