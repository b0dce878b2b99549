import type { AwardActivityItem, AwardCondition } from '@/api/records/performanceAward'
import { today } from '../asked'
import { yuan } from '../cents'
import { fromNow } from '../clock'
import { findItem, pageOf } from '../lists'
import { replies } from '../reply'
import { contests, type Contest } from '../seed/contests'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { achieved, awardStatus, salesIn, stageIn } from '../trade/awards'
import { levelOfAll, levels } from '../trade/commissionLevels'
import { agent } from './commission'

const conditions: AwardCondition[] = ['order_money_1', 'order_count_1', 'child_agent_count_1', 'child_count_1']

const isOver = ({ stop_time, end_time }: Contest) => (stop_time ?? end_time) <= fromNow()
const hasBegun = ({ start_time }: Contest) => start_time <= fromNow()

const standingOf = (state: State, member: Member, contest: Contest) => ({
  finish_stage: hasBegun(contest) ? stageIn(state, member, contest) : 0,
  send_award_status: awardStatus(state, member, contest),
})

const itemOf = (state: State, member: Member, contest: Contest): AwardActivityItem => {
  const { finish_stage, send_award_status } = standingOf(state, member, contest)
  const { id, title, thumb } = contest
  return { id, title, thumb, status: hasBegun(contest) ? '1' : '0', finish_stage: `${finish_stage}`, send_award_status }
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
    const contest = findItem(contests(), data.id, '活动不存在')
    const { thumb, content, start_time, end_time, stop_time, stages, levels: ofLevels } = contest
    const figures = achieved(state, member, contest)
    return {
      data: {
        thumb,
        content,
        status: stop_time ? -2 : isOver(contest) ? -1 : Number(hasBegun(contest)),
        start_time,
        end_time,
        stop_time: stop_time ?? '',
        level_type: ofLevels ? 1 : 0,
        commission_level: (ofLevels ?? []).map((name) => ({ name })),
        condition: conditions.filter((name) => name in stages[0].condition),
        award_stage: stages,
        record: hasBegun(contest)
          ? { ...standingOf(state, member, contest), ...figures, order_money_1: figures.order_money_1.toFixed(2) }
          : undefined,
      },
    }
  },
})

/**
 * The more a distributor's customers buy in a month, the higher the rate of his extra commission. Shop 1 counts their
 * money, shop 2 their orders, and shop 3 has no such rule. Higher levels have to reach more.
 */
const rulesOf = ({ shop }: State) => {
  if (shop === 3) return undefined
  const isByMoney = shop === 1
  const starts = isByMoney ? [250, 1000, 4000] : [2, 5]
  const stepsOf = (level: number) =>
    starts.map((start, index) => ({
      min: start * level,
      max: index + 1 < starts.length ? starts[index + 1] * level : -1,
      ladder_commission_rate: index + 1,
    }))
  return { isByMoney, stepsOf }
}

const monthOf = (visit: Parameters<typeof agent>[0]) => {
  const { money, count } = salesIn(visit.state, agent(visit), { start_time: today().slice(0, 7), end_time: '9' })
  const rules = rulesOf(visit.state)
  const number = rules?.isByMoney ? money : count
  const reached = rules?.stepsOf(levelOfAll).filter(({ min }) => number >= min) ?? []
  return { money, number, step: reached.length, rate: reached.at(-1)?.ladder_commission_rate ?? 0 }
}

export const ladder = replies('ladderApi', {
  getLadderData(visit) {
    const { money, rate } = monthOf(visit)
    return {
      data: {
        ladder_commission_wait: yuan(Math.round(money * rate)),
        // Extra commission is paid after the month; this is the first one.
        ladder_commission_can: '0.00',
        ladder_commission_count: '0.00',
        ladder_commission_withdraw: '0.00',
      },
    }
  },
  getLadderList(visit) {
    const { number, step } = monthOf(visit)
    const rules = rulesOf(visit.state)
    if (!rules) return { data: {} }
    const { isByMoney, stepsOf } = rules
    return {
      data: {
        member_assessment: {
          now: { step, number },
          rule: stepsOf(levelOfAll).map((rule, index) => ({ ...rule, step: index + 1 })),
          commission_level: levelOfAll,
          commission_level_name: levels[levelOfAll - 1].name,
        },
        assessment: {
          assessment_type: isByMoney ? '1' : '2',
          is_degrade: isByMoney ? '1' : '0',
          description: isByMoney ? '<p>按自然月统计订单金额，达到阶梯后享对应奖励比例。</p>' : '',
          rule: Object.fromEntries(
            levels.map(({ id, name }) => [id, { level_name: name, degrade_min: 100 * id, rule: stepsOf(id) }]),
          ),
        },
      },
    }
  },
})
