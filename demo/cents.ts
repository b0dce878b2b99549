import type { Money } from '@/api/records/common'
import { money } from './vary'

/** Sums are reckoned in whole cents, so that they add up. */
export const cents = (amount: Money | number = 0) => Math.round(Number(amount) * 100)

export const yuan = (amount: number): Money => money(amount / 100)
