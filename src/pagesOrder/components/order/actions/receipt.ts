import { api } from '@/api'
import { goodsType } from '@/api/records/goods'
import { dispatch, orderActivity, orderStatus, orderType, type OrderDetail } from '@/api/records/order'
import { addOnce, higherCount } from '@/common/addOnce'
import { sendOnce } from '@/common/sendOnce'
import { isMultiMerchant } from '@/mall'
import { router } from '@/router'
import { store } from '@/store'
import { isOn } from '@/util/isOn'
import { isAt, verificationOf, verifyWord, type AnyOrder } from '../orderFacts'
import type { OrderAction, OrderPlace } from './action'
import { hasStatus, loadDetail } from './orderDetail'

const isWaitingAtPoint = (order: AnyOrder) =>
  isAt(order, orderStatus.onItsWay) && order.dispatch_type === dispatch.pickUp

const canConfirmPickUp = (order: AnyOrder) => {
  const { isByMerchant, merchantAllows, cardAllows } = verificationOf(order)
  if (isMultiMerchant()) return isByMerchant && merchantAllows
  return isOn(store.state.setting.verifySetting.verify_buyers_independent) && cardAllows
}

/** How many times the order was verified: once, or several times for a counting card. */
const visits = ({ status, verify_counting_code = [] }: OrderDetail) =>
  verify_counting_code.filter(({ is_used }) => Number(is_used)).length + Number(status === orderStatus.completed)

/** The activities whose orders earn no reward when their receipt is confirmed. */
const unrewarded: Record<OrderPlace, string[]> = {
  list: [orderActivity.groups, orderActivity.groupsRebate],
  detail: [orderActivity.groups],
}

/** The actions on an order that is on its way, until its receipt. */
export const receiptActions = {
  express: {
    label: '查看物流',
    position: { list: 3, detail: 3 },
    isShown: (order) =>
      order.dispatch_type === dispatch.express &&
      (isAt(order, orderStatus.partlySent, orderStatus.completed) ||
        (isAt(order, orderStatus.onItsWay) && order.orderGoods[0]?.type === goodsType.physical)),
    act({ id, orderGoods }) {
      const parcels = [...new Set(orderGoods.map(({ package_id }) => package_id))]
      return parcels.length === 1
        ? router.auto({ path: '/pagesOrder/package/detail', query: { package_id: parcels[0], order_id: id } })
        : router.auto({ path: '/pagesOrder/package/list', query: { id } })
    },
  },
  getVerifyInfo: {
    label: '查看券码',
    position: { list: 4 },
    isShown: (order) =>
      isWaitingAtPoint(order) &&
      (isMultiMerchant() ? verificationOf(order).isByMerchant : Boolean(store.state.setting.verifySetting.verify_perm)),
    act: (order, page) => page.showCode(order),
  },
  confirmVerify: {
    label: (order) => `确认${verifyWord(order)}`,
    position: { list: 5, detail: 12 },
    main: true,
    isShown: (order) => isWaitingAtPoint(order) && canConfirmPickUp(order),
    act(order, page) {
      const { id: order_id, sub_shop_id, dispatch_type, order_type } = order
      return page.change(order, {
        question: {
          title: dispatch_type === dispatch.pickUp && order_type === orderType.pickUp ? '确认自提' : '确认核销',
          content: '确认后订单核销码失效，同时订单将自动变更为已完成',
        },
        carryOut: () =>
          addOnce(
            `visit for order ${order_id}`,
            higherCount(async (anew) => visits(await loadDetail(order_id, anew))),
            () => api.orderApi.confirmVerify({ order_id, ...(isMultiMerchant() && { sub_shop_id }) }),
          ),
        done: '已完成',
      })
    },
  },
  sendOrder: {
    label: '确认收货',
    position: { list: 6, detail: 10 },
    main: true,
    isShown: (order) => isAt(order, orderStatus.onItsWay) && order.dispatch_type !== dispatch.pickUp,
    async act(order, page) {
      const { id } = order
      const isReceived = await page.change(order, {
        question: { content: '确定收到所有商品了吗？' },
        carryOut: () => sendOnce(api.orderApi.finishOrder({ id }), hasStatus(id, orderStatus.completed)),
      })
      if (isReceived && !unrewarded[page.place].includes(order.activity_type)) page.showRewards(order)
    },
  },
} satisfies Record<string, OrderAction>
