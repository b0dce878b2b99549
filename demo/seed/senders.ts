import type { DropShipRecord } from '@/api/records/dropShip'

/** Under whose name members let orders go out. */
export const senders = (): (DropShipRecord & { member_id: number })[] => [
  { id: 1, member_id: 1, type: 1, seller_name: '小满的店', seller_mobile: '13800000001' },
]
