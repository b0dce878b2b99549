import { book } from '../accounts'
import { dayOf, today } from '../asked'
import { fromNow } from '../clock'
import { findItem, ownedBy } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { signInRewards } from '../seed/signIns'
import type { State } from '../state'
import { receiveCoupon } from '../trade/coupons'

type Shopper = Pick<Visit, 'state' | 'member'>

const dayReward = 10
const makeUp = { times: 3, cost: 20 }

const activity = () => ({ id: 1, start_time: fromNow({ days: -20 }), end_time: fromNow({ days: 40 }) })

const daysOf = ({ state, member }: Shopper) => ownedBy(state.signIns, member).map(({ day }) => day)

/** The length of the member's current streak, which ends today or yesterday. */
const run = (visit: Shopper) => {
  const days = daysOf(visit)
  const start = days.includes(today()) ? 0 : -1
  let length = 0
  while (days.includes(fromNow({ days: start - length }).slice(0, 10))) length++
  return length
}

const sign = (visit: Shopper, day: string, isMadeUp = false) => {
  const { state, member } = visit
  state.signIns.push({ member_id: member.id, day, isMadeUp })
  book(state, member, 'credit', dayReward, { status: 20, status_text: isMadeUp ? '补签奖励' : '签到奖励' })
  return {}
}

const makeUpsLeft = ({ state, member }: Shopper) =>
  makeUp.times - ownedBy(state.signIns, member).filter(({ isMadeUp }) => isMadeUp).length

const couponIn = ({ coupons }: State, couponId?: number) => coupons.filter(({ id }) => id === couponId)

const isTaken = ({ member }: Shopper, rewardId: number) => member.sign_in_rewards?.includes(rewardId) ?? false

export const signIn = replies('signInApi', {
  getSignInfo({ data, state, shopper }) {
    const { start_time = '', end_time = '9' } = data
    const days = ownedBy(state.signIns, shopper).map(({ day }) => day)
    return { list: days.filter((day) => day >= start_time && day <= end_time).sort() }
  },

  getDetail(visit) {
    const is_sign = daysOf(visit).includes(today())
    const next = run(visit) + 1
    return {
      data: {
        activity: {
          ...activity(),
          ext_field: {
            page_setup: {
              link_name: '签到有礼',
              activity_link: '1',
              activity_title: '积分商城上新啦',
              content: '去兑换',
              link_url: '/pagesCreditShop/index',
            },
            day_reward: `${dayReward}.00`,
            supplementary: { status: '1' },
            rule_description: {
              rule: '<p>1. 每天可签到一次，签到得10积分。</p><p>2. 连续签到可领取额外奖励，漏签可用积分补签。</p>',
            },
          },
        },
        // The next day of the streak brings an extra reward.
        continuity_status: signInRewards.some(({ id, day }) => day === next && !isTaken(visit, id)),
        is_sign,
        integral: dayReward,
        is_remind: visit.member.is_reminded ? '1' : '0',
        notice_status: true,
      },
    }
  },

  getRewards: (visit) => ({
    data: signInRewards.map(({ id, day, credit, coupon_id }) => ({
      id,
      day,
      several_days: Math.max(day - run(visit), 0),
      is_receive_award: run(visit) >= day,
      status: isTaken(visit, id) ? '1' : '0',
      reward_list: [
        { type: 'credit', info: String(credit) },
        ...couponIn(visit.state, coupon_id).map((coupon) => ({
          type: 'coupon' as const,
          info: coupon,
          status: '1' as const,
        })),
      ],
    })),
  }),

  clickSignIn(visit) {
    if (daysOf(visit).includes(today())) throw refuse(750201, '今日已签到')
    return sign(visit, today())
  },

  supplementSignIn(visit) {
    const { data, state, member } = visit
    const day = dayOf(data.time, '请选择补签日期')
    if (day >= today() || day < activity().start_time.slice(0, 10)) throw refuse(750202, '该日期不可补签')
    if (daysOf(visit).includes(day)) throw refuse(750201, '该日期已签到')
    if (makeUpsLeft(visit) < 1) throw refuse(750205, '补签次数已用完')
    if (Number(member.credit) < makeUp.cost) throw refuse(750206, '积分不足')
    book(state, member, 'credit', -makeUp.cost, { status: 14, status_text: '补签消耗' })
    return sign(visit, day, true)
  },

  getSupplement(visit) {
    const num = makeUpsLeft(visit)
    if (num < 1) throw refuse(750205, '补签次数已用完')
    return { data: { num, consume: makeUp.cost } }
  },

  receiveReward(visit) {
    const { data, state, member } = visit
    const reward = findItem(signInRewards, data.id, '奖励不存在')
    if (isTaken(visit, reward.id)) throw refuse(750207, '奖励已领取')
    if (run(visit) < reward.day) throw refuse(750208, `再连续签到${reward.day - run(visit)}天即可领取`)
    member.sign_in_rewards = [...(member.sign_in_rewards ?? []), reward.id]
    book(state, member, 'credit', reward.credit, { status: 20, status_text: '连续签到奖励' })
    for (const coupon of couponIn(state, reward.coupon_id)) receiveCoupon(state, member, coupon)
    return { message: '领取成功' }
  },

  setDailyReminder({ data, member }) {
    member.is_reminded = data.remind_status === '1'
    return {}
  },
})
