import type { Numeric } from '@/api/records/common'
import { goodsType } from '@/api/records/goods'
import {
  dispatch,
  orderActivity,
  orderStatus,
  presellType,
  type DiscountRules,
  type OrderDetail,
  type OrderGoodsRecord,
  type OrderRecord,
  type OrderStatus,
} from '@/api/records/order'
import { refundStatus } from '@/api/records/refund'
import { orderStates } from '@/common/orderStates'
import { readJson } from '@/util'
import { isOn } from '@/util/isOn'

/** An order from the list or from its own page. The back end uses different field names in the two. */
export type AnyOrder = OrderRecord | OrderDetail

export const isAt = ({ status }: Pick<AnyOrder, 'status'>, ...wanted: OrderStatus[]) => wanted.includes(status)

const isDetail = (order: AnyOrder): order is OrderDetail => 'comment_setting' in order

export const rulesOf = (order: AnyOrder): DiscountRules[] => {
  const rules = order.extra_discount_rules_package
  return (typeof rules === 'string' ? readJson<DiscountRules[]>(rules) : rules) ?? []
}

/** Whether the order is a pre-sale with a deposit. */
export const isDeposit = ({ presell_data }: AnyOrder) =>
  presell_data !== undefined && Number(presell_data.type) === presellType.deposit

/** Where each activity keeps its team, in the list and on the order's own page. */
const teams = {
  [orderActivity.groups]: { listed: 'groups_team_info', own: 'groups_data', page: '/pagesGoods/groups/detail' },
  [orderActivity.groupsRebate]: {
    listed: 'groups_rebate_team_info',
    own: 'groups_rebate_data',
    page: '/pagesGoods/groupsRebate/detail',
  },
  [orderActivity.groupsFission]: {
    listed: 'groups_fission_team_info',
    own: 'groups_fission_data',
    page: '/pagesGoods/groupsFission/detail',
  },
} as const

/** The team in which the order was placed, and the path of its page; undefined for an order without a team. */
export const teamOf = (order: AnyOrder) => {
  if (!(order.activity_type in teams)) return undefined
  const { listed, own, page } = teams[order.activity_type as keyof typeof teams]
  const team = isDetail(order) ? order[own] : order[listed]
  return { id: team?.id, isComplete: team?.success === '1', page }
}

export const isForming = (order: AnyOrder) => teamOf(order)?.isComplete === false

/** After-sales of the line were completed. */
export const isLineRefunded = ({ refund_status }: OrderGoodsRecord) =>
  [refundStatus.completed, refundStatus.completedByHand].some((over) => over === Number(refund_status))

export const isRefunded = (order: AnyOrder) =>
  isDetail(order) ? order.orderGoods.length > 0 && order.orderGoods.every(isLineRefunded) : order.refund_finish === '1'

/** The shop's contact for after-sales of a counting card; undefined if the buyer uses the request form instead. */
export const refundContactOf = (order: AnyOrder) => {
  const contact = isDetail(order) ? order.verify_counting_settings : order.verify_counting?.settings
  return isOn(contact?.refund_status) && Number(order.status) > 0 ? contact : undefined
}

/** Whether the buyer may confirm the pick-up himself, by the settings of a mall's merchant and of the counting card. */
export const verificationOf = (order: AnyOrder) => {
  const ofList = isDetail(order) ? undefined : order.verify_info
  const setting = isDetail(order) ? order.verify_setting : ofList?.verify_setting
  const uses: Numeric | undefined = isDetail(order)
    ? order.verify_info?.counting_times_can_use
    : order.verify_counting?.times_can_use
  return {
    isByMerchant: isDetail(order) || ofList?.verify_service === '1',
    merchantAllows: setting?.verify_buyers_independent === '1',
    cardAllows: String(uses) !== '-1',
  }
}

/** Goods are picked up, services are verified. */
export const verifyWord = ({ orderGoods }: AnyOrder) => (orderGoods[0]?.type === goodsType.physical ? '自提' : '核销')

/** The `create_from` of an order that the shop placed for a customer. */
export const madeByShop = 55

/** Whether the shop placed the order for a customer: he can't request after-sales in the app. */
export const isCustomOrder = ({ create_from, custom_order_data }: AnyOrder) =>
  Number(create_from) === madeByShop && Number(custom_order_data?.custom_order_pay_type) === 0

export const stateOf = (order: AnyOrder) => {
  const { status, dispatch_type } = order
  if (isRefunded(order)) return '售后完成'
  if (status === orderStatus.toSend && isForming(order)) return '待成团'
  const isWaiting = status === orderStatus.onItsWay && dispatch_type === dispatch.pickUp
  return isWaiting ? `待${verifyWord(order)}` : orderStates[status]
}
