import { api } from '@/api'
import type { Id } from '@/api/records/common'
import type { OrderDetail, OrderGoodsRecord, OrderStatus } from '@/api/records/order'
import type { RequestSettings } from '@/api/request/types'
import { addOnce, higherCount } from '@/common/addOnce'
import { isRowGone, sendOnce, successOrThrow } from '@/common/sendOnce'
import { isMultiMerchant } from '@/mall'
import { router } from '@/router'
import type { OrderAction } from './orderButtons'
import { teamOf, type AnyOrder } from './orderFacts'

interface Operation {
  question: (order: AnyOrder) => { title?: string; content: string }
  /** Returns undefined unless it was done. */
  carryOut: (order: AnyOrder) => Promise<unknown>
  /** What the shopper is told when it is done. */
  done?: string
}

const isPickUp = ({ dispatch_type, order_type }: AnyOrder) => dispatch_type === '20' && order_type === '10'

const loadDetail = (order_id: Id, settings: RequestSettings) =>
  successOrThrow(api.orderApi.orderDetail({ order_id }, settings))

const hasStatus = (id: Id, status: OrderStatus) => async (anew: RequestSettings) =>
  (await loadDetail(id, anew)).status === status

/** How often something was handed over: a counting card lasts for several visits. */
const visits = ({ status, verify_counting_code = [] }: OrderDetail) =>
  verify_counting_code.filter(({ is_used }) => Number(is_used)).length + Number(status === '30')

/** What the shopper is asked about before the back end does it. */
export const operations: Partial<Record<OrderAction, Operation>> = {
  cancelOrder: {
    question: () => ({ content: '确定取消订单吗？' }),
    carryOut: ({ id }) => sendOnce(api.orderApi.cancelOrder({ id }), hasStatus(id, '-1')),
  },
  deleteOrder: {
    question: () => ({ content: '确定删除订单吗？' }),
    carryOut: ({ id }) =>
      sendOnce(api.orderApi.deleteOrder({ id }), (anew) =>
        isRowGone(
          (page) => successOrThrow(api.orderApi.allOrderList({ page }, anew)),
          (order) => String(order.id) === String(id),
        ),
      ),
    done: '删除成功',
  },
  sendOrder: {
    question: () => ({ content: '确定收到所有商品了吗？' }),
    carryOut: ({ id }) => sendOnce(api.orderApi.finishOrder({ id }), hasStatus(id, '30')),
  },
  confirmVerify: {
    question: (order) => ({
      title: isPickUp(order) ? '确认自提' : '确认核销',
      content: '确认后订单核销码失效，同时订单将自动变更为已完成',
    }),
    carryOut: ({ id: order_id, sub_shop_id }) =>
      addOnce(
        `visit for order ${order_id}`,
        higherCount(async (anew) => visits(await loadDetail(order_id, anew))),
        () => api.orderApi.confirmVerify({ order_id, ...(isMultiMerchant() && { sub_shop_id }) }),
      ),
    done: '已完成',
  },
}

/** After-sales concern the whole order, or the given line alone. */
export const refundTarget = ({ id }: AnyOrder, line?: OrderGoodsRecord) => ({
  order_id: id,
  ...(line && { order_goods_id: line.id }),
})

const distinct = <Value>(values: Value[]) => [...new Set(values)]

const openTeam = (order: AnyOrder) => {
  const team = teamOf(order)
  return team && router.auto({ path: team.page, query: { team_id: team.id } })
}

/** What a page of its own shows or does. */
export const journeys: Partial<Record<OrderAction, (order: AnyOrder, line?: OrderGoodsRecord) => unknown>> = {
  express({ id, orderGoods }) {
    const parcels = distinct(orderGoods.map(({ package_id }) => package_id))
    return parcels.length === 1
      ? router.auto({ path: '/pagesOrder/package/detail', query: { package_id: parcels[0], order_id: id } })
      : router.auto({ path: '/pagesOrder/package/list', query: { id } })
  },
  comment({ id, orderGoods }) {
    const lines = distinct(orderGoods.map((line) => line.id))
    return lines.length === 1
      ? router.auto({ path: '/pagesOrder/comment/index', query: { id: lines[0], order_id: id } })
      : router.auto({ path: '/pagesOrder/comment/list', query: { order_id: id } })
  },
  refundDetail: (order, line) =>
    router.auto({ path: '/pagesOrder/refund/detail', query: { ...refundTarget(order, line) } }),
  goRebate: ({ id }) => router.auto({ path: '/pagesGoods/groupsRebate/reward', query: { id } }),
  groupsDetail: openTeam,
  groupsFissionDetail: openTeam,
}
