import { api } from '@/api'
import type { Id } from '@/api/records/common'
import type { OrderStatus } from '@/api/records/order'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from '@/common/sendOnce'

/** For the `findDone` of `sendOnce`: throws if the order can't be loaded. */
export const loadDetail = (order_id: Id, settings: RequestSettings) =>
  successOrThrow(api.orderApi.orderDetail({ order_id }, settings))

export const hasStatus = (id: Id, status: OrderStatus) => async (anew: RequestSettings) =>
  (await loadDetail(id, anew)).status === status
