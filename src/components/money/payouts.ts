import { withdrawType, type WithdrawType } from '@/api/records/balance'
import type { PayType } from '@/api/records/payment'

/** The ways by which the shop pays money out, by the back end's codes. */
export const payoutTypes: Record<WithdrawType, PayType> = {
  [withdrawType.balance]: 'balance',
  [withdrawType.wechat]: 'wechat',
  [withdrawType.alipay]: 'alipay',
}

/** A way of payout that the shopper can choose. */
export interface Payout {
  code: WithdrawType
  name: string
}
