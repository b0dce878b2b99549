import { beforeEach, describe, expect, it } from 'vitest'
import { shopOf } from './state'
import { shopper, tool } from './testShopper'
import { approveRefund, completeRefund } from './trade/refund'
import { ship } from './trade/shipping'

const buyer = shopper()
const state = () => shopOf('1')

/** Everything that a purchase moves. */
const holdings = () => {
  const [{ balance, credit }] = state().members
  return {
    balance,
    credit,
    card: state().giftCards.find(({ id }) => id === 1)?.surplus_money,
    coupons: state().heldCoupons.filter(({ member_id, is_used }) => member_id === 1 && !is_used).length,
    stock: [1002, 1015].map((wanted) => state().goods.find(({ id }) => id === wanted)?.stock),
  }
}

const two = {
  dispatch_type: '10',
  goods_info: [
    { goods_id: 1015, option_id: 0, total: 1 },
    { goods_id: 1021, option_id: 0, total: 1 },
  ],
}
/** A coupon, points and a gift card pay a part. */
const withEverything = { ...two, select_coupon_id: '3', deduct_credit: 1, select_gift_card_id: 1 }

const place = async (choices: object) => {
  const { order, message } = await buyer.post('/order/create/index', choices)
  expect(message).toBe('')
  return state().orders.find(({ id }) => id === order.id)!
}
const pay = (id: number, pay_type = 'balance') => buyer.post('/pay/index/pay', { order_id: id, pay_type })
const check = (id: number) => buyer.post('/pay/index/check', { order_id: id, pay_type: 'wechat' })
const refund = async (order_id: number, more: object = {}) => {
  const { error } = await buyer.post('/order/refund/submit', { order_id, refund_type: 1, content: '不想要了', ...more })
  if (!error) approveRefund(state(), state().refunds[0])
  return error
}

beforeEach(async () => {
  await tool('reset')
  await buyer.login()
})

describe('money and goods add up', () => {
  it('whatever was spent comes back when an order is closed', async () => {
    const before = holdings()
    const { id } = await place(withEverything)
    const during = holdings()
    expect(during.credit).not.toBe(before.credit)
    expect(during.card).not.toBe(before.card)
    expect([during.coupons, during.stock[1]]).toEqual([before.coupons - 1, Number(before.stock[1]) - 1])
    await buyer.post('/order/op/cancel', { id })
    expect(holdings()).toEqual(before)

    const late = await place(withEverything)
    late.auto_close_time = '2020-01-01 00:00:00'
    await buyer.get('/order/list/all?page=1')
    expect([late.status, holdings()]).toEqual(['-1', before])
  })

  it('the parts of an order are refunded to the cent, and no more', async () => {
    const before = holdings()
    const order = await place(withEverything)
    await pay(order.id)
    const [first, second] = order.orderGoods.map(({ id }) => ({ order_goods_id: id }))
    expect(await refund(order.id, { ...first, price: '9999.00' })).not.toBe(0)
    expect(await refund(order.id, first)).toBe(0)
    expect(order.status).toBe('10')
    expect(await refund(order.id, second)).toBe(0)
    expect(order).toMatchObject({ status: '-1', refund_finish: '1' })
    // A used coupon is gone.
    expect(holdings()).toEqual({ ...before, coupons: before.coupons - 1 })
    expect(await refund(order.id)).not.toBe(0)
  })

  it('goods sent back after the completion take their points with them', async () => {
    const before = holdings()
    const order = await place(two)
    await pay(order.id)
    ship(state(), order)
    await buyer.post('/order/op/finish', { id: order.id })
    expect(Number(holdings().credit)).toBeGreaterThan(Number(before.credit))
    await refund(order.id, { refund_type: 2 })
    const [application] = state().refunds
    expect(application.status).toBe(1)
    completeRefund(state(), application)
    expect(holdings()).toEqual({ ...before, coupons: before.coupons - 1 })
  })

  it('a payment counts once it was made, and once', async () => {
    const { id } = await place(two)
    const { balance } = holdings()
    const { data } = await pay(id, 'wechat')
    expect((await check(id)).error).not.toBe(0)
    const report = () => tool(data.notify_url.split('/demo/')[1])
    expect((await report()).error).toBe(0)
    expect((await check(id)).error).toBe(0)
    expect([(await report()).error, (await pay(id)).error]).not.toContain(0)
    expect(holdings().balance).toBe(balance)
  })

  it('a recharge counts once it was made, and once', async () => {
    const { order_id, result } = await buyer.post('/member/recharge/submit', { money: '50', pay_type: 'wechat' })
    const checkRecharge = () => buyer.post('/member/recharge/check', { id: order_id })
    const { balance } = holdings()
    expect((await checkRecharge()).error).not.toBe(0)
    await tool(result.data.notify_url.split('/demo/')[1])
    expect([(await checkRecharge()).error, (await checkRecharge()).error]).toEqual([0, 0])
    expect(Number(holdings().balance) - Number(balance)).toBe(50)
  })

  it('a deposit leaves the rest to be paid', async () => {
    const order = await place({
      dispatch_type: '10',
      goods_info: [{ goods_id: 1008, option_id: 1_008_001, total: 1 }],
    })
    expect([order.pay_price, order.presell_data?.front_price]).toEqual(['70.00', '10.00'])
    const { balance } = holdings()
    await pay(order.id)
    expect([order.status, order.presell_data?.status]).toEqual(['0', 1])
    await pay(order.id)
    expect([order.status, Number(balance) - Number(holdings().balance)]).toEqual(['10', 80])
  })
})

it.each<[string, object]>([
  ['商品已售罄', { goods_id: 1024, total: 1 }],
  ['库存不足', { goods_id: 1001, option_id: 1_001_004, total: 4 }],
  ['请选择商品规格', { goods_id: 1001, total: 1 }],
  ['最多还能购买2件', { goods_id: 1002, option_id: 1_002_001, total: 3 }],
  ['请选择购买数量', { goods_id: 1015, total: -2 }],
  ['“散养土鸡蛋 仅自提”不支持该配送方式，请分开下单', { goods_id: 1022, total: 1 }],
])('refuses with “%s” what it does not sell', async (message, goods) => {
  const before = holdings()
  expect(await buyer.post('/order/create/index', { dispatch_type: '10', goods_info: [goods] })).toMatchObject({
    message,
  })
  expect(holdings()).toEqual(before)
})
