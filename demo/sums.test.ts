import { expect, it } from 'vitest'
import type { DiscountAmounts } from '@/api/records/order'
import { cents } from './cents'
import { shopOf } from './state'
import { shop as act, shopper, tool } from './testShopper'
import { earningsOf } from './trade/commission'
import { approveRefund } from './trade/refund'
import { vary } from './vary'

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** The shop's full reductions in yuan, written down independently of the code that calculates them. */
const promised: Record<number, (cost: number, pieces: number) => number> = {
  1: (cost) => (cost >= 100 ? 10 : 0),
  2: (cost, pieces) => (pieces >= 3 ? cost * 0.2 : pieces === 2 ? cost * 0.1 : 0),
  3: (_, pieces) => Math.floor(pieces / 2) * 15,
}

it.each([1, 2, 3] as const)('amounts of random orders and their refunds add up in shop %s', async (shop) => {
  await tool('reset')
  const app = shopper(shop)
  await app.login('13800000002')
  const state = shopOf(String(shop))
  const [agent, buyer] = state.members
  const [card] = state.giftCards.filter(({ member_id, is_share }) => member_id === buyer.id && is_share === '0')
  Object.assign(card, { active_status: '1', denomination: '9000.00', surplus_money: '9000.00' })
  const goods = state.goods.filter(
    ({ id, has_option, type }) =>
      id < 1000 && has_option === '0' && type === '0' && !state.activities.some((sale) => sale.goods.includes(id)),
  )
  for (const item of goods) item.stock = 10_000
  for (const merchant of state.merchants) merchant.sub_shop_status = 1
  const reduced = goods.filter(({ extras }) => extras.offers?.fullReduce)
  const holdings = () => [Number(buyer.balance), Number(buyer.credit), Number(card.surplus_money)]

  for (let round = 0; round < 60; round++) {
    const pick = (place: number, most: number) => vary(round * 97 + place * 7 + shop, 0, most)
    Object.assign(buyer, { balance: '90000.00', credit: '5000' })
    const before = holdings()
    const chosen = new Set(
      Array.from({ length: 1 + pick(0, 4) }, (_, place) => {
        const shelf = pick(place + 10, 3) ? reduced : goods
        return shelf[pick(place + 20, shelf.length - 1)]
      }),
    )
    const lines = [...chosen].map((item, place) => ({ item, total: 1 + pick(place + 30, 3) }))
    const isPlain = pick(1, 2) === 0
    const choices = {
      dispatch_type: '10',
      address_id: 100,
      goods_info: lines.map(({ item, total }) => ({ goods_id: item.id, total })),
      select_coupon_id: -1,
      deduct_credit: isPlain ? 0 : pick(3, 1),
      deduct_balance: isPlain ? 0 : pick(4, 1),
      select_gift_card_id: isPlain || pick(5, 2) ? '' : card.id,
    }
    const told = (await app.post('/order/create/confirm', choices)).order
    const placed = await app.post('/order/create/index', choices)
    expect(placed.order.pay_price, placed.message).toBe(told.pay_price)
    const orders = state.orders.filter(({ id }) => [placed.order.id].flat().includes(id))

    for (const order of orders) {
      // The rows that the order's page shows have to add up.
      const off = sum(Object.values<DiscountAmounts[keyof DiscountAmounts]>(order.extra_price_package ?? {}).map(cents))
      expect(cents(order.goods_price) - off + cents(order.dispatch_price)).toBe(cents(order.pay_price))

      if (isPlain) {
        const own = lines.filter(({ item }) => item.sub_shop_id === order.sub_shop_id)
        const price = sum(own.map(({ item, total }) => Number(item.price) * total))
        const costs = own.map(({ item, total }) => Math.round(Number(item.price) * 98) * total)
        const taken = [1, 2, 3].map((offer) => {
          const counts = own.map(({ item }) => item.extras.offers?.fullReduce?.id === offer)
          return promised[offer](
            sum(costs.filter((_, place) => counts[place])) / 100,
            sum(own.filter((_, place) => counts[place]).map(({ total }) => total)),
          )
        })
        const cost = sum(costs) / 100 - sum(taken)
        const deducted = cost >= 399 ? 50 : cost >= 199 ? 20 : 0
        expect(Number(order.goods_price)).toBeCloseTo(price)
        expect(Number(order.pay_price)).toBeCloseTo(cost - deducted + Number(order.dispatch_price), 1)
      }

      await app.post('/pay/index/pay', { order_id: order.id, pay_type: 'balance' })
      const earned = () => earningsOf(state, agent).find((earning) => earning.order === order)!
      const price = cents(order.pay_price) + order.spent!.balance + order.spent!.card - cents(order.dispatch_price)
      expect(Math.abs(earned().sum - price / 10)).toBeLessThanOrEqual(order.orderGoods.length / 2)

      // All lines are refunded one after another; the last one brings the freight back.
      for (const [place, { id }] of [...order.orderGoods].reverse().entries()) {
        const commission = earned()
        const line = order.orderGoods.length - 1 - place
        await app.post('/order/refund/submit', { order_id: order.id, order_goods_id: id, refund_type: 1, content: '' })
        approveRefund(state, state.refunds[0])
        expect(earned().sum).toBe(order.status === '-1' ? 0 : commission.sum - commission.lines[line])
      }
    }
    expect(holdings()).toEqual(before)
  }
})

it.each([1, 2, 3] as const)('the logs of shop %s add up to what the members have', async (shop) => {
  await tool('reset')
  const { accountLog, members, orders } = shopOf(String(shop))
  for (const member of members)
    for (const account of ['balance', 'credit'] as const) {
      const own = accountLog.filter((entry) => entry.member_id === member.id && entry.account === account)
      expect(sum(own.map(({ num }) => cents(num)))).toBe(cents(member[account]))
    }
  const named = accountLog.filter(({ order_id }) => order_id)
  expect(named.length).toBeGreaterThan(0)
  for (const { create_time, order_id } of named)
    expect(orders.find(({ id }) => id === order_id)!.create_time < create_time).toBe(true)
})

it('takes back all rewards of a refunded order', async () => {
  await tool('reset')
  const app = shopper()
  await app.login()
  const packets = () => shopOf('1').redPackets.length
  const [member] = shopOf('1').members
  const holdings = () => [member.balance, member.credit, packets()]
  const [before, own] = [holdings(), packets()]
  const { order } = await app.post('/order/create/index', {
    dispatch_type: '10',
    goods_info: [{ goods_id: 1015, total: 3 }],
    select_coupon_id: -1,
  })
  await app.post('/pay/index/pay', { order_id: order.id, pay_type: 'balance' })
  await act('ship', order.id)
  await act('settle', order.id)
  for (const reward of ['consumeReward', 'shoppingReward'])
    expect(await app.get(`/apps/${reward}/index/send-reward?order_id=${order.id}`)).toMatchObject({ error: 0 })
  expect(packets()).toBe(own + 2)

  await app.post('/order/refund/submit', { order_id: order.id, refund_type: 1, content: '不想要了' })
  await act('approve', order.id)
  expect(holdings()).toEqual(before)
})
