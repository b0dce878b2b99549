import { beforeEach, describe, expect, it } from 'vitest'
import { shopOf } from './state'
import { shopper, tool } from './testShopper'
import { approveRefund, completeRefund } from './trade/refund'
import { ship } from './trade/shipping'

const buyer = shopper()
const state = () => shopOf('1')

/** Everything that changes with a purchase. */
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
/** A part is paid with a coupon, points and a gift card. */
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
  it('everything spent on an order is given back when it is closed', async () => {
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

  it('the lines of an order are refunded to the cent, and no more', async () => {
    const before = holdings()
    const order = await place(withEverything)
    await pay(order.id)
    const [first, second] = order.orderGoods.map(({ id }) => ({ order_goods_id: id }))
    expect(await refund(order.id, { ...first, price: '9999.00' })).not.toBe(0)
    expect(await refund(order.id, first)).toBe(0)
    expect(order.status).toBe('10')
    expect(await refund(order.id, second)).toBe(0)
    expect(order).toMatchObject({ status: '-1', refund_finish: '1' })
    // A refund doesn't bring a used coupon back.
    expect(holdings()).toEqual({ ...before, coupons: before.coupons - 1 })
    expect(await refund(order.id)).not.toBe(0)
  })

  it('a return after the completion takes back the points that the order earned', async () => {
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

  it('a payment counts when the service reports it, and only once', async () => {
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

  it('a payment is refused when its order has run out of time', async () => {
    const before = holdings()
    const order = await place(two)
    const { data } = await pay(order.id, 'wechat')
    order.auto_close_time = '2020-01-01 00:00:00'
    expect(await tool(data.notify_url.split('/demo/')[1])).toMatchObject({ message: '订单已支付或已关闭' })
    expect([order.status, holdings()]).toEqual(['-1', before])
  })

  it('a recharge counts when the service reports it, and only once', async () => {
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
    expect(await pay(order.id)).toMatchObject({ message: '尾款支付尚未开始' })
    await tool('shop/end-deposits', ['1008'])
    await pay(order.id)
    expect([order.status, Number(balance) - Number(holdings().balance)]).toEqual(['10', 80])
  })
})

it('sells the items of the points mall for points', async () => {
  const [item] = state().creditGoods
  const before = Number(holdings().credit)
  const exchange = (goods_id: number, dispatch_type: string) =>
    place({ app_name: 'creditShop', dispatch_type, goods_info: [{ goods_id, option_id: 0, total: 1 }] })
  const ways = state().goods.find(({ id }) => id === item.goods_id)?.dispatch_express
  expect(ways).toBe('1')
  const order = await exchange(item.id, '10')
  const { title } = state().goods.find(({ id }) => id === item.goods_id)!
  expect(order).toMatchObject({ activity_type: '5', orderGoods: [{ title, goods_id: item.id }] })
  expect(before - Number(holdings().credit)).toBe(item.min_price_credit)

  const { coupons } = holdings()
  expect((await exchange(90, '0')).status).toBe('30')
  expect(holdings().coupons).toBe(coupons + 1)
})

it('keeps the choices of each merchant apart', async () => {
  const mall = shopper(2)
  await mall.login()
  const shops = [1, 2].map((shop) => shopOf('2').goods.find((item) => item.sub_shop_id === shop && item.id < 1000)!)
  const { order } = await mall.post('/order/create/index', {
    app_name: 'merchant',
    dispatch_type: '10',
    goods_info: shops.map(({ id, options }) => ({
      goods_id: id,
      option_id: Object.values(options).find(({ stock }) => stock)?.id ?? 0,
      total: 1,
    })),
    buyer_remark: { 1: '放门口', 2: '晚上送' },
    merchant_select_coupon_id: { 1: -1, 2: 2 },
    invoice_info: { 2: { invoice_title: '林小满', invoice_is_electronic: 2 } },
  })
  const placed = [order.id].flat().map((id) => shopOf('2').orders.find((one) => one.id === id))
  expect(placed).toMatchObject([
    { sub_shop_id: 1, buyer_remark: '放门口', invoice_info: undefined, spent: { coupon_id: undefined } },
    { sub_shop_id: 2, buyer_remark: '晚上送', invoice_info: { title: '林小满' }, spent: { coupon_id: 2 } },
  ])
})

it('orders a product with the answers to its form that came with it into the cart', async () => {
  const add = (data: object) => buyer.post('/goods/cart/change-total', { option_id: 0, total: 1, mode: 1, ...data })
  await buyer.post('/goods/cart/select', { select_all: 0 })
  await add({ goods_id: 1017, form_data: { form_id: 1, content: '平安喜乐' } })
  // A change of the quantity comes without answers.
  await add({ goods_id: 1017 })
  await add({ goods_id: 1021 })
  const { orderGoods } = await place({ dispatch_type: '10' })
  expect(orderGoods.map(({ form_data }) => form_data?.content)).toEqual([undefined, '平安喜乐'])
})

it('splits a cart by ways of delivery, and changes the option of a row', async () => {
  const add = (data: object) => buyer.post('/goods/cart/change-total', { option_id: 0, total: 1, mode: 1, ...data })
  await buyer.post('/goods/cart/select', { select_all: 0 })
  for (const goods_id of [1021, 1022]) await add({ goods_id })
  const settle = (data: object) => buyer.post('/goods/cart/check-select', data)
  expect(await settle({ goods_id: [1021, 1022] })).toMatchObject({
    is_success: 0,
    count_info: { verify: { total: 1 } },
  })
  expect(await settle({ goods_id: [1021], type: 'express', is_pop: 1 })).toMatchObject({ is_success: 1 })
  const order = await place({ dispatch_type: '10' })
  expect(order.orderGoods.map(({ goods_id }) => goods_id)).toEqual([1021])

  const stale = state().cart.find(({ goods_id, option_id }) => goods_id === 1001 && !option_id)!
  await add({ goods_id: 1001, option_id: 1_001_002, is_reelect: 1, id: stale.id })
  expect(stale).toMatchObject({ option_id: 1_001_002, total: 1 })
})
