import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BoxStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** The head of the member centre; `info` is filled in for the member at hand. */
    member: {
      params: {
        /** "default1" has a background of its own, "default2" is a card over a band. */
        style?: string
        /** "color", else the picture. */
        bgstyle?: string
        bgimg?: MediaPath
        cardbgstyle?: string
        cardbgimg?: MediaPath
        levelicon?: string
        levellink?: string
        level_wxappid?: string
        /** The link to the daily sign-in. */
        signtext?: string
        signlink?: string
        /** The link to the member's own shop. */
        shopicon?: string
        btntext?: string
        /** The figures shown: "0" balance, "1" points, "2" coupons, "3" gift cards. */
        financeBtn?: string[]
        /** "1": the member is a verifier, who confirms pick-ups. */
        is_verify?: Choice | Numeric
        /** The member has a shop of his own in the mall, and its mini program. */
        enterMyShop?: boolean
        wxapp_auth_token?: string
        wxappid?: string
      }
      style: {
        textcolor?: string
        bgcolor?: string
        cardbgcolor?: string
        /** The shape of the member's picture. */
        headstyle?: string
        nickcolor?: string
        setbtncolor?: string
        /** The link to the own shop, on a card. */
        setbtncolor2?: string
        levelcolor?: string
        levelbgcolor?: string
        signcolor?: string
        signbgcolor?: string
        signbgopacity?: Numeric
        linecolor?: string
        numcolor?: string
        titlecolor?: string
      }
      info?: {
        /** The member; missing for a guest. */
        id?: Id
        avatar: string
        nickname: string
        levelname: string
        /** The shop's words for balance and points. */
        textmoney: string
        textcredit: string
        card_title?: string
        money: Numeric
        credit: Numeric
        coupon?: string
        gift_card_count: Numeric
      }
    }
    /** The row that asks to bind a mobile number. */
    bindmobile: {
      params: { title?: string; mobile?: string; show?: boolean; iconclass?: string; btntext?: string }
      style: BoxStyle & {
        background?: string
        textcolor?: string
        titlecolor?: string
        iconcolor?: string
        btnbackground?: string
        btntextcolor?: string
      }
    }
    logout: {
      style: Pick<BoxStyle, 'margintop' | 'marginbottom'> & {
        /** The colours of the button and of its text. */
        maincolor?: string
        subcolor?: string
      }
    }
  }
}
