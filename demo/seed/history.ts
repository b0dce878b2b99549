import type { ContactRecord } from '@/api/records/contact'
import type { DropShipRecord } from '@/api/records/dropShip'
import type { MerchantRewardWithdraw } from '@/api/records/merchantReward'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { avatars } from '../pictures/catalogue'
import { deliverWithoutParcel, useCode } from '../services'
import { money } from '../vary'
import type { Address } from './addresses'
import { giftCardKinds, newGiftCard, type GiftCardEntry, type GiftCardPurchase, type HeldGiftCard } from './giftCards'
import { optionOf, pictured, type Goods } from './goods'
import { lineOf, newOrder, type Order } from './orders'
import { newRefund, type Refund } from './refunds'
import type { Team } from './teams'

/** The second member has more than a page of everything that lists show by twenties. */
const times = Array.from({ length: 24 }, (_, index) => index)
const member_id = 2

const friends = times.map((index) => avatars[index + 2].name)
const mobile = (index: number) => String(13_900_001_000 + index)

const addresses = (): Address[] =>
  times.map((index) => ({
    id: 100 + index,
    member_id,
    name: friends[index],
    mobile: mobile(index),
    province: '四川省',
    city: '成都市',
    area: '武侯区',
    address: `科华北路${101 + index * 2}号${(index % 4) + 1}单元${index + 2}02`,
    address_code: '510107',
    is_default: 0,
  }))

const contacts = (): (ContactRecord & { member_id: number })[] =>
  times.map((index) => ({ id: 100 + index, member_id, name: friends[index], mobile: mobile(index), is_default: 0 }))

const senders = (): (DropShipRecord & { member_id: number })[] =>
  times.map((index) => ({
    id: 100 + index,
    member_id,
    type: 1,
    seller_name: `${friends[index]}的店`,
    seller_mobile: mobile(index),
  }))

/** Senders with their receivers, as shops keep them that read both out of one pasted text. */
const pastedSenders = (): (DropShipRecord & { member_id: number })[] =>
  addresses().map(({ id, name, mobile: buyer_mobile, province, city, area, address, address_code }, index) => ({
    id: id + 100,
    member_id,
    type: 0,
    seller_name: `${friends[index]}的店`,
    seller_mobile: mobile(index),
    buyer_name: name,
    buyer_mobile,
    address_province: province,
    address_city: city,
    address_area: area || '',
    address_detail: address,
    address_code: String(address_code),
  }))

/** Cards in three states: to be activated, activated, and given away. */
const giftCards = (): HeldGiftCard[] =>
  [0, 1, 2].flatMap((part) =>
    times.map((index) => {
      const card = newGiftCard(100 + part * 100 + index, member_id, giftCardKinds[0], '100.00', {
        active_status: part === 1 ? '1' : '0',
        order_id: part === 2 ? undefined : 100 + index,
      })
      if (part !== 2) return card
      const [create_time, receive_time] = [-2 - index * 9, -1 - index * 9].map((days) => fromNow({ days }))
      const share_info = { type: '1', content: '一点心意，请收下', card_no: card.card_no, create_time, receive_time }
      return { ...card, is_share: '2', is_can_share: 0, has_share_history: 1, share_info }
    }),
  )

const giftCardLog = (): GiftCardEntry[] =>
  times.map((index) => ({
    id: 100 + index,
    member_id,
    type: 1,
    money: '100.00',
    create_time: fromNow({ days: -index * 5 }),
    card_title: giftCardKinds[0].title,
    card_no: `GC${68_000_000 + (200 + index) * 7907}`,
    order_no: '',
  }))

const giftCardOrders = (): GiftCardPurchase[] =>
  times.map((index) => ({
    id: 100 + index,
    member_id,
    kind_id: 1,
    denomination: '100.00',
    total: 1,
    pay_price: '95.00',
    create_time: fromNow({ days: -index * 6 }),
    card_id: 100 + index,
  }))

const merchantWithdrawals = (): (MerchantRewardWithdraw & { member_id: number })[] =>
  times.map((index) => ({
    member_id,
    apply_no: `TX${202_600_000 + index}`,
    create_time: fromNow({ days: -index * 8 }),
    status: '10',
    status_text: '已打款',
    type: '20',
    type_text: '微信',
    apply_commission: money(60 + index),
  }))

