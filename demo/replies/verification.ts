import type { VerifyDetail } from '@/api/records/verification'
import { fromNow } from '../clock'
import { named, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { never, type Order } from '../seed/orders'
import { usesLeft } from '../services'
import { handOver } from '../trade/shipping'
import { voucherOf } from '../views/orders'

/** The first member works in the shop and confirms what others pick up. */
const verifier = ({ member }: Pick<Visit, 'member'>) => {
  if (member.id !== 1) throw refuse(510101, '您不是核销员')
  return member
}

const pickedUp = ({ orders }: Visit['state'], code: string | undefined) => {
  const order = orders.find((candidate) => candidate.dispatch_type === '20' && candidate.code === code)
  if (!order) throw refuse(510102, '核销码不存在')
  return order
}

const rowsOf = ({ orderGoods }: Order) =>
  orderGoods.map((line) => ({ ...line, type: Number(line.type), refund_type: 0, refund_status: 0 }))

const detailOf = (state: Visit['state'], order: Order): VerifyDetail => {
  const isDone = order.status === '30'
  const voucher = voucherOf(state, order)
  return {
    point_auth: 1,
    order: {
      order_no: order.order_no,
      status: Number(order.status),
      status_text: isDone ? '已完成' : '待自提',
      order_type: 10,
      pay_price: order.pay_price,
      pay_credit: order.pay_credit,
      buyer_remark: order.buyer_remark,
      create_time: order.create_time,
      pay_time: order.pay_time,
      finish_time: isDone ? order.pay_time : never,
      cancel_time: never,
      refund_status: 0,
      orderGoods: rowsOf(order),
    },
    verify_order: {
      status: isDone ? 10 : 0,
      type: 0,
      order_id: order.id,
      code_id: order.id,
      can_use_number: 1,
      verify_point_id: order.pick_up_point_id,
      title: voucher?.title ?? '',
      buyer_name: order.buyer_name,
      buyer_mobile: order.buyer_mobile,
    },
    code: order.code,
    code_info: { is_used: isDone ? 1 : 0 },
    user_info: isDone ? { name: state.members[0].nickname } : undefined,
  }
}

export const writeOff = replies('writeOffApi', {
  getDetailByCode(visit) {
    verifier(visit)
    return { data: detailOf(visit.state, pickedUp(visit.state, visit.data.code)) }
  },
  getDetailById(visit) {
    verifier(visit)
    return { data: detailOf(visit.state, named(visit.state.orders, visit.data.order_id, '订单不存在')) }
  },
  commitVerify(visit) {
    verifier(visit)
    const order = pickedUp(visit.state, visit.data.code)
    if (order.status !== '20') throw refuse(510103, '核销码已使用')
    handOver(visit.state, order)
    return {}
  },
  getListByCrond(visit) {
    const { nickname } = verifier(visit)
    const done = visit.state.orders.filter(({ dispatch_type, status }) => dispatch_type === '20' && status === '30')
    const log = done.map((order) => ({
      create_time: order.pay_time,
      type: 1,
      username: nickname,
      goods_info: rowsOf(order),
      total: order.orderGoods.length,
      pay_price: order.pay_price,
      pay_credit: order.pay_credit,
      order_id: order.id,
      log_id: order.id,
      code_id: order.id,
    }))
    return { ...pageOf(log, visit.data.page, Number(visit.data.pagesize ?? 20)), page: Number(visit.data.page ?? 1) }
  },
})

export const verify = replies('verifyApi', {
  invalid({ data }) {
    if (Date.now() - Number(data.time) > 86_400_000) throw refuse(510104, '邀请已失效')
    return {}
  },
  isOperator: () => ({}),
  bindVerify: () => ({}),
})

/** Whether a card can still be used, as the list asks for it. */
const stateOfCard = (order: Order) => {
  if (!usesLeft(order)) return '1'
  return (order.verify_counting?.time_limit_end ?? '') > fromNow() ? '0' : '-1'
}

export const verifyCounting = replies('verifyCountingApi', {
  getListVerify({ data, state, member }) {
    const cards = ownedBy(state.orders, member).filter(
      (order) => order.verify_counting && order.status !== '-1' && stateOfCard(order) === (data.status ?? '0'),
    )
    const { list, ...page } = pageOf(cards, data.page)
    return {
      ...page,
      list: list.map((order) => ({
        order_id: order.id,
        goods_title: order.orderGoods[0].title,
        thumb: order.orderGoods[0].thumb,
        can_use_number: usesLeft(order),
        time_limit_start: order.verify_counting?.time_limit_start ?? never,
        time_limit_end: order.verify_counting?.time_limit_end ?? never,
      })),
    }
  },
})
