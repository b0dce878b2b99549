import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** A picture that floats over the page. It opens a link or shows a QR code. */
    layer: {
      imgurl?: MediaPath
      /** The corner of the screen, such as "right bottom". */
      position: string
      /** 1 shows the QR code, else the link opens. */
      btnclick?: Choice
      qrcodeurl?: MediaPath
      link_url?: string
      link_url_name?: string
      wxappid?: string
      is_open?: Choice
      btntype?: string
      mobile?: string
      style: { width: Numeric; offset_up_down?: Numeric; offset_left_right?: Numeric }
    }
  }
}
