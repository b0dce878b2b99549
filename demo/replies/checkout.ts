import type { DeliveryName } from '@/api/records/cart'
import { idsOf } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { pageOf } from '../lists'
import { refuse, replies } from '../reply'
import { confirmedOrder } from '../trade/confirmation'
import { deliveryNames, spans, waysOf } from '../trade/dispatch'
import { isDepositDue, orderPaid } from '../trade/paid'
import { checkPayment, payListFor, startPayment } from '../trade/payment'
import { partsOf, placeOrders } from '../trade/place'
import { selectedRows } from '../views/cart'

export const checkout = replies('orderApi', {
  confirmOrder: (visit) => ({ order: confirmedOrder(visit, partsOf(visit)) }),

  createOrder(visit) {
    const { state } = visit
    const orders = placeOrders(visit)
    for (const order of orders) if (!cents(order.pay_price)) orderPaid(state, order)
    const dues = orders.map((order) => (isDepositDue(order) ? order.presell_data?.front_price : order.pay_price) ?? '0')
    return {
      order: {
        id: state.shop === 2 ? orders.map(({ id }) => id) : orders[0].id,
        pay_price: yuan(dues.reduce((sum, due) => sum + cents(due), 0)),
        single_order_pay_price: Object.fromEntries(orders.map(({ id }, index) => [id, dues[index]])),
        merchant_form_ids: Object.fromEntries(orders.map(({ id, sub_shop_id }) => [sub_shop_id, id])),
      },
    }
  },

  preOrderCreate(visit) {
    const { data, state, member } = visit
    const ids = idsOf(data.goods_id)
    const selected = selectedRows(visit).filter(({ row }) => ids.includes(Number(row.goods_id)))
    if (!selected.length || selected.some(({ isValid }) => !isValid)) throw refuse(230120, '商品信息变更')
    const inWay = (name: DeliveryName) => selected.filter(({ goods }) => waysOf(goods).includes(name))
    const common = deliveryNames.filter((name) => inWay(name).length === selected.length)
    // Goods that can't be sent in the same way are ordered one part at a time. An order takes all selected rows of the
    // cart, so the rows of the other parts are deselected.
    if (data.is_pop === '1')
      for (const item of state.cart) if (item.member_id === member.id) item.is_selected &&= ids.includes(item.goods_id)
    if (common.length) return { is_success: 1, dispatch_type: common }
    return {
      is_success: 0,
      count_info: Object.fromEntries(
        deliveryNames.map((name) => [
          name,
          {
            total: inWay(name).reduce((sum, { row }) => sum + Number(row.total), 0),
            total_price: yuan(inWay(name).reduce((sum, { row }) => sum + cents(row.price) * Number(row.total), 0)),
          },
        ]),
      ),
      goods_data: Object.fromEntries(deliveryNames.map((name) => [name, inWay(name).map(({ row }) => row)])),
    }
  },

  getPayList: ({ data, state, member }) => ({ payList: payListFor(state, member, idsOf(data.order_id)) }),
  pay: (visit) => startPayment(visit, 'order', idsOf(visit.data.order_id), visit.data.pay_type),
  orderPayResult: (visit) => checkPayment(visit, 'order', idsOf(visit.data.order_id)),

  getDeliveryTime({ data }) {
    const shops = idsOf(data['sub-shop-id'])
    return { data: shops.length ? Object.fromEntries(shops.map((id) => [id, spans()])) : spans() }
  },

  getDate({ data }) {
    const days = Array.from({ length: 28 }, (_, day) => {
      const timestemp = fromNow({ days: day }).slice(0, 10)
      const weekday = '日一二三四五六'[new Date(timestemp).getDay()]
      return { timestemp, date: timestemp.slice(5), text: ['今天', '明天'][day] ?? `周${weekday}` }
    })
    return { date: pageOf(days, data.page, Number(data.pagesize ?? 7)).list }
  },
})
