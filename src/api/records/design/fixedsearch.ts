import type { Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The search bar that stays on top. */
    fixedsearch: {
      params: {
        placeholder: string
        textalign?: 'left' | 'center' | 'right'
        /** "color" or missing: the bar has a background colour. */
        bgstyle?: string
        /** "round" for a box with round ends. */
        searchstyle?: string
        /** Shown beside the box, with a link: 0 nothing, 1 an icon, 2 a picture. */
        leftnav?: Numeric
        leftnavicon?: string
        lefticonlink?: string
        lefticon_wxappid?: string
        imgurl_left?: string
        leftwidth?: Numeric
        leftimglink?: string
        leftimg_wxappid?: string
        rightnav?: Numeric
        rightnavicon?: string
        righticonlink?: string
        righticon_wxappid?: string
        imgurl_right?: string
        rightimglink?: string
        rightimg_wxappid?: string
      }
      style: {
        background?: string
        searchbackground?: string
        searchtextcolor?: string
        searchiconcolor?: string
        borderradius?: Numeric
        leftnavcolor?: string
        rightnavcolor?: string
      }
    }
  }
}
