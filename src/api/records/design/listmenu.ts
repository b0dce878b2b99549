import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

/** The number shown on the icon is in the field that is named like the link. */
type CountedIcon = Link & { text: string; iconclass?: string } & { [link: string]: Numeric | undefined }

declare module './types' {
  interface DecorateKinds {
    /** Rows that each have an icon. */
    listmenu: {
      params: {
        /** "0" hides the text on the right of every row. */
        showmore?: Choice
        remark?: string
        righticon?: string
      }
      style: BoxStyle & { background?: string; dividercolor?: string; remarkcolor?: string; righticoncolor?: string }
      data: (Link & { text: string; textcolor?: string; iconclass?: string; iconcolor?: string })[]
    }
    /** Icons with a text below, such as the links to the member's orders. */
    icongroup: {
      params: { rownum: Numeric }
      style: BoxStyle & { background?: string; iconcolor?: string; textcolor?: string; dotcolor?: string }
      data: CountedIcon[]
    }
  }
}
