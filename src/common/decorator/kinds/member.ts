import type { Numeric } from '@/api/records/common'

declare module '../types' {
  interface DecorateKinds {
    /** The head of the member centre; `info` is filled in for the member at hand. */
    member: {
      params: {
        is_verify?: Choice | Numeric
        /** The member has a shop of his own in the mall, and its mini program. */
        enterMyShop?: boolean
        wxapp_auth_token?: string
        wxappid?: string
      }
      style: Record<string, string>
      info?: {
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
    /** The row that binds a mobile number. */
    bindmobile: {
      params: { title?: string; mobile?: string; show?: boolean }
      style: Record<string, string>
    }
  }
}
