import type { AwardCondition, AwardStage } from '@/api/records/performanceAward'
import { book } from '../accounts'
import { fromNow } from '../clock'
import { nextId, ownedBy } from '../lists'
import { contests, type Contest } from '../seed/contests'
import type { Member } from '../seed/members'
import { newRedPacket } from '../seed/redPackets'
import type { State } from '../state'
import { broughtBy, earningsOf } from './commission'
import { receiveCoupon } from './coupons'
import { keptPriceOf, keptLines } from './lines'

type Period = Pick<Contest, 'start_time' | 'end_time'>

/** What the customers whom the distributor has brought himself have bought in a period. */
export const salesIn = (state: State, member: Member, { start_time, end_time }: Period) => {
  const sales = earningsOf(state, member).filter(
    ({ order, level }) =>
      level === 1 &&
      !['0', '-1'].includes(order.status) &&
      keptLines(order).length &&
      order.create_time >= start_time &&
      order.create_time < end_time,
  )
  return { count: sales.length, money: sales.reduce((sum, { order }) => sum + keptPriceOf(order), 0) / 100 }
}

/** The distributor's figures in a contest. */
export const achieved = (state: State, member: Member, contest: Contest): Record<AwardCondition, number> => {
  const { count, money } = salesIn(state, member, { ...contest, end_time: contest.stop_time ?? contest.end_time })
  const people = broughtBy(state, member, 1)
  return {
    order_money_1: money,
    order_count_1: count,
    child_agent_count_1: people.filter(({ is_agent }) => is_agent).length,
    child_count_1: people.length,
  }
}

/** The number of stages that the distributor has reached. */
export const stageIn = (state: State, member: Member, contest: Contest) => {
  const figures = Object.entries(achieved(state, member, contest))
  const isReached = ({ condition }: AwardStage) =>
    figures.every(([name, figure]) => figure >= Number(condition[name as AwardCondition] ?? 0))
  const missed = contest.stages.findIndex((stage) => !isReached(stage))
  return missed < 0 ? contest.stages.length : missed
}

const sentIn = (state: State, member: Member, contest: Contest) =>
  ownedBy(state.sentAwards, member).find(({ contest_id }) => contest_id === contest.id)

/** The status of the award for the reached stage: "0" not sent yet, "1" sent, "-1" none to send. */
export const awardStatus = (state: State, member: Member, contest: Contest): '0' | '1' | '-1' => {
  const stage = stageIn(state, member, contest)
  if (stage && stage <= (sentIn(state, member, contest)?.stage ?? 0)) return '1'
  return !stage || contest.stop_time ? '-1' : '0'
}

/** The contests in which the shop still has to send the distributor an award. */
export const waitingAwards = (state: State, member: Member) =>
  contests().filter((contest) => contest.start_time <= fromNow() && awardStatus(state, member, contest) === '0')

const send = (state: State, member: Member, { award }: AwardStage) => {
  const { select, credit = 0, balance = 0, redpack, coupon_info = [] } = award
  const reason = { status_text: '分销达标奖' }
  if (select.includes('credit')) book(state, member, 'credit', Number(credit), { status: 20, ...reason })
  if (select.includes('balance')) book(state, member, 'balance', Number(balance), { status: 16, ...reason })
  for (const { content } of coupon_info) {
    const coupon = state.coupons.find(({ coupon_name }) => coupon_name === content)
    if (coupon) receiveCoupon(state, member, coupon)
  }
  if (redpack) {
    const packet = { id: nextId(state.redPackets), member_id: member.id, scene: 14, money: redpack.money }
    state.redPackets.unshift(newRedPacket(packet))
  }
}

/** Sends all waiting awards, and returns how many there were. */
export const sendAwards = (state: State, member: Member) => {
  const due = waitingAwards(state, member).flatMap((contest) => {
    const stage = stageIn(state, member, contest)
    const sent = sentIn(state, member, contest)
    const stages = contest.stages.slice(sent?.stage ?? 0, stage)
    if (sent) sent.stage = stage
    else state.sentAwards.push({ member_id: member.id, contest_id: contest.id, stage })
    return stages
  })
  for (const stage of due) send(state, member, stage)
  return due.length
}
