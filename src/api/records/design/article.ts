import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

/** An article in a block. The design only has the ids of chosen articles; the module loads the rest. */
interface ArticleEntry {
  id: Id
  title?: string
  /** Address of the cover. */
  thumb?: string
  read_number?: Numeric
  thumps_up_number?: Numeric
}

declare module './types' {
  interface DecorateKinds {
    article: {
      params: {
        /** The background of the block: "1" a colour, "2" a picture. */
        componentbg?: '0' | '1' | '2'
        bgimg?: MediaPath
        /** 1: a row that scrolls sideways. */
        goodsscroll?: Choice
        /** The icons beside the number of readers and of likes. */
        iconclass?: string
        secendiconclass?: string
      }
      style: BoxStyle & {
        /** "1" cards with a large picture, else lines. */
        listtype?: string
        bgcolor?: string
        /** The background of the list. */
        background?: string
        titlecolor?: string
        titlesize?: Numeric
        iconbackground?: string
        iconcolor?: string
        secendiconbackground?: string
        secendiconcolor?: string
      }
      data: ArticleEntry[]
    }
  }
}
