import type { CommissionOrder } from '@/api/records/commission'
import type { Money } from '@/api/records/common'
import { orderActivity, presellType } from '@/api/records/order'
import { fixedMoney } from '@/util'

/** The price at which a product was sold. The mall sends the price of a pre-sale without its deposit. */
export const soldAt = (
  { activity_type, presell_data }: Pick<CommissionOrder, 'activity_type' | 'presell_data'>,
  price: Money,
) =>
  String(activity_type) === orderActivity.presell && presell_data && Number(presell_data.type) === presellType.deposit
    ? fixedMoney(Number(price) + Number(presell_data.front_price || 0))
    : price
