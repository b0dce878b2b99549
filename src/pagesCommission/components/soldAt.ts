import type { CommissionOrder } from '@/api/records/commission'
import type { Money } from '@/api/records/common'
import { fixedMoney } from '@/util'

const presell = 1

/** What a goods has cost: of a pre-sale with a deposit, its price is told without it. */
export const soldAt = (
  { activity_type, presell_data }: Pick<CommissionOrder, 'activity_type' | 'presell_data'>,
  price: Money,
) =>
  Number(activity_type) === presell && presell_data && Number(presell_data.type) === 0
    ? fixedMoney(Number(price) + Number(presell_data.front_price || 0))
    : price
