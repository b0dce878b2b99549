import type { OrderConfirmRecord, SentOrder } from '@/api/records/checkout'

const noExtras = { extra_price_package: {}, extra_discount_rules_package: [], activity_return_data: {} }

/** The order with all that its readers count on. */
export const complete = ({ sub_shop, ...order }: SentOrder): OrderConfirmRecord => ({
  ...noExtras,
  ...order,
  ...(sub_shop && { sub_shop: sub_shop.map((shop) => ({ ...noExtras, ...shop })) }),
})
