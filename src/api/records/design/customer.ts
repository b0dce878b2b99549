import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The floating button of the customer service. */
    customer: {
      /** Corner, as "right bottom". */
      position: string
      /** Of the ground that looks "two" and "three" have. */
      opacity?: Numeric
      params: {
        /** "wx" the chat platform's own service, "qv" the mall's; any other is but a link. */
        customer: string
        link_url?: string
        wxappid?: string
        titlename?: string
        /** "0" an icon, "1" a picture. */
        customerType?: Choice
        iconclass?: string
        imgurl?: MediaPath
        /** The whole button, where `showType` is "1". */
        img?: MediaPath
      }
      style: {
        /** "1": nothing but a picture. */
        showType?: Choice
        /** An icon over its title, both side by side, a narrow column. */
        styleType?: 'one' | 'two' | 'three'
        width?: Numeric
        offset_up_down?: Numeric
        offset_left_right?: Numeric
        bordercolor?: string
        iconcolor?: string
        bgcolor?: string
        titlecolor?: string
      }
    }
  }
}
