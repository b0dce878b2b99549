import type { BalanceLog } from '@/api/records/balance'
import { book } from '../accounts'
import { amountOf, idsOf, oneOf } from '../asked'
import { yuan } from '../cents'
import { fromNow } from '../clock'
import { nextId, ownedBy, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { spentBy } from '../trade/distributors'
import { checkPayment, startPayment } from '../trade/payment'
import { rechargeAwards } from '../trade/recharge'
import { money } from '../vary'

const ranked = (members: Member[], figure: (member: Member) => number) =>
  [...members].sort((one, other) => figure(other) - figure(one))

const credit = (member: Member) => Number(member.credit)
const spentIn = (state: State) => (member: Member) => Number(spentBy(state, member))

/** The members of a ranking. Shop 3 has closed its rankings. */
const openRanking = ({ shop, members }: State, closedCode: number) => {
  if (shop === 3) throw refuse(closedCode, '商家暂未开启')
  return members
}

const withdrawTypes = { 10: '余额', 20: '微信钱包', 30: '支付宝账户' }

/** The kinds of the points log: "1" gained, "2" deducted from the price of an order, "3" spent. */
const kindOf = ({ num, status }: BalanceLog) => (Number(num) > 0 ? '1' : Number(status) === 21 ? '2' : '3')

export const asset = replies('memberApi', {
  getLog({ data, state, member }) {
    const account = data.type === '1' ? 'credit' : 'balance'
    const entries = ownedBy(state.accountLog, member).filter((entry) => entry.account === account)
    return { data: pageOf(entries, data.page, Number(data.pageSize ?? 20)) }
  },

  getCreditDetail({ data, state, member }) {
    const entries = ownedBy(state.accountLog, member).filter(
      (entry) => entry.account === 'credit' && ['0', kindOf(entry)].includes(data.type ?? '0'),
    )
    return { data: pageOf(entries, data.page, Number(data.pageSize ?? 20)) }
  },

  getCreditSet: () => ({
    data: {
      credit_text: '积分',
      credit_limit_type: '1',
      credit_limit: 0,
      basic_credit_num: 100,
      credit_num: '1.00',
      credit_state: '1',
    },
  }),

  rechargeWays: () => ({ data: { recharge_money_low: '1.00', pay_list: ['wechat', 'alipay'] } }),

  rechargeSubmit(visit) {
    const { data, state, member } = visit
    const amount = amountOf(data.money, '请输入充值金额')
    if (amount < 100) throw refuse(211262, '最低充值金额1.00元')
    const price = yuan(amount)
    const id = nextId(state.recharges)
    state.recharges.push({ id, member_id: member.id, price, is_paid: false })
    return { order_id: id, result: startPayment(visit, 'recharge', [id], data.pay_type) }
  },
  checkFinancePayStatus: (visit) => checkPayment(visit, 'recharge', idsOf(visit.data.id)),

  getRechargeRewardActivity: ({ state }) => ({ data: { type: '1', rules: { award: rechargeAwards(state) } } }),

  withDrawInfo: ({ member }) => ({
    data: {
      balance: member.balance,
      withdraw_limit_money: '10.00',
      withdraw_fee: 1,
      free_fee_start: '10.00',
      free_fee_end: '100.00',
      realname: member.payee?.realname ?? '',
      alipay_account: member.payee?.alipay ?? '',
      withdraw_type: ['20', '30'],
    },
  }),

  submitWithdraw({ data, state, member }) {
    const amount = amountOf(data.money, '请输入提现金额') / 100
    if (amount < 10) throw refuse(211261, '最低提现金额10.00元')
    const pay_type = oneOf(['20', '30'], data.pay_type, '请选择提现方式')
    if (pay_type === '30' && !(data.realname && data.alipay_account)) throw refuse(211263, '请设置收款信息')
    const fee = amount <= 100 ? 0 : amount / 100
    book(state, member, 'balance', -amount, { status: 12, status_text: '余额提现' })
    state.withdrawals.unshift({
      member_id: member.id,
      pay_type,
      pay_type_text: withdrawTypes[pay_type],
      create_time: fromNow(),
      status: '0',
      status_text: '待审核',
      money: money(amount),
      real_money: money(amount - fee),
      deduct_money: money(fee),
    })
    return {}
  },

  withdrawRecord: ({ data, state, member }) =>
    pageOf(ownedBy(state.withdrawals, member), data.page, Number(data.pageSize ?? 20)),

  getCreditRank: ({ state }) => ({
    data: ranked(openRanking(state, 211257), credit).map(({ avatar, nickname, credit: points }) => ({
      avatar,
      nickname,
      credit: points,
    })),
  }),
  getMyCreditRank: ({ state, member }) => ({
    data: {
      avatar: member.avatar,
      credit_rank: ranked(state.members, credit).indexOf(member) + 1,
      week_credit: Math.round(credit(member) / 20),
      credit: member.credit,
    },
  }),
  getConsumeRank: ({ state }) => ({
    data: ranked(openRanking(state, 211259), spentIn(state))
      .map((item) => ({ avatar: item.avatar, nickname: item.nickname, total: spentBy(state, item) }))
      .filter(({ total }) => Number(total)),
  }),
  getMyConsumeRank: ({ state, member }) => ({
    data: {
      avatar: member.avatar,
      consume_rank: ranked(state.members, spentIn(state)).indexOf(member) + 1,
      week_consume: spentBy(state, member, 7),
      consume: spentBy(state, member),
    },
  }),
})
