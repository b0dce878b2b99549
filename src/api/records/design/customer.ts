import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The floating button of the customer service. */
    customer: {
      /** The corner of the screen, such as "right bottom". */
      position: string
      /** The background of the looks "two" and "three". */
      opacity?: Numeric
      params: {
        /** "wx" WeChat's customer service, "qv" the mall's own; any other is a plain link. */
        customer: string
        link_url?: string
        wxappid?: string
        titlename?: string
        /** "0" an icon, "1" a picture. */
        customerType?: Choice
        iconclass?: string
        imgurl?: MediaPath
        /** The picture of the whole button, if `showType` is "1". */
        img?: MediaPath
      }
      style: {
        /** "1": nothing but a picture. */
        showType?: Choice
        /** The looks: an icon above its title, both side by side, or a narrow column. */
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
