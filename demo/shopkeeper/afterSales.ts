import type { RefundType } from '@/api/records/refund'
import { findItem } from '../lists'
import { refuse } from '../reply'
import type { Refund } from '../seed/refunds'
import type { State } from '../state'
import { approveRefund, completeRefund, rejectRefund } from '../trade/refund'
import { sendMessage, type Act } from './act'

/**
 * The after-sales case of an order, or of the line with this number: an open one if there is any. A case of the whole
 * order is found by any of its lines.
 */
const caseOf = (state: State, id: string | undefined, line: string | undefined): Refund => {
  const { orderGoods } = findItem(state.orders, id, '订单不存在')
  const lineId = line ? Number(orderGoods[Number(line) - 1]?.id) : 0
  const cases = state.refunds.filter(
    ({ order_id, order_goods_id }) =>
      String(order_id) === id && (!lineId || !order_goods_id || order_goods_id === lineId),
  )
  const found = cases.find(({ status }) => status >= 0 && status < 10) ?? cases[0]
  if (!found) throw refuse(400, `There is no after-sales case of order ${id}${line ? `, line ${line}` : ''}`)
  return found
}

const casePage = ({ order_id, order_goods_id }: Refund) =>
  `/pagesOrder/refund/detail?order_id=${order_id}&order_goods_id=${order_goods_id}`

type Step = (state: State, refund: Refund) => string

const agree: Step = (state, refund) => {
  approveRefund(state, refund)
  sendMessage(
    state,
    refund.member_id,
    0,
    '售后申请已通过',
    `请在${refund.timeout_cancel.slice(0, 10)}前寄回商品，并填写快递单号`,
    casePage(refund),
  )
  return 'The shop has agreed; the shopper sends the goods back'
}

const sendAnother: Step = (state, refund) => {
  Object.assign(refund, {
    status: 3,
    seller_express_name: '顺达速运',
    seller_express_sn: `SD${refund.order_id}${Date.now() % 100_000}`,
    seller_express_code: 'SD',
    seller_express_encoding: 'shunda',
  })
  sendMessage(state, refund.member_id, 0, '换货商品已寄出', `顺达速运 ${refund.seller_express_sn}`, casePage(refund))
  return 'Other goods are on their way; the shopper confirms them'
}

const payBack: Step = (state, refund) => {
  completeRefund(state, refund)
  sendMessage(state, refund.member_id, 0, '退款成功', `${refund.price}元已退回`, casePage(refund))
  return `The shopper has ${refund.price} back`
}

/** The shop's next step in a case, by its type and status. Where there is none, the shopper has to act. */
const steps: Record<RefundType, Partial<Record<number, Step>>> = {
  1: { 0: payBack },
  2: { 0: agree, 3: payBack },
  3: { 0: agree, 2: sendAnother },
}

export const afterSales: Record<string, Act> = {
  approve: {
    takes: 'ORDER [LINE]',
    does: "takes the shop's next step in a refund, a return or an exchange: agrees, refunds, or sends the new goods",
    run(state, id, line) {
      const refund = caseOf(state, id, line)
      const step = steps[refund.refund_type][refund.status]
      if (!step)
        throw refuse(
          400,
          refund.status < 0 || refund.status > 9 ? 'The case is closed' : 'The shopper has to take the next step',
        )
      return step(state, refund)
    },
  },
  refuse: {
    takes: 'ORDER [LINE] [REASON]',
    does: 'refuses a refund, a return or an exchange',
    run(state, id, ...words) {
      const line = /^\d+$/.test(words[0] ?? '') ? words.shift() : undefined
      const refund = caseOf(state, id, line)
      if (refund.status !== 0) throw refuse(400, 'Only a case that the shop has not answered can be refused')
      rejectRefund(refund, words.join(' ') || '不符合售后条件')
      sendMessage(state, refund.member_id, 0, '售后申请未通过', refund.reject_reason, casePage(refund))
      return `Refused: ${refund.reject_reason}`
    },
  },
}
