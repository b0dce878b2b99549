import type { OpenTeam } from '@/api/records/activity'
import { fromNow } from '../clock'
import type { Member } from '../seed/members'
import type { Team } from '../seed/teams'
import type { State } from '../state'

export const isComplete = ({ members, size }: Team) => members.length >= size

const isTimeUp = ({ end_time }: Team) => end_time <= fromNow()

export const isOpen = (team: Team) => !isComplete(team) && !isTimeUp(team)

export const hasFailed = (team: Team) => !isComplete(team) && isTimeUp(team)

export const isIn = ({ members }: Team, member?: Member) => members.some(({ member_id }) => member_id === member?.id)

/** The open teams of a product, which buyers can join. */
export const openTeams = (state: State, goodsId: number, shopper?: Member): OpenTeam[] =>
  state.teams
    .filter((team) => team.goods_id === goodsId && isOpen(team))
    .map((team) => ({
      id: team.id,
      avatar: team.members[0].avatar,
      nickname: team.members[0].nickname,
      count: team.members.length,
      success_num: team.size,
      end_time: team.end_time,
      is_join: isIn(team, shopper) ? '1' : '0',
      inner_type: team.ladder ? 1 : 0,
      ladder: team.ladder,
    }))
