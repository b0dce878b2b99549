import type { RefundOffer } from '@/api/records/refund'
import { filled } from '../asked'
import { findOwnItem, ownedBy, pageOf, remove } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { trace } from '../seed/parcels'
import { newRefund, returnAddress, type Refund } from '../seed/refunds'
import {
  checkRefund,
  completeRefund,
  exchange,
  kindsOf,
  linesOf,
  markRefunds,
  offerOf,
  requestOf,
  withdrawRefund,
} from '../trade/refund'
import { shopOf } from '../views/orders'
import { orderOf } from './order'

interface Target {
  order_id?: string
  order_goods_id?: string
}

type RefundVisit = Pick<Visit, 'state' | 'member'> & { data: Target }

const lineOf = ({ data }: RefundVisit) => Number(data.order_goods_id ?? 0)

const findRefund = (visit: RefundVisit) =>
  ownedBy(visit.state.refunds, visit.member).find(
    ({ order_id, order_goods_id }) => order_id === Number(visit.data.order_id) && order_goods_id === lineOf(visit),
  )

const refundOf = (visit: RefundVisit): Refund => {
  const refund = findRefund(visit)
  if (!refund) throw refuse(222001, '售后申请不存在')
  return refund
}

const companies = [
  { name: '顺达速运', code: 'SD', key: 'shunda' },
  { name: '云途快递', code: 'YT', key: 'yuntu' },
  { name: '百城物流', code: 'BC', key: 'baicheng' },
]

export const refund = replies('orderApi', {
  refundInfo(visit): RefundOffer {
    const order = orderOf(visit, visit.data.order_id)
    checkRefund(visit.state, order, lineOf(visit))
    const goods_info = linesOf(order, lineOf(visit))
    const shop = shopOf(visit.state, order)
    return {
      sub_shop_info: shop && { ...shop, sub_shop_id: order.sub_shop_id },
      refund_type: Object.fromEntries(kindsOf(order, lineOf(visit)).map((kind) => [kind, 1])),
      goods_info,
      refund_price: offerOf(visit.state, order, lineOf(visit)),
      appointment_info: goods_info.flatMap(({ appointment_info }) => appointment_info ?? []),
      refund_info: '<p>商家同意后，款项将按原支付方式退回，通常1至3个工作日到账。</p>',
    }
  },

  /** Opens a case. It replaces an earlier one for the same goods that the shop hasn't answered yet or has refused. */
  refundSubmit(visit) {
    const { data, state, member } = visit
    const order = orderOf(visit, data.order_id)
    const order_goods_id = lineOf(visit)
    checkRefund(state, order, order_goods_id)
    const request = requestOf(order, order_goods_id, data.refund_type, data.price)
    const former = findRefund(visit)
    if (former && former.status > 0) throw refuse(222007, '售后正在处理中')
    if (former) remove(state.refunds, former)
    state.refunds.unshift(
      newRefund({
        member_id: member.id,
        order_id: order.id,
        order_goods_id,
        ...request,
        content: data.content ?? '',
        images: data.images ?? '',
      }),
    )
    markRefunds(state, order)
    return {}
  },

  refundList({ data, state, member }) {
    const refunds = ownedBy(state.refunds, member)
    const latestFirst = [...refunds].sort((one, other) => other.create_time.localeCompare(one.create_time))
    const { list, ...page } = pageOf(latestFirst, data.page)
    return {
      ...page,
      list: list.map(({ order_id, order_goods_id, refund_type, status, create_time, price, credit }) => {
        const order = state.orders.find(({ id }) => id === order_id)
        const lines = order ? linesOf(order, order_goods_id) : []
        const shop = order && shopOf(state, order)
        return {
          logo: shop?.sub_shop_logo,
          name: shop?.sub_shop_name,
          is_self_shop: shop?.is_self_shop,
          order_id,
          order_goods_id: `${order_goods_id}`,
          refund_type,
          status,
          create_time,
          activity_type: order?.activity_type ?? '0',
          // A single product is listed with the amount to be refunded instead of its price.
          order_goods: lines.length === 1 ? [{ ...lines[0], price, credit: String(credit) }] : lines,
        }
      }),
    }
  },

  refundDetail(visit) {
    // The member may have deleted the order from his list meanwhile, so all orders are searched.
    const order = findOwnItem(visit.state.orders, visit.member, visit.data.order_id, '订单不存在')
    const goods_info = linesOf(order, lineOf(visit))
    const shop = shopOf(visit.state, order)
    return {
      refund: {
        ...refundOf(visit),
        sub_shop_id: order.sub_shop_id,
        sub_shop_info: shop && {
          logo: shop.sub_shop_logo,
          name: shop.sub_shop_name,
          is_self_shop: shop.is_self_shop,
        },
      },
      goods_info,
      appointment_info: goods_info.flatMap(({ appointment_info }) => appointment_info ?? []),
      platform_join: shop ? 1 : 0,
    }
  },

  cancelRefund(visit) {
    const refund = refundOf(visit)
    if (refund.status >= 10) throw refuse(222005, '售后已结束')
    withdrawRefund(visit.state, refund)
    return {}
  },

  /** The buyer confirms that the new goods of an exchange have arrived. */
  exchangeSuc(visit) {
    const refund = refundOf(visit)
    if (refund.refund_type !== exchange || refund.status !== 3) throw refuse(222008, '商家尚未寄出换货商品')
    completeRefund(visit.state, refund)
    return {}
  },

  expressList: () => ({ list: companies }),

  submitExpress(visit) {
    const { data } = visit
    const refund = refundOf(visit)
    if (refund.status < 1) throw refuse(222009, '商家尚未同意退货')
    const sent = refund.refund_type === exchange ? 2 : 3
    if (refund.status > sent) throw refuse(222009, '商家已收到退货')
    Object.assign(refund, {
      status: sent,
      member_express_name: filled(data.express_name, '请填写物流信息'),
      member_express_sn: filled(data.express_sn, '请填写物流信息'),
      member_express_code: data.express_code ?? '',
      member_express_encoding: data.express_encoding ?? '',
    })
    return {}
  },

  queryExpress: () => ({ refund_info: { address: returnAddress }, data: { data: trace() } }),
})
