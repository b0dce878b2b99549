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
        /** The links shown: "0" the member's points, "1" his orders. */
        creditBtn?: ('0' | '1')[]
        recordicon?: string
        ordericon?: string
        /** The background behind the card: "color", else the picture `tempimg`. */
        temptype?: string
        tempimg?: MediaPath
        cardtype?: string
        cardimg?: MediaPath
        showsearch?: Choice
        tiptext?: string
      }
      style: {
        /** The look: "one", else a card over a band with its own background. */
        styletype?: string
        margintop?: Numeric
        marginleft?: Numeric
        marginbottom?: Numeric
        /** The corners of the card. */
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
        /** The colour of the search box. */
        bgcolor?: string
        iconcolor?: string
        textcolor?: string
      }
    }
  }
}
