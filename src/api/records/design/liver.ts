import type { Numeric } from '@/api/records/common'
import type { LiveRoomRecord } from '@/api/records/liveRoom'
import type { BoxStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** Live rooms. The design only has the ids of chosen rooms. */
    liver: {
      params: {
        /** "0": the newest rooms, `livernum` of them; else the chosen ones. */
        addtype?: Choice
        livernum?: Numeric
        liverstyle?: 'big_pic' | 'cell_two' | 'cell_two_long' | 'title_pic' | 'list'
        /** For each part of a card: "0" shows it. */
        showstatus?: Choice
        shownickname?: Choice
        showgoods?: Choice
        showtitle?: Choice
        showsubtitle?: Choice
        /** The heading of "title_pic". */
        firsttitle?: string
        subtitle?: string
      }
      style: BoxStyle & {
        background?: string
        livertitlecolor?: string
        nicknamecolor?: string
        firstcolor?: string
        secondcolor?: string
      }
      data: (Pick<LiveRoomRecord, 'id'> & Partial<LiveRoomRecord>)[]
    }
  }
}
