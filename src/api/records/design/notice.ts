import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

export interface Notice extends Link {
  id?: Id
  title: string
}

interface RecentOrder {
  /** The buyer's picture. */
  imgurl?: MediaPath
  nickname: string
  /** Seconds since the order. */
  time: Numeric
}

declare module './types' {
  interface DecorateKinds {
    /** Lines of news, shown one after another. */
    notice: {
      params: {
        /** 0 the shop's latest notices, 1 the lines entered on the block. */
        noticedata?: Choice
        /** How many notices. */
        noticenum?: Numeric
        /** The number of a built-in icon, or "custom" for a picture of the operator's. */
        noticestyle?: string
        noticeimg?: string
        /** Seconds for which a notice stays. */
        speed?: Numeric
      }
      style: BoxStyle & { color?: string; background?: string }
      data: Notice[]
    }
    /** Recent orders, each shown once for a moment. */
    danmu: {
      params: Link & {
        /** "0" real orders, from `starttime` to `endtime` seconds ago; "2" the entries of the block itself. */
        datatype?: string
        starttime?: Numeric
        endtime?: Numeric
        /** "0" for a plain layer, else one with round ends. */
        style?: string
      }
      style: { top?: Numeric; background?: string; opacity?: Numeric; color?: string }
      data: RecentOrder[]
    }
  }
}
