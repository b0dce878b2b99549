import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

export interface MenuEntry extends Link {
  imgurl: string
  text: string
}

declare module './types' {
  interface DecorateKinds {
    /** Pictures with a text below, in pages to swipe through. */
    menu: {
      params?: object
      style: BoxStyle & {
        rownum: Numeric
        /** Rows on a page. */
        pagenum: Numeric
        /** Shape of the pictures: "radius", "circle", else square. */
        navstyle?: string
        color?: string
        background?: string
      }
      data: MenuEntry[]
    }
    /** A row of text buttons. */
    menu2: {
      params?: object
      style: BoxStyle & { textcolor?: string; background?: string; iconcolor?: string; dividercolor?: string }
      data: (Link & { text: string; iconclass?: string })[]
    }
  }
}
