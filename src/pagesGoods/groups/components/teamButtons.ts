import { freeOrderWords } from '@/mall'
import { isOn } from '@/util/isOn'
import { isForming, type Team, type TeamKind } from './teamKinds'

export type TeamAction = 'join' | 'invite' | 'openTeam' | 'goHome' | 'openOrder'

interface TeamButton {
  action: TeamAction
  text: string
  disabled?: boolean
}

const canJoin = (team: Team) =>
  isForming(team) && !Number(team.groupsInfo.is_join) && !Number(team.groupsInfo.is_leader)

/** Only the leader can invite friends, except into a team for free orders, where everybody can. */
export const canInvite = (team: Team, { isFree }: TeamKind) =>
  isForming(team) && (Boolean(isFree) || isOn(team.groupsInfo.is_leader))

/** The buttons for the shopper, by the state of the team and his role in it. */
export const teamButtons = (team: Team, { isFree }: TeamKind): TeamButton[] => {
  const { is_leader, status, order_id, is_fission_leader } = team.groupsInfo
  const leads = isOn(is_leader)
  const hasFailed = team.team_detail.success === '2'
  const showsOrder = isFree ? !Number(is_fission_leader) && !canJoin(team) : !hasFailed
  const buttons: (TeamButton | false)[] = [
    canJoin(team) && { action: 'join', text: '参与拼团', disabled: Number(team.goods.activity_stock) === 0 },
    isForming(team) &&
      leads && { action: 'invite', text: isFree ? `邀请好友一起${freeOrderWords().miandan}` : '邀请好友参团' },
    hasFailed && leads && Number(status) === 0 && { action: 'openTeam', text: '重新开团' },
    !isForming(team) && { action: 'goHome', text: '首页逛逛' },
    Boolean(Number(order_id) && showsOrder) && { action: 'openOrder', text: '查看订单详情' },
  ]
  return buttons.filter((button) => button !== false)
}
