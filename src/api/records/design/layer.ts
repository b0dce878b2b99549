import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** A picture that floats over the page and opens a link or shows a code. */
    layer: {
      imgurl?: MediaPath
      /** Corner, as "right bottom". */
      position: string
      /** 1 shows the code, else the button follows the link. */
      btnclick?: Choice
      qrcodeurl?: MediaPath
      link_url?: string
      wxappid?: string
      is_open?: Choice
      btntype?: string
      mobile?: string
      style: { width: Numeric; offset_up_down?: Numeric; offset_left_right?: Numeric }
    }
  }
}
