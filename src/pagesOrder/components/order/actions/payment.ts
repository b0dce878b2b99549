import { api } from '@/api'
import { orderActivity, orderStatus, presellStatus } from '@/api/records/order'
import { sendOnce } from '@/common/sendOnce'
import { orderDeadline } from '../orderDeadline'
import { isAt, type AnyOrder } from '../orderFacts'
import type { OrderAction } from './action'
import { hasStatus } from './orderDetail'

/** Cancelling would lose a deposit. Without `presell_data` it is unknown whether one was paid. */
const mayHavePaidDeposit = ({ activity_type, presell_data }: AnyOrder) =>
  activity_type === orderActivity.presell && (!presell_data || Number(presell_data.status) === presellStatus.restDue)

/** The actions on an unpaid order. */
export const paymentActions = {
  cancelOrder: {
    label: '取消订单',
    position: { list: 1, detail: 1 },
    isShown: (order) => isAt(order, orderStatus.unpaid) && !mayHavePaidDeposit(order),
    act: (order, page) =>
      page.change(order, {
        question: { content: '确定取消订单吗？' },
        carryOut: () => sendOnce(api.orderApi.cancelOrder({ id: order.id }), hasStatus(order.id, orderStatus.closed)),
      }),
  },
  payOrder: {
    label: { list: '去支付', detail: '立即付款' },
    position: { list: 2, detail: 2 },
    main: true,
    isShown: (order) => isAt(order, orderStatus.unpaid),
    isDisabled: (order) => orderDeadline(order).kind === 'restOpens',
    act: (order, page) => page.pay(order),
  },
} satisfies Record<string, OrderAction>
