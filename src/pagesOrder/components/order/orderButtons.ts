import type { OrderStatus } from '@/api/records/order'
import { freeOrderWords, isMultiMerchant } from '@/mall'
import { store } from '@/store'
import { isOn } from '@/util/isOn'
import { orderDeadline } from './orderDeadline'
import {
  isCustomOrder,
  isForming,
  isRefunded,
  refundContactOf,
  verificationOf,
  verifyWord,
  type AnyOrder,
} from './orderFacts'

/** What a shopper can do with an order. */
export type OrderAction =
  | 'cancelOrder'
  | 'payOrder'
  | 'express'
  | 'getVerifyInfo'
  | 'confirmVerify'
  | 'refund'
  | 'refundDetail'
  | 'verifyCounting'
  | 'sendOrder'
  | 'groupsDetail'
  | 'groupsFissionDetail'
  | 'goRebate'
  | 'deleteOrder'
  | 'comment'

/** Where the buttons stand: on a card of the order list, or at the foot of the order's own page. */
export type OrderPlace = 'list' | 'detail'

interface ButtonRule {
  label: string | Record<OrderPlace, string> | ((order: AnyOrder) => string)
  /** Filled with the colour of the theme, everywhere or in one place. */
  main?: true | OrderPlace
  shown: (order: AnyOrder, canComment: boolean) => boolean
  disabled?: (order: AnyOrder) => boolean
}

const isAt = ({ status }: AnyOrder, ...wanted: OrderStatus[]) => wanted.includes(status)

const isWaitingAtPoint = (order: AnyOrder) => isAt(order, '20') && order.dispatch_type === '20'

/** Whether after-sales may still be asked for in this state of an order or of one of its lines. */
export const isInRefundTime = (status: OrderStatus, { refund_setting }: AnyOrder) =>
  status === '30' ? isOn(refund_setting?.refund_time_status) : ['10', '11', '20'].includes(status)

/** One kind of after-sales is open to all goods of the order. */
const sharesRefundKind = ({ orderGoods }: AnyOrder) =>
  (['exchange', 'refund', 'return'] as const).some((kind) =>
    orderGoods.every(({ refund_rule }) => refund_rule?.[kind] === '1'),
  )

/** Neither an open team nor goods on their way through the city can be given back. */
export const isRefundable = (order: AnyOrder) =>
  !isForming(order) &&
  !isCustomOrder(order) &&
  !refundContactOf(order) &&
  !(isAt(order, '20') && order.dispatch_type === '30')

const canConfirmPickUp = (order: AnyOrder) => {
  const { isByMerchant, merchantAllows, cardAllows } = verificationOf(order)
  if (isMultiMerchant()) return isByMerchant && merchantAllows
  return isOn(store.state.setting.verifySetting.verify_buyers_independent) && cardAllows
}

const buttons: Record<OrderAction, ButtonRule> = {
  cancelOrder: {
    label: '取消订单',
    shown: (order) =>
      isAt(order, '0') &&
      // A deposit is not given back.
      (order.activity_type !== '1' || (order.presell_data !== undefined && Number(order.presell_data.status) !== 1)),
  },
  payOrder: {
    label: { list: '去支付', detail: '立即付款' },
    main: true,
    shown: (order) => isAt(order, '0'),
    disabled: (order) => orderDeadline(order).kind === 'restOpens',
  },
  express: {
    label: '查看物流',
    shown: (order) =>
      order.dispatch_type === '10' &&
      (isAt(order, '11', '30') || (isAt(order, '20') && order.orderGoods[0]?.type === '0')),
  },
  getVerifyInfo: {
    label: '查看券码',
    shown: (order) =>
      isWaitingAtPoint(order) &&
      (isMultiMerchant() ? verificationOf(order).isByMerchant : Boolean(store.state.setting.verifySetting.verify_perm)),
  },
  confirmVerify: {
    label: (order) => `确认${verifyWord(order)}`,
    main: true,
    shown: (order) => isWaitingAtPoint(order) && canConfirmPickUp(order),
  },
  refund: {
    label: '申请售后',
    shown: (order) =>
      isInRefundTime(order.status, order) && order.is_refund === '0' && sharesRefundKind(order) && isRefundable(order),
  },
  refundDetail: { label: '售后详情', shown: ({ refund_type }) => refund_type === '1' },
  verifyCounting: {
    label: (order) => refundContactOf(order)?.refund_name || '售后客服',
    main: 'list',
    shown: (order) => Boolean(refundContactOf(order)),
  },
  sendOrder: { label: '确认收货', main: true, shown: (order) => isAt(order, '20') && order.dispatch_type !== '20' },
  groupsDetail: {
    label: '查看团详情',
    main: true,
    shown: (order) => isAt(order, '10') && ['3', '4'].includes(order.activity_type),
  },
  groupsFissionDetail: {
    label: () => `查看${freeOrderWords().miandan}详情`,
    main: true,
    shown: (order) => isAt(order, '10', '20', '30') && order.activity_type === '6',
  },
  goRebate: { label: '查看返利', main: true, shown: ({ groups_rebate_has_rebate }) => isOn(groups_rebate_has_rebate) },
  deleteOrder: { label: '删除订单', shown: (order) => isAt(order, '30', '-1') },
  comment: {
    label: { list: '评价', detail: '立即评价' },
    main: true,
    shown: (order, canComment) =>
      canComment && isAt(order, '30') && Number(order.comment_status) === 0 && order.activity_type !== '5',
  },
}

/** From left to right. */
const bars: Record<OrderPlace, OrderAction[]> = {
  list: [
    'cancelOrder',
    'payOrder',
    'express',
    'getVerifyInfo',
    'confirmVerify',
    'sendOrder',
    'groupsDetail',
    'groupsFissionDetail',
    'deleteOrder',
    'comment',
    'verifyCounting',
  ],
  detail: [
    'cancelOrder',
    'payOrder',
    'express',
    'refund',
    'verifyCounting',
    'refundDetail',
    'deleteOrder',
    'groupsDetail',
    'goRebate',
    'sendOrder',
    'groupsFissionDetail',
    'confirmVerify',
    'comment',
  ],
}

export interface OrderButton {
  name: OrderAction
  label: string
  isMain: boolean
  isDisabled: boolean
}

const labelOf = ({ label }: ButtonRule, order: AnyOrder, place: OrderPlace) => {
  if (typeof label === 'function') return label(order)
  return typeof label === 'string' ? label : label[place]
}

/** The buttons that the state of the order allows. */
export const orderButtons = (order: AnyOrder, place: OrderPlace, canComment: boolean): OrderButton[] => {
  const allowed: OrderAction[] = isRefunded(order)
    ? ['deleteOrder']
    : bars[place].filter((name) => buttons[name].shown(order, canComment))
  return allowed.map((name) => {
    const rule = buttons[name]
    return {
      name,
      label: labelOf(rule, order, place),
      isMain: rule.main === true || rule.main === place,
      isDisabled: rule.disabled?.(order) ?? false,
    }
  })
}
