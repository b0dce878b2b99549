import type { RefundRecord } from '@/api/records/refund'

const sides = [
  { side: 'member', type: '1', mark: '买' },
  { side: 'seller', type: '2', mark: '卖' },
] as const

/** A shipment as the page of its road is asked for it; type "1" is the shopper's, "2" the merchant's. */
export const shipmentOf = (refund: RefundRecord, { side, type }: (typeof sides)[number] = sides[0]) => ({
  type,
  express_name: refund[`${side}_express_name`],
  express_sn: refund[`${side}_express_sn`],
  express_code: refund[`${side}_express_code`],
  express_encoding: refund[`${side}_express_encoding`],
})
export type Shipment = ReturnType<typeof shipmentOf>

/** Only an exchange has goods of the merchant on their way; a refund alone has none at all. */
export const shipmentsOf = (refund: RefundRecord) =>
  sides
    .slice(0, { 1: 0, 2: 1, 3: 2 }[refund.refund_type])
    .map((side) => ({ mark: side.mark, shipment: shipmentOf(refund, side) }))
    .filter(({ shipment }) => shipment.express_sn)
