import { amountOf, filled, idsOf, mobileOf, oneOf } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { findItem, nextId, findOwnItem, ownedBy, pageOf } from '../lists'
import { checkPictureCode, checkSmsCode, drawPictureCode } from '../proofs'
import { refuse, replies } from '../reply'
import { posters } from '../seed/designs/posters'
import type { Member } from '../seed/members'
import { industries, merchants } from '../seed/merchants'
import { agreement, introduction, plans, services, trades } from '../seed/settlementPlans'
import type { State } from '../state'
import { payList, startPayment } from '../trade/payment'
import { applicationOf, friendsNeeded, isSettled, managerApp, openShop, tokenOf } from '../trade/settlement'
import { money, repeated } from '../vary'

const broughtBy = ({ settlements }: State, member: Member) =>
  settlements.filter(({ inviter_id }) => inviter_id === member.id)

/** The first member has brought merchants before the demo mall started. */
const hasHistory = ({ id }: Member) => id === 1

/** The application of a merchant who has asked friends for help. */
const campaignOf = ({ settlements }: State, id: string | undefined) =>
  findItem(
    settlements.filter(({ power_id }) => power_id),
    id,
    '助力活动不存在',
  )

export const merchantJoin = replies('merchantsApi', {
  getSettledSetting: () => ({
    settings: {
      enable: 1,
      enter_content: introduction,
      enter_button_text: '立即入驻',
      enter_button_style: 2,
      mobile_verify_code: 1,
      agreement: { enable: 1, title: '商家入驻协议', content: agreement },
      wxapp: { app_id: managerApp },
    },
    industry_list: industries.map(({ id, name }) => ({
      id,
      name,
      list: (trades[id] ?? []).map((trade, index) => ({ id: id * 10 + index, name: trade })),
    })),
  }),

  getSettledInfo: ({ state, shopper }) => ({ settled_merchant: ownedBy(state.settlements, shopper)[0] ?? { step: 0 } }),

  getCaptcha: drawPictureCode,
  getSmsVerifyCode({ data }) {
    mobileOf(data.mobile)
    checkPictureCode(data.verify_code)
    return {}
  },

  submitSettledInfo({ data, state, member }) {
    const name = filled(data.name, '请填写商户名称')
    const mobile = mobileOf(data.mobile)
    checkSmsCode(data.sms_verify_code)
    const [former] = ownedBy(state.settlements, member)
    if (former?.step) throw refuse(380101, '您已提交过入驻申请')
    const id = nextId(state.settlements)
    const inviter = state.members.find((other) => String(other.id) === data.invite_code && other !== member)
    state.settlements.unshift({
      id,
      member_id: member.id,
      name,
      logo: data.logo,
      industry_id: Number(data.industry_1),
      mobile,
      inviter_id: inviter?.id,
      power_id: 0,
      power_plan_id: 0,
      step: 1,
      helpers: [],
    })
    return { merchant: { id } }
  },

  getSettledPlanList({ data, state, shopper }) {
    const settlement = ownedBy(state.settlements, shopper).find(({ id }) => String(id) === data.merchant_id)
    return {
      list: plans.map((plan) => ({
        ...plan,
        power: settlement?.power_plan_id === plan.id ? { id: settlement.power_id } : ('' as const),
      })),
    }
  },
  getGroupService({ data }) {
    const { id } = findItem(plans, data.id, '套餐不存在')
    const granted = (keys: string[]) => keys.slice(0, Number(id) * 2)
    return {
      service: { rights: granted(services.rights), sales: granted(services.sales), apps: granted(services.apps) },
    }
  },

  createOrder({ data, state, member }) {
    const settlement = applicationOf(state, member, data.merchant_id)
    if (isSettled(settlement)) return { order: { id: settlement.id, status: 10 }, ...tokenOf(settlement) }
    const { id, price } = findItem(plans, data.plan_id, '套餐不存在')
    Object.assign(settlement, { price, plan_id: id })
    return { order: { id: settlement.id, status: 0 }, ...tokenOf(settlement) }
  },
  getPaymentList: () => ({ list: payList }),
  payOrder: (visit) => startPayment(visit, 'settlement', idsOf(visit.data.id), visit.data.pay_type),
  checkPayStatus({ data, state, member }) {
    const settlement = findOwnItem(state.settlements, member, data.order_id, '订单不存在')
    return { success: isSettled(settlement) ? '1' : '0', ...tokenOf(settlement) }
  },
  /** Without a price, the application can't be paid for until the next `createOrder`. */
  cancelOrder({ data, state, member }) {
    findOwnItem(state.settlements, member, data.order_id, '订单不存在').price = undefined
    return {}
  },

  submitPower({ data, state, member }) {
    const settlement = applicationOf(state, member, data.merchant_id)
    if (isSettled(settlement)) throw refuse(380203, '店铺已开通')
    const { id, type, can_invite } = findItem(plans, data.plan_id, '套餐不存在')
    if (type !== '0' || can_invite === '0') throw refuse(380204, '该套餐不支持好友助力')
    Object.assign(settlement, { step: 2, power_id: settlement.id, power_plan_id: id, plan_id: id })
    return { id: settlement.id }
  },
  getPowerDetail({ data, state }) {
    const campaign = campaignOf(state, data.id)
    return {
      merchant: { id: campaign.id, settled: isSettled(campaign) },
      plan: findItem(plans, campaign.power_plan_id),
      power: { invited_total: campaign.helpers.length, power_total: friendsNeeded },
      power_list: campaign.helpers,
    }
  },
  confirmPower({ data, state, member }) {
    const campaign = campaignOf(state, data.id)
    const { helpers } = campaign
    if (campaign.member_id === member.id) throw refuse(380205, '不能为自己助力')
    if (helpers.some(({ member_id }) => member_id === member.id)) throw refuse(380201, '您已助力过')
    if (isSettled(campaign) || helpers.length >= friendsNeeded) throw refuse(380206, '助力已完成')
    helpers.push({ member_id: member.id, avatar: member.avatar, nickname: member.nickname, create_time: fromNow() })
    return {}
  },
  createShop({ data, state, member }) {
    const campaign = applicationOf(state, member, data.id)
    if (campaign.helpers.length < friendsNeeded) throw refuse(380202, '助力人数不足')
    openShop(state, campaign)
    return tokenOf(campaign)
  },

  getCommissionIndex: ({ member }) => ({
    member: { id: member.id, nickname: member.nickname, avatar: member.avatar },
    commission: member.merchant_reward,
    commission_settings: { enable: 1 },
  }),
  getCommissionPosterIndex: () => ({ data: JSON.stringify(posters.join) }),
  /** The merchants whom the member has brought. The first member's list is filled up with made-up ones. */
  getCommissionRecordList({ data, state, member }) {
    const brought = broughtBy(state, member).flatMap(({ name, logo = '', plan_id = 2, opened }) =>
      opened ? { name, logo, plan: findItem(plans, plan_id), time: opened.time, commission: opened.reward } : [],
    )
    const earlier = repeated(merchants().slice(1), hasHistory(member) ? 24 : 0).map(({ name, logo }, index) => {
      const plan = plans[index % 3]
      return { name, logo, plan, time: fromNow({ days: -9 * (index + 1) }), commission: money(Number(plan.price) / 10) }
    })
    const { list, ...page } = pageOf([...brought, ...earlier], data.page)
    return {
      ...page,
      list: list.map(({ name, logo, plan, time, commission }) => ({
        merchant_logo: logo,
        merchant_name: name,
        plan_name: plan.name,
        commission_time: time,
        commission,
        plan_extend_field: { background_content: String(plan.id) },
      })),
    }
  },
  getCommissionInviteList({ data, state, member }) {
    const brought = broughtBy(state, member).flatMap((settlement) => {
      const merchant = state.members.find(({ id }) => id === settlement.member_id)
      return merchant ? { merchant, isOpen: isSettled(settlement) } : []
    })
    const earlier = state.members
      .filter((other) => hasHistory(member) && other !== member && !brought.some(({ merchant }) => merchant === other))
      .sort((one, other) => other.create_time.localeCompare(one.create_time))
      .map((merchant, index) => ({ merchant, isOpen: index % 2 === 1 }))
    const invited = [...brought, ...earlier].map(({ merchant: { avatar, nickname, create_time }, isOpen }) => ({
      invite_member_avatar: avatar,
      invite_member_nickname: nickname,
      create_time,
      status: isOpen ? ('1' as const) : ('0' as const),
      status_text: isOpen ? '已开店' : '未开店',
    }))
    return pageOf(
      invited.filter(({ status }) => !data.status || status === data.status),
      data.page,
    )
  },
  getCommissionWithdrawSetting: ({ member }) => ({
    commission: member.merchant_reward,
    settings: { enable: 1, withdraw_type: ['20', '30'], withdraw_limit: 1, min_withdraw_price: '10.00' },
  }),
  getCommissionWithdrawList({ data, state, member }) {
    const rows = ownedBy(state.merchantWithdrawals, member).filter(
      ({ status }) => !data.status || status === data.status,
    )
    return pageOf(rows, data.page)
  },
  submitCommissionWithdraw({ data, state, member }) {
    const isAlipay = oneOf(['20', '30'], data.type, '请选择提现方式') === '30'
    const amount = amountOf(data.apply_commission, '请输入提现金额')
    if (amount < 1000) throw refuse(380301, '最低提现10.00元')
    if (amount > cents(member.merchant_reward)) throw refuse(380302, '可提现奖励不足')
    if (isAlipay && !(data.realname && data.alipay)) throw refuse(380303, '请设置收款信息')
    member.merchant_reward = yuan(cents(member.merchant_reward) - amount)
    state.merchantWithdrawals.unshift({
      member_id: member.id,
      apply_no: `TX${Date.now()}`,
      create_time: fromNow(),
      status: '0',
      status_text: '提现中',
      type: isAlipay ? '30' : '20',
      type_text: isAlipay ? '支付宝' : '微信',
      apply_commission: yuan(amount),
    })
    return {}
  },
})
