import type { CommissionCentre } from '@/api/records/commission'
import { filled, mobileOf, oneOf } from '../asked'
import { yuan } from '../cents'
import { sharedBy } from '../links'
import { findItem, ownedBy, pageOf } from '../lists'
import { avatars } from '../pictures/catalogue'
import { refuse, replies, type Visit } from '../reply'
import { forms } from '../seed/forms'
import type { Member } from '../seed/members'
import { waitingAwards } from '../trade/awards'
import { broughtBy, earningsOf, purseOf, rates } from '../trade/commission'
import { levelDetail, levelOfAll, levels } from '../trade/commissionLevels'
import { admitBuyer, entryOf, spentBy } from '../trade/distributors'
import { money } from '../vary'

export type Shopper = Pick<Visit, 'state' | 'member'>

export const agent = ({ member }: Shopper) => {
  if (!member.is_agent) throw refuse(331200, '您还不是分销商')
  return member
}

const inviterName = ({ state, member }: Shopper) =>
  state.members.find(({ id }) => id === member.inviter_id)?.nickname ?? '总店'

const agreement = `
<p>分享商品或您的推广二维码，好友下单后您将获得佣金。</p>
<h3>一、佣金</h3><p>佣金按好友实际支付的金额计算，确认收货后入账。订单退款的，佣金一并退回。</p>
<h3>二、提现</h3><p>可提现佣金满10元即可申请，商家审核后打款。</p>
<h3>三、推广</h3><p>请如实介绍商品，不得夸大宣传或骚扰他人。违反约定的，商家可以取消您的分销资格。</p>`

const applicationCodes = { joined: '1', waiting: '0', refused: '-1', none: '' } as const

