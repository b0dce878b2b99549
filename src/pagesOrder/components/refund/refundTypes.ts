import type { Numeric } from '@/api/records/common'
import type { RefundType } from '@/api/records/refund'

/** `offer` is the flag by which the back end offers the type, `choice` its name there, `name` everywhere else. */
export const refundTypes = {
  1: { offer: 'refund', choice: '仅退款', name: '退款', icon: 'icon-m-tuikuan' },
  2: { offer: 'return', choice: '退货退款', name: '退货退款', icon: 'icon-m-tuihuo' },
  3: { offer: 'exchange', choice: '换货', name: '换货', icon: 'icon-m-huanhuo' },
} as const satisfies Record<RefundType, object>

/** From lightest to heaviest for the shopper. */
export const offeredTypes = [1, 3, 2] as const

export const readRefundType = (text?: Numeric): RefundType => offeredTypes.find((type) => type === Number(text)) ?? 1
