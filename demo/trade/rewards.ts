import { book } from '../accounts'
import { cents } from '../cents'
import { nextId } from '../lists'
import type { Order } from '../seed/orders'
import { newRedPacket } from '../seed/redPackets'
import type { State } from '../state'
import { buyerOf } from './means'

interface Reward {
  /** The code by which red packets name their reason. */
  scene: 11 | 12
  status_text: string
  credit: number
  balance?: number
  packet?: string
}

/** Gives the buyer a reward for his order. */
export const giveReward = (state: State, order: Order, { scene, credit, balance = 0, packet, status_text }: Reward) => {
  const buyer = buyerOf(state, order)
  if (!buyer) return
  const about = { status_text, order_id: order.id, order_no: order.order_no }
  if (credit) book(state, buyer, 'credit', credit, { status: 20, ...about })
  if (balance) book(state, buyer, 'balance', balance, { status: 16, ...about })
  if (packet)
    state.redPackets.unshift(
      newRedPacket({ id: nextId(state.redPackets), member_id: buyer.id, scene, scene_id: order.id, money: packet }),
    )
  const { credit: points = 0, balance: money = 0 } = order.rewards ?? {}
  order.rewards = { credit: points + credit, balance: money + balance }
}

/**
 * Takes rewards back when all of an order was refunded, except points and money that were spent and red packets that
 * were opened.
 */
export const loseRewards = (state: State, order: Order) => {
  const buyer = buyerOf(state, order)
  if (!buyer || !order.rewards) return
  const about = { status_text: '退款扣回奖励', order_id: order.id, order_no: order.order_no }
  const credit = Math.min(order.rewards.credit, Number(buyer.credit))
  const balance = Math.min(cents(order.rewards.balance), cents(buyer.balance)) / 100
  if (credit) book(state, buyer, 'credit', -credit, { status: 21, ...about })
  if (balance) book(state, buyer, 'balance', -balance, { status: 14, ...about })
  state.redPackets = state.redPackets.filter(({ scene_id, opened }) => scene_id !== order.id || opened)
  order.rewards = undefined
}
