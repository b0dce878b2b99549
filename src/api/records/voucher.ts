import type { DateTime, Id, Numeric } from './common'

/** How far the code of an order is used; one that is used up may also have a higher status. */
export const voucherStatus = { expired: -1, unused: 0, partlyUsed: 9, used: 10 } as const

/** The voucher with which an order is picked up or verified. */
export interface VoucherRecord {
  code: string
  /** One of `voucherStatus`. */
  status: Numeric
  /** 0: any of several points will do. */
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
  /** "-1" hides the buyer's own confirmation. */
  counting_times_can_use?: Numeric
  /** Uses left; "-1" without limit. */
  counting_can_use_number?: Numeric
  counting_time_limit_start?: DateTime
  counting_time_limit_end?: DateTime
}
