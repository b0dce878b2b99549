import { api, succeeded } from '@/api'
import type { TeamParameters } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { hasLevels } from '@/common/activity'
import { isBooked } from '@/common/purchase'
import { type Choice } from '@/common/purchaseLimits'
import { leavePage } from '@/common/task'
import { decorator } from '@/decorator'
import { store, type BuyRequest } from '@/store/quickPurchase'
import { isOn } from '@/util/isOn'
import { openOrder } from './openOrder'

const lacksLevel = (team?: TeamParameters) => team?.is_ladder === '1' && !Number(team.ladder)

/**
 * What the shopper still has to choose before he can buy; undefined if nothing. For a button of the page any answer
 * means that the picker has to open; for one of the picker it is a toast.
 */
export const tipBeforeOper = (
  detailInfo: GoodsDetailInfo,
  { option_id, is_origin, extend_params }: Choice,
  fromPicker = false,
): string | undefined => {
  const { has_option, form_data } = detailInfo.data.goods
  if (isBooked(detailInfo.data.goods) && !fromPicker) return '请选择预约时间'
  const groups = is_origin ? undefined : detailInfo.activity?.groups
  if (isOn(has_option) || (form_data && !fromPicker)) {
    if (!isOn(has_option) || !Number(option_id) || !fromPicker) return '请选择商品规格'
    return groups && lacksLevel(extend_params) ? '请选择拼团类型' : undefined
  }
  return hasLevels({ groups }) && (!fromPicker || !extend_params || lacksLevel(extend_params))
    ? '请选择拼团类型'
    : undefined
}

export const addCart = async (request: BuyRequest): Promise<boolean> => {
  const isThere = await store.dispatch('quickPurchase/addCart', request)
  if (isThere) void decorator.getModule('diymenu').getCartNum(true)
  return isThere
}

/**
 * Begins an order and opens its page, unless the shopper has left the page of the component meanwhile. Resolves to false
 * if there can't be an order; the shopper has been told why.
 */
export const createOrder = async (
  component: Parameters<typeof leavePage>[0],
  request: BuyRequest,
): Promise<boolean> => {
  const order = await store.dispatch('quickPurchase/createOrder', request)
  if (order) void leavePage(component, () => openOrder(order))
  return Boolean(order)
}

const noRoom = { room_id: '' as Id, broadcast_room_id: '' as Id }

/** The live room that is selling the product; its ids are empty if there is none. */
export const getLiverStatus = async (goods_id?: Id): Promise<typeof noRoom> => {
  if (!goods_id) return noRoom
  const reply = await api.goodApi
    .getGoodsLiver({ goods_id }, { errorToast: false, cache: 10000 })
    .catch(() => undefined)
  return reply && succeeded(reply) ? reply : noRoom
}
