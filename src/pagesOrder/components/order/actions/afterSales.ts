import { api, fresh, successOf } from '@/api'
import { goodsType } from '@/api/records/goods'
import { dispatch, orderStatus, type OrderDetail, type OrderGoodsRecord } from '@/api/records/order'
import { showWaiting } from '@/common/task'
import { router } from '@/router'
import { call } from '@/shell'
import { isOn } from '@/util/isOn'
import { isAt, isCustomOrder, isForming, isLineRefunded, refundContactOf, type AnyOrder } from '../orderFacts'
import type { OrderAction } from './action'

/** Whether the status of the order, or of one of its lines, still allows a request for after-sales. */
const isInTime = (part: AnyOrder | OrderGoodsRecord, { refund_setting }: AnyOrder) =>
  isAt(part, orderStatus.completed)
    ? isOn(refund_setting?.refund_time_status)
    : isAt(part, orderStatus.toSend, orderStatus.partlySent, orderStatus.onItsWay)

/** Whether all products of the order allow the same kind of after-sales, so that one request can cover them. */
const sharesKind = ({ orderGoods }: AnyOrder) =>
  (['exchange', 'refund', 'return'] as const).some((kind) =>
    orderGoods.every(({ refund_rule }) => refund_rule?.[kind] === '1'),
  )

/** No request while a team is still open, while a rider is under way, or where the shop handles after-sales itself. */
const isRefundable = (order: AnyOrder) =>
  !isForming(order) &&
  !isCustomOrder(order) &&
  !refundContactOf(order) &&
  !(isAt(order, orderStatus.onItsWay) && order.dispatch_type === dispatch.intracity)

/** After-sales of the whole order are under way or over: its lines have none of their own. */
const isForWholeOrder = ({ refund_type }: AnyOrder) => isOn(refund_type)

/** Lines with card keys have no after-sales: the keys are known to the buyer. */
const isOfKeys = ({ orderGoods: [first] }: OrderDetail) => first.type === goodsType.cardKey

/** The query of a case: for one line or, without it, for the whole order. */
const targetOf = ({ id }: AnyOrder, line?: OrderGoodsRecord) => ({
  order_id: id,
  ...(line && { order_goods_id: line.id }),
})

/** The codes of `refund_click_type`: how a buyer contacts the shop about a counting card. */
const contactBy = { popUp: 1, phoneCall: 2 }

/** The actions for after-sales of an order, or of one of its lines. */
export const afterSalesActions = {
  refund: {
    label: '申请售后',
    position: { detail: 4 },
    isShown: (order) => isInTime(order, order) && !isOn(order.is_refund) && sharesKind(order) && isRefundable(order),
    isShownAtLine: (order, line) =>
      !isOfKeys(order) &&
      !isForWholeOrder(order) &&
      !isLineRefunded(line) &&
      line.is_single_refund === '0' &&
      Object.values(line.refund_rule ?? {}).includes('1') &&
      isOn(order.refund_setting?.single_refund_enable) &&
      isInTime(line, order) &&
      isRefundable(order),
    async act(order, page, line) {
      const query = targetOf(order, line)
      // Asks first, as the back end may no longer allow after-sales: its toast then says why.
      const isAllowed = await showWaiting(successOf(api.orderApi.refundInfo(query, fresh)))
      if (isAllowed && page.isOnScreen()) await router.auto({ path: '/pagesOrder/refund/start', query })
    },
  },
  refundDetail: {
    label: '售后详情',
    position: { detail: 6 },
    isShown: isForWholeOrder,
    isShownAtLine: (order, { is_single_refund }) =>
      !isOfKeys(order) &&
      !isForWholeOrder(order) &&
      isOn(order.is_refund) &&
      isOn(is_single_refund) &&
      !isCustomOrder(order),
    act: (order, _page, line) => router.auto({ path: '/pagesOrder/refund/detail', query: targetOf(order, line) }),
  },
  verifyCounting: {
    label: (order) => refundContactOf(order)?.refund_name || '售后客服',
    position: { list: 11, detail: 5 },
    main: 'list',
    isShown: (order) => Boolean(refundContactOf(order)),
    isShownAtLine: (order) => order.orderGoods[0].type === goodsType.countingCard && Boolean(refundContactOf(order)),
    act(order, page) {
      const contact = refundContactOf(order)
      const way = Number(contact?.refund_click_type)
      if (contact && way === contactBy.popUp) page.showContact(contact)
      else if (way === contactBy.phoneCall && contact?.refund_phone_number) call(contact.refund_phone_number)
    },
  },
} satisfies Record<string, OrderAction>
