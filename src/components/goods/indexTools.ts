import { api, succeeded } from '@/api'
import type { OrderedTime, TeamParameters } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { activityLeft, getActivityName, SINGLE_BUY_ACTIVE } from '@/common/activity'
import { isBooked, limitQuantity, type Allowed } from '@/common/purchase'
import { decorator } from '@/decorator'
import { beginOrder, isRefused, obstacles, optionOf, putIntoCart, shownTerms } from '@/store/purchaseSteps'
import { store } from '@/store/quickPurchase'
import { isOn } from '@/util/isOn'
import { openOrder } from './openOrder'

/** What a page that sells one goods tells of a purchase: the goods' own page, and those of its teams. */
export interface BuyRequest {
  detailInfo: GoodsDetailInfo
  /** 0 or nothing while none is chosen. */
  option_id?: Id
  total: number
  /** The shopper buys alone, at the normal price, though the goods are in an activity. */
  is_origin?: boolean
  /** The team that he opens or joins. */
  extend_params?: TeamParameters
  /** The live room from which he came. */
  liverId?: Id
}

const lacksLevel = (team?: TeamParameters) => team?.is_ladder === '1' && !Number(team.ladder)

/** What the shopper must choose before he can buy; the page then opens the picker, unless the tap came from there. */
export const tipBeforeOper = (request: BuyRequest, fromPicker = false): string | undefined => {
  const { detailInfo, option_id, is_origin, extend_params } = request
  const { has_option, form_data } = detailInfo.data.goods
  if (isBooked(detailInfo.data.goods) && !fromPicker) return '请选择预约时间'
  const groups = is_origin ? undefined : detailInfo.activity?.groups
  if (isOn(has_option) || (form_data && !fromPicker)) {
    if (!isOn(has_option) || !Number(option_id) || !fromPicker) return '请选择商品规格'
    return groups && lacksLevel(extend_params) ? '请选择拼团类型' : undefined
  }
  const isLadder = String(groups?.inner_type) === '1'
  return isLadder && (!fromPicker || !extend_params || lacksLevel(extend_params)) ? '请选择拼团类型' : undefined
}

/** The quantity that the activity or the goods' own limits allow. */
export const handleLimit = ({ detailInfo, total, is_origin, extend_params }: BuyRequest): Allowed => {
  const { activity, data } = detailInfo
  const name = getActivityName(activity)
  if (!is_origin && name && SINGLE_BUY_ACTIVE.includes(name)) {
    const record = activity![name]!
    const opensTeam = (name === 'groups' || name === 'groupsRebate') && extend_params?.is_join !== '1'
    if (opensTeam && Number(activity?.[name]?.has_open)) return { refusal: '您已有正在进行的拼团' }
    if (activityLeft(record) < total) return { refusal: '购买超过限制' }
    const stock = Math.min(Number(record.activity_stock ?? 0), Number(data.goods.stock))
    return stock > 0 ? { total } : { refusal: '库存不足' }
  }
  if (name === 'presell') {
    const { limit_num = 0, member_goods_count = 0 } = activity?.presell ?? {}
    const isUsedUp = Number(limit_num) > 0 && Number(limit_num) <= Number(member_goods_count)
    return isUsedUp ? { refusal: '购买超过限制' } : { total: 1 }
  }
  return limitQuantity(data.goods, data.buy_num, total)
}

/** Puts the goods into the cart; what goes beyond a limit is for the back end to refuse. */
export const addCart = async (request: BuyRequest): Promise<boolean> => {
  const { detailInfo: info, option_id } = request
  const { goods } = info.data
  const { total = request.total } = handleLimit(request)
  const { is_activity_goods = 0 } = goods
  const isThere = await putIntoCart(info, { option_id: optionOf(goods, option_id), total, is_activity_goods })
  if (isThere) void decorator.getModule('diymenu').getCartNum(true)
  return isThere
}

/** The times that the shopper booked. */
const bookedTimes = (): OrderedTime[] =>
  Object.values(store.state.quickPurchase.appointList)
    .flat()
    .map(({ id, timestemp, total }) => ({ date: timestemp, appointment_id: id, total }))

/** Checks the purchase, puts the order together and opens its page; false when something is in the way. */
export const createOrder = async (request: BuyRequest): Promise<boolean> => {
  const { detailInfo: info, option_id, is_origin, extend_params: team, liverId } = request
  const { goods } = info.data
  const { total = request.total, refusal } = handleLimit(request)
  const times = isBooked(goods) ? bookedTimes() : []
  const obstacle =
    refusal ??
    obstacles.stock(goods.stock) ??
    obstacles.login() ??
    obstacles.permission(info.perm.buy, '您暂时没有购买权限!') ??
    (isBooked(goods) && !times.length ? '请选择预约时间' : undefined)
  if (isRefused(obstacle)) return false
  const ordered = { goods_id: goods.id, option_id: optionOf(goods, option_id), total }
  if ((await beginOrder({ info, ordered, team, times })) !== true) return false
  void openOrder({
    ...ordered,
    type: goods.type,
    ...shownTerms(info, is_origin),
    room_id: liverId || undefined,
  })
  return true
}

const noRoom = { room_id: '' as Id, broadcast_room_id: '' as Id }

/** The live room that sells the goods. */
export const getLiverStatus = async (goods_id?: Id): Promise<typeof noRoom> => {
  if (!goods_id) return noRoom
  const reply = await api.goodApi
    .getGoodsLiver({ goods_id }, { errorToast: false, cache: 10000 })
    .catch(() => undefined)
  return reply && succeeded(reply) ? reply : noRoom
}
