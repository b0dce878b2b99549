import type { CommissionOrder } from '@/api/records/commission'
import type { OrderGoodsRecord } from '@/api/records/order'
import { amountOf, oneOf } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { nextId, ownedBy, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { Order } from '../seed/orders'
import type { State } from '../state'
import { earningsOf, isAwaitingSettlement, purseOf, type Earning } from '../trade/commission'
import { buyerOf } from '../trade/means'
import { teamOf } from '../views/orders'
import { isComplete } from '../views/teams'
import { agent, type Shopper } from './commission'

/** After a deposit, distributors see the rest of the price. */
const priceOf = ({ presell_data }: Order, { price_unit }: OrderGoodsRecord) =>
  Number(presell_data?.type) === 0 ? yuan(cents(price_unit) - cents(presell_data?.front_price)) : price_unit

const lineOf = (order: Order, line: OrderGoodsRecord, earned: number) => ({
  thumb: line.thumb,
  title: line.title,
  option_title: line.option_title,
  price: priceOf(order, line),
  total: line.total,
  commission: yuan(earned),
})

const recordOf = (state: State, { order, level, lines, sum }: Earning): CommissionOrder => {
  const buyer = buyerOf(state, order)
  const team = teamOf(state, order)
  const teamInfo = team && { success: isComplete(team) ? ('1' as const) : ('0' as const) }
  return {
    id: order.id,
    order_no: order.order_no,
    create_time: order.create_time,
    status: order.status,
    avatar: buyer?.avatar ?? '',
    nickname: buyer?.nickname ?? '已注销会员',
    level,
    commission: yuan(sum),
    activity_type: order.activity_type,
    presell_data: order.presell_data,
    groups_team_info: teamInfo,
    groups_rebate_team_info: teamInfo,
    orderGoods: order.orderGoods.map((line, place) => ({
      ...lineOf(order, line, lines[place]),
      ladder_commission: '0.00',
      has_changed: 0,
    })),
  }
}

const orderList = (statuses?: string[]) => (visit: Shopper & { data: { page?: string } }) => {
  const wanted = earningsOf(visit.state, agent(visit)).filter(
    ({ order }) => !statuses || statuses.includes(order.status),
  )
  const { list, ...page } = pageOf(wanted, visit.data.page, 10)
  return { ...page, list: list.map((earning) => recordOf(visit.state, earning)) }
}

const withdrawLimit = '10.00'

/** Where commission can be paid out to, by the codes that the withdrawal page sends. */
const payouts = { 10: '余额', 20: '微信钱包', 30: '支付宝账户' }
const payoutTypes = ['10', '20', '30'] as const

/** The orders by which a distributor earns, and the withdrawals of his commission. */
export const earnings = replies('commissionApi', {
  allCommissionOrder: orderList(),
  waitCommissionOrder: orderList(['0']),
  payCommissionOrder: orderList(['10', '11', '20']),
  finishCommissionOrder: orderList(['30']),

  getWaitSettlement(visit) {
    const rows = earningsOf(visit.state, agent(visit))
      .filter(isAwaitingSettlement)
      .flatMap(({ order, lines }) =>
        order.orderGoods.map((line, place) => ({
          ...lineOf(order, line, lines[place]),
          create_time: order.create_time,
          goods_id: line.goods_id,
          activity_type: order.activity_type,
          presell_data: order.presell_data,
          earned: lines[place],
        })),
      )
      .filter(({ earned }) => earned)
    return pageOf(rows, visit.data.page)
  },
  getWaitSettlementTotal: (visit) => ({ total: purseOf(visit.state, agent(visit)).waiting }),

  getApplyWithdraw: (visit) => ({
    data: {
      type_list: payoutTypes.map((type) => ({ type, name: payouts[type] })),
      can_withdraw_commission: purseOf(visit.state, agent(visit)).withdrawable,
      ladder_commission: '0.00',
      withdraw_limit: withdrawLimit,
    },
  }),
  submitWithdraw(visit) {
    const { data, state } = visit
    const member = agent(visit)
    const type = oneOf(payoutTypes, data.type, '请选择提现方式')
    const amount = amountOf(data.price, '请输入提现金额')
    if (amount < cents(withdrawLimit)) throw refuse(331301, `最低提现${withdrawLimit}元`)
    if (amount > cents(purseOf(state, member).withdrawable)) throw refuse(331302, '可提现佣金不足')
    if (type === '30' && !(data.realname && data.alipay)) throw refuse(331303, '请设置收款信息')
    state.commissionWithdrawals.unshift({
      id: nextId(state.commissionWithdrawals),
      member_id: member.id,
      type_text: payouts[type],
      apply_time: fromNow(),
      status: 0,
      status_text: '待审核',
      apply_commission: yuan(amount),
      charge_deduction: '0.00',
      final_commission: yuan(amount),
    })
    return {}
  },
  withdrawList(visit) {
    const { data, state } = visit
    const own = ownedBy(state.commissionWithdrawals, agent(visit))
    return pageOf(
      own.filter(({ status }) => !data.status || String(status) === data.status),
      data.page,
    )
  },

  getCommissionWithdraw(visit) {
    const purse = purseOf(visit.state, agent(visit))
    return {
      data: {
        commission_total: purse.total,
        can_withdraw_commission: purse.withdrawable,
        wait_check_commission: purse.inReview,
        wait_remit_commission: purse.toPay,
        wait_settlement_commission: purse.waiting,
        ladder_commission_total: '0.00',
      },
      settings: { withdraw_limit: withdrawLimit },
    }
  },
})
