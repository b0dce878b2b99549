import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** A carousel of pictures. */
    banner: {
      params?: object
      style: BoxStyle & {
        /** In half the unit of the other lengths. */
        imgheight?: Numeric
        /** "number" counts the pictures; anything else names the shape of dots. */
        dotstyle?: string
        dotalign?: 'left' | 'center' | 'right'
        /** Colour of the active dot. */
        background?: string
        /** The position of the dots, and the opacity of those that aren't active. */
        leftright?: Numeric
        bottom?: Numeric
        opacity?: Numeric
      }
      data: (Link & { imgurl: string })[]
    }
  }
}
