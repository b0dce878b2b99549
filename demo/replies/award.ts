import type { AwardActivityItem } from '@/api/records/performanceAward'
import { today } from '../asked'
import { fromNow } from '../clock'
import { named, pageOf } from '../lists'
import { replies } from '../reply'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { contests, salesIn, stageIn, stages, waitingAwards, type Contest } from '../trade/awards'
import { yuan } from '../trade/cents'
import { agent, levelOfAll, levels } from './commission'

const isOver = ({ end_time }: Contest) => end_time <= fromNow()
const hasBegun = ({ start_time }: Contest) => start_time <= fromNow()

const standingOf = (state: State, member: Member, contest: Contest) => {
  const stage = stageIn(state, member, contest)
  const isSent = isOver(contest) || !waitingAwards(state, member).length
  return { finish_stage: stage, send_award_status: !stage ? '-1' : isSent ? '1' : '0' } as const
}

const itemOf = (state: State, member: Member, contest: Contest): AwardActivityItem => {
  const { finish_stage, send_award_status } = standingOf(state, member, contest)
  const status = hasBegun(contest) ? '1' : '0'
  return { id: contest.id, title: contest.title, thumb: '', status, finish_stage: `${finish_stage}`, send_award_status }
}

const listOfContests =
  (wanted: (contest: Contest) => boolean) => (visit: Parameters<typeof agent>[0] & { data: { page?: string } }) => {
    const member = agent(visit)
    const { list, ...page } = pageOf(contests().filter(wanted), visit.data.page)
    return { ...page, list: list.map((contest) => itemOf(visit.state, member, contest)) }
  }

export const performanceAward = replies('performanceAwardApi', {
  getPerActList: listOfContests((contest) => !isOver(contest)),
  getPerActEndList: listOfContests(isOver),
  getPerActData(visit) {
    const { data, state } = visit
    const member = agent(visit)
    const contest = named(contests(), data.id, '活动不存在')
    const { start_time, end_time } = contest
    const { count, money } = salesIn(state, member, contest)
    return {
      data: {
        thumb: '',
        content: '<p>活动期间一级下线的订单金额达到目标，即可获得奖励。</p>',
        status: isOver(contest) ? -2 : hasBegun(contest) ? 1 : 0,
        start_time,
        end_time,
        stop_time: end_time,
        level_type: 0,
        commission_level: [],
        condition: ['order_money_1', 'order_count_1'],
        award_stage: stages.map((stage) => ({
          condition: { order_money_1: stage.money, order_count_1: stage.orders },
          award: { select: ['credit', 'balance'], credit: stage.credit, balance: stage.balance },
        })),
        record: { ...standingOf(state, member, contest), order_money_1: money, order_count_1: count },
      },
    }
  },
})

/** The more his people buy in a month, the more percent a distributor earns beside. */
const steps = [
  { min: 500, max: 2000, ladder_commission_rate: 1 },
  { min: 2000, max: 8000, ladder_commission_rate: 2 },
  { min: 8000, max: -1, ladder_commission_rate: 3 },
]

const monthOf = (visit: Parameters<typeof agent>[0]) => {
  const { money } = salesIn(visit.state, agent(visit), { start_time: today().slice(0, 7), end_time: '9' })
  const reached = steps.filter(({ min }) => money >= min)
  return { money, step: reached.length, rate: reached.at(-1)?.ladder_commission_rate ?? 0 }
}

export const ladder = replies('ladderApi', {
  getLadderData(visit) {
    const { money, rate } = monthOf(visit)
    return {
      data: {
        ladder_commission_wait: yuan(Math.round(money * rate)),
        // The first month is still being counted.
        ladder_commission_can: '0.00',
        ladder_commission_count: '0.00',
        ladder_commission_withdraw: '0.00',
      },
    }
  },
  getLadderList(visit) {
    const { money, step } = monthOf(visit)
    const { name } = levels[levelOfAll - 1]
    return {
      data: {
        member_assessment: {
          now: { step, number: money },
          rule: steps.map((rule, index) => ({ ...rule, step: index + 1 })),
          commission_level: levelOfAll,
          commission_level_name: name,
        },
        assessment: {
          assessment_type: '1',
          is_degrade: '0',
          description: '<p>按自然月统计订单金额，达到阶梯后享对应奖励比例。</p>',
          rule: { [levelOfAll]: { level_name: name, degrade_min: 0, rule: steps } },
        },
      },
    }
  },
})
