import type { DateTime } from '@/api/records/common'
import type { FormField } from '@/api/records/form'
import { goodsType } from '@/api/records/goods'
import { orderStatus, orderType } from '@/api/records/order'
import { refundStatus } from '@/api/records/refund'
import type { VerifyDetail } from '@/api/records/verification'
import { voucherStatus } from '@/api/records/voucher'
import { readJson } from '@/util/objects'

export interface RecordRow {
  title: string
  text: string
  /** Shown after the text. */
  note?: string
  /** How the row is highlighted: an order's state is emphasised, a used code crossed out. */
  tone?: 'state' | 'code'
}

export type Stamp = 'success' | 'back' | 'timeout'

const never = '0000-00-00 00:00:00'

const row = (title: string, text: unknown, more: Partial<RecordRow> = {}): RecordRow[] =>
  text && text !== never ? [{ title, text: String(text), ...more }] : []

/** The fields that the buyer filled in. Returns an empty list if the form can't be read. */
export const formOf = (form?: VerifyDetail['form']): FormField[] => {
  const fields = readJson<FormField[]>(form?.content ?? '')
  return Array.isArray(fields) ? fields : []
}

const isCompleted = ({ order }: Pick<VerifyDetail, 'order'>) => Number(order.status) >= Number(orderStatus.completed)

export const isCard = ({ order }: VerifyDetail) => String(order.order_type) === orderType.countingCard

/** When the order reached its present state. */
const changeTime = ({ order }: VerifyDetail): DateTime =>
  String(order.status) === orderStatus.closed && order.cancel_time !== never ? order.cancel_time : order.finish_time

const timeRow = (detail: VerifyDetail, changed: DateTime) => {
  const { order, verify_order } = detail
  const isVerified = isCompleted(detail) && Number(verify_order.status) >= voucherStatus.used
  return isVerified ? row('核销时间', order.finish_time) : row('变更时间', changed)
}

/** The rows about a code that can no longer be confirmed. */
export const resultRows = (detail: VerifyDetail, code: string): RecordRow[] => [
  ...row('订单状态', detail.order.status_text, { tone: 'state' }),
  ...row('核销员', detail.user_info?.name),
  ...timeRow(detail, changeTime(detail)),
  ...row('核销码', code, { tone: 'code' }),
]

export const resultStamp = ({ order, verify_order }: VerifyDetail): Stamp | undefined => {
  const [status, refund] = [verify_order.status, order.refund_status].map(Number)
  if (status === voucherStatus.expired && (refund < refundStatus.completed || isCompleted({ order }))) return 'timeout'
  if (refund >= refundStatus.completed) return 'back'
  return status >= voucherStatus.used ? 'success' : undefined
}

const cardStates: Partial<Record<string, string>> = {
  [orderStatus.closed]: '已取消',
  [orderStatus.onItsWay]: '待核销',
}
const cardState = (detail: VerifyDetail) => (isCompleted(detail) ? '已完成' : cardStates[detail.order.status])

/** What became of the code of a counting card; empty if it is still valid. */
const codeNote = ({ status, log_is_used: used }: VerifyDetail['verify_order']) => {
  if (used === undefined) return Number(status) >= voucherStatus.used ? '已核销' : '已失效'
  if (Number(used) === 1) return '已核销'
  return !Number(used) && Number(status) === voucherStatus.expired ? '已失效' : ''
}

/** The rows about a record of the verification log. */
export const recordRows = (detail: VerifyDetail): RecordRow[] => {
  const { order, verify_order, user_info, code } = detail
  if (!isCard(detail))
    return [
      ...row('核销员', user_info?.name),
      ...timeRow(detail, changeTime(detail)),
      ...row('核销码', code, { tone: 'code' }),
    ]
  const changed = String(order.status) === orderStatus.closed ? order.cancel_time : order.finish_time
  return [
    ...row('核销员', user_info?.name),
    ...row('订单状态', cardState(detail), { tone: 'state' }),
    ...timeRow(detail, verify_order.log_create_time || changed),
    ...row('核销码', code, { tone: 'code', note: codeNote(verify_order) }),
  ]
}

export const recordStamp = (detail: VerifyDetail): Stamp | undefined => {
  const { order, verify_order, code_info } = detail
  const [status, refund] = [verify_order.status, order.refund_status].map(Number)
  const hasRunOut = isCard(detail) && Number(verify_order.auto_status) === 1 && Number(code_info?.is_used) !== 1
  if (hasRunOut || (status === voucherStatus.expired && refund < refundStatus.completed)) return 'timeout'
  if (refund >= refundStatus.completed) return 'back'
  return status >= voucherStatus.partlyUsed ? 'success' : undefined
}

const pointRow = ({ order, verify_order }: VerifyDetail) =>
  Number(verify_order.verify_point_id)
    ? row(String(order.order_type) === orderType.pickUp ? '自提点' : '核销点', verify_order.title)
    : []

/**
 * The rows about the order. With `isEntry`, they tell how many uses of a counting card a record of the log confirmed.
 */
export const orderRows = (detail: VerifyDetail, isEntry = false): RecordRow[] => {
  const { order, verify_order } = detail
  const { buyer_name = '', buyer_mobile = '', log_times } = verify_order
  return [
    ...row('买家信息', [buyer_name, buyer_mobile].join(' ').trim()),
    ...row('买家备注', order.buyer_remark || '无'),
    ...(isEntry && isCard(detail) && Number(log_times) ? row('本次核销数量', log_times) : pointRow(detail)),
    ...row('订单编号', order.order_no),
    ...row('下单时间', order.create_time),
    ...row('支付时间', order.pay_time),
  ]
}

/** What the verifier checks before he hands over the order. */
export const handOverRows = ({ order, verify_order }: VerifyDetail): RecordRow[] => {
  const { verify_point_id, title, buyer_name, buyer_mobile } = verify_order
  const pointName = String(order.orderGoods[0]?.type) === goodsType.physical ? '自提点' : '核销点'
  return [
    ...(Number(verify_point_id) ? row(pointName, title) : []),
    ...row('买家信息', [buyer_name, buyer_mobile].join(' ').trim()),
    ...row('买家备注', order.buyer_remark || '无'),
  ]
}
