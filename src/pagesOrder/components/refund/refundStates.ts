import type { Numeric } from '@/api/records/common'
import { refundStatus, refundType, type RefundRecord, type RefundType } from '@/api/records/refund'
import { readRefundType } from './refundTypes'

/** The actions of an after-sales case, with the texts of their buttons. */
export const refundActions = {
  cancel: { text: '取消申请', type: 'default' },
  askPlatform: { text: '申请平台维权', type: 'default' },
  change: { text: '修改申请', type: 'do' },
  changeShipment: { text: '修改快递单号', type: 'do' },
  confirmReceipt: { text: '确认收货换货物品', type: 'do' },
} as const
export type RefundAction = keyof typeof refundActions

export interface RefundState {
  title: string
  label: string
  icon: 'icon-m-yiwancheng' | 'icon-m-clear' | 'icon-m-kuaidizhushou'
  actions: RefundAction[]
}

const state = (title: string, label: string, ...actions: RefundAction[]): RefundState => ({
  title,
  label,
  icon: 'icon-m-yiwancheng',
  actions,
})

const forAll = (one: RefundState) => ({
  [refundType.refund]: one,
  [refundType.return]: one,
  [refundType.exchange]: one,
})

const returned = state('已退货', '等待商家确认收货', 'cancel', 'changeShipment')
const returnRefunded = state('退货退款成功', '售后完成')
const exchanged = state('换货成功', '售后完成')

/** By status and type of the case. */
const states: Partial<Record<number, Partial<Record<RefundType, RefundState>>>> = {
  [refundStatus.refused]: forAll({ ...state('商家已拒绝', '', 'askPlatform', 'change'), icon: 'icon-m-clear' }),
  [refundStatus.applied]: forAll(state('发起申请', '等待商家处理', 'cancel')),
  [refundStatus.approved]: forAll(state('商家通过审核', '请发货并填写物流信息', 'cancel')),
  2: { [refundType.exchange]: returned },
  3: {
    [refundType.return]: returned,
    [refundType.exchange]: { ...state('卖家已发货', '', 'cancel', 'confirmReceipt'), icon: 'icon-m-kuaidizhushou' },
  },
  [refundStatus.completed]: {
    [refundType.refund]: state('退款成功', '商家已同意退款，款项已原路返回'),
    [refundType.return]: returnRefunded,
    [refundType.exchange]: exchanged,
  },
  [refundStatus.completedByHand]: {
    [refundType.refund]: state('退款成功', '商家已同意退款'),
    [refundType.return]: returnRefunded,
    [refundType.exchange]: exchanged,
  },
}

export const isOpen = (status: Numeric) => Number(status) >= 0 && Number(status) <= 9

type Case = Pick<RefundRecord, 'status' | 'refund_type'>

/** The title, text and buttons of a case. An open case with a status that the table lacks can still be withdrawn. */
export const refundState = ({ status, refund_type }: Case): RefundState =>
  states[Number(status)]?.[readRefundType(refund_type)] ?? (isOpen(status) ? state('', '', 'cancel') : state('', ''))

const outcomes: Partial<Record<number, string>> = {
  [refundStatus.refused]: '售后失败',
  [refundStatus.completed]: '售后完成',
  [refundStatus.completedByHand]: '售后完成',
}

/** The short text for the list of cases; undefined for an unknown status. */
export const refundProgress = (status: Numeric) => (isOpen(status) ? '申请售后中' : outcomes[Number(status)])
