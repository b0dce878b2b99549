import { book } from '../accounts'
import { fromNow } from '../clock'
import { named, ownedBy, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { State } from '../state'

const scenes: Record<number, string> = { 10: '拼团活动', 11: '购物奖励', 12: '消费奖励', 14: '分销达标奖' }

/** What the shop gives to whoever joins. */
const welcome = ({ coupons }: State) => ({
  popup_type: '0' as const,
  coupon_info: coupons.slice(0, 2),
  credit: 100,
  balance: '5.00',
  reward_array: ['1', '2', '3'],
  log_id: 1,
})

export const reward = replies('memberApi', {
  checkNewGifts: ({ state, shopper }) => {
    if (shopper) throw refuse(390100, '仅新会员可领取')
    return welcome(state)
  },

  /** Members who joined lately get the welcome gifts, once. */
  sendGifts({ state, member }) {
    const isNew = member.create_time > fromNow({ days: -1 })
    if (!isNew || member.is_welcomed) throw refuse(390100, '暂无新人礼')
    member.is_welcomed = true
    const gifts = welcome(state)
    book(state, member, 'credit', gifts.credit, { status: 20, status_text: '新人礼' })
    book(state, member, 'balance', Number(gifts.balance), { status: 16, status_text: '新人礼' })
    return gifts
  },

  getConsumeRewardActivity: () => {
    throw refuse(390300, '暂无活动')
  },
  sendShoppingReward: () => {
    throw refuse(390400, '暂无活动')
  },

  getNoRedpacket({ data, state, shopper }) {
    const waiting = ownedBy(state.redPackets, shopper).filter(({ opened }) => !opened)
    return 'scene' in data ? pageOf([], '1') : pageOf(waiting, 'page' in data ? data.page : '1')
  },

  getRedpacketList({ data, state, member }) {
    const opened = ownedBy(state.redPackets, member).filter((packet) => packet.opened)
    const rows = opened.map((packet) => ({
      money: packet.money,
      scene_text: scenes[packet.scene],
      update_time: packet.opened,
    }))
    return {
      ...pageOf(rows, data.page),
      total_money: opened.reduce((sum, { money }) => sum + Number(money), 0).toFixed(2),
    }
  },

  getRedpacket({ data, state, member }) {
    const packet = named(ownedBy(state.redPackets, member), data.id, '红包不存在')
    if (packet.opened) throw refuse(390500, '红包已领取')
    packet.opened = fromNow()
    return {}
  },

  getGroupsSuccess({ data, state, member }) {
    const order = named(ownedBy(state.orders, member), data.order_id, '订单不存在')
    const team = state.teams.find(({ id }) => id === order.team_id)
    if (!team) throw refuse(230202, '该订单不是拼团订单')
    const { name } = named(state.activities, String(team.activity_id))
    return { data: { success: team.members.length >= team.size ? 1 : 0, plugin: name, team_id: team.id } }
  },
})
