import type { Id, Numeric } from '@/api/records/common'

declare module '../types' {
  interface DecorateKinds {
    /** Lines of news that take turns. */
    notice: {
      params: {
        /** 0 the shop's latest notices, 1 the lines entered on the block. */
        noticedata?: Choice
        /** How many notices. */
        noticenum?: Numeric
      }
      style: object
      data: { id?: Id; title: string; linkurl?: string; wxappid?: string }[]
    }
  }
}
