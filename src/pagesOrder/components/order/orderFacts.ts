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

/** An order as a list holds it, or as its own page does: they name and wrap some things apart. */
export type AnyOrder = OrderRecord | OrderDetail

export const isAt = ({ status }: Pick<AnyOrder, 'status'>, ...wanted: OrderStatus[]) => wanted.includes(status)

const isDetail = (order: AnyOrder): order is OrderDetail => 'comment_setting' in order

export const rulesOf = (order: AnyOrder): DiscountRules[] => {
  const rules = order.extra_discount_rules_package
  return (typeof rules === 'string' ? readJson<DiscountRules[]>(rules) : rules) ?? []
}

/** A pre-sale that is paid in two parts. */
export const isDeposit = ({ presell_data }: AnyOrder) =>
  presell_data !== undefined && Number(presell_data.type) === presellType.deposit

/** The kinds of team by the activity of their orders. */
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

/** The team in which the order was placed, and its page. */
export const teamOf = (order: AnyOrder) => {
  if (!(order.activity_type in teams)) return undefined
  const { listed, own, page } = teams[order.activity_type as keyof typeof teams]
  const team = isDetail(order) ? order[own] : order[listed]
  return { id: team?.id, isComplete: team?.success === '1', page }
}

export const isForming = (order: AnyOrder) => teamOf(order)?.isComplete === false

/** After-sales of the line are over. */
export const isLineRefunded = ({ refund_status }: OrderGoodsRecord) =>
  [refundStatus.completed, refundStatus.completedByHand].some((over) => over === Number(refund_status))

export const isRefunded = (order: AnyOrder) =>
  isDetail(order) ? order.orderGoods.length > 0 && order.orderGoods.every(isLineRefunded) : order.refund_finish === '1'

/** How after-sales of a counting card are asked for, where not by a request. */
export const refundContactOf = (order: AnyOrder) => {
  const contact = isDetail(order) ? order.verify_counting_settings : order.verify_counting?.settings
  return isOn(contact?.refund_status) && Number(order.status) > 0 ? contact : undefined
}

/** What the merchant of a mall and the counting card say of a buyer who confirms the pick-up alone. */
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

/** Where an order comes from that the shop made for a customer. */
export const madeByShop = 55

/** Placed by the shop for a customer, who can't ask for after-sales here. */
export const isCustomOrder = ({ create_from, custom_order_data }: AnyOrder) =>
  Number(create_from) === madeByShop && Number(custom_order_data?.custom_order_pay_type) === 0

export const stateOf = (order: AnyOrder) => {
  const { status, dispatch_type } = order
  if (isRefunded(order)) return '售后完成'
  if (status === orderStatus.toSend && isForming(order)) return '待成团'
  const isWaiting = status === orderStatus.onItsWay && dispatch_type === dispatch.pickUp
  return isWaiting ? `待${verifyWord(order)}` : orderStates[status]
}
