import type { OrderGoodsRecord } from '@/api/records/order'
import { creditName } from '@/common/util'

/** "100积分+￥9.90" for goods paid with points; nothing for all others. */
export const pointsPrice = ({ price, credit, plugin_identification, activity_package }: OrderGoodsRecord) => {
  const points =
    plugin_identification?.is_credit_shop === '1' ? credit : (activity_package?.credit?.rule.credit.credit ?? 0)
  const isPaidByPoints = plugin_identification?.is_credit_shop === '1' || activity_package?.credit !== undefined
  if (!isPaidByPoints) return ''
  return [Number(points) && `${points}${creditName()}`, Number(price) && `￥${price}`].filter(Boolean).join('+')
}
