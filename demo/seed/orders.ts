import type { DateTime, Money } from '@/api/records/common'
import {
  orderStatus,
  type DiscountRules,
  type OrderDetail,
  type OrderGoodsRecord,
  type OrderRecord,
} from '@/api/records/order'
import { fromNow } from '../clock'
import { money } from '../vary'
import type { Address } from './addresses'
import { optionOf, pictured, type Goods } from './goods'

type Provided = Pick<
  OrderDetail,
  | 'virtual_account_data'
  | 'virtual_account_mailer_setting'
  | 'to_mailer'
  | 'verify_counting_code'
  | 'verify_counting_settings'
>

/**
 * Pieces that an order has taken out of the stock of a product or of an item of the points mall, and of the sale that
 * it was in.
 */
export interface TakenGoods {
  line_id: number
  goods_id: number
  option_id: number
  item_id?: number
  sale_id?: number
  total: number
}

/** What the buyer has used to lower the price of an order; money in cents. */
export interface Spent {
  coupon_id?: number | string
  credit: number
  balance: number
  card_id?: number
  card: number
}

/** The price of a line without its freight, however it was paid: money in cents, and points. */
export interface PaidLine {
  money: number
  credit: number
  /** The money that was refunded, in cents. */
  returned?: number
}

export interface Order extends Omit<OrderRecord, 'extra_discount_rules_package' | 'verify_info'>, Provided {
  id: number
  member_id: number
  sub_shop_id: number
  rules: DiscountRules[]
  /** The id of the pick-up point; 0 if there is none. */
  pick_up_point_id: number
  /** The code that the buyer shows when he picks the order up. */
  code: string
  taken?: TakenGoods[]
  spent?: Spent
  /** The price of each line. Orders of the seed lack it: it is calculated when it is first needed. */
  paid?: PaidLine[]
  /** What was refunded, in cents: to the buyer's balance and gift card, and of the price. */
  returned?: Pick<Spent, 'balance' | 'card'> & { money: number }
  /** The ids of the distributors who earn by the order, by level; 0 where nobody does. */
  earners?: number[]
  /** The points that the buyer got when the order was completed. */
  earned_credit?: number
  /** The ids of the lines that the buyer has reviewed. */
  commented?: number[]
  /** The team that the buyer will join, or open, with his payment. */
  team_plan?: { activity_id: number; goods_id: number; team_id?: number; level: number }
  /** The id of the buyer's team. */
  team_id?: number
  /** The rebate of a buyer whom his team left out. */
  rebate?: { money: Money; time: DateTime }
  is_deleted?: boolean
  /** Whether the buyer has received the reward that a product promised. */
  is_rewarded?: boolean
  /** Whether the buyer has received the reward for the order's amount. */
  is_consumption_rewarded?: boolean
  /** The sum of both rewards. */
  rewards?: { credit: number; balance: number }
  /** Set if the order has earned a draw: "told" once the app has offered it. */
  draw?: 'earned' | 'told'
  /** When each parcel was sent, by its number. */
  sent_at?: Record<number, string>
  /** When the parcels were delivered. */
  arrived_at?: string
}

export const never = '0000-00-00 00:00:00'

/** A line of an order. */
export const lineOf = (
  goods: Goods,
  id: number,
  total = 1,
  price = goods.price,
  option_title = '',
): OrderGoodsRecord => ({
  id,
  goods_id: goods.id,
  title: goods.title,
  thumb: goods.thumb,
  option_title,
  type: goods.type,
  total,
  price: money(Number(price) * total),
  price_unit: price,
  credit: '0',
  credit_unit: '0',
  status: '0',
  is_single_refund: '0',
  refund_rule: { refund: '1', return: '1', exchange: '1' },
})

interface Draft extends Partial<Order> {
  id: number
  member_id: number
  orderGoods: OrderGoodsRecord[]
  address?: Address
}

