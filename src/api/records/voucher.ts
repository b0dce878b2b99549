import type { DateTime, Id, Numeric } from './common'

/** Whether the code of an order has been used. For a used one the mall may also send a higher status. */
export const voucherStatus = { expired: -1, unused: 0, partlyUsed: 9, used: 10 } as const

/** The voucher with which an order is picked up or verified. */
export interface VoucherRecord {
  code: string
  /** One of `voucherStatus`. */
  status: Numeric
  /** 0: the order can be picked up at several points. */
  verify_point_id: Id
  title: string
  province: string
  city: string
  area: string
  address: string
  mobile: string
  latitude: Numeric
  longitude: Numeric
  distance: Numeric
  buyer_name: string
  buyer_mobile: string
  /** "-1": the buyer can't confirm by himself. */
  counting_times_can_use?: Numeric
  /** The uses that are left; "-1": there is no limit. */
  counting_can_use_number?: Numeric
  counting_time_limit_start?: DateTime
  counting_time_limit_end?: DateTime
}
