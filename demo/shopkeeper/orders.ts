import { fromNow } from '../clock'
import { findItem } from '../lists'
import { refuse } from '../reply'
import { usesLeft } from '../services'
import type { State } from '../state'
import { closeAndRefund } from '../trade/refund'
import { complete, ship } from '../trade/shipping'
import { handOver } from '../trade/verification'
import { teamOf } from '../views/orders'
import { orderPage, sendMessage, type Act } from './act'

const orderNamed = ({ orders }: State, id: string | undefined) => findItem(orders, id, '订单不存在')

export const orders: Record<string, Act> = {
  ship: {
    takes: 'ORDER [LINE …]',
    does: 'sends an order in one parcel, or only the lines with these numbers',
    run(state, id, ...places) {
      const order = orderNamed(state, id)
      const lines = order.orderGoods.filter((_, place) => !places.length || places.includes(String(place + 1)))
      const parcel = ship(state, order, lines)
      if (order.dispatch_type === '30')
        Object.assign(order, {
          express: { city_distribution_type: '2' },
          intracity_status_text: '骑手正在送货',
          expect_delivery_time: fromNow({ minutes: 30 }),
        })
      sendMessage(
        state,
        order.member_id,
        0,
        '您的订单已发货',
        `${lines[0].title}已交给快递，点击查看物流`,
        orderPage(order.id),
      )
      return `Parcel ${parcel} of order ${id} is on its way${order.status === '11' ? '; a part still waits' : ''}`
    },
  },
  arrive: {
    takes: 'ORDER',
    does: 'delivers the parcels of an order',
    run(state, id) {
      const order = orderNamed(state, id)
      if (order.status !== '20' || order.dispatch_type === '20')
        throw refuse(400, 'Only an order that was sent can be delivered')
      order.arrived_at = fromNow()
      if (order.dispatch_type === '30') order.intracity_status_text = '已送达'
      sendMessage(
        state,
        order.member_id,
        0,
        '您的订单已签收',
        '感谢您的购买，确认收货后即可评价商品',
        orderPage(order.id),
      )
      return `Order ${id} has arrived; its buyer can confirm it`
    },
  },
  settle: {
    takes: 'ORDER',
    does: 'completes an order in place of its buyer; from then on its distributor can withdraw the commission',
    run(state, id) {
      const order = orderNamed(state, id)
      if (order.dispatch_type === '20') throw refuse(400, 'Its buyer has to pick it up: use confirm')
      complete(state, order)
      sendMessage(state, order.member_id, 0, '订单已完成', '系统已自动确认收货', orderPage(order.id))
      return `Order ${id} is completed`
    },
  },
  confirm: {
    takes: 'ORDER',
    does: 'confirms a pick-up, a service or one use of a counting card',
    run(state, id) {
      const order = orderNamed(state, id)
      if (order.dispatch_type !== '20' || order.status !== '20')
        throw refuse(400, 'Only a paid order that is picked up can be confirmed')
      handOver(state, order, 1, state.members[0])
      const left = usesLeft(order)
      sendMessage(state, order.member_id, 0, '核销成功', `${order.orderGoods[0].title}已核销`, orderPage(order.id))
      return left
        ? `Order ${id} has ${left === Infinity ? 'any number of' : left} uses left`
        : `Order ${id} is completed`
    },
  },
  close: {
    takes: 'ORDER [REASON]',
    does: 'closes an order that was not sent, and refunds it',
    run(state, id, ...words) {
      const order = orderNamed(state, id)
      if (!['0', '10'].includes(order.status)) throw refuse(400, 'Only an order that was not sent can be closed')
      if (teamOf(state, order)?.free_send_time)
        throw refuse(400, 'It was a free order: its buyer has his money back already')
      closeAndRefund(state, order, words.join(' ') || '商家关闭订单')
      return `Order ${id} is closed`
    },
  },
}
