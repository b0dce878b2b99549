import { orderActivity, orderStatus } from '@/api/records/order'
import { freeOrderWords } from '@/mall'
import { router } from '@/router'
import { isOn } from '@/util/isOn'
import { isAt, teamOf, type AnyOrder } from '../orderFacts'
import type { OrderAction } from './action'

const openTeam = (order: AnyOrder) => {
  const team = teamOf(order)
  return team && router.auto({ path: team.page, query: { team_id: team.id } })
}

/** The actions that open the team in which an order was placed, or its rebate. */
export const teamActions = {
  groupsDetail: {
    label: '查看团详情',
    position: { list: 7, detail: 8 },
    main: true,
    isShown: (order) =>
      isAt(order, orderStatus.toSend) &&
      [orderActivity.groups, orderActivity.groupsRebate].some((kind) => kind === order.activity_type),
    act: openTeam,
  },
  groupsFissionDetail: {
    label: () => `查看${freeOrderWords().miandan}详情`,
    position: { list: 8, detail: 11 },
    main: true,
    isShown: (order) =>
      isAt(order, orderStatus.toSend, orderStatus.onItsWay, orderStatus.completed) &&
      order.activity_type === orderActivity.groupsFission,
    act: openTeam,
  },
  goRebate: {
    label: '查看返利',
    position: { detail: 9 },
    main: true,
    isShown: ({ groups_rebate_has_rebate }) => isOn(groups_rebate_has_rebate),
    act: ({ id }) => router.auto({ path: '/pagesGoods/groupsRebate/reward', query: { id } }),
  },
} satisfies Record<string, OrderAction>
