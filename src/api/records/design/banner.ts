import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** Pictures that take turns. */
    banner: {
      params?: object
      style: BoxStyle & {
        /** In half the measure of the other lengths. */
        imgheight?: Numeric
        /** "number" counts the pictures; anything else names the shape of dots. */
        dotstyle?: string
        dotalign?: 'left' | 'center' | 'right'
        /** Colour of the active dot. */
        background?: string
        /** Where the dots stand, and how strong the others are. */
        leftright?: Numeric
        bottom?: Numeric
        opacity?: Numeric
      }
      data: (Link & { imgurl: string })[]
    }
  }
}
