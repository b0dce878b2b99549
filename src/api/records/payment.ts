import type { BackendRecord } from '../endpoint'
import type { Money, Numeric } from './common'

export type PayType = 'balance' | 'wechat' | 'alipay' | 'delivery'

/** The ways to pay, in the order in which they are offered; `enable` 1 offers one. */
export type PayList = Partial<Record<PayType, { enable: Numeric }>>

/** What the phone's payment service is given. */
export type PaymentParameters = BackendRecord

export interface PaymentReply {
  data: PaymentParameters
  /** The member's balance, when it is too low. */
  balance?: Money
}
