import type { DiscountRules, OrderGoodsRecord } from '@/api/records/order'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { deliverWithoutParcel, useCode, uses } from '../services'
import { money } from '../vary'
import type { Address } from './addresses'
import { optionOf, type Goods } from './goods'
import { lineOf, newOrder, type Order } from './orders'
import { newRefund, type Refund } from './refunds'

/** A line of an order: the product, the number of pieces, and further fields. */
type LinePlan = [goods: number, total?: number, more?: Partial<OrderGoodsRecord>]

interface Plan extends Partial<Order> {
  id: number
  /** How many days ago the order was placed. */
  days: number
  lines: LinePlan[]
}

const presell = (status: 0 | 1 | 2, final: number): Pick<Order, 'activity_type' | 'presell_data' | 'rules'> => {
  const rule: DiscountRules = {
    presell: {
      presell_type: 0,
      status,
      title: '定金预售',
      front_money: '10.00',
      pay_final_start_time: fromNow({ days: final }),
      end_time: fromNow({ days: 5 }),
      actual_deduct: '20.00',
    },
  }
  return { activity_type: '1', presell_data: { type: 0, status, front_price: '10.00' }, rules: [rule] }
}

const returned = {
  member_express_name: '顺达速运',
  member_express_sn: 'SD2026000000031',
  member_express_code: 'SD',
  member_express_encoding: 'shunda',
}
const replaced = {
  seller_express_name: '云途快递',
  seller_express_sn: 'YT2026000000035',
  seller_express_code: 'YT',
  seller_express_encoding: 'yuntu',
}

/** One after-sales case in each state. `id` is that of the order. */
const applications: (Pick<Refund, 'refund_type' | 'status'> & Partial<Refund> & { id: number })[] = [
  { id: 1031, refund_type: 1, status: -1, reject_reason: '商品已拆封使用，影响二次销售' },
  { id: 1032, refund_type: 1, status: 0 },
  { id: 1033, refund_type: 2, status: 1, queue_id: 1 },
  { id: 1034, refund_type: 3, status: 2, ...returned },
  { id: 1035, refund_type: 3, status: 3, ...returned, ...replaced },
  { id: 1036, refund_type: 2, status: 3, ...returned },
  { id: 1037, refund_type: 2, status: 10, ...returned },
]

/** How many uses of the valid counting card are used up. */
const usedCodes = 2

