import type { SettledPlan } from '@/api/records/settlement'
import { amountOf, filled, idsOf, mobileOf, oneOf } from '../asked'
import { fromNow } from '../clock'
import { codeOf } from '../codes'
import { named, nextId, own, ownedBy, pageOf } from '../lists'
import { checkPictureCode, checkSmsCode, drawPictureCode } from '../proofs'
import { refuse, replies } from '../reply'
import { posters } from '../seed/designs/posters'
import type { Member } from '../seed/members'
import { industries, merchants } from '../seed/merchants'
import type { State } from '../state'
import { cents, yuan } from '../trade/cents'
import { payList, startPayment } from '../trade/payment'
import { friendsNeeded, isSettled, managerApp, openShop, tokenOf } from '../trade/settlement'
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
  {
    ...plan(4, '品牌馆', '独立品牌页与首页展位，名额有限', '9800.00', '1', {
      background_type: 1,
      background_content: 'articles/03.jpg',
      show_corner_mark: 1,
      corner_mark_text: '限量',
      line_price: '12800.00',
      content: '含旗舰版全部功能，另享首页展位、专属客服与线下活动。',
    }),
    can_invite: '0' as const,
  },
]

const introduction = `
  <img src="banners/shopping-season.jpg" style="width:100%;border-radius:8px">
  <h3>开一家自己的店</h3>
  <p>商品、订单、收款，一个后台全管好。提交申请后最快当天上线，专属顾问全程陪跑。</p>
  <h3>三步完成入驻</h3>
  <ol><li>填写店铺名称、logo和主营类目</li><li>选择适合您的套餐</li><li>支付套餐费，或邀请3位好友助力免费开通</li></ol>
  <h3>为什么选择我们</h3>
  <ul><li>零保证金，零门槛</li><li>货款次日到账</li><li>秒杀、拼团、优惠券随时开启</li></ul>`

const agreement = `
  <p>欢迎入驻。为保障消费者与商家双方的权益，请您在提交申请前仔细阅读以下条款。</p>
  <h3>一、商品</h3><p>商家应保证所售商品为正品，描述与实物一致，并具备合法的经营资质。</p>
  <h3>二、发货与售后</h3><p>商家应按承诺的时效发货，并依照平台规则处理退换货申请。</p>
  <h3>三、费用与结算</h3><p>套餐费在开通后不予退还；货款在消费者确认收货后次日结算。</p>
  <h3>四、终止</h3><p>商家可随时申请关闭店铺，未完成的订单应继续履行。</p>`

/** What merchants of an industry sell. */
const trades: Partial<Record<number, string[]>> = {
  1: ['女装', '男装', '鞋靴', '箱包'],
  2: ['手机数码', '影音', '家具', '家纺'],
  3: ['护肤', '彩妆', '个人护理'],
  4: ['水果蔬菜', '休闲零食', '茶饮'],
  5: ['运动户外', '玩具文具', '母婴宠物'],
}

const broughtBy = ({ settlements }: State, member: Member) =>
  settlements.filter(({ inviter_id }) => inviter_id === member.id)

/** What the plans grant, each what the one before does and more. */
const services = {
  rights: ['manual_pay', 'manual_refund', 'good_not_audit', 'delivery_pay'],
  sales: ['coupon', 'full_deduct', 'full_free_dispatch', 'credit', 'seckill', 'groups'],
  apps: ['printer', 'verify', 'expressHelper', 'poster', 'goodsHelper', 'appointment'],
}

/** A merchant whose friends were asked to help him. */
const campaignOf = ({ settlements }: State, id: string | undefined) =>
  named(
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
    const { id } = named(plans, data.id, '套餐不存在')
    const granted = (keys: string[]) => keys.slice(0, Number(id) * 2)
    return {
      service: { rights: granted(services.rights), sales: granted(services.sales), apps: granted(services.apps) },
    }
  },

  createOrder({ data, state, member }) {
    const settlement = own(state.settlements, member, data.merchant_id, '请先提交入驻申请')
    if (isSettled(settlement)) return { order: { id: settlement.id, status: 10 }, ...tokenOf(settlement) }
    const { id, price } = named(plans, data.plan_id, '套餐不存在')
    Object.assign(settlement, { price, plan_id: id })
    return { order: { id: settlement.id, status: 0 }, ...tokenOf(settlement) }
  },
  getPaymentList: () => ({ list: payList }),
  payOrder: (visit) => startPayment(visit, 'settlement', idsOf(visit.data.id), visit.data.pay_type),
  checkPayStatus({ data, state, member }) {
    const settlement = own(state.settlements, member, data.order_id, '订单不存在')
    return { success: isSettled(settlement), ...tokenOf(settlement) }
  },
  /** Nothing can be paid for it until another is made out. */
  cancelOrder({ data, state, member }) {
    own(state.settlements, member, data.order_id, '订单不存在').price = undefined
    return {}
  },

  submitPower({ data, state, member }) {
    const settlement = own(state.settlements, member, data.merchant_id, '请先提交入驻申请')
    if (isSettled(settlement)) throw refuse(380203, '店铺已开通')
    const { id, type, can_invite } = named(plans, data.plan_id, '套餐不存在')
    if (type !== '0' || can_invite === '0') throw refuse(380204, '该套餐不支持好友助力')
    Object.assign(settlement, { step: 2, power_id: settlement.id, power_plan_id: id, plan_id: id })
    return { id: settlement.id }
  },
  getPowerDetail({ data, state }) {
    const campaign = campaignOf(state, data.id)
    return {
      merchant: { id: campaign.id, settled: isSettled(campaign) },
      plan: named(plans, campaign.power_plan_id),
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
    const campaign = own(state.settlements, member, data.id, '助力活动不存在')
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
  getCommissionPosterQrcode: ({ member, origin }) => ({
    url: codeOf(origin, `/pagesMerchant/join/index/index?invite_code=${member.id}`),
  }),
  /** Behind those whom the member has really brought, made-up ones fill the list. */
  getCommissionRecordList({ data, state, member }) {
    const brought = broughtBy(state, member).flatMap(({ name, logo = '', plan_id = 2, opened }) =>
      opened ? { name, logo, plan: named(plans, plan_id), time: opened.time, commission: opened.reward } : [],
    )
    const earlier = repeated(merchants().slice(1), 24).map(({ name, logo }, index) => {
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
      .filter((other) => other !== member && !brought.some(({ merchant }) => merchant === other))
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
    settings: { enable: 1, withdraw_type: [20, 30], withdraw_limit: 1, min_withdraw_price: '10.00' },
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
