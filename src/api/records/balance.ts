import type { Code, DateTime, Id, Money, Numeric } from './common'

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
  user_delete: Code
}

export interface WithdrawRecord {
  pay_type: WithdrawType
  pay_type_text: string
  create_time: DateTime
  /** "0" waits for review. */
  status: Code
  status_text: string
  money: Money
  /** Paid out after the fee. */
  real_money: Money
  deduct_money: Money
}

/** Where a payout goes. */
export const withdrawType = { balance: '10', wechat: '20', alipay: '30' } as const
export type WithdrawType = (typeof withdrawType)[keyof typeof withdrawType]

/** On what terms a member may withdraw from his balance. */
export interface WithdrawTerms {
  balance: Money
  /** The least amount; empty for none. */
  withdraw_limit_money: Money
  /** In percent; none is taken between the two free amounts, either of which may be missing. */
  withdraw_fee: Numeric
  free_fee_start: Money
  free_fee_end: Money
  /** Who is paid by Alipay; empty until he is named. */
  realname: string
  alipay_account: string
  withdraw_type: WithdrawType[]
}
