import type { Code, DateTime, Id, JsonText, MediaPath, Money, Numeric } from './common'

export interface MemberRecord {
  id: Id
  /** Empty if the member has bound no number. */
  mobile: string
  nickname: string
  avatar: MediaPath
  level_id: Id
  level_name: string
  balance: Money
  credit: Numeric
  coupon_total: Numeric
  has_password: Numeric
  birth_year: string
  birth_month: string
  birth_day: string
  province: string
  city: string
  area: string
  /** The member's custom form: its fields and answers. */
  form?: { id: Id; content: JsonText }
}

/** An account to which a mobile number is bound that another account wants to bind. */
export interface BoundAccount extends Pick<
  MemberRecord,
  'id' | 'mobile' | 'avatar' | 'nickname' | 'level_name' | 'balance' | 'credit'
> {
  /** Where the account was opened: 0 unknown, 10 web page, 20 and 21 WeChat, 30 Douyin. */
  source: Numeric
  create_time: DateTime
  order_num: Numeric
  coupon_num: Numeric
}

/** The member's own merchant shop. */
export type MemberMerchant = {
  is_settled: Numeric
  wxapp_auth_token: string
  app_id: string
}

/** The fields that a member can change himself. */
export type MemberProfile = Pick<
  MemberRecord,
  'avatar' | 'nickname' | 'birth_year' | 'birth_month' | 'birth_day' | 'province' | 'city'
>

/** The accounts that withdrawals are paid to. */
export interface Payee {
  realname: string
  alipay: string
  alipay_account_repeat: string
}

/** The newest version of the app. */
export interface UpdateInfo {
  version: string
  description: string
  download_url: string
}

export interface MemberLevel {
  id: Id
  /** The rank. */
  level: Numeric
  level_name: string
  is_default: Code
  /**
   * How to reach this level: "0" not by itself, "3" by buying one of the products listed, else as `update_text` says.
   */
  update_condition: Code
  update_text: string
  is_discount: Code
  discount: Money
  goods_ids: Id[]
}
