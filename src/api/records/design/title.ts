import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link, PaddedStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** The heading of the blocks below it. */
    title: {
      params: Link & {
        title: string
        /** Icon class before the title. */
        icon?: string
        titleweight?: string
        /** "1" shows the second line. */
        showTitle?: Choice
        secondTitle?: string
        /** "0" hides the text on the right. */
        showmore?: Choice
        subTitle?: string
        righticon?: string
      }
      style: PaddedStyle &
        Pick<BoxStyle, 'topradius' | 'bottomradius'> & {
          background?: string
          textalign?: string
          color?: string
          titlesize?: Numeric
          iconcolor?: string
          secondcolor?: string
          secondTitlesize?: Numeric
          subtitlecolor?: string
          righticoncolor?: string
        }
    }
    /** A text with the operator's own formatting, as HTML. */
    richtext: {
      params: { content: string }
      style: BoxStyle & { background?: string; padding?: Numeric }
    }
  }
}
