import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link } from './shared'

/** Holds under its own link the number that stands on the icon. */
type CountedIcon = Link & { text: string; iconclass?: string } & { [link: string]: Numeric | undefined }

declare module './types' {
  interface DecorateKinds {
    /** Rows with an icon each. */
    listmenu: {
      params: {
        /** "0" hides what stands on the right of every row. */
        showmore?: Choice
        remark?: string
        righticon?: string
      }
      style: BoxStyle & { background?: string; dividercolor?: string; remarkcolor?: string; righticoncolor?: string }
      data: (Link & { text: string; textcolor?: string; iconclass?: string; iconcolor?: string })[]
    }
    /** Icons with a text below, such as the ways to one's orders. */
    icongroup: {
      params: { rownum: Numeric }
      style: BoxStyle & { background?: string; iconcolor?: string; textcolor?: string; dotcolor?: string }
      data: CountedIcon[]
    }
  }
}