const plans = (): Plan[] => [
  { id: 1001, days: 0, lines: [[1008]], pay_price: '70.00', ...presell(0, 2) },
  { id: 1002, days: -1, lines: [[1008]], pay_price: '70.00', auto_close_time: fromNow({ days: 5 }), ...presell(1, 2) },
  { id: 1003, days: -3, lines: [[1008]], pay_price: '70.00', auto_close_time: fromNow({ days: 5 }), ...presell(1, -1) },
  { id: 1004, days: -3, lines: [[1008]], status: '10', pay_price: '70.00', ...presell(2, -1) },
  {
    id: 1005,
    days: -1,
    lines: [[1018]],
    status: '10',
    extra_price_package: { groups: '9.98' },
    activity_type: '3',
    team_id: 901,
  },
  {
    id: 1006,
    days: -1,
    lines: [[1018]],
    status: '10',
    extra_price_package: { groups: '9.98' },
    activity_type: '3',
    team_id: 904,
  },
  {
    id: 1007,
    days: -2,
    lines: [[1006]],
    status: '30',
    extra_price_package: { groupsRebate: '5.85' },
    groups_rebate_has_rebate: 1,
    activity_type: '4',
    team_id: 931,
  },
  {
    id: 1008,
    days: -2,
    lines: [[1007]],
    status: '20',
    extra_price_package: { groupsFission: '4.50' },
    activity_type: '6',
    team_id: 922,
  },
  {
    id: 1009,
    days: -3,
    status: '11',
    lines: [
      [1021, 1, { status: '20', package_id: 1 }],
      [1015, 2, { status: '20', package_id: 2 }],
      [1004, 1],
    ],
  },
  {
    id: 1010,
    days: -4,
    status: '20',
    lines: [
      [1021, 1, { package_id: 1 }],
      [1012, 1, { package_id: 1, type: '0' }],
      [1015, 1, { package_id: 2 }],
    ],
  },
  {
    id: 1011,
    days: 0,
    lines: [[1023]],
    status: '20',
    dispatch_type: '30',
    express: { city_distribution_type: '2' },
    intracity_status_text: '骑手正在送货',
    expect_delivery_time: fromNow({ minutes: 25 }),
  },
  { id: 1012, days: -1, lines: [[1022, 2]], status: '20', dispatch_type: '20' },
  { id: 1013, days: -9, lines: [[1013]], status: '20', dispatch_type: '20' },
  { id: 1027, days: -12, lines: [[1022]], status: '20', dispatch_type: '20', pick_up_point_id: 3 },
  { id: 1028, days: -200, lines: [[1013]], status: '20', dispatch_type: '20' },
  { id: 1029, days: -60, lines: [[1013]], status: '30', dispatch_type: '20', comment_status: 1 },
  { id: 1014, days: -5, lines: [[1012]], status: '30', dispatch_type: '50' },
  {
    id: 1015,
    days: -6,
    lines: [[1011, 2]],
    status: '30',
    dispatch_type: '50',
    virtual_account_mailer_setting: '1',
    to_mailer: 'xiaoman@example.com',
  },
  { id: 1016, days: -7, lines: [[1015]], status: '30' },
  {
    id: 1017,
    days: -8,
    lines: [
      [
        1021,
        1,
        {
          credit: '450',
          credit_unit: '450',
          price: '0.00',
          price_unit: '0.00',
          plugin_identification: { is_credit_shop: '1' },
        },
      ],
    ],
    status: '10',
    activity_type: '5',
    pay_price: '0.00',
    pay_credit: '450',
    spent: { credit: 450, balance: 0, card: 0 },
  },
  {
    id: 1018,
    days: -9,
    lines: [
      [1021, 1, { refund_status: '10' }],
      [1016, 1, { refund_status: '11' }],
    ],
    status: '30',
    refund_finish: '1',
  },
  {
    id: 1019,
    days: -1,
    lines: [
      [
        1009,
        2,
        {
          appointment_info: [
            {
              appointment_date: fromNow({ days: 1 }).slice(0, 10),
              start_time: '09:00',
              end_time: '11:00',
              total: 2,
              unit_price: '168.00',
            },
          ],
        },
      ],
    ],
    status: '20',
    dispatch_type: '20',
    order_type: '30',
  },
  { id: 1020, days: -1, lines: [[1003]], status: '10', extra_price_package: { seckill: '79.60' }, activity_type: '2' },
  { id: 1021, days: -10, lines: [[1002, 3]], status: '30', comment_status: 1 },
  {
    id: 1022,
    days: -2,
    lines: [
      [
        1017,
        1,
        {
          form_data: {
            content: JSON.stringify([
              { id: 'singlelinetext', _sortId: 'text', params: { title: '刻字内容', value: '平安喜乐' } },
            ]),
          },
        },
      ],
    ],
    status: '10',
    buyer_remark: '麻烦刻在内侧',
    invoice_info: {
      title: '杭州小满文化有限公司',
      is_electronic: 2,
      is_company: 2,
      number: '91330100MA2800000X',
      address: 'xiaoman@example.com',
    },
    extra_price_package: { coupon: '5.00' },
  },
  { id: 1025, days: -2, lines: [[1021]], status: '10' },
  { id: 1023, days: -12, lines: [[1021]], status: '-1', cancel_reason: '商品缺货，商家关闭订单' },
  { id: 1024, days: -1, lines: [[1021, 2], [1015]], status: '10' },
  { id: 1026, days: -3, lines: [[1015]], status: '10' },
  ...applications.map(({ id }, index) => ({
    id,
    days: -13 - index,
    lines: [[1021, 1 + (index % 2)]] satisfies LinePlan[],
    status: '30' as const,
    is_refund: '1' as const,
    refund_type: '1' as const,
  })),
]

/** Orders of the first member that show one case each. Their ids stay the same when others are added. */
export const specialOrders = (goods: Goods[], [address]: Address[]): Order[] =>
  plans().map(({ days, lines, ...plan }) => {
    const orderGoods = lines.map(([goodsId, total = 1, more], place) => {
      const item = findItem(goods, String(goodsId))
      const { option, title } = optionOf(item, Number(Object.values(item.options)[0]?.id))
      return { ...lineOf(item, plan.id * 10 + place, total, option?.price, title), ...more }
    })
    const full = orderGoods.reduce((sum, { price }) => sum + Number(price), 0)
    const off = Object.values(plan.extra_price_package ?? {}).reduce((sum, amount) => sum + Number(amount), 0)
    const order = newOrder({
      pay_price: money(full - off),
      member_id: address.member_id,
      sub_shop_id: findItem(goods, String(lines[0][0])).sub_shop_id,
      create_time: fromNow({ days, minutes: -plan.id % 60 }),
      orderGoods,
      address: plan.dispatch_type === '20' || plan.dispatch_type === '50' ? undefined : address,
      ...(plan.dispatch_type === '20' ? { buyer_name: address.name, buyer_mobile: address.mobile } : {}),
      ...plan,
    })
    if (order.status !== '0' && order.status !== '-1') deliverWithoutParcel(order)
    for (let use = 0; use < (order.status === '30' ? uses : usedCodes); use++) useCode(order)
    return order
  })

/** The after-sales cases of the orders from 1031 on, and of the one that was refunded as a whole. */
export const specialRefunds = (orders: Order[]): Refund[] =>
  [...applications, { id: 1018, refund_type: 1 as const, status: 10 }].map(({ id, ...application }) => {
    const { member_id, pay_price, create_time } = findItem(orders, String(id))
    return newRefund({
      member_id,
      order_id: id,
      order_goods_id: 0,
      price: pay_price,
      create_time,
      content: '收到的颜色和图片不一样',
      ...application,
    })
  })
