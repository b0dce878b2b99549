import { api } from '@/api'
import { orderActivity, orderStatus } from '@/api/records/order'
import { isRowGone, sendOnce, successOrThrow } from '@/common/sendOnce'
import { router } from '@/router'
import { isAt, isRefunded } from '../orderFacts'
import type { OrderAction } from './action'

/** The actions on an order that is completed or closed. */
export const finishedActions = {
  deleteOrder: {
    label: '删除订单',
    position: { list: 9, detail: 7 },
    staysAfterRefund: true,
    isShown: (order) => isRefunded(order) || isAt(order, orderStatus.completed, orderStatus.closed),
    act: (order, page) =>
      page.change(order, {
        question: { content: '确定删除订单吗？' },
        carryOut: () =>
          sendOnce(api.orderApi.deleteOrder({ id: order.id }), (anew) =>
            isRowGone(
              (page) => successOrThrow(api.orderApi.allOrderList({ page }, anew)),
              ({ id }) => String(id) === String(order.id),
            ),
          ),
        done: '删除成功',
        isDeletion: true,
      }),
  },
  comment: {
    label: { list: '评价', detail: '立即评价' },
    position: { list: 10, detail: 13 },
    main: true,
    isShown: (order, canComment) =>
      canComment &&
      isAt(order, orderStatus.completed) &&
      Number(order.comment_status) === 0 &&
      order.activity_type !== orderActivity.pointsMall,
    act({ id: order_id, orderGoods }) {
      const lines = [...new Set(orderGoods.map(({ id }) => id))]
      return lines.length === 1
        ? router.auto({ path: '/pagesOrder/comment/index', query: { id: lines[0], order_id } })
        : router.auto({ path: '/pagesOrder/comment/list', query: { order_id } })
    },
  },
} satisfies Record<string, OrderAction>
