import type { CommissionLevelDetail, LevelCondition } from '@/api/records/commission'
import { cents } from '../cents'
import { ownedBy } from '../lists'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { broughtBy, earningsOf, purseOf, rates } from './commission'
import { boughtOf, spentBy } from './distributors'

interface Level {
  id: number
  name: string
  /** Percent in addition to the common rate. */
  bonus: number
  needs?: Partial<Record<LevelCondition, number>> & { goods?: number[] }
  /** One of the conditions is enough. */
  isEasy?: boolean
}

export const levels: Level[] = [
  { id: 1, name: '默认等级', bonus: -2 },
  { id: 2, name: '中级分销商', bonus: 0 },
  { id: 3, name: '高级分销商', bonus: 2, needs: { order_count: 30, child_count: 20, child_agent_count: 5 } },
  {
    id: 4,
    name: '资深分销商',
    bonus: 4,
    needs: { order_money: 100_000, withdraw_money: 2000, goods: [1015, 1013] },
    isEasy: true,
  },
  {
    id: 5,
    name: '金牌合伙人',
    bonus: 6,
    needs: {
      order_money: 200_000,
      order_money_1: 150_000,
      order_count: 300,
      order_count_1: 200,
      self_order_money: 5000,
      self_order_count: 20,
      child_count: 200,
      child_count_1: 100,
      child_agent_count: 50,
      child_agent_count_1: 20,
      withdraw_money: 10_000,
    },
  },
]

/** All distributors of the demo mall have this level. */
export const levelOfAll = 2

const reached = (state: State, member: Member): Record<LevelCondition, number> => {
  const sales = earningsOf(state, member).filter(({ order }) => !['0', '-1'].includes(order.status))
  const own = sales.filter(({ level }) => level === 1)
  const moneyOf = (list: typeof sales) => list.reduce((sum, { order }) => sum + cents(order.pay_price), 0) / 100
  const people = rates.flatMap((_, index) => broughtBy(state, member, index + 1))
  const ownPeople = broughtBy(state, member, 1)
  return {
    order_money: moneyOf(sales),
    order_money_1: moneyOf(own),
    order_count: sales.length,
    order_count_1: own.length,
    self_order_money: Number(spentBy(state, member)),
    self_order_count: ownedBy(state.orders, member).filter(({ status }) => status === '30').length,
    child_count: people.length,
    child_count_1: ownPeople.length,
    child_agent_count: people.filter(({ is_agent }) => is_agent).length,
    child_agent_count_1: ownPeople.filter(({ is_agent }) => is_agent).length,
    withdraw_money: Number(purseOf(state, member).paid),
  }
}

export const levelDetail = (state: State, member: Member, { bonus, needs, isEasy }: Level): CommissionLevelDetail => {
  const { goods = [], ...figures } = needs ?? {}
  const has = reached(state, member)
  const conditions = (Object.keys(figures) as LevelCondition[]).flatMap((name) => [
    [name, figures[name]],
    [`${name}_finish`, has[name] >= (figures[name] ?? 0)],
  ])
  return {
    detail: {
      commission_1: rates[0] + bonus,
      commission_2: rates[1],
      commission_3: 0,
      upgrade_type: isEasy ? 2 : 1,
    },
    commission_level: rates.length,
    condition: needs ? { ...Object.fromEntries(conditions), ...(goods.length && { goods_ids: goods }) } : undefined,
    goods_info: { goods_ids: goods, member_goods_ids: boughtOf(state, member, goods) },
  }
}
