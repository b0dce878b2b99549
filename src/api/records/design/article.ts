import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

/** An article as a block shows it. A design names the chosen ones by their ids; the module loads the rest. */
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
        /** The block's ground: "1" a colour, "2" a picture. */
        componentbg?: '0' | '1' | '2'
        bgimg?: MediaPath
        /** 1: a row that scrolls sideways. */
        goodsscroll?: Choice
        /** Beside the number of readers, and of those who like the article. */
        iconclass?: string
        secendiconclass?: string
      }
      style: BoxStyle & {
        /** "1" cards with a large picture, else lines. */
        listtype?: string
        bgcolor?: string
        /** The ground of the list. */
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
