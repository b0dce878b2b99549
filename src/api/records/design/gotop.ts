import type { MediaPath, Numeric } from '@/api/records/common'
import type { Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** The button that scrolls back to the top of a long page. */
    gotop: {
      params: Link & {
        /** The button shows below this scroll position, in pixels. */
        gotopheight?: Numeric
        /** The scroll position at the last change. */
        scrolltop?: number
        /** 1: the button opens its link instead. */
        gotopclick?: Choice
        /** The corner of the screen, such as "right bottom". */
        iconposition?: string
        /** "0" an icon in a circle, "1" a picture. */
        gotoptype?: Choice
        iconclass?: string
        imgurl?: MediaPath
      }
      style: {
        width?: Numeric
        /** The distance from that corner, vertical and horizontal. */
        top?: Numeric
        left?: Numeric
        background?: string
        opacity?: Numeric
        iconcolor?: string
      }
    }
  }
}
