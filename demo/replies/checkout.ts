import type { ActivityName } from '@/api/records/activity'
import type { DispatchType } from '@/api/records/order'
import { book, pay, payList } from '../accounts'
import { byShop, fieldsOf, idsOf, purchasesOf, termsOf, textOf, type Purchase, type Terms } from '../checkout'
import { fromNow } from '../clock'
import { named, nextId, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import type { Address } from '../seed/addresses'
import { lineOf, newOrder, type Order } from '../seed/orders'
import { provide } from '../services'
import { money } from '../vary'
import { isComplete, isIn } from '../views/teams'
import { orderOf, setStatus } from './order'

/** The codes under which orders name their activity. */
const activityTypes: Record<ActivityName, string> = {
  presell: '1',
  seckill: '2',
  groups: '3',
  groupsRebate: '4',
  groupsFission: '6',
}

type Shopper = Pick<Visit, 'state' | 'member'> & { data: Record<string, unknown> }

const span_detail = ['09:00-12:00', '12:00-15:00', '15:00-18:00', '18:00-21:00']
const spans = { span_detail, span_detail_now: span_detail.slice(2) }

const addressFor = ({ data, state, member }: Shopper): Address | undefined => {
  const own = ownedBy(state.addresses, member)
  return own.find(({ id }) => String(id) === data.address_id) ?? own.find(({ is_default }) => is_default) ?? own[0]
}

const pointFor = ({ data, state }: Shopper) =>
  state.pickUpPoints.find(({ id }) => String(id) === data.address_id) ?? state.pickUpPoints[0]

const rowOf = ({ goods, option_id, option_title, total, price }: Purchase) => ({
  goods_id: goods.id,
  option_id,
  title: goods.title,
  thumb: goods.thumb,
  option_title,
  price_unit: price,
  credit_unit: '0',
  total,
  stock: Object.values(goods.options).find(({ id }) => id === option_id)?.stock ?? goods.stock,
  type: goods.type,
  ext_field: goods.ext_field,
})

/** What one shop asks for its part of the order. */
const sectionOf = (terms: Terms) => ({
  goods_info: terms.purchases.map(rowOf),
  goods_price: terms.goods_price,
  dispatch_price: terms.dispatch_price,
  extra_price_package: terms.discounts,
  extra_discount_rules_package: terms.rules,
  activity_return_data: {
    coupon: terms.coupons.map((coupon) => ({ ...coupon, title: coupon.coupon_name, show_end_time: coupon.end_time })),
    gift_card: [],
  },
  select_coupon_id: terms.coupon_id,
  max_deduction_credit: terms.credit,
  max_deduction_credit_money: money(terms.credit / 100),
  max_deduction_balance: '0.00',
  is_invoice_support: 1,
  invoice_type: '0',
  remark_buyer: 1,
})

/** The same as one shop among several shows it. */
const shopSection = ({ state }: Shopper, { shop, terms }: { shop: number; terms: Terms }) => {
  const merchant = named(state.merchants, String(shop))
  return {
    ...sectionOf(terms),
    sub_shop_id: shop,
    sub_shop_name: merchant.name,
    sub_shop_logo: merchant.logo,
    is_self_shop: merchant.is_self_shop,
    sub_shop_pay_price: terms.pay_price,
    dispatch_verify_point_count: state.pickUpPoints.length,
    verify_info: { ...state.pickUpPoints[0], distance: 0 },
    verify_setting: {
      verify_compulsive_buyers: 1,
      verify_order_remind: 0,
      verify_order_remind_content: '',
      delivery_time: 1,
      ...spans,
    },
    intracity_delivery_time: 1,
  }
}

/** The parts of the purchase, one for each shop that sells. */
const partsOf = (visit: Shopper) => {
  const { data, state, member } = visit
  const coupons = fieldsOf(data.merchant_select_coupon_id)
  return byShop(purchasesOf(state, member, data)).map(([shop, purchases]) => {
    const choice = state.shop === 2 ? { select_coupon_id: coupons[shop] ?? '-1' } : {}
    return { shop, terms: termsOf(state, member, { ...data, ...choice }, purchases) }
  })
}

const total = (parts: { terms: Terms }[]) => money(parts.reduce((sum, { terms }) => sum + Number(terms.pay_price), 0))

/** Puts the buyer into the team that he joins, or opens one for him. */
const joinTeam = ({ data, state, member }: Shopper, { activity, purchases }: Terms) => {
  if (!activity?.teamSize) return undefined
  const { team_id, ladder } = fieldsOf(data.extend_params)
  const joined = state.teams.find(({ id }) => String(id) === team_id)
  const newcomer = { member_id: member.id, avatar: member.avatar, nickname: member.nickname, create_time: fromNow() }
  if (joined) {
    if (isComplete(joined)) throw refuse(230201, '该团已满员，请重新开团')
    if (!isIn(joined, member)) joined.members.push(newcomer)
    return joined
  }
  const level = Number(textOf(ladder))
  const team = {
    id: nextId(state.teams),
    activity_id: activity.id,
    goods_id: purchases[0].goods.id,
    end_time: fromNow({ days: 1 }),
    size: activity.ladder?.[level - 1]?.size ?? activity.teamSize,
    ladder: level,
    members: [newcomer],
  }
  state.teams.push(team)
  return team
}

const dispatchTypes: DispatchType[] = ['10', '20', '30']

const place = (visit: Shopper, shop: number, terms: Terms): Order => {
  const { data, state, member } = visit
  const id = nextId(state.orders)
  const dispatch_type = dispatchTypes.find((type) => type === data.dispatch_type) ?? '10'
  const isPickedUp = dispatch_type === '20'
  const contact = { buyer_name: textOf(data.buyer_name), buyer_mobile: textOf(data.buyer_mobile) }
  const order = newOrder({
    id,
    member_id: member.id,
    sub_shop_id: shop,
    orderGoods: terms.purchases.map(({ goods, total: pieces, price, option_title }, line) =>
      lineOf(goods, id * 10 + line, pieces, price, option_title),
    ),
    address: isPickedUp ? undefined : addressFor(visit),
    ...(isPickedUp ? contact : {}),
    pick_up_point_id: isPickedUp ? pointFor(visit).id : 0,
    dispatch_type,
    activity_type: terms.activity ? activityTypes[terms.activity.name] : '0',
    dispatch_price: terms.dispatch_price,
    pay_price: terms.pay_price,
    extra_price_package: terms.discounts,
    rules: terms.rules,
    buyer_remark: textOf(data.buyer_remark),
    extra_package: { delivery_time: textOf(data.delivery_time) },
    team_id: joinTeam(visit, terms)?.id,
    coupon_id: terms.coupon_id,
    spent_credit: Math.round(Number(terms.discounts.credit ?? 0) * 100),
  })
  const coupon = state.heldCoupons.find((held) => held.id === terms.coupon_id)
  if (coupon) coupon.is_used = true
  if (order.spent_credit) book(state, member, 'credit', -order.spent_credit, { status: 22, status_text: '积分抵扣' })
  state.orders.unshift(order)
  return order
}

const markPaid = (state: Shopper['state'], order: Order) => {
  order.pay_time = fromNow()
  setStatus(order, order.dispatch_type === '20' ? '20' : '10')
  provide(order)
  const team = state.teams.find(({ id }) => id === order.team_id)
  if (!team) return
  // The team pages and lists read the same record under three names.
  const info = { id: team.id, success: isComplete(team) ? ('1' as const) : ('0' as const) }
  Object.assign(order, { groups_team_info: info, groups_rebate_team_info: info, groups_fission_team_info: info })
}

const paidOrders = (visit: Pick<Visit, 'state' | 'member'>, ids: unknown) => idsOf(ids).map((id) => orderOf(visit, id))

export const checkout = replies('orderApi', {
  confirmOrder(visit) {
    const { data } = visit
    const parts = partsOf(visit)
    const address = data.dispatch_type === '20' ? undefined : addressFor(visit)
    const point = pointFor(visit)
    const section = sectionOf(parts[0].terms)
    return {
      order: {
        ...section,
        pay_price: total(parts),
        pay_credit: '0',
        activity_type: parts[0].terms.activity ? activityTypes[parts[0].terms.activity.name] : '',
        dispatch_type: dispatchTypes.find((type) => type === data.dispatch_type) ?? '10',
        address_id: data.dispatch_type === '20' ? point.id : (address?.id ?? 0),
        buyer_name: address?.name ?? '',
        buyer_mobile: address?.mobile ?? '',
        address_province: address?.province ?? '',
        address_city: address?.city ?? '',
        address_area: address?.area || '',
        address_detail: address?.address ?? '',
        verify_info: { ...point, distance: 0 },
        dispatch_verify_point_count: visit.state.pickUpPoints.length,
        dispatch_verify_delivery_time: 1,
        dispatch_verify_delivery_time_settings: spans,
        delivery_time: 1,
        sub_shop: visit.state.shop === 2 ? parts.map((part) => shopSection(visit, part)) : undefined,
      },
    }
  },

  createOrder(visit) {
    const { state, member } = visit
    const parts = partsOf(visit)
    if (visit.data.dispatch_type !== '20' && !addressFor(visit)) throw refuse(230110, '请添加收货地址')
    const placed = parts.map(({ shop, terms }) => place(visit, shop, terms))
    if (!Array.isArray(visit.data.goods_info) || !visit.data.goods_info.length)
      state.cart = state.cart.filter((item) => item.member_id !== member.id || !item.is_selected)
    for (const order of placed) if (!Number(order.pay_price)) markPaid(state, order)
    return {
      order: {
        id: state.shop === 2 ? placed.map(({ id }) => id) : placed[0].id,
        pay_price: total(parts),
        single_order_pay_price: Object.fromEntries(placed.map(({ id, pay_price }) => [id, pay_price])),
      },
    }
  },

  preOrderCreate: () => ({ is_success: 1, dispatch_type: ['express', 'verify', 'intracity'] }),

  getPayList: () => ({ payList }),

  pay({ data, state, member }) {
    const orders = paidOrders({ state, member }, data.order_id)
    const price = money(orders.reduce((sum, { pay_price }) => sum + Number(pay_price), 0))
    const [{ id, order_no }] = orders
    const reply = pay(state, member, data.pay_type, price, {
      status: 14,
      status_text: '购物消费',
      order_id: id,
      order_no,
    })
    if (data.pay_type === 'balance') for (const order of orders) markPaid(state, order)
    return reply
  },

  /** The payment services are part of the demo: once one was opened, the money has come. */
  orderPayResult({ data, state, member }) {
    for (const order of paidOrders({ state, member }, data.order_id)) if (order.status === '0') markPaid(state, order)
    return {}
  },

  getDeliveryTime({ data }) {
    const shops = idsOf(data['sub-shop-id'])
    return { data: shops.length ? Object.fromEntries(shops.map((id) => [id, spans])) : spans }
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
