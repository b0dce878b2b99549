import { api } from '@/api'
import type { TeamReply } from '@/api/records/team'
import { activityPrice } from '@/common/activity'
import { freeOrderSteps, rebateSteps, type RewardStep } from '@/components/groups/rewardSteps'
import { store as groups, type TeamPoster } from '@/store/groups'
import { store as groupsFission } from '@/store/groupsFission'
import { store as groupsRebate } from '@/store/groupsRebate'
import { isOn } from '@/util/isOn'

/**
 * A team. `groupsInfo` holds the fields of the team and of its activity; where both have one, the activity's counts.
 */
export type Team = TeamReply & { groupsInfo: TeamReply['team_detail'] & TeamReply['activity'] }

export interface TeamKind {
  activity: 'groups' | 'groupsRebate' | 'groupsFission'
  load: typeof api.orderApi.groupsOrder
  posterType: 'group' | 'groupsRebate' | 'groupsFission'
  /** Puts into the store what the share sheet and the poster show. */
  setPoster(poster: TeamPoster): void
  /** The steps to the reward that members get beside the lower price; empty if there is none. */
  steps(team: Team): RewardStep[]
  /** The team's members get free orders, and everybody may invite friends. */
  isFree?: boolean
}

export const teamKinds = {
  groups: {
    activity: 'groups',
    load: api.orderApi.groupsOrder,
    posterType: 'group',
    setPoster: (poster) => groups.commit('groups/setGroupsPoster', poster),
    steps: () => [],
  },
  groupsRebate: {
    activity: 'groupsRebate',
    load: api.orderApi.groupsRebateOrder,
    posterType: 'groupsRebate',
    setPoster: (poster) => groupsRebate.commit('groupsRebate/setGroupsPoster', poster),
    steps: ({ activity, goods, settings }) =>
      activity.rules && isOn(settings?.step ?? 1) ? rebateSteps(activity.rules, goods.id) : [],
  },
  groupsFission: {
    activity: 'groupsFission',
    load: api.orderApi.groupsFissionOrder,
    posterType: 'groupsFission',
    setPoster: (poster) => groupsFission.commit('groupsFission/setGroupsPoster', poster),
    steps: ({ team_detail }) => (Number(team_detail.free_status) === 2 ? [] : freeOrderSteps(team_detail)),
    isFree: true,
  },
} satisfies Record<string, TeamKind>

/** Whether the price falls with the size of the team, which it never does for free orders. */
const hasLevel = ({ groupsInfo }: Team, { isFree }: TeamKind) => !isFree && String(groupsInfo.is_ladder) !== '0'

export const teamLabel = (team: Team, kind: TeamKind) =>
  hasLevel(team, kind) ? '阶梯团' : `${team.groupsInfo.success_num}人团`

export const teamPrice = (team: Team, kind: TeamKind) =>
  activityPrice(team.goods, hasLevel(team, kind) || isOn(team.goods.has_option))

/** What the poster shows that invites friends into the team. */
export const teamPoster = (team: Team, kind: TeamKind): TeamPoster => {
  const { title, thumb, original_price } = team.goods
  const { id: team_id, invite_url } = team.team_detail
  return { team_id, title, thumb, original_price, invite_url, groups_price: teamPrice(team, kind) ?? '' }
}

export const isForming = ({ team_detail }: Team) => team_detail.success === '0'

export const isComplete = ({ team_detail }: Team) => team_detail.success === '1'

/** How many the team lacks. */
export const missingMembers = ({ groupsInfo }: Team) =>
  (Number(groupsInfo.success_num) || 0) - (Number(groupsInfo.count) || 0)

/** The members that fit into one row, beside the sign for the others. */
export const shownMembers = (team: Team) => {
  const { crew_list } = team
  return crew_list.slice(0, isComplete(team) && crew_list.length === 5 ? 5 : 4)
}
