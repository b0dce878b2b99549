import { beforeEach, expect, it } from 'vitest'
import { fromNow } from './clock'
import { shopOf } from './state'
import { shop, shopper, tool } from './testShopper'

const app = shopper()
const { get, post } = app

const order = (goods: object | object[], choices: object = {}) =>
  post('/order/create/index', { dispatch_type: '10', goods_info: [goods].flat(), ...choices })
const book = (date: string, total: number | string = 1, appointment_id = 1) =>
  order(
    { goods_id: 1009, total: 1 },
    {
      dispatch_type: '20',
      address_id: 1,
      buyer_name: '小满',
      buyer_mobile: '13800000001',
      appointment_info: [{ date, appointment_id, total }],
    },
  )
const day = (days: number) => fromNow({ days }).slice(0, 10)
const team = { goods_id: 1018, option_id: 1_018_001, total: 1 }
const join = (team_id: number) => order(team, { extend_params: { is_join: 1, team_id } })

const giveKept = async () => {
  const { data } = await post('/apps/giftCard/center/submit', { id: 6, option_id: 60, total: 1 })
  await post('/apps/giftCard/center/pay', { order_id: data.order_id, pay_type: 'balance' })
  const bought = await post('/apps/giftCard/center/check-pay', { order_id: data.order_id })
  return post('/apps/giftCard/my/share', { id: bought.data.id, type: 1 })
}

beforeEach(async () => {
  await tool('reset')
  await app.login()
})

it.each<[string, string, () => ReturnType<typeof post>]>([
  [
    'a team that is full',
    '该团已满员，请重新开团',
    async () => {
      await shop('fill-team', 902)
      return join(902)
    },
  ],
  [
    'the price of a place in a team that is full',
    '该团已满员，请重新开团',
    async () => {
      await shop('fill-team', 902)
      const extend_params = { is_join: 1, team_id: 902 }
      return post('/order/create/confirm', { dispatch_type: '10', goods_info: [team], extend_params })
    },
  ],
  ['a gift card that its design keeps with its buyer', '该礼品卡不支持赠送', giveKept],
  [
    'a refund beside that of the whole order',
    '该订单已有商品在售后中',
    async () => {
      await post('/order/refund/submit', { order_id: 1024, refund_type: 1, content: '不想要了' })
      return post('/order/refund/submit', {
        order_id: 1024,
        order_goods_id: 10_240,
        refund_type: 1,
        content: '不想要了',
      })
    },
  ],
  [
    'more gift cards than one may buy, in two orders',
    '已达到最大购买数量',
    async () => {
      const place = async () =>
        (await post('/apps/giftCard/center/submit', { id: 1, option_id: 10, total: 10 })).data.order_id
      const [first, second] = [await place(), await place()]
      shopOf('1').members[0].balance = '5000.00'
      const pay = (order_id: string) => post('/apps/giftCard/center/pay', { order_id, pay_type: 'balance' })
      await pay(first)
      return pay(second)
    },
  ],
  [
    'the fee of a merchant who was turned down',
    '入驻申请未通过，请重新提交',
    async () => {
      const about = { name: '小满的店', mobile: '13800000001', sms_verify_code: '123456' }
      const { merchant } = (await post('/apps/merchant/settled/index/submit', about)) as unknown as {
        merchant: { id: number }
      }
      await post('/apps/merchant/settled/order/create', { merchant_id: merchant.id, plan_id: 2 })
      await shop('merchant', 1, 'no')
      return post('/apps/merchant/settled/order/pay', { id: merchant.id, pay_type: 'wechat' })
    },
  ],
  [
    "another member's coupon",
    '优惠券不可用，请重新选择',
    () => {
      const { heldCoupons } = shopOf('1')
      heldCoupons.push({ ...heldCoupons[0], id: 900, member_id: 2 })
      return order({ goods_id: 1015, total: 2 }, { select_coupon_id: 900 })
    },
  ],
  [
    'a draw for an order that was refunded',
    '抽奖次数不足',
    async () => {
      shopOf('1').members[0].draws = 0
      const placed = await order({ goods_id: 1015, total: 1 }, { select_coupon_id: -1 })
      await post('/pay/index/pay', { order_id: placed.order.id, pay_type: 'balance' })
      expect(shopOf('1').members[0].draws).toBe(1)
      await post('/order/refund/submit', { order_id: placed.order.id, refund_type: 1, content: '不想要了' })
      await shop('approve', placed.order.id)
      return post('/apps/consumeDraw/join/join', { draw_id: 1 })
    },
  ],
])('refuses %s', async (_, message, ask) => {
  expect(await ask()).toMatchObject({ message })
})

it('counts the places that are booked', async () => {
  expect(await book(day(1), 5)).toMatchObject({ error: 0 })
  expect(await book(day(1))).toMatchObject({ message: '该时段已约满' })
  expect(await book(day(2))).toMatchObject({ error: 0 })
})

