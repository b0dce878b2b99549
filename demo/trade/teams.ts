import { fromNow } from '../clock'
import { named, nextId } from '../lists'
import { refuse } from '../reply'
import type { Order } from '../seed/orders'
import type { Team } from '../seed/teams'
import type { State } from '../state'
import { isComplete, isIn } from '../views/teams'
import { buyerOf } from './means'
import type { Buying } from './purchase'
import type { Terms } from './terms'

/** Which team the buyer means to join, or to open. */
export const teamPlanOf = ({ data, state, member }: Buying, { sale, purchases }: Terms): Order['team_plan'] => {
  if (!sale?.teamSize) return undefined
  const { team_id, is_join, ladder } = data.extend_params ?? {}
  const team = is_join === '1' ? named(state.teams, team_id, '团不存在') : undefined
  if (team && (isComplete(team) || team.end_time < fromNow())) throw refuse(230201, '该团已结束，请重新开团')
  if (team && isIn(team, member)) throw refuse(230203, '您已在该团中')
  return { activity_id: sale.id, goods_id: purchases[0].goods.id, team_id: team?.id, level: Number(ladder ?? 0) }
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
  if (!team_plan || !buyer) return
  const wanted = state.teams.find(({ id }) => id === team_plan.team_id)
  const team = wanted && !isComplete(wanted) ? wanted : openTeam(state, team_plan)
  order.team_id = team.id
  const { id, avatar, nickname } = buyer
  team.members.push({ member_id: id, avatar, nickname, create_time: fromNow() })
}
