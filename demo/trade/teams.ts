import { fromNow } from '../clock'
import { findItem, nextId } from '../lists'
import { refuse } from '../reply'
import type { Activity } from '../seed/activities'
import type { Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import type { Order } from '../seed/orders'
import type { Team } from '../seed/teams'
import type { State } from '../state'
import { hasFailed, isComplete, isIn } from '../views/teams'
import type { Buying } from './buying'
import { buyerOf } from './means'

/** The team that the buyer wants to join; undefined if he opens a new one. Refuses a team of another sale. */
const joinedTeam = ({ data, state }: Buying, sale: Activity) => {
  const { team_id, is_join } = data.extend_params ?? {}
  if (is_join !== '1') return undefined
  return findItem(
    state.teams.filter(({ activity_id }) => activity_id === sale.id),
    team_id,
    '团不存在',
  )
}

/**
 * The price level in a sale whose price falls with the size of the team, from 1 on: that of the joined team, or the
 * chosen one. 0 in all other sales.
 */
const levelOf = (buying: Buying, sale: Activity) => {
  if (!sale.ladder) return 0
  const level = joinedTeam(buying, sale)?.ladder ?? Number(buying.data.extend_params?.ladder)
  if (!sale.ladder[level - 1]) throw refuse(230204, '请选择拼团人数')
  return level
}

const checkEntry = (team: Team, member: Member) => {
  if (hasFailed(team)) throw refuse(230201, '该团已结束，请重新开团')
  if (isIn(team, member)) throw refuse(230203, '您已在该团中')
}

/** The team that the buyer will join or open with his payment. */
export const teamPlanOf = (buying: Buying, sale: Activity | undefined, goods: Goods): Order['team_plan'] => {
  if (!sale?.teamSize) return undefined
  const team = joinedTeam(buying, sale)
  if (team) checkEntry(team, buying.member)
  if (team && isComplete(team)) throw refuse(230201, '该团已满员，请重新开团')
  if (team && team.goods_id !== goods.id) throw refuse(230201, '团不存在')
  return { activity_id: sale.id, goods_id: goods.id, team_id: team?.id, level: levelOf(buying, sale) }
}

/** Refuses the payment for a place in a team that has ended, or that the member is in already. */
export const checkTeam = ({ teams }: State, member: Member, { team_plan }: Order) => {
  const team = teams.find(({ id }) => id === team_plan?.team_id)
  if (team) checkEntry(team, member)
}

const openTeam = ({ activities, teams }: State, { activity_id, goods_id, level }: NonNullable<Order['team_plan']>) => {
  const { ladder, teamSize = 2 } = findItem(activities, String(activity_id))
  const team: Team = {
    id: nextId(teams),
    activity_id,
    goods_id,
    end_time: fromNow({ days: 1 }),
    size: ladder?.[level - 1]?.size ?? teamSize,
    ladder: level,
    members: [],
  }
  teams.push(team)
  return team
}

/** Adds the buyer to his team once he has paid. If it was filled meanwhile, he opens a new one. */
export const enterTeam = (state: State, order: Order) => {
  const { team_plan } = order
  const buyer = buyerOf(state, order)
  if (!team_plan || !buyer) return undefined
  const wanted = state.teams.find(({ id }) => id === team_plan.team_id)
  const team = wanted && !isComplete(wanted) ? wanted : openTeam(state, team_plan)
  order.team_id = team.id
  const { id, avatar, nickname } = buyer
  team.members.push({ member_id: id, avatar, nickname, create_time: fromNow() })
  return team
}
