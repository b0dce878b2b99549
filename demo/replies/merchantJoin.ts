import type { SettledPlan } from '@/api/records/settlement'
import { fromNow } from '../clock'
import { codeOf } from '../codes'
import { named, nextId, own, ownedBy, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import { posters } from '../seed/designs/posters'
import { industries } from '../seed/merchants'
import { cents, yuan } from '../trade/cents'
import { checkPayment, payList, startPayment } from '../trade/payment'
import { idsOf } from '../asked'
import { money, repeated } from '../vary'

const plan = (
  id: number,
  name: string,
  description: string,
  price: string,
  type: string,
  more: Partial<SettledPlan['extend_field']> = {},
): SettledPlan => ({
  id,
  name,
  description,
  price,
  type,
  group_id: id,
  can_invite: '1',
  power: '',
  extend_field: {
    background_type: 0,
    background_content: String(id),
    show_corner_mark: 0,
    corner_mark_text: '',
    show_unit_text: '/年',
    line_price: '',
    content: '含店铺装修、商品管理与营销工具。',
    ...more,
  },
})

const plans = [
  plan(1, '体验版', '邀请3位好友助力即可开通', '99.00', '0'),
  plan(2, '标准版', '适合稳定经营的商家', '998.00', '1', {
    show_corner_mark: 1,
    corner_mark_text: '推荐',
    line_price: '1998.00',
  }),
  plan(3, '旗舰版', '全部功能与专属顾问', '2998.00', '1'),
]

const friendsNeeded = 3
const token = { wxapp_auth_token: '' }

export const merchantJoin = replies('merchantsApi', {
  getSettledSetting: () => ({
    settings: {
      enable: 1,
      enter_content: '<h3>入驻Tessaro名品汇</h3><p>零门槛开店，专属顾问一对一服务，最快当天上线。</p>',
      enter_button_text: '立即入驻',
      enter_button_style: 2,
      mobile_verify_code: 1,
      agreement: { enable: 1, title: '商家入驻协议', content: '<p>商家应保证所售商品为正品，并按承诺时效发货。</p>' },
      wxapp: { app_id: '' },
    },
    industry_list: industries.map((industry) => ({
      ...industry,
      list: [{ id: industry.id * 10 + 1, name: `${industry.name}综合` }],
    })),
  }),

  getSettledInfo: ({ state, shopper }) => ({ settled_merchant: ownedBy(state.settlements, shopper)[0] ?? { step: 0 } }),

  getSmsVerifyCode({ data }) {
    if (data.verify_code !== '2468') throw refuse(211206, '图形验证码错误')
    return {}
  },

  submitSettledInfo({ data, state, member }) {
    if (data.sms_verify_code !== '123456') throw refuse(211207, '短信验证码错误或已过期')
    const id = nextId(state.settlements)
    state.settlements.unshift({
      id,
      member_id: member.id,
      name: data.name ?? '',
      power_id: 0,
      power_plan_id: 0,
      step: 1,
      helpers: [],
    })
    return { merchant: { id } }
  },

  getSettledPlanList: () => ({ list: plans }),
  getGroupService: () => ({
    service: { rights: ['独立店铺', '次日结算'], sales: ['秒杀', '拼团', '优惠券'], apps: ['数据报表', '客服系统'] },
  }),

  createOrder({ data, state, member }) {
    const settlement = own(state.settlements, member, data.merchant_id, '请先提交入驻申请')
    const { price } = named(plans, data.plan_id, '套餐不存在')
    settlement.price = price
    return { order: { id: settlement.id, status: 0 }, ...token }
  },
  getPaymentList: () => ({ list: payList }),
  payOrder: (visit) => startPayment(visit, 'settlement', idsOf(visit.data.id), visit.data.pay_type),
  checkPayStatus(visit) {
    checkPayment(visit, 'settlement', idsOf(visit.data.order_id))
    return { success: true, ...token }
  },
  cancelOrder: () => ({}),

  submitPower({ data, state, member }) {
    const settlement = own(state.settlements, member, data.merchant_id, '请先提交入驻申请')
    Object.assign(settlement, { step: 2, power_id: settlement.id, power_plan_id: Number(data.plan_id) })
    return { id: settlement.id }
  },
  getPowerDetail({ data, state }) {
    const { id, helpers, power_plan_id, step } = named(state.settlements, data.id, '助力活动不存在')
    return {
      merchant: { id, settled: step === 3 },
      plan: named(plans, String(power_plan_id || 1)),
      power: { invited_total: helpers.length, power_total: friendsNeeded },
      power_list: helpers,
    }
  },
  confirmPower({ data, state, member }) {
    const { helpers } = named(state.settlements, data.id, '助力活动不存在')
    if (helpers.some(({ member_id }) => member_id === member.id)) throw refuse(380201, '您已助力过')
    helpers.push({ member_id: member.id, avatar: member.avatar, nickname: member.nickname, create_time: fromNow() })
    return {}
  },
  createShop({ data, state, member }) {
    const settlement = own(state.settlements, member, data.id, '助力活动不存在')
    if (settlement.helpers.length < friendsNeeded) throw refuse(380202, '助力人数不足')
    settlement.step = 3
    return token
  },

  getCommissionIndex: ({ member }) => ({
    member: { id: member.id, nickname: member.nickname, avatar: member.avatar },
    commission: member.merchant_reward,
    commission_settings: { enable: 1 },
  }),
  getCommissionPosterIndex: () => ({ data: JSON.stringify(posters.join) }),
  getCommissionPosterQrcode: ({ member, origin }) => ({
    url: codeOf(origin, `/pagesMerchant/join/index/index?invite_code=${member.id}`),
  }),
  getCommissionRecordList: ({ data, state }) =>
    pageOf(
      repeated(state.merchants.slice(1), 24).map(({ name, logo }, index) => ({
        merchant_logo: logo,
        merchant_name: name,
        plan_name: plans[index % 3].name,
        commission_time: fromNow({ days: -9 * (index + 1) }),
        commission: money(Number(plans[index % 3].price) / 10),
        plan_extend_field: { background_content: String((index % 3) + 1) },
      })),
      data.page,
    ),
  getCommissionInviteList({ data, state }) {
    const invited = state.members.slice(1).map(({ avatar, nickname, create_time }, index) => ({
      invite_member_avatar: avatar,
      invite_member_nickname: nickname,
      create_time,
      status: index % 2 ? ('1' as const) : ('0' as const),
      status_text: index % 2 ? '已开店' : '未开店',
    }))
    return pageOf(
      invited.filter(({ status }) => !data.status || status === data.status),
      data.page,
    )
  },
  getCommissionWithdrawSetting: ({ member }) => ({
    commission: member.merchant_reward,
    settings: { enable: 1, withdraw_type: [20, 30], withdraw_limit: 1, min_withdraw_price: '10.00' },
  }),
  getCommissionWithdrawList({ data, state, member }) {
    const rows = ownedBy(state.merchantWithdrawals, member).filter(
      ({ status }) => !data.status || status === data.status,
    )
    return pageOf(rows, data.page)
  },
  submitCommissionWithdraw({ data, state, member }) {
    const isAlipay = data.type === '30'
    const apply_commission = yuan(cents(data.apply_commission))
    if (!(Number(apply_commission) >= 10)) throw refuse(380301, '最低提现10.00元')
    if (cents(apply_commission) > cents(member.merchant_reward)) throw refuse(380302, '可提现奖励不足')
    member.merchant_reward = yuan(cents(member.merchant_reward) - cents(apply_commission))
    state.merchantWithdrawals.unshift({
      member_id: member.id,
      apply_no: `TX${Date.now()}`,
      create_time: fromNow(),
      status: '0',
      status_text: '提现中',
      type: isAlipay ? '30' : '20',
      type_text: isAlipay ? '支付宝' : '微信',
      apply_commission,
    })
    return {}
  },
})
