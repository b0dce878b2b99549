import type { Numeric } from '@/api/records/common'
import type { RefundRecord, RefundType } from '@/api/records/refund'
import { readRefundType } from './refundTypes'

/** What a shopper can do, as the buttons say it. */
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

const forAll = (one: RefundState) => ({ 1: one, 2: one, 3: one })

const returned = state('已退货', '等待商家确认收货', 'cancel', 'changeShipment')
const returnRefunded = state('退货退款成功', '售后完成')
const exchanged = state('换货成功', '售后完成')

/** By state and type. */
const states: Partial<Record<number, Partial<Record<RefundType, RefundState>>>> = {
  '-1': forAll({ ...state('商家已拒绝', '', 'askPlatform', 'change'), icon: 'icon-m-clear' }),
  0: forAll(state('发起申请', '等待商家处理', 'cancel')),
  1: forAll(state('商家通过审核', '请发货并填写物流信息', 'cancel')),
  2: { 3: returned },
  3: {
    2: returned,
    3: { ...state('卖家已发货', '', 'cancel', 'confirmReceipt'), icon: 'icon-m-kuaidizhushou' },
  },
  10: { 1: state('退款成功', '商家已同意退款，款项已原路返回'), 2: returnRefunded, 3: exchanged },
  11: { 1: state('退款成功', '商家已同意退款'), 2: returnRefunded, 3: exchanged },
}

export const isOpen = (status: Numeric) => Number(status) >= 0 && Number(status) <= 9

type Case = Pick<RefundRecord, 'status' | 'refund_type'>

/** Open cases in a state of the back end's own can still be withdrawn. */
export const refundState = ({ status, refund_type }: Case): RefundState =>
  states[Number(status)]?.[readRefundType(refund_type)] ?? (isOpen(status) ? state('', '', 'cancel') : state('', ''))

/** How a list sums the state up; nothing for one that it doesn't know. */
export const refundProgress = (status: Numeric) => {
  if (isOpen(status)) return '申请售后中'
  return { '-1': '售后失败', 10: '售后完成', 11: '售后完成' }[String(status)]
}