/** An order; unpaid and sent by express, unless the draft says otherwise. */
export const newOrder = ({ address, ...draft }: Draft): Order => {
  const goods_price = money(draft.orderGoods.reduce((sum, { price }) => sum + Number(price), 0))
  const create_time = draft.create_time ?? fromNow()
  const status = draft.status ?? '0'
  const isSent = ['20', '30'].includes(status) && (draft.dispatch_type ?? '10') === '10'
  return {
    order_no: `${create_time.replace(/\D/g, '')}${String(draft.id).padStart(6, '0')}`,
    status,
    activity_type: '0',
    order_type: draft.dispatch_type === '20' ? '10' : '0',
    create_time,
    pay_time: status === '0' ? never : create_time,
    auto_close_time: fromNow({ minutes: 30 }),
    pay_price: goods_price,
    pay_credit: '0',
    goods_price,
    change_price: '0.00',
    dispatch_price: '0.00',
    extra_price_package: {},
    rules: [],
    dispatch_type: '10',
    buyer_name: address?.name ?? '',
    buyer_mobile: address?.mobile ?? '',
    address_province: address?.province ?? '',
    address_city: address?.city ?? '',
    address_area: address?.area || '',
    address_detail: address?.address ?? '',
    pick_up_point_id: 0,
    // The code always has eight digits.
    code: String(10_000_000 + ((70_000_000 + draft.id * 7919) % 90_000_000)),
    sub_shop_id: 0,
    is_refund: '0',
    refund_type: '0',
    refund_setting: { single_refund_enable: '1', refund_time_status: 1 },
    refund_finish: '0',
    comment_status: 0,
    buyer_remark: '',
    ...draft,
    orderGoods: draft.orderGoods.map((line) => ({
      ...line,
      // In an order that was sent in part, each line has its own status.
      status: line.status !== '0' ? line.status : status === '11' ? '10' : status,
      package_id: line.package_id ?? (isSent ? draft.id : 0),
      refund_status: line.refund_status ?? (draft.refund_finish === '1' ? '10' : undefined),
    })),
  }
}

type Plan = [days: number, pictures: string, order?: Partial<Order>]

const plans: Plan[] = [
  [0, 'clothes-dress'],
  [0, 'snacks-doughnuts snacks-macarons', { buyer_remark: '请用礼盒包装，谢谢' }],
  [0, 'drinks-coffee', { status: '20', dispatch_type: '30', express: { city_distribution_type: '0' } }],
  [-1, 'electronics-headphones', { status: '10' }],
  [-1, 'fresh-strawberries', { status: '20', dispatch_type: '20', pick_up_point_id: 1 }],
  [-2, 'home-lamp home-cushions', { status: '11' }],
  [-3, 'bags-backpack', { status: '20' }],
  [-4, 'sports-yoga-mat sports-dumbbells sports-bottle', { status: '20' }],
  [-6, 'toys-teddy', { status: '-1', cancel_reason: '超时未支付，系统自动关闭' }],
  [-8, 'drinks-soda', { status: '20', is_refund: '1', refund_type: '1' }],
  [-9, 'care-shampoo', { status: '30' }],
  [-21, 'beauty-serum beauty-mask', { status: '30', comment_status: 1 }],
  [-28, 'clothes-t-shirt', { status: '-1', refund_finish: '1', refund_reason: '售后完成，订单关闭' }],
  [-35, 'family-cat-food', { status: '30', comment_status: 1, dispatch_type: '20', pick_up_point_id: 2 }],
]

/**
 * Orders of the first member, newest first: at least one for each status that the order list and the order's page can
 * show.
 */
export const orders = (goods: Goods[], [address]: Address[]): Order[] =>
  plans.map(([days, pictures, order], index) => {
    const id = plans.length - index
    const items = pictures.split(' ').map((name) => pictured(goods, name))
    const orderGoods = items.map((item, line) => {
      const { option, title } = optionOf(item, Number(Object.values(item.options)[0]?.id))
      const ordered = lineOf(item, id * 10 + line, 1 + ((index + line) % 2), option?.price, title)
      const isSentAlone = order?.status === '11' && line === 0
      return isSentAlone ? { ...ordered, status: orderStatus.onItsWay, package_id: id } : ordered
    })
    return newOrder({
      id,
      member_id: address.member_id,
      sub_shop_id: items[0].sub_shop_id,
      create_time: fromNow({ days, minutes: -12 - index * 47 }),
      orderGoods,
      address,
      ...order,
    })
  })
