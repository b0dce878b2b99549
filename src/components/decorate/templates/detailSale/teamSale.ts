import type { GroupsRebateRecord, GroupsRecord, OpenTeam } from '@/api/records/activity'
import type { DecorateComponent } from '@/api/records/design/types'
import { isOn } from '@/util/isOn'
import type { BlockEvents, BlockReport } from '../../templates-shim/blockEvents'

/** A group purchase: the kind and its data. */
export type TeamSale =
  | { activityName: 'groups' | 'groupsFission'; activityData: GroupsRecord }
  | { activityName: 'groupsRebate'; activityData: GroupsRebateRecord }

type SaleParams = DecorateComponent<'detail_sale'>['params']

const ownTeamTargets = {
  groups: 'detail_sale/clickGroupsItem',
  groupsRebate: 'detail_sale/clickGroupsRebateItem',
  groupsFission: 'detail_sale/clickGroupsFissionItem',
} as const

const isTeamSale = (params: SaleParams): params is SaleParams & TeamSale =>
  Boolean(params.activityData) && (params.activityName ?? '') in ownTeamTargets

export const teamSaleOf = (params: SaleParams): TeamSale | undefined => (isTeamSale(params) ? params : undefined)

/** Returns the event for a tap on an open team: its members see the team's page, others can join it. */
export const teamEvent = (
  { activityName: activeName, activityData }: TeamSale,
  team: Pick<OpenTeam, 'id' | 'is_join' | 'ladder'>,
): BlockReport => {
  if (isOn(team.is_join)) return { target: ownTeamTargets[activeName], data: { item: team } }
  const hasLevels = activeName !== 'groupsFission' && isOn(activityData.inner_type)
  const data: BlockEvents['detail_navbar/clickItem'] = {
    btn: 'buy',
    activeName,
    is_join: '1',
    team_id: team.id,
    ...(hasLevels && { ladder: team.ladder }),
  }
  return { target: 'detail_navbar/clickItem', data }
}
