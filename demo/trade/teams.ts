import { fromNow } from '../clock'
import { named, nextId } from '../lists'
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

/** The team that the buyer wants to join; it has to sell in the same sale. */
const joinedTeam = ({ data, state }: Buying, sale: Activity) => {
  const { team_id, is_join } = data.extend_params ?? {}
  if (is_join !== '1') return undefined
  return named(
    state.teams.filter(({ activity_id }) => activity_id === sale.id),
    team_id,
    '团不存在',
  )
}

/** The level of a price that falls with the size: that of the team or, for a new one, the chosen one. 0: the price is fixed. */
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

/** Which team the buyer means to join, or to open. */
export const teamPlanOf = (buying: Buying, sale: Activity | undefined, goods: Goods): Order['team_plan'] => {
  if (!sale?.teamSize) return undefined
  const team = joinedTeam(buying, sale)
  if (team) checkEntry(team, buying.member)
  if (team && isComplete(team)) throw refuse(230201, '该团已满员，请重新开团')
  if (team && team.goods_id !== goods.id) throw refuse(230201, '团不存在')
  return { activity_id: sale.id, goods_id: goods.id, team_id: team?.id, level: levelOf(buying, sale) }
}

/** Refuses the money for a place in a team that takes no more. */
export const checkTeam = ({ teams }: State, member: Member, { team_plan }: Order) => {
  const team = teams.find(({ id }) => id === team_plan?.team_id)
  if (team) checkEntry(team, member)
}

const openTeam = ({ activities, teams }: State, { activity_id, goods_id, level }: NonNullable<Order['team_plan']>) => {
  const { ladder, teamSize = 2 } = named(activities, String(activity_id))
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

/** Who pays is in the team; where it was filled meanwhile, he leads one of his own. */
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
