import { book } from '../accounts'
import { fromNow } from '../clock'
import { ownedBy } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { signInRewards } from '../seed/signIns'

type Shopper = Pick<Visit, 'state' | 'member'>

const dayReward = 10
const supplementCost = 20

const today = () => fromNow().slice(0, 10)

const daysOf = ({ state, member }: Shopper) => ownedBy(state.signIns, member).map(({ day }) => day)

/** How many days running were signed up to today or yesterday. */
const run = (visit: Shopper) => {
  const days = daysOf(visit)
  const start = days.includes(today()) ? 0 : -1
  let length = 0
  while (days.includes(fromNow({ days: start - length }).slice(0, 10))) length++
  return length
}

const sign = (visit: Shopper, day: string) => {
  const { state, member } = visit
  if (daysOf(visit).includes(day)) throw refuse(750201, '该日期已签到')
  state.signIns.push({ member_id: member.id, day })
  book(state, member, 'credit', dayReward, { status: 20, status_text: '签到奖励' })
  return {}
}

export const signIn = replies('signInApi', {
  getSignInfo({ data, state, shopper }) {
    const { start_time = '', end_time = '9' } = data
    const days = ownedBy(state.signIns, shopper).map(({ day }) => day)
    return { list: days.filter((day) => day >= start_time && day <= end_time) }
  },

  getDetail(visit) {
    const is_sign = daysOf(visit).includes(today())
    return {
      data: {
        activity: {
          id: 1,
          start_time: fromNow({ days: -20 }),
          end_time: fromNow({ days: 40 }),
          ext_field: {
            page_setup: {
              link_name: '签到有礼',
              activity_link: '1',
              activity_title: '积分商城上新啦',
              content: '去兑换',
              link_url: '/pagesCreditShop/index',
            },
            day_reward: '10.00',
            supplementary: { status: '1' },
            rule_description: {
              rule: '<p>1. 每天可签到一次，签到得10积分。</p><p>2. 连续签到可领取额外奖励，漏签可用积分补签。</p>',
            },
          },
        },
        continuity_status: false,
        is_sign,
        integral: dayReward,
        is_remind: visit.member.is_reminded ? '1' : '0',
        notice_status: true,
      },
    }
  },

  getRewards: (visit) => ({
    data: signInRewards.map(({ id, day, credit }) => ({
      id,
      day,
      several_days: Math.max(day - run(visit), 0),
      is_receive_award: run(visit) >= day,
      status: visit.member.sign_in_rewards?.includes(id) ? '1' : '0',
      reward_list: [{ type: 'credit', info: String(credit) }],
    })),
  }),

  clickSignIn: (visit) => sign(visit, today()),

  supplementSignIn(visit) {
    const { data, state, member } = visit
    if (Number(member.credit) < supplementCost) throw refuse(750206, '积分不足')
    sign(visit, data.time ?? today())
    book(state, member, 'credit', -supplementCost, { status: 14, status_text: '补签消耗' })
    return {}
  },

  getSupplement: () => ({ data: { num: 3, consume: supplementCost } }),

  receiveReward({ data, state, member }) {
    const reward = signInRewards.find(({ id }) => String(id) === data.id)
    if (!reward || member.sign_in_rewards?.includes(reward.id)) throw refuse(750207, '奖励已领取')
    member.sign_in_rewards = [...(member.sign_in_rewards ?? []), reward.id]
    book(state, member, 'credit', reward.credit, { status: 20, status_text: '连续签到奖励' })
    return { message: '领取成功' }
  },

  setDailyReminder({ data, member }) {
    member.is_reminded = data.remind_status === '1'
    return {}
  },
})
