import type { OrderDetail, OrderRecord } from '@/api/records/order'
import type { PackageRecord } from '@/api/records/parcel'
import type { VoucherRecord } from '@/api/records/voucher'
import type { Order } from '../seed/orders'
import { countedUses, hasExpired, usesLeft } from '../services'
import type { State } from '../state'
import { isComplete } from './teams'

export const commentSetting = { order_comment: 1 }

/** The team of an order, if it was placed in one. */
export const teamOf = ({ teams }: State, { team_id }: Order) => teams.find(({ id }) => id === team_id)

/** The team as the app receives it: each kind of team sale has a field of its own for it. */
const teamInfo = (state: State, order: Order): OrderRecord['groups_team_info'] => {
  const team = teamOf(state, order)
  return team && { id: team.id, success: isComplete(team) ? '1' : '0' }
}

export const shopOf = (
  { merchants }: State,
  { sub_shop_id }: Pick<Order, 'sub_shop_id'>,
): OrderRecord['sub_shop_info'] => {
  const merchant = merchants.find(({ id }) => id === sub_shop_id)
  return merchant && { sub_shop_logo: merchant.logo, sub_shop_name: merchant.name, is_self_shop: merchant.is_self_shop }
}

const anyPoint = {
  title: '',
  province: '',
  city: '',
  area: '',
  address: '',
  mobile: '',
  latitude: 0,
  longitude: 0,
}

/** The voucher that the buyer shows when he picks the order up. */
export const voucherOf = (state: State, order: Order): VoucherRecord | undefined => {
  if (order.dispatch_type !== '20') return undefined
  const point = state.pickUpPoints.find(({ id }) => id === order.pick_up_point_id) ?? anyPoint
  const counting = order.verify_counting
  const isUsed = counting ? !usesLeft(order) : order.status === '30'
  const hasBegun = order.verify_counting_code?.some(({ is_used }) => Number(is_used))
  return {
    ...point,
    distance: 0,
    verify_point_id: order.pick_up_point_id,
    code: order.code,
    status: isUsed ? 10 : hasExpired(order) ? -1 : hasBegun ? 9 : 0,
    buyer_name: order.buyer_name,
    buyer_mobile: order.buyer_mobile,
    ...(counting && {
      counting_times_can_use: counting.times_can_use,
      counting_can_use_number: countedUses(order),
      counting_time_limit_start: counting.time_limit_start,
      counting_time_limit_end: counting.time_limit_end,
    }),
  }
}

/** Orders that cost only points have empty amounts of money. */
const amountsOf = ({ activity_type, pay_price, goods_price }: Order) =>
  activity_type === '5' && !Number(pay_price) ? { pay_price: '', goods_price: '' } : { pay_price, goods_price }

export const listedOrder = (state: State, order: Order): OrderRecord => ({
  ...order,
  ...amountsOf(order),
  extra_discount_rules_package: JSON.stringify(order.rules),
  verify_info: { verify_service: '1', verify_setting: { verify_buyers_independent: '1' } },
  sub_shop_info: shopOf(state, order),
  groups_team_info: teamInfo(state, order),
  groups_rebate_team_info: teamInfo(state, order),
  groups_fission_team_info: teamInfo(state, order),
})

/** The product of a line. In orders of the points mall, the line names the item that sells it. */
export const shopGoodsOf = ({ taken }: Order, { id, goods_id }: Order['orderGoods'][number]) =>
  taken?.find(({ line_id }) => line_id === id)?.goods_id ?? Number(goods_id)

export const orderDetail = (state: State, order: Order): OrderDetail => ({
  ...order,
  ...amountsOf(order),
  extra_discount_rules_package: order.rules,
  appointment_info: order.orderGoods.flatMap(({ appointment_info }) => appointment_info ?? []),
  verify_info: voucherOf(state, order),
  verify_setting: { verify_buyers_independent: '1' },
  sub_shop_info: shopOf(state, order),
  dispatch_verify_point_count: state.pickUpPoints.length,
  groups_data: teamInfo(state, order),
  groups_rebate_data: teamInfo(state, order),
  groups_fission_data: teamInfo(state, order),
  goods_info: order.orderGoods.map((line) => ({
    goods_id: line.goods_id,
    shop_goods_id: shopGoodsOf(order, line),
    type: line.type,
  })),
  comment_setting: commentSetting,
})

/** The parcels that were sent so far, with the lines in each. */
export const parcelsOf = ({ orderGoods }: Order): PackageRecord[] => {
  const ids = new Set(orderGoods.flatMap(({ package_id }) => package_id || []))
  return [...ids].map((id) => {
    const goods_list = orderGoods.filter(({ package_id }) => package_id === id)
    return { id, goods_count: goods_list.reduce((sum, { total }) => sum + Number(total), 0), goods_list }
  })
}