export const commission = replies('commissionApi', {
  getCommissionStatus: () => ({ is_open: 1 }),

  commissionSet: () => ({
    agent_name: '分销商',
    agent_center: '分销中心',
    become_agent: '成为分销商',
    head_agent: '总店',
    agent_commission: '分销佣金',
    commission: '佣金',
    withdraw: '提现',
    commission_order: '分销订单',
    withdraw_detail: '提现明细',
    my_down_line: '我的下线',
    level_description: '等级说明',
    commission_rank: '佣金排名',
    commission_assessment: '业绩考核',
    count_commission: '累计佣金',
    can_withdraw_commission: '可提现佣金',
    wait_account_commission: '待入账佣金',
    wait_audit_commission: '待审核佣金',
    wait_pay_commission: '待打款佣金',
    level_name_1: '一级',
    level_name_2: '二级',
    level_name_3: '三级',
    show_commission_level: '1',
    agreement_title: '分销协议',
    agreement_content: agreement,
  }),

  getCommissionData(visit): CommissionCentre {
    const { state } = visit
    const member = agent(visit)
    const purse = purseOf(state, member)
    const show_success = member.is_new_agent ? 1 : 0
    member.is_new_agent = false
    return {
      agent_info: {
        avatar: member.avatar,
        nickname: member.nickname,
        level_name: levels[levelOfAll - 1].name,
        agent_name: inviterName(visit),
      },
      commission_price: { commission_pay: purse.paid, can_withdraw: purse.withdrawable },
      total: {
        commission_total: purse.total,
        commission_order: earningsOf(state, member).length,
        withdraw_count: purse.withdrawals,
        commission_child: rates.flatMap((_, index) => broughtBy(state, member, index + 1)).length,
        wait_settlement_commission: purse.waiting,
      },
      show_success,
      is_audit: 'form' in entryOf(state) ? 1 : 0,
      banner: '',
      wait_performance_award: waitingAwards(state, member).length,
    }
  },

  getDownLineCount(visit) {
    const member = agent(visit)
    const [level1_all, level2_all, level3_all] = [1, 2, 3].map((level) =>
      level > rates.length ? 0 : broughtBy(visit.state, member, level).length,
    )
    return { count: { all: level1_all + level2_all, level1_all, level2_all, level3_all }, level: rates.length }
  },

  getDownLineList(visit) {
    const { data, state } = visit
    const level = Number(oneOf(['1', '2', '3'], data.level ?? '1', '请选择下线等级'))
    const people = level > rates.length ? [] : broughtBy(state, agent(visit), level)
    const joined = ({ agent_since, create_time }: Member) => agent_since ?? create_time
    const { list, ...page } = pageOf(
      [...people].sort((one, other) => joined(other).localeCompare(joined(one))),
      data.page,
    )
    return {
      ...page,
      list: list.map((child) => ({
        avatar: child.avatar,
        nickname: child.nickname,
        ...(child.is_agent
          ? {
              status: 1,
              become_time: joined(child),
              commission_total: purseOf(state, child).total,
              commission_child: broughtBy(state, child, 1).length,
            }
          : {
              status: 0,
              child_time: child.create_time,
              order_count: ownedBy(state.orders, child).filter(({ status }) => status !== '-1').length,
            }),
      })),
    }
  },

  /** The other distributors of the ranking don't exist, so their figures are made up. Shop 2 has only one of them. */
  getRank(visit) {
    const { state } = visit
    const member = agent(visit)
    const strangers = avatars.slice(state.shop === 2 ? -1 : -12).map(({ picture, name }, index) => ({
      id: 0,
      avatar: picture,
      nickname: name,
      commission_total: money(8600 / (index + 1)),
    }))
    const list = state.members
      .filter(({ is_agent }) => is_agent)
      .map((item) => ({
        id: item.id,
        avatar: item.avatar,
        nickname: item.nickname,
        commission_total: purseOf(state, item).total,
      }))
      .filter(({ commission_total }) => Number(commission_total))
      .concat(strangers)
      .sort((one, other) => Number(other.commission_total) - Number(one.commission_total))
      .map((item, index) => ({ ...item, top: index + 1 }))
    const { avatar, nickname } = member
    const unranked = { id: member.id, avatar, nickname, top: -1, commission_total: purseOf(state, member).total }
    return { open: state.shop === 3 ? 0 : 1, list, my: list.find(({ id }) => id === member.id) ?? unranked }
  },

  getLevel(visit) {
    agent(visit)
    return { list: levels.map(({ id, name }) => ({ id, name })), member_level_id: levelOfAll }
  },
  getLevelData: (visit) => levelDetail(visit.state, agent(visit), findItem(levels, visit.data.level_id, '等级不存在')),

  getQrcode: ({ member, origin }) => ({ url: origin + sharedBy(member, '/'), avatar: member.avatar }),

  getApplyData(visit) {
    const { member, state } = visit
    // Admits a member who had already bought enough when the shop introduced distributors.
    admitBuyer(state, member)
    const entry = entryOf(state)
    const application = {
      status: applicationCodes[member.is_agent ? 'joined' : (member.application ?? 'none')],
      is_audit: 'form' in entry ? 1 : 0,
      show_reject: member.application === 'refused' ? 1 : 0,
      show_agreement: 1,
      inviter_name: inviterName(visit),
      banner: '',
    }
    if ('goods' in entry) return { ...application, become_condition: 1, goods_info: { goods_ids: entry.goods } }
    if ('money' in entry)
      return {
        ...application,
        become_condition: 2,
        become_order_money: yuan(100 * entry.money),
        member_order_money: spentBy(state, member),
      }
    return {
      ...application,
      become_condition: 4,
      form: { id: entry.form, content: JSON.stringify(forms[entry.form].fields) },
    }
  },

  submitApply({ data, member, state }) {
    if (!('form' in entryOf(state))) throw refuse(331203, '请先完成购物条件')
    filled(data.name, '请输入姓名')
    mobileOf(data.mobile)
    if (member.is_agent) throw refuse(331201, '您已是分销商')
    if (member.application === 'waiting') throw refuse(331202, '申请正在审核中，请耐心等待')
    member.application = 'waiting'
    return { status: 0 }
  },

  getRelation(visit) {
    const others = broughtBy(visit.state, agent(visit), 1).filter(({ is_agent }) => !is_agent)
    return { data: { commission_type: 2, count: others.length, increase: others.length, reduce: 0 } }
  },
})
