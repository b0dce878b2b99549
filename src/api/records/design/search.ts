import type { Numeric } from '@/api/records/common'
import type { PaddedStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** A search box in the page; with "sort" it searches the products of the page itself. */
    search: {
      params: {
        searchtype?: string
        placeholder?: string
        /** "color" gives the block its background. */
        bgstyle?: string
      }
      style: PaddedStyle & {
        bgcolor?: string
        color?: string
        textalign?: 'left' | 'center' | 'right'
        inputbackground?: string
        borderradius?: Numeric
        iconcolor?: string
      }
    }
  }
}
