import { withdrawType, type WithdrawType } from '@/api/records/balance'
import type { PayType } from '@/api/records/payment'

/** The ways by which the shop pays money out, by the back end's codes. */
export const payoutTypes: Record<WithdrawType, PayType> = {
  [withdrawType.balance]: 'balance',
  [withdrawType.wechat]: 'wechat',
  [withdrawType.alipay]: 'alipay',
}

/** One of them as the shopper chooses it. */
export interface Payout {
  code: WithdrawType
  name: string
}
