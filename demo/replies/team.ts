import type { TeamReply } from '@/api/records/team'
import { fromNow } from '../clock'
import { sharedBy } from '../links'
import { findItem, findOwnItem, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { leftInSale, priceIn, rebateRules, statusOf } from '../views/activities'
import { listedForTeams, ordinaryPrices } from '../views/goods'
import { isComplete, isIn } from '../views/teams'

type TeamVisit = Pick<Visit, 'state' | 'member' | 'origin'> & { data: { team_id?: string } }

const pageOfTeam = (kind: string, id: string | number | undefined) => `/pagesGoods/${kind}/detail?team_id=${id}`

const teamReply = ({ data, state, member, origin }: TeamVisit): TeamReply => {
  const team = state.teams.find(({ id }) => String(id) === data.team_id)
  if (!team) throw refuse(-10004, '团不存在')
  const activity = findItem(state.activities, String(team.activity_id))
  const goods = findItem(state.goods, String(team.goods_id))
  const { end_time, ladder, members, size } = team
  return {
    team_detail: {
      id: team.id,
      success: isComplete(team) ? '1' : end_time > fromNow() ? '0' : '2',
      end_time,
      count: members.length,
      success_num: size,
      is_ladder: ladder ? 1 : 0,
      ladder,
      leader_id: members[0].member_id,
      is_leader: members[0].member_id === member.id ? 1 : 0,
      is_join: isIn(team, member) ? 1 : 0,
      order_id: ownedBy(state.orders, member).find(({ team_id }) => team_id === team.id)?.id,
      invite_url: origin + sharedBy(member, pageOfTeam(activity.name, team.id)),
    },
    activity: { activity_id: activity.id, status: statusOf(activity) < 0 ? -1 : 0 },
    crew_list: members,
    goods: {
      ...listedForTeams(state, goods, member),
      // The price without the team.
      original_price: ordinaryPrices(goods, member).price,
      activity_price: priceIn(activity, goods.price),
      activity_stock: leftInSale(state, activity, goods.id),
      price_range: { min_price: priceIn(activity.ladder?.[ladder - 1] ?? activity, goods.min_price) },
    },
  }
}

export const team = replies('orderApi', {
  groupsOrder: teamReply,
  groupsRebateOrder(visit) {
    const reply = teamReply(visit)
    const activity = findItem(visit.state.activities, String(reply.activity.activity_id))
    const goods = findItem(visit.state.goods, String(reply.goods.id))
    return { ...reply, activity: { ...reply.activity, rules: rebateRules(activity, goods) }, settings: { step: 1 } }
  },

  groupsFissionOrder(visit) {
    const reply = teamReply(visit)
    const { activity_price } = reply.goods
    const free_send_time = findItem(visit.state.teams, visit.data.team_id).free_send_time
    const status = free_send_time ? 2 : 1
    return {
      ...reply,
      team_detail: { ...reply.team_detail, free_status: status, max_free_value: activity_price },
      activity: { ...reply.activity, rules: { rules_description_status: 1 } },
      crew_list: reply.crew_list.map((member) => ({
        ...member,
        free_status: status,
        free_value: activity_price,
        free_send_time,
      })),
    }
  },

  groupsFissionList({ data, state, member }) {
    const own = state.teams.filter(
      (item) => isIn(item, member) && findItem(state.activities, String(item.activity_id)).name === 'groupsFission',
    )
    const wanted = own.filter((item) => data.status === (!isComplete(item) ? '1' : item.free_send_time ? '3' : '2'))
    const { list, ...page } = pageOf(wanted, data.page)
    return {
      ...page,
      list: list.map(({ id, activity_id, goods_id, members }) => {
        const { title, thumb } = findItem(state.goods, String(goods_id))
        return {
          team_id: id,
          activity_title: findItem(state.activities, String(activity_id)).title,
          goods_thumb: thumb,
          goods_title: title,
          crew_list: members,
          is_fission: 0,
          is_fission_leader: members[0].member_id === member.id ? 1 : 0,
        }
      }),
    }
  },

  /** The rebate of a member whom his team left out: money on his balance, or a red packet to open. */
  getGroupsRebate({ data, state, member }) {
    const { id, rebate, groups_rebate_has_rebate } = findOwnItem(state.orders, member, data.order_id, '订单不存在')
    if (rebate) return { data: { id, type: 2, create_time: rebate.time, rebate_data: rebate.money } }
    const packet = ownedBy(state.redPackets, member).find(({ scene }) => scene === 10)
    if (!groups_rebate_has_rebate || !packet) throw refuse(230205, '暂无返利')
    return {
      data: {
        id,
        type: 4,
        create_time: packet.create_time,
        rebate_data: { money: packet.money, blessing: packet.extend?.blessing ?? '' },
        red_package: {
          id: packet.id,
          status: packet.opened ? 1 : 0,
          expire_time: packet.expire_time,
          update_time: packet.opened,
        },
      },
    }
  },
})
