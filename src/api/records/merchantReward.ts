import type { Code, Flag, Id, MediaPath, Money, Numeric } from './common'

/** What the shopper needs to invite merchants, and the rewards that he can withdraw. */
export interface MerchantRewardCentre {
  member: { id: Id; nickname: string; avatar: MediaPath }
  commission: Money
  /** The number 1: he can withdraw it now. */
  commission_settings: { enable: Numeric }
}

/** The terms for withdrawing rewards. */
export interface MerchantRewardTerms {
  /** The number 1: rewards can be withdrawn. */
  enable: Numeric
  /** "20" WeChat, "30" Alipay. */
  withdraw_type: Code[]
  /** 1: there is a least amount. */
  withdraw_limit: Numeric
  min_withdraw_price: Money
}

/** A reward for a merchant whom the shopper has invited. */
export interface MerchantReward {
  merchant_logo: MediaPath
  merchant_name: string
  plan_name: string
  commission_time: string
  commission: Money
  plan_extend_field?: { background_content: string }
}

export interface InvitedMerchant {
  invite_member_avatar: MediaPath
  invite_member_nickname: string
  create_time: string
  /** "1": the shop is open. */
  status: Flag
  status_text: string
}

export interface MerchantRewardWithdraw {
  apply_no: string
  create_time: string
  /** "0" in progress, "10" paid, "20" failed. */
  status: Code
  status_text: string
  /** "20" WeChat, "30" Alipay. */
  type: Code
  type_text: string
  apply_commission: Money
}
