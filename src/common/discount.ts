import type { Numeric } from '@/api/records/common'

/** Whether a coupon takes off a part of the price, code 2, and not an amount, code 1. */
export const isDiscount = ({ coupon_sale_type }: { coupon_sale_type?: Numeric }) => Number(coupon_sale_type) === 2