/** Orders of the second member: picked up, with a counting card, and refunded. */
const orders = (goods: Goods[]): Order[] =>
  [1022, 1013, 1021].flatMap((goodsId, part) =>
    times.map((index) => {
      const item = findItem(goods, String(goodsId))
      const id = 2000 + part * 100 + index
      const order = newOrder({
        id,
        member_id,
        sub_shop_id: item.sub_shop_id,
        create_time: fromNow({ days: -30 - index * 3 - part }),
        orderGoods: [lineOf(item, id * 10, 1 + (index % 3))],
        status: part === 1 ? '20' : '30',
        dispatch_type: part === 2 ? '10' : '20',
        pick_up_point_id: part === 0 ? 1 + (index % 3) : 0,
        buyer_name: friends[index],
        buyer_mobile: mobile(index),
        ...(part === 2 ? { is_refund: '1', refund_type: '1', refund_finish: '1' } : {}),
      })
      deliverWithoutParcel(order)
      if (index % 2) useCode(order)
      return order
    }),
  )

/** The latest orders are not completed yet. */
const latest = ['0', '10', '20'] as const

/** Orders of the third member, for which the first one has earned commission. */
const friendsOrders = (goods: Goods[]): Order[] =>
  times.map((index) => {
    const item = pictured(goods, 'electronics-watch')
    const id = 2300 + index
    return newOrder({
      id,
      member_id: 3,
      sub_shop_id: item.sub_shop_id,
      create_time: fromNow({ days: index < latest.length ? -index : -3 - (index - latest.length) * 14 }),
      auto_close_time: fromNow({ days: 3 }),
      orderGoods: [lineOf(item, id * 10, 1 + (index % 3))],
      status: latest[index] ?? '30',
      comment_status: index < latest.length ? 0 : 1,
      buyer_name: '阿宁',
      buyer_mobile: '13800000003',
    })
  })

/** Older orders of the other members, for which nobody earns commission. */
const othersOrders = (goods: Goods[]): Order[] =>
  avatars.slice(5).map((_, index) => {
    const item = goods[(index * 11 + 3) % 100]
    const { option, title } = optionOf(item, Number(Object.values(item.options)[0]?.id))
    const id = 2500 + index
    return newOrder({
      id,
      member_id: 6 + index,
      sub_shop_id: item.sub_shop_id,
      create_time: fromNow({ days: -2 - index * 8 }),
      orderGoods: [lineOf(item, id * 10, 1 + (index % 4), option?.price, title)],
      status: '30',
      comment_status: 1,
      buyer_name: avatars[5 + index].name,
      buyer_mobile: String(13_800_000_006 + index),
      earners: [],
    })
  })

/**
 * The second member's unpaid orders, which stay open for days: more than a page, also in the first member's list of
 * commission.
 */
const unpaidOrders = (goods: Goods[], [address]: Address[]): Order[] =>
  times.slice(0, 14).map((index) => {
    const item = goods[index * 7 + 5]
    const { option, title } = optionOf(item, Number(Object.values(item.options)[0]?.id))
    const id = 2400 + index
    return newOrder({
      id,
      member_id,
      sub_shop_id: item.sub_shop_id,
      create_time: fromNow({ minutes: -9 - index * 31 }),
      auto_close_time: fromNow({ days: 3, hours: index }),
      orderGoods: [lineOf(item, id * 10, 1 + (index % 2), option?.price, title)],
      address,
    })
  })

const refunds = (purchases: Order[]): Refund[] =>
  purchases
    .filter(({ refund_finish }) => refund_finish === '1')
    .map(({ id, pay_price, create_time }) =>
      newRefund({
        member_id,
        order_id: id,
        order_goods_id: 0,
        refund_type: 1,
        status: 10,
        price: pay_price,
        content: '拍错了数量',
        create_time,
      }),
    )

/** Teams that are complete, so that the app doesn't offer to join them. */
const teams = (): Team[] =>
  times.map((index) => ({
    id: 1000 + index,
    activity_id: 1007,
    goods_id: 1007,
    end_time: fromNow({ days: -index }),
    size: 2,
    ladder: 0,
    free_send_time: index % 3 ? fromNow({ days: -index }) : undefined,
    members: [member_id, 6 + index].map((id) => ({
      member_id: id,
      avatar: avatars[id - 1].picture,
      nickname: avatars[id - 1].name,
      create_time: fromNow({ days: -index - 1 }),
    })),
  }))

/** The second member's long lists. */
export const history = (goods: Goods[]) => {
  const purchases = orders(goods)
  return {
    addresses: addresses(),
    contacts: contacts(),
    senders: [...senders(), ...pastedSenders()],
    giftCards: giftCards(),
    giftCardLog: giftCardLog(),
    giftCardOrders: giftCardOrders(),
    merchantWithdrawals: merchantWithdrawals(),
    orders: [...purchases, ...friendsOrders(goods), ...othersOrders(goods), ...unpaidOrders(goods, addresses())],
    refunds: refunds(purchases),
    teams: teams(),
  }
}
