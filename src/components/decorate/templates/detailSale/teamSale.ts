import type { GroupsRebateRecord, GroupsRecord, OpenTeam } from '@/api/records/activity'
import type { DecorateComponent } from '@/api/records/design/types'
import { isOn } from '@/util/isOn'
import type { BlockEvents, BlockReport } from '../../templates-shim/blockEvents'

/** An activity in which several buy together. */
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

/** What a tap on an open team asks the page for: to show it to its member, to let anyone else join. */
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
