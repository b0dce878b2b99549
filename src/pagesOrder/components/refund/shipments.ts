import { refundType, type RefundRecord } from '@/api/records/refund'

const sides = [
  { side: 'member', type: '1', mark: '买' },
  { side: 'seller', type: '2', mark: '卖' },
] as const

/** One side's parcel, as the query of the tracking page. Type "1" is the shopper's, "2" the merchant's. */
export const shipmentOf = (refund: RefundRecord, { side, type }: (typeof sides)[number] = sides[0]) => ({
  type,
  express_name: refund[`${side}_express_name`],
  express_sn: refund[`${side}_express_sn`],
  express_code: refund[`${side}_express_code`],
  express_encoding: refund[`${side}_express_encoding`],
})
export type Shipment = ReturnType<typeof shipmentOf>

/** How many of `sides` send a parcel: none for a refund, the shopper for a return, both for an exchange. */
const senders: Partial<Record<string, number>> = {
  [refundType.refund]: 0,
  [refundType.return]: 1,
  [refundType.exchange]: 2,
}

/** The parcels of a case that have a tracking number. */
export const shipmentsOf = (refund: RefundRecord) =>
  sides
    .slice(0, senders[refund.refund_type])
    .map((side) => ({ mark: side.mark, shipment: shipmentOf(refund, side) }))
    .filter(({ shipment }) => shipment.express_sn)
