import { book } from '../accounts'
import { fromNow } from '../clock'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { cents, yuan } from './cents'
import { earningsOf } from './commission'

/** A contest among distributors: who reaches a stage gets its award once the shop sends it. */
export interface Contest {
  id: number
  title: string
  start_time: string
  end_time: string
}

const month = 31

/** One runs, one is announced, and one a month lies behind them. */
export const contests = (): Contest[] => [
  { id: 1, title: '春季冲刺赛', start_time: fromNow({ days: -month }), end_time: fromNow({ days: 20 }) },
  { id: 2, title: '会员日加码', start_time: fromNow({ days: 5 }), end_time: fromNow({ days: 20 }) },
  ...Array.from({ length: 24 }, (_, index) => {
    const end_time = fromNow({ days: -month * (index + 1) })
    const start_time = fromNow({ days: -month * (index + 2) })
    return { id: 3 + index, title: `${start_time.slice(0, 7)} 冲刺赛`, start_time, end_time }
  }),
]

export const stages = [
  { orders: 2, money: 1000, credit: 100, balance: '50.00' },
  { orders: 6, money: 3000, credit: 300, balance: '150.00' },
]

/** What the distributor's own people have bought in a period. */
export const salesIn = (state: State, member: Member, { start_time, end_time }: Omit<Contest, 'id' | 'title'>) => {
  const sales = earningsOf(state, member).filter(
    ({ order, level }) =>
      level === 1 &&
      !['0', '-1'].includes(order.status) &&
      order.create_time >= start_time &&
      order.create_time < end_time,
  )
  return { count: sales.length, money: sales.reduce((sum, { order }) => sum + cents(order.pay_price), 0) / 100 }
}

/** How many stages he has reached. */
export const stageIn = (state: State, member: Member, contest: Contest) => {
  const { count, money } = salesIn(state, member, contest)
  return stages.filter((stage) => count >= stage.orders && money >= stage.money).length
}

/** The stages of the running contest whose award the shop still has to send. */
export const waitingAwards = (state: State, member: Member) => {
  const [running] = contests()
  return stages
    .slice(0, stageIn(state, member, running))
    .filter((_, stage) => !state.sentAwards.some((sent) => sent.member_id === member.id && sent.stage === stage))
}

export const sendAwards = (state: State, member: Member) => {
  const awards = waitingAwards(state, member)
  for (const award of awards) {
    state.sentAwards.push({ member_id: member.id, stage: stages.indexOf(award) })
    book(state, member, 'credit', award.credit, { status: 20, status_text: '分销达标奖' })
    book(state, member, 'balance', Number(award.balance), { status: 16, status_text: '分销达标奖' })
  }
  return yuan(awards.reduce((sum, { balance }) => sum + cents(balance), 0))
}
