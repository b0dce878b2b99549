import type { Numeric } from '@/api/records/common'

/** Whether a coupon reduces the price by a percentage (code 2), not by an amount (code 1). */
export const isDiscount = ({ coupon_sale_type }: { coupon_sale_type?: Numeric }) => Number(coupon_sale_type) === 2
