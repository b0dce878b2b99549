import { book } from '../accounts'
import { cents } from '../cents'
import { fromNow } from '../clock'
import { findItem, findOwnItem, ownedBy, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { State } from '../state'
import { keptPriceOf } from '../trade/lines'
import { giveReward } from '../trade/rewards'

const scenes: Record<number, string> = { 10: '拼团活动', 11: '购物奖励', 12: '消费奖励', 14: '分销达标奖' }

/** The gifts for new members. */
const welcome = ({ coupons }: State) => ({
  popup_type: '0' as const,
  coupon_info: coupons.slice(0, 2),
  credit: 100,
  balance: '5.00',
  reward_array: ['1' as const, '2' as const, '3' as const],
  log_id: 1,
})

export const reward = replies('memberApi', {
  checkNewGifts: ({ state, shopper }) => {
    if (shopper) throw refuse(390100, '仅新会员可领取')
    return welcome(state)
  },

  /** Gives the welcome gifts to members who joined within a day, once. */
  sendGifts({ state, member }) {
    const isNew = member.create_time > fromNow({ days: -1 })
    if (!isNew || member.is_welcomed) throw refuse(390100, '暂无新人礼')
    member.is_welcomed = true
    const gifts = welcome(state)
    book(state, member, 'credit', gifts.credit, { status: 20, status_text: '新人礼' })
    book(state, member, 'balance', Number(gifts.balance), { status: 16, status_text: '新人礼' })
    return gifts
  },

  /** A paid order of at least 299 yuan earns points and a red packet, once. */
  getConsumeRewardActivity({ data, state, member }) {
    const order = findOwnItem(state.orders, member, data.order_id, '订单不存在')
    const isPaid = !['0', '-1'].includes(order.status)
    if (!isPaid || keptPriceOf(order) < cents('299.00') || order.is_consumption_rewarded)
      throw refuse(390300, '暂无活动')
    order.is_consumption_rewarded = true
    const [credit, money] = [30, '5.88']
    giveReward(state, order, { scene: 12, credit, packet: money, status_text: '消费奖励' })
    return {
      popup_type: '1',
      coupon_info: [],
      credit,
      red_package: { money },
      reward_array: ['2', '4'],
      log_id: order.id,
    }
  },
  /** Gives the reward that a product promises its buyers, once the order is completed. */
  sendShoppingReward({ data, state, member }) {
    const order = findOwnItem(state.orders, member, data.order_id, '订单不存在')
    const promise = order.orderGoods
      .map(({ goods_id }) => state.goods.find(({ id }) => id === goods_id)?.extras.offers?.shoppingReward)
      .find(Boolean)
    if (!promise || order.status !== '30' || order.refund_finish === '1' || order.is_rewarded)
      throw refuse(390400, '暂无活动')
    order.is_rewarded = true
    const { credit = 0, balance = '0.00', red_package } = promise.reward
    giveReward(state, order, {
      scene: 11,
      credit: Number(credit),
      balance: Number(balance),
      packet: red_package?.money,
      status_text: '购物奖励',
    })
    return {
      popup_type: '0',
      coupon_info: [],
      credit,
      balance,
      red_package: JSON.stringify(red_package ?? {}),
      reward_array: red_package ? ['2', '3', '4'] : ['2', '3'],
      log_id: order.id,
      send_type: '1',
    }
  },

  getNoRedpacket({ data, state, shopper }) {
    const waiting = ownedBy(state.redPackets, shopper).filter(
      ({ opened, expire_time }) => !opened && expire_time > fromNow(),
    )
    if ('scene' in data)
      return pageOf(
        waiting.filter(({ scene, scene_id }) => String(scene) === data.scene && String(scene_id) === data.scene_id),
        '1',
      )
    return pageOf(waiting, 'page' in data ? data.page : '1')
  },

  getRedpacketList({ data, state, member }) {
    const opened = ownedBy(state.redPackets, member)
      .filter((packet) => packet.opened)
      .sort((one, other) => other.opened.localeCompare(one.opened))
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
    const packet = findOwnItem(state.redPackets, member, data.id, '红包不存在')
    if (packet.opened) throw refuse(390500, '红包已领取')
    if (packet.expire_time <= fromNow()) throw refuse(390501, '红包已过期')
    packet.opened = fromNow()
    return {}
  },

  getGroupsSuccess({ data, state, member }) {
    const order = findOwnItem(state.orders, member, data.order_id, '订单不存在')
    const team = state.teams.find(({ id }) => id === order.team_id)
    if (!team) return { data: {} }
    const { name } = findItem(state.activities, String(team.activity_id))
    return { data: { success: team.members.length >= team.size ? '1' : '0', plugin: name, team_id: team.id } }
  },
})
