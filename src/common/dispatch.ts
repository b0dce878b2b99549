import type { Numeric } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { dispatch, type DispatchType } from '@/api/records/order'
import { isOn } from '@/util/isOn'

/** What the goods offer, and what the shop has switched on, by way of dispatch. */
const switches = {
  [dispatch.express]: ['dispatch_express', 'express_enable'],
  [dispatch.pickUp]: ['dispatch_verify', 'verify_enable'],
  [dispatch.intracity]: ['dispatch_intracity', 'intracity_enable'],
} as const
export const ways = Object.values(dispatch)

export type DispatchStatus = Record<(typeof switches)[DispatchType][number], Numeric>

/** Whether goods can go this way. */
export const canGo = (way: DispatchType, status: Partial<DispatchStatus>) =>
  switches[way].every((name) => isOn(status[name]))

/** Whether physical goods can reach the shopper at all. */
export const isDeliverable = (status: Partial<DispatchStatus>) => ways.some((way) => canGo(way, status))

type SentGoods = Pick<GoodsDetailInfo, 'data' | 'intracity'>

export const dispatchStatusOf = ({ data: { goods }, intracity }: SentGoods): DispatchStatus => ({
  dispatch_express: goods.dispatch_express,
  dispatch_intracity: goods.dispatch_intracity,
  dispatch_verify: goods.dispatch_verify,
  express_enable: intracity.express_enable,
  intracity_enable: intracity.intracity_enable,
  verify_enable: intracity.verify_enable,
})
