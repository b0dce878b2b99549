import type { RefundOffer } from '@/api/records/refund'
import { ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { trace } from '../seed/parcels'
import { newRefund, returnAddress, type Refund } from '../seed/refunds'
import { money } from '../vary'
import { orderOf, setStatus } from './order'

interface Target {
  order_id?: string
  order_goods_id?: string
}

type RefundVisit = Pick<Visit, 'state' | 'member'> & { data: Target }

const linesOf = (visit: RefundVisit) => {
  const { orderGoods } = orderOf(visit, visit.data.order_id)
  const line = Number(visit.data.order_goods_id ?? 0)
  return orderGoods.filter(({ id }) => !line || id === line)
}

const refundOf = ({ data, state, member }: RefundVisit): Refund => {
  const refund = ownedBy(state.refunds, member).find(
    ({ order_id, order_goods_id }) =>
      order_id === Number(data.order_id) && order_goods_id === Number(data.order_goods_id ?? 0),
  )
  if (!refund) throw refuse(222001, '售后申请不存在')
  return refund
}

/** Marks the lines of an order whose after-sales have begun. */
const mark = (visit: RefundVisit, begun: boolean) => {
  const order = orderOf(visit, visit.data.order_id)
  const isWhole = !Number(visit.data.order_goods_id ?? 0)
  order.is_refund = begun ? '1' : '0'
  order.refund_type = begun && isWhole ? '1' : '0'
  if (!isWhole) for (const line of linesOf(visit)) line.is_single_refund = begun ? '1' : '0'
}

const types = [1, 2, 3] as const

const companies = [
  { name: '顺达速运', code: 'SD', key: 'shunda' },
  { name: '云途快递', code: 'YT', key: 'yuntu' },
  { name: '百城物流', code: 'BC', key: 'baicheng' },
]

export const refund = replies('orderApi', {
  refundInfo(visit): RefundOffer {
    const order = orderOf(visit, visit.data.order_id)
    if (['0', '-1'].includes(order.status)) throw refuse(222002, '当前订单不支持售后')
    const goods_info = linesOf(visit)
    const isSent = ['20', '30'].includes(order.status)
    return {
      refund_type: isSent ? { refund: 1, return: 1, exchange: 1 } : { refund: 1 },
      goods_info,
      refund_price: { price: money(goods_info.reduce((sum, { price }) => sum + Number(price), 0)), is_can_edit: 1 },
      refund_info: '<p>商家同意后，款项将按原支付方式退回，通常1至3个工作日到账。</p>',
    }
  },

  refundSubmit(visit) {
    const { data, state, member } = visit
    const lines = linesOf(visit)
    const order_id = Number(data.order_id)
    const order_goods_id = Number(data.order_goods_id ?? 0)
    const former = state.refunds.findIndex(
      (item) => item.order_id === order_id && item.order_goods_id === order_goods_id,
    )
    if (former >= 0) state.refunds.splice(former, 1)
    state.refunds.unshift(
      newRefund({
        member_id: member.id,
        order_id,
        order_goods_id,
        refund_type: types.find((type) => String(type) === data.refund_type) ?? 1,
        price: data.price ?? money(lines.reduce((sum, { price }) => sum + Number(price), 0)),
        content: data.content ?? '',
        images: data.images ?? '',
      }),
    )
    mark(visit, true)
    return {}
  },

  refundList({ data, state, member }) {
    const { list, ...page } = pageOf(ownedBy(state.refunds, member), data.page)
    return {
      ...page,
      list: list.map(({ order_id, order_goods_id, refund_type, status, create_time }) => ({
        order_id,
        order_goods_id: String(order_goods_id),
        refund_type,
        status,
        create_time,
        activity_type: '0',
        order_goods: state.orders
          .filter(({ id }) => id === order_id)
          .flatMap(({ orderGoods }) => orderGoods)
          .filter(({ id }) => !order_goods_id || id === order_goods_id),
      })),
    }
  },

  refundDetail: (visit) => ({ refund: refundOf(visit), goods_info: linesOf(visit), platform_join: 0 }),

  cancelRefund(visit) {
    const refund = refundOf(visit)
    visit.state.refunds.splice(visit.state.refunds.indexOf(refund), 1)
    mark(visit, false)
    return {}
  },

  exchangeSuc(visit) {
    refundOf(visit).status = 10
    return setStatus(orderOf(visit, visit.data.order_id), '30')
  },

  expressList: () => ({ list: companies }),

  submitExpress(visit) {
    const { data } = visit
    const refund = refundOf(visit)
    Object.assign(refund, {
      status: refund.refund_type === 3 ? 2 : 3,
      member_express_name: data.express_name ?? '',
      member_express_sn: data.express_sn ?? '',
      member_express_code: data.express_code ?? '',
      member_express_encoding: data.express_encoding ?? '',
    })
    return {}
  },

  queryExpress: () => ({ refund_info: { address: returnAddress }, data: { data: trace() } }),
})
