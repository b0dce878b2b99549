import type { Numeric } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { dispatch, type DispatchType } from '@/api/records/order'
import { isOn } from '@/util/isOn'

/** For each way of dispatch, the flag of the product and that of the shop: both have to be on. */
const switches = {
  [dispatch.express]: ['dispatch_express', 'express_enable'],
  [dispatch.pickUp]: ['dispatch_verify', 'verify_enable'],
  [dispatch.intracity]: ['dispatch_intracity', 'intracity_enable'],
} as const
export const ways = Object.values(dispatch)

export type DispatchStatus = Record<(typeof switches)[DispatchType][number], Numeric>

/** Whether a product can be sent this way. */
export const canGo = (way: DispatchType, status: Partial<DispatchStatus>) =>
  switches[way].every((name) => isOn(status[name]))

/** Whether any way of dispatch is left for a physical product. */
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