it('limits a sale to its stock, to which cancelled orders return', async () => {
  await shop('restock', 1004, 200)
  const buy = (total: number) => order({ goods_id: 1004, total })
  expect(await buy(61)).toMatchObject({ message: '活动库存不足' })
  const { id } = (await buy(60)).order
  expect(await buy(1)).toMatchObject({ message: '活动库存不足' })
  await post('/order/op/cancel', { id })
  expect(await buy(1)).toMatchObject({ error: 0 })
})

it('refuses to order a cart with a product that is now sold only to teams', async () => {
  await post('/goods/cart/select', { select_all: 0 })
  await shop('end-sale', 1018)
  await post('/goods/cart/change-total', { goods_id: 1018, option_id: 1_018_001, total: 1, mode: 1 })
  await shop('start-sale', 1018)
  expect(await post('/order/create/index', { dispatch_type: '10' })).toMatchObject({ message: '请选择要购买的商品' })
})

it('charges the price of the joined team, whatever size the caller names', async () => {
  const terms = { is_join: 1, team_id: 911, ladder: 3 }
  expect(
    (await order({ goods_id: 1005, total: 1 }, { extend_params: terms, select_coupon_id: -1 })).order.pay_price,
  ).toBe('10.00')
})

it('sells in an open team after its sale has ended, but not in a team that has ended', async () => {
  await shop('end-sale', 1018)
  const extend_params = { is_join: 1, team_id: 902 }
  expect((await order(team, { extend_params, select_coupon_id: -1 })).order.pay_price).toBe('29.92')
  expect(await order(team, { extend_params: { is_join: 0 } })).toMatchObject({ message: '活动已结束' })
  await shop('fail-team', 902)
  expect(await join(902)).toMatchObject({ message: '该团已结束' })
})

it('refuses payments for a team that has ended, and refunds its orders', async () => {
  const friend = shopper()
  await friend.login('13800000002')
  const state = shopOf('1')
  const open = state.teams.find(({ id }) => id === 902)!
  const before = state.members[0].balance
  const [first, second] = [await join(902), await join(902)]
  const pay = ({ order: { id } }: typeof first) => post('/pay/index/pay', { order_id: id, pay_type: 'balance' })
  expect(await pay(first)).toMatchObject({ error: 0 })
  expect(await pay(second)).toMatchObject({ message: '您已在该团中' })

  open.end_time = fromNow({ minutes: -1 })
  expect(await get(`/order/detail/index?order_id=${first.order.id}`)).toMatchObject({ status: '-1' })
  expect(state.members[0].balance).toBe(before)
  expect(await pay(second)).toMatchObject({ message: '该团已结束，请重新开团' })
  expect(await shop('fill-team', 902)).toMatchObject({ error: 400 })
})

it('closes a return whose goods were not sent back in time; the buyer can open another one', async () => {
  const send = () => post('/order/refund/express', { order_id: 1033, express_name: '顺达速运', express_sn: '1' })
  shopOf('1').refunds.find(({ order_id }) => order_id === 1033)!.timeout_cancel = fromNow({ minutes: -1 })
  expect(await send()).toMatchObject({ message: '售后申请不存在' })
  expect(await get('/order/detail/index?order_id=1033')).toMatchObject({ is_refund: '0' })
  expect(await post('/order/refund/submit', { order_id: 1033, refund_type: 2, content: '杯口有裂纹' })).toMatchObject({
    error: 0,
  })
})

it('refuses orders from a merchant who has closed his shop', async () => {
  const elsewhere = shopper(2)
  await elsewhere.login()
  const goods = { goods_id: 25, total: 1 }
  expect((await elsewhere.post('/goods/cart/change-total', { ...goods, mode: 1 })).message).toBe('商户已打烊')
  expect((await elsewhere.post('/order/create/index', { goods_info: [goods] })).message).toBe('商户已打烊')
})

it("accepts a merchant's coupon only for his own products", async () => {
  const elsewhere = shopper(2)
  await elsewhere.login('13800000005')
  await elsewhere.get('/member/coupon/get-coupon?id=9')
  const { goods } = shopOf('2')
  const offered = async (merchant: number) => {
    const item = goods.find(
      ({ id, department, has_option, sub_shop_id }) =>
        id < 1000 && department === '零食' && has_option === '0' && sub_shop_id === merchant,
    )!
    const choices = { dispatch_type: '10', goods_info: [{ goods_id: item.id, total: 5 }] }
    const { order: asked } = await elsewhere.post('/order/create/confirm', choices)
    return (asked as unknown as { sub_shop: { activity_return_data: { coupon: object[] } }[] }).sub_shop[0]
      .activity_return_data.coupon.length
  }
  expect([await offered(7), await offered(17)]).toEqual([1, 0])
})
