import type { MediaPath } from '@/api/records/common'
import type { Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** Invites the shopper to follow the shop; it is drawn once its module has set `show`. */
    followbar: {
      params: Link & {
        /** "1" the picture `imgurl_share`, "2" the shop's logo, else the picture `imgurl_icon`. */
        icontype?: '0' | '1' | '2'
        /** A whole address. */
        imgurl_share?: string
        imgurl_icon?: MediaPath
        iconstyle?: 'radius' | 'circle'
        sharetext?: string
        /** Stands in for an empty `sharetext`. */
        defaulttext?: string
        btntext?: string
        btnicon?: string
        /** 1 shows the code, 0 follows the link. */
        btnclick?: Choice
        qrcodeurl?: MediaPath
        /** "2": once closed, the bar stays away for seven days. */
        showtype?: string
      }
      style: {
        background?: string
        textcolor?: string
        btncolor?: string
        btnbgcolor?: string
        /** Of the close icon. */
        highlight?: string
      }
    }
  }
}
