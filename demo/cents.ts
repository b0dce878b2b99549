import type { Money } from '@/api/records/common'
import { money } from './vary'

/** Amounts are added up in whole cents: sums of fractions would be off by a cent now and then. */
export const cents = (amount: Money | number = 0) => Math.round(Number(amount) * 100)

export const yuan = (amount: number): Money => money(amount / 100)
