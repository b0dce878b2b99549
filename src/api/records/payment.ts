import type { BackendRecord } from '../endpoint'
import type { Money, Numeric } from './common'

export type PayType = 'balance' | 'wechat' | 'alipay' | 'delivery'

/** The ways to pay, in the order in which they are offered; those with `enable` 1 are on. */
export type PayList = Partial<Record<PayType, { enable: Numeric }>>

/** The parameters for the phone's payment service. */
export type PaymentParameters = BackendRecord

export interface PaymentReply {
  data: PaymentParameters
  /** The member's balance, if it is too low. */
  balance?: Money
}
