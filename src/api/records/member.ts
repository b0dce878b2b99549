import type { DateTime, Id, JsonText, MediaPath, Money, Numeric, Switch } from './common'

export interface MemberRecord {
  id: Id
  /** Empty while none is bound. */
  mobile: string
  nickname: string
  avatar: MediaPath
  level_id: Id
  level_name: string
  balance: Money
  credit: Numeric
  coupon_total: Numeric
  has_password: Switch
  birth_year: string
  birth_month: string
  birth_day: string
  province: string
  city: string
  area: string
  /** The member's custom form: its fields and answers. */
  form?: { id: Id; content: JsonText }
}

/** The member's own merchant shop. */
export type MemberMerchant = {
  is_settled: Numeric
  wxapp_auth_token: string
  app_id: string
}

/** What a member changes about himself. */
export type MemberProfile = Pick<
  MemberRecord,
  'avatar' | 'nickname' | 'birth_year' | 'birth_month' | 'birth_day' | 'province' | 'city'
>

/** Who is paid at a withdrawal. */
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
  is_default: string
  /** "0" no upgrade of its own, "3" by buying the goods listed, else as `update_text` says. */
  update_condition: string
  update_text: string
  is_discount: string
  discount: Money
  goods_ids: Id[] | string
}

/** One change of the balance or of the points. */
export interface BalanceLog {
  status: Numeric
  status_text: string
  remark?: string
  /** With its sign. */
  num: string
  create_time: DateTime
  order_no: string
  order_id: Id
  /** "1": the member has deleted the order. */
  user_delete: string
}

export interface WithdrawRecord {
  pay_type: WithdrawType
  pay_type_text: string
  create_time: DateTime
  /** "0" waits for review. */
  status: string
  status_text: string
  money: Money
  /** Paid out after the fee. */
  real_money: Money
  deduct_money: Money
}

/** "10" balance, "20" WeChat, "30" Alipay. */
export type WithdrawType = '10' | '20' | '30'

interface Ranked {
  avatar: MediaPath
  nickname: string
}
export type CreditRank = Ranked & { credit: Numeric }
export type ConsumeRank = Ranked & { total: Money }
