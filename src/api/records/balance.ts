import type { Code, DateTime, Id, Money, Numeric } from './common'

/** One change of the balance or of the points. */
export interface BalanceLog {
  status: Numeric
  status_text: string
  remark?: string
  /** The amount, with "+" or "-". */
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
  /** The amount that is paid out, after the fee. */
  real_money: Money
  deduct_money: Money
}

/** The account that a payout goes to. */
export const withdrawType = { balance: '10', wechat: '20', alipay: '30' } as const
export type WithdrawType = (typeof withdrawType)[keyof typeof withdrawType]

/** The terms for withdrawals from the balance. */
export interface WithdrawTerms {
  balance: Money
  /** The least amount; empty for none. */
  withdraw_limit_money: Money
  /** The fee in percent. There is none between the two amounts, either of which may be missing. */
  withdraw_fee: Numeric
  free_fee_start: Money
  free_fee_end: Money
  /** The owner of the Alipay account; empty until the member has entered him. */
  realname: string
  alipay_account: string
  withdraw_type: WithdrawType[]
}
