import type { MediaPath } from '@/api/records/common'
import type { Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** Invites the shopper to follow the shop. Hidden until its module sets `show`. */
    followbar: {
      params: Link & {
        /** "1" the picture `imgurl_share`, "2" the shop's logo, else the picture `imgurl_icon`. */
        icontype?: '0' | '1' | '2'
        /** A complete address. */
        imgurl_share?: string
        imgurl_icon?: MediaPath
        iconstyle?: 'radius' | 'circle'
        sharetext?: string
        /** Shown if `sharetext` is empty. */
        defaulttext?: string
        btntext?: string
        btnicon?: string
        /** A tap: 1 shows the QR code, 0 opens the link. */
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
        /** The colour of the close icon. */
        highlight?: string
      }
    }
  }
}
