import { filled, oneOf } from '../asked'
import { fromNow } from '../clock'
import { findItem, findOwnItem, ownedBy, pageOf, remove } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import type { Order } from '../seed/orders'
import { trace } from '../seed/parcels'
import { closeOrder } from '../trade/cancellation'
import { keptLines } from '../trade/lines'
import { isPending } from '../trade/refund'
import { complete } from '../trade/shipping'
import { handOver } from '../trade/verification'
import { commentSetting, listedOrder, orderDetail, parcelsOf, shopGoodsOf, voucherOf } from '../views/orders'

type Shopper = Pick<Visit, 'state' | 'member'>

/** The member's orders, the newest first. */
const ordersOf = ({ state, member }: Shopper) => ownedBy(state.orders, member).filter(({ is_deleted }) => !is_deleted)

export const orderOf = (visit: Shopper, id: string | undefined) => findItem(ordersOf(visit), id, '订单不存在')

const statuses = { pay: ['0'], send: ['10', '11'], pick: ['20'], finish: ['30'] }

const listed = (visit: Shopper & { data: { page?: string } }, wanted?: string[]) => {
  const orders = ordersOf(visit).filter(({ status }) => !wanted || wanted.includes(status))
  const { list, ...page } = pageOf(orders, visit.data.page, 10)
  return { ...page, list: list.map((order) => listedOrder(visit.state, order)), comment_setting: commentSetting }
}

/** The lines of an order that can still be reviewed. Only completed orders have any. */
const uncommented = (order: Order) =>
  order.status !== '30' || order.comment_status
    ? []
    : keptLines(order).filter(({ id }) => !order.commented?.includes(Number(id)))

export const order = replies('orderApi', {
  allOrderList: (visit) => listed(visit),
  payOrderList: (visit) => listed(visit, statuses.pay),
  sendOrderList: (visit) => listed(visit, statuses.send),
  pickOrderList: (visit) => listed(visit, statuses.pick),
  finishOrderList: (visit) => listed(visit, statuses.finish),
  deleteOrderList: (visit) => listed(visit, []),

  orderDetail: (visit) => orderDetail(visit.state, orderOf(visit, visit.data.order_id)),

  checkOrderStatus(visit) {
    orderOf(visit, visit.data.order_id)
    return {}
  },

  cancelOrder(visit) {
    const order = orderOf(visit, visit.data.id)
    if (order.status === '-1') throw refuse(221001, '订单已取消')
    if (order.status !== '0') throw refuse(221001, '订单已支付，不能取消')
    if (Number(order.presell_data?.status) === 1) throw refuse(221001, '定金已支付，不能取消')
    closeOrder(visit.state, order, '买家取消订单')
    return {}
  },

  deleteOrder(visit) {
    const order = orderOf(visit, visit.data.id)
    if (!['30', '-1'].includes(order.status)) throw refuse(221002, '订单尚未完成，不能删除')
    if (visit.state.refunds.some((refund) => refund.order_id === order.id && isPending(refund)))
      throw refuse(221002, '订单正在售后中，不能删除')
    order.is_deleted = true
    return {}
  },

  finishOrder(visit) {
    const order = orderOf(visit, visit.data.id)
    if (order.dispatch_type === '20') throw refuse(221003, '请到店核销该订单')
    complete(visit.state, order)
    return {}
  },

  getFirstCloseOrder({ state, shopper }) {
    const unpaid = shopper ? ordersOf({ state, member: shopper }).filter(({ status }) => status === '0') : []
    const [first] = unpaid.sort((one, other) => one.auto_close_time.localeCompare(other.auto_close_time))
    if (!first) return { order: {} }
    return { order: { id: first.id, auto_close_time: first.auto_close_time, goods_info: first.orderGoods } }
  },

  getTotal(visit) {
    const orders = ordersOf(visit)
    const count = (wanted: string[]) => orders.filter(({ status }) => wanted.includes(status)).length
    return {
      wait_pay: count(statuses.pay),
      wait_send: count(statuses.send),
      wait_receive: count(statuses.pick),
      finish: count(statuses.finish),
      refund: ownedBy(visit.state.refunds, visit.member).filter(({ status }) => status >= 0 && status < 10).length,
      all: orders.length,
    }
  },

  getPackageList(visit) {
    return { list: parcelsOf(orderOf(visit, visit.data.order_id)) }
  },

  getPackage(visit) {
    const order = orderOf(visit, visit.data.order_id)
    const parcel = parcelsOf(order).find(({ id }) => String(id) === visit.data.package_id)
    const { address_province, address_city, address_area, address_detail } = order
    return {
      express_name: '顺达速运',
      express_sn: `SD${order.order_no.slice(8)}${parcel?.id ?? ''}`,
      address: [address_province, address_city, address_area, address_detail].join(''),
      express: { data: trace(order.arrived_at, order.sent_at?.[Number(parcel?.id)]) },
      order_goods: parcel?.goods_list ?? order.orderGoods,
    }
  },

  getVerifyInfo: (visit) => ({ data: voucherOf(visit.state, orderOf(visit, visit.data.order_id)) ?? {} }),

  confirmVerify(visit) {
    handOver(visit.state, orderOf(visit, visit.data.order_id))
    return {}
  },

  getContact: ({ data, state, member }) => pageOf(ownedBy(state.contacts, member), data.page),

  deleteContact: ({ data, state, member }) => remove(state.contacts, findOwnItem(state.contacts, member, data.id)),

  getCommentList(visit) {
    const order = orderOf(visit, visit.data.order_id)
    return pageOf(uncommented(order), visit.data.page)
  },

  getCommentGoods(visit) {
    return { goods: findItem(ordersOf(visit).flatMap(uncommented), visit.data.order_goods_id, '该商品已评价') }
  },

  submitComment(visit) {
    const { data, state, member } = visit
    const order = ordersOf(visit).find(({ orderGoods }) =>
      orderGoods.some(({ id }) => String(id) === data.order_goods_id),
    )
    if (!order) throw refuse(404, '订单不存在')
    if (order.status !== '30') throw refuse(221005, '订单完成后才能评价')
    const line = findItem(uncommented(order), data.order_goods_id, '该商品已评价')
    state.comments.unshift({
      goods_id: shopGoodsOf(order, line),
      avatar: member.avatar,
      nickname: member.nickname,
      member_level_name: member.level_name,
      level: oneOf(['1', '2', '3', '4', '5'], data.level, '请选择评分'),
      create_time: fromNow(),
      content: filled(data.content, '请填写评价内容'),
      option_title: line.option_title,
      images: [data.images ?? []].flat(),
    })
    order.commented = [...(order.commented ?? []), Number(line.id)]
    if (!uncommented(order).length) order.comment_status = 1
    return {}
  },
})
