import type { Numeric } from '@/api/records/common'
import { refundType, type RefundType } from '@/api/records/refund'

/** `offer` is the back end's flag for the type, `choice` its name on the page where it is chosen, `name` elsewhere. */
export const refundTypes = {
  [refundType.refund]: { offer: 'refund', choice: '仅退款', name: '退款', icon: 'icon-m-tuikuan' },
  [refundType.return]: { offer: 'return', choice: '退货退款', name: '退货退款', icon: 'icon-m-tuihuo' },
  [refundType.exchange]: { offer: 'exchange', choice: '换货', name: '换货', icon: 'icon-m-huanhuo' },
} as const satisfies Record<RefundType, object>

/** From lightest to heaviest for the shopper. */
export const offeredTypes = [refundType.refund, refundType.exchange, refundType.return]

export const readRefundType = (text?: Numeric): RefundType =>
  offeredTypes.find((type) => type === Number(text)) ?? refundType.refund
