import type { CommissionCentre, CommissionOrder } from '@/api/records/commission'
import { fromNow } from '../clock'
import { codeOf } from '../codes'
import { nextId, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { forms } from '../seed/forms'
import { hashedId } from '../seed/members'
import { cents, yuan } from '../trade/cents'
import { money } from '../vary'

type Shopper = Pick<Visit, 'state' | 'member'>

const agent = ({ member }: Shopper) => {
  if (!member.is_agent) throw refuse(331200, '您还不是分销商')
  return member
}

const levels = ['默认等级', '中级分销商', '高级分销商'].map((name, index) => ({ id: index + 1, name }))

/** Those whom he brought to the shop. */
const childrenOf = ({ state, member }: Shopper) => state.members.filter(({ inviter_id }) => inviter_id === member.id)

/** A tenth of what they have bought. */
const ordersOf = (visit: Shopper): CommissionOrder[] => {
  agent(visit)
  const bought = childrenOf(visit).flatMap((buyer) =>
    ownedBy(visit.state.orders, buyer).map((order) => ({ buyer, order })),
  )
  return bought
    .filter(({ order }) => order.status !== '-1')
    .sort((one, other) => other.order.create_time.localeCompare(one.order.create_time))
    .map(({ buyer, order }) => ({
      id: order.id,
      order_no: order.order_no,
      create_time: order.create_time,
      status: order.status,
      avatar: buyer.avatar,
      nickname: buyer.nickname,
      level: 1,
      commission: money(Number(order.pay_price) / 10),
      activity_type: 0,
      orderGoods: order.orderGoods.map(({ thumb, title, option_title, price, total }) => ({
        thumb,
        title,
        option_title,
        price,
        total,
        commission: money(Number(price) / 10),
        ladder_commission: '0.00',
        has_changed: 0,
      })),
    }))
}

const waitingStatuses = ['10', '11', '20']

const sum = (orders: CommissionOrder[], statuses: string[]) =>
  money(
    orders
      .filter(({ status }) => statuses.includes(status))
      .reduce((total, { commission }) => total + Number(commission), 0),
  )

const orderList = (statuses?: string[]) => (visit: Shopper & { data: { page?: string } }) =>
  pageOf(
    ordersOf(visit).filter(({ status }) => !statuses || statuses.includes(status)),
    visit.data.page,
    10,
  )

export const commission = replies('commissionApi', {
  getCommissionStatus: () => ({ is_open: 1 }),

  commissionSet: () => ({
    agent_name: '分销商',
    agent_center: '分销中心',
    become_agent: '成为分销商',
    commission: '佣金',
    withdraw: '提现',
    commission_order: '分销订单',
    withdraw_detail: '提现明细',
    my_down_line: '我的下线',
    level_name_1: '一级',
    level_name_2: '二级',
    level_name_3: '三级',
    show_commission_level: '1',
    agreement_title: '分销协议',
    agreement_content: '<p>分享商品，好友下单后您将获得佣金。</p>',
  }),

  getCommissionData(visit): CommissionCentre {
    const { avatar, nickname } = agent(visit)
    const orders = ordersOf(visit)
    return {
      agent_info: { avatar, nickname, level_name: levels[1].name, agent_name: '分销商' },
      commission_price: { commission_pay: '326.00', can_withdraw: visit.member.commission },
      total: {
        commission_total: sum(orders, ['10', '11', '20', '30']),
        commission_order: orders.length,
        withdraw_count: 2,
        commission_child: childrenOf(visit).length,
        wait_settlement_commission: sum(orders, waitingStatuses),
      },
      show_success: 0,
      is_audit: 0,
      banner: '',
    }
  },

  allCommissionOrder: orderList(),
  waitCommissionOrder: orderList(['0']),
  payCommissionOrder: orderList(waitingStatuses),
  finishCommissionOrder: orderList(['30']),

  getDownLineCount(visit) {
    const count = childrenOf(visit).length
    return { count: { all: count, level1_all: count, level2_all: 0, level3_all: 0 }, level: 2 }
  },

  getDownLineList(visit) {
    agent(visit)
    const children = visit.data.level === '1' || !visit.data.level ? childrenOf(visit) : []
    return pageOf(
      children.map((child) => ({
        avatar: child.avatar,
        nickname: child.nickname,
        status: 0,
        child_time: child.create_time,
        order_count: ownedBy(visit.state.orders, child).length,
      })),
      visit.data.page,
    )
  },

  getRank({ state, member }) {
    const list = state.members.map(({ avatar, nickname }, index) => ({
      top: index + 1,
      avatar,
      nickname,
      commission_total: money(960 / (index + 1)),
    }))
    return { open: 1, list, my: list[state.members.indexOf(member)] }
  },

  getLevel: () => ({ list: levels, member_level_id: 2 }),
  getLevelData: ({ data }) => ({
    detail: { commission_1: 8 + 2 * Number(data.level_id), commission_2: 3, commission_3: 0, upgrade_type: 1 },
    commission_level: Number(data.level_id),
    condition: Number(data.level_id) > 1 ? { order_count: 20 * Number(data.level_id) } : [],
    goods_info: { goods_ids: [], member_goods_ids: [] },
  }),

  getQrcode: ({ member, origin }) => ({ url: `${origin}/?inviter_id=${hashedId(member)}`, avatar: member.avatar }),
  getWxappQrcode: ({ member, origin }) => ({ patch: codeOf(origin, `/?inviter_id=${hashedId(member)}`) }),

  getApplyData: ({ member }) => ({
    status: member.is_agent ? '1' : { waiting: '0', refused: '-1', none: '' }[member.application ?? 'none'],
    become_condition: 4,
    is_audit: 1,
    show_reject: member.application === 'refused' ? 1 : 0,
    show_agreement: 1,
    inviter_name: '总店',
    form: { id: 3, content: JSON.stringify(forms[3].fields) },
    banner: '',
  }),

  submitApply({ member }) {
    member.application = 'waiting'
    return { status: 0 }
  },

  getWaitSettlement(visit) {
    const waiting = ordersOf(visit).filter(({ status }) => waitingStatuses.includes(status))
    const rows = waiting.flatMap(({ create_time, orderGoods }) =>
      orderGoods.map((line) => ({
        ...line,
        create_time,
        goods_id: 0,
        option_title: line.option_title ?? '',
        activity_type: 0,
      })),
    )
    return pageOf(rows, visit.data.page)
  },
  getWaitSettlementTotal: (visit) => ({ total: sum(ordersOf(visit), waitingStatuses) }),

  getApplyWithdraw: (visit) => ({
    data: {
      type_list: [
        { type: 10, name: '余额' },
        { type: 20, name: '微信钱包' },
        { type: 30, name: '支付宝账户' },
      ],
      can_withdraw_commission: visit.member.commission,
      ladder_commission: '0.00',
      withdraw_limit: '10.00',
    },
  }),
  submitWithdraw(visit) {
    const { data, state } = visit
    const member = agent(visit)
    const apply_commission = yuan(cents(data.price))
    if (!(Number(apply_commission) >= 10)) throw refuse(331301, '最低提现10.00元')
    if (cents(apply_commission) > cents(member.commission)) throw refuse(331302, '可提现佣金不足')
    member.commission = yuan(cents(member.commission) - cents(apply_commission))
    state.commissionWithdrawals.unshift({
      id: nextId(state.commissionWithdrawals),
      member_id: member.id,
      type_text: { 10: '余额', 20: '微信钱包' }[data.type ?? ''] ?? '支付宝账户',
      apply_time: fromNow(),
      status: 0,
      status_text: '待审核',
      apply_commission,
      charge_deduction: '0.00',
      final_commission: apply_commission,
    })
    return {}
  },
  withdrawList: ({ data, state, member }) =>
    pageOf(
      ownedBy(state.commissionWithdrawals, member).filter(
        ({ status }) => !data.status || String(status) === data.status,
      ),
      data.page,
    ),

  getRelation: () => ({ data: { commission_type: 1, count: 4, increase: 2, reduce: 1 } }),

  getCommissionWithdraw(visit) {
    const orders = ordersOf(visit)
    return {
      data: {
        commission_total: sum(orders, ['10', '11', '20', '30']),
        can_withdraw_commission: visit.member.commission,
        wait_check_commission: '0.00',
        wait_remit_commission: '0.00',
        wait_settlement_commission: sum(orders, waitingStatuses),
        ladder_commission_total: '0.00',
      },
      settings: { withdraw_limit: '10.00' },
    }
  },
})
