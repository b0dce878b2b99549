import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The head of the points mall; `info` is the member at hand, missing for a guest. */
    credit: {
      info?: {
        avatar: MediaPath
        nickname: string
        /** The shop's word for points. */
        textcredit: string
        credit: Numeric
      }
      params: {
        /** The ways offered: "0" the member's points, "1" his orders. */
        creditBtn?: ('0' | '1')[]
        recordicon?: string
        ordericon?: string
        /** The ground behind the card: "color", else the picture `tempimg`. */
        temptype?: string
        tempimg?: MediaPath
        cardtype?: string
        cardimg?: MediaPath
        showsearch?: Choice
        tiptext?: string
      }
      style: {
        /** "one", else a card over a band of its own ground. */
        styletype?: string
        margintop?: Numeric
        marginleft?: Numeric
        marginbottom?: Numeric
        /** Corners of the card. */
        borderadius?: Numeric
        /** Space above the search box. */
        betweenmargin?: Numeric
        tempcolor?: string
        cardcolor?: string
        membercolor?: string
        creditcolor?: string
        rulecolor?: string
        btncolor?: string
        recordiconcolor?: string
        recordtextcolor?: string
        recordbcolor?: string
        ordericoncolor?: string
        ordertextcolor?: string
        orderbcolor?: string
        /** Of the search box. */
        bgcolor?: string
        iconcolor?: string
        textcolor?: string
      }
    }
  }
}
