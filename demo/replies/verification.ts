import type { AppointmentSlot } from '@/api/records/appointment'
import type { VerifyDetail } from '@/api/records/verification'
import { oneOf, piecesOf } from '../asked'
import { findItem, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import type { Verification } from '../seed/blank'
import type { Member } from '../seed/members'
import { never, type Order } from '../seed/orders'
import { countedUses, hasExpired, usesLeft } from '../services'
import type { State } from '../state'
import { handOver, stateOfCode, verificationsOf } from '../trade/verification'
import { voucherOf } from '../views/orders'

const verifier = ({ member }: Pick<Visit, 'member'>) => {
  if (!member.is_verifier) throw refuse(510015, '当前账号尚未绑定核销员')
  return member
}

/** The paid order that is picked up with this code. */
const pickedUp = ({ orders }: State, code: string | undefined) => {
  const order = orders.find(
    ({ dispatch_type, status, ...other }) => dispatch_type === '20' && status !== '0' && other.code === code,
  )
  if (!order) throw refuse(510102, '核销码不存在')
  return order
}

/** Whether the member may confirm this order. An order without a fixed pick-up point can be confirmed anywhere. */
const worksAt = ({ verifies_at }: Member, { pick_up_point_id }: Order) =>
  !verifies_at || !pick_up_point_id || verifies_at.includes(pick_up_point_id)

const isRefunded = ({ refund_status }: Order['orderGoods'][number]) => (Number(refund_status) >= 10 ? 1 : 0)

const timeOf = ({ appointment_date, start_time, end_time, total }: AppointmentSlot) =>
  `${appointment_date} ${start_time}-${end_time} ${total}人`

/** The lines of an order; booked times stand with the option. */
const rowsOf = ({ orderGoods }: Order) =>
  orderGoods.map((line) => ({
    ...line,
    option_title: [line.option_title, ...(line.appointment_info ?? []).map(timeOf)].filter(Boolean).join('，'),
    type: Number(line.type),
    refund_type: isRefunded(line),
    refund_status: Number(line.refund_status ?? 0),
  }))

const statusTexts: Partial<Record<Order['status'], string>> = { 20: '待核销', 30: '已完成', '-1': '已关闭' }

/** An order as the verifier sees it, with the wanted entry of its log or else the latest. */
const detailOf = (state: State, member: Member, order: Order, logId?: string): VerifyDetail => {
  const log = verificationsOf(state).filter(({ order_id }) => order_id === order.id)
  const entry = log.find(({ id }) => String(id) === logId) ?? log[0]
  const isCard = Boolean(order.verify_counting)
  const isClosed = order.status === '-1'
  return {
    point_auth: worksAt(member, order) ? 1 : 0,
    order: {
      order_no: order.order_no,
      status: Number(order.status),
      status_text: stateOfCode(order) < 0 && order.status === '20' ? '已过期' : (statusTexts[order.status] ?? ''),
      order_type: isCard ? 50 : 10,
      pay_price: order.pay_price,
      pay_credit: order.pay_credit,
      buyer_remark: order.buyer_remark,
      create_time: order.create_time,
      pay_time: order.pay_time,
      finish_time: order.status === '30' ? (entry?.create_time ?? order.pay_time) : never,
      cancel_time: isClosed ? order.auto_close_time : never,
      refund_status: order.refund_finish === '1' ? 10 : 0,
      orderGoods: rowsOf(order),
    },
    verify_order: {
      status: stateOfCode(order),
      type: order.orderGoods[0].type === '0' ? 0 : 1,
      order_id: order.id,
      code_id: order.id,
      log_id: entry?.id,
      can_use_number: isCard ? countedUses(order, '不限次') : 1,
      settings: isCard ? { goods: { type: 2, type_order_limit: 1, type_goods_limit: 0 } } : undefined,
      verify_point_id: order.pick_up_point_id,
      title: voucherOf(state, order)?.title ?? '',
      buyer_name: order.buyer_name,
      buyer_mobile: order.buyer_mobile,
      log_create_time: entry?.create_time,
      log_times: entry?.times,
      log_is_used: entry && 1,
    },
    form: order.form && { content: order.form.content },
    code: order.code,
    code_info: { is_used: entry ? 1 : 0 },
    user_info: entry && { name: nameOf(state, entry) },
  }
}

const piecesIn = ({ orderGoods }: Order) => orderGoods.reduce((sum, { total }) => sum + Number(total), 0)

const nameOf = ({ members }: State, { verifier_id }: Verification) =>
  members.find(({ id }) => id === verifier_id)?.nickname ?? ''

const kinds = ['0', '1', '2', '3', '5'] as const

/**
 * Whether an entry belongs to a tab of the log: 0 all, 1 goods, 2 services, 3 confirmed by the member himself, 5
 * counting cards.
 */
const isOfKind = (kind: (typeof kinds)[number], order: Order, entry: Verification, member: Member) =>
  ({
    0: true,
    1: order.orderGoods[0].type === '0',
    2: !['0', '5'].includes(order.orderGoods[0].type),
    3: entry.verifier_id === member.id,
    5: order.orderGoods[0].type === '5',
  })[kind]

export const writeOff = replies('writeOffApi', {
  getDetailByCode(visit) {
    return { data: detailOf(visit.state, verifier(visit), pickedUp(visit.state, visit.data.code)) }
  },
  getDetailById(visit) {
    const member = verifier(visit)
    const { code } = findItem(visit.state.orders, visit.data.order_id, '订单不存在')
    return { data: detailOf(visit.state, member, pickedUp(visit.state, code), visit.data.log_id) }
  },
  commitVerify(visit) {
    const { data, state } = visit
    const member = verifier(visit)
    const order = pickedUp(state, data.code)
    if (data.order_id && data.order_id !== String(order.id)) throw refuse(510102, '核销码与订单不符')
    if (!worksAt(member, order)) throw refuse(510107, '当前账号无权限核销')
    handOver(state, order, piecesOf(data.times || '1', '请输入正确的核销次数'), member)
    return {}
  },
  getListByCrond(visit) {
    const { data, state } = visit
    const member = verifier(visit)
    const kind = oneOf(kinds, data.list_type ?? '0', '请选择核销类型')
    const entries = verificationsOf(state).flatMap((entry) => {
      const order = state.orders.find(({ id }) => id === entry.order_id)
      return order && isOfKind(kind, order, entry, member) ? { entry, order } : []
    })
    const { list, ...page } = pageOf(entries, data.page, Number(data.pagesize ?? 20))
    return {
      ...page,
      page: Number(data.page ?? 1),
      list: list.map(({ entry, order }) => ({
        create_time: entry.create_time,
        type: entry.verifier_id ? 1 : 0,
        username: nameOf(state, entry),
        goods_info: rowsOf(order),
        total: piecesIn(order),
        pay_price: order.pay_price,
        pay_credit: order.pay_credit,
        order_id: order.id,
        log_id: entry.id,
        code_id: order.id,
      })),
    }
  },
})

const checkInvitation = (time: string | undefined) => {
  const age = Date.now() - Number(time || 0)
  if (!(age >= 0 && age < 86_400_000)) throw refuse(211291, '邀请已失效')
}

/** Only a verifier can invite another one. */
const checkInviter = ({ members }: State, uid: string | undefined) => {
  if (!members.some(({ id, is_verifier }) => String(id) === uid && is_verifier))
    throw refuse(211293, '邀请人无核销权限')
}

export const verify = replies('verifyApi', {
  invalid({ data }) {
    checkInvitation(data.time)
    return {}
  },
  /** This endpoint always answers with an error code, which says whether the member can accept the invitation. */
  isOperator({ member }) {
    if (member.is_verifier) throw refuse(211289, '您已有核销权限')
    if (!member.mobile) throw refuse(211222, '请先绑定手机号')
    throw refuse(211292, '')
  },
  bindVerify({ data, member, state }) {
    checkInvitation(data.time)
    checkInviter(state, data.uid)
    if (member.is_verifier) throw refuse(211289, '您已有核销权限')
    if (!member.mobile) throw refuse(211222, '请先绑定手机号')
    member.is_verifier = true
    return {}
  },
})

/** The tab of a counting card: "0" usable, "1" used up, "-1" expired. */
const stateOfCard = (order: Order) => {
  if (!usesLeft(order)) return '1'
  return hasExpired(order) ? '-1' : '0'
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
        can_use_number: countedUses(order),
        time_limit_start: order.verify_counting?.time_limit_start ?? never,
        time_limit_end: order.verify_counting?.time_limit_end ?? never,
      })),
    }
  },
})
