import { beforeEach, expect, it } from 'vitest'
import { shop, shopper, tool } from './testShopper'

const app = shopper()
const { get, post } = app

const order = (id: number) => get(`/order/detail/index?order_id=${id}`)
const balance = async () => Number((await get('/member/index/user-info')).data.balance)

beforeEach(async () => {
  await tool('reset')
  await app.login()
})

it('sends an order in two parcels and lets its buyer confirm it', async () => {
  await shop('ship', 1024, 2)
  expect(await order(1024)).toMatchObject({ status: '11' })
  await shop('ship', 1024)
  expect(await order(1024)).toMatchObject({ status: '20' })
  expect(await get('/order/detail/express-package-list?order_id=1024')).toMatchObject({
    list: [{ goods_count: 2 }, { goods_count: 1 }],
  })
  for (const parcel of [1, 2])
    expect(await get(`/order/detail/get-express?order_id=1024&package_id=${parcel}`)).toMatchObject({
      express_sn: expect.stringMatching(`${parcel}$`) as string,
      express: { data: [{ step: '商家已打包完成，等待快递员揽收' }] },
    })
  expect(await shop('ship', 1024)).toMatchObject({ error: 400 })

  await shop('arrive', 1024)
  expect(await post('/order/op/finish', { id: 1024 })).toMatchObject({ error: 0 })
  expect(await order(1024)).toMatchObject({ status: '30' })
})

it('sends the orders of a team only once it is complete', async () => {
  expect(await shop('ship', 1005)).toMatchObject({ error: 400 })
  await shop('fill-team', 901)
  expect(await get('/apps/groups/invite?team_id=901')).toMatchObject({ team_detail: { success: '1' } })
  expect(await shop('ship', 1005)).toMatchObject({ error: 0 })
  expect(await shop('fail-team', 901)).toMatchObject({ error: 400 })
})

it('refunds the orders of a failed team', async () => {
  const before = await balance()
  await shop('fail-team', 901)
  expect(await order(1005)).toMatchObject({ status: '-1' })
  expect((await balance()) - before).toBeCloseTo(29.92)
})

it('refunds a free order once, and refuses after-sales for it', async () => {
  const before = await balance()
  expect(await shop('free-team', 922)).toMatchObject({ error: 0 })
  expect(await shop('free-team', 922)).toMatchObject({ error: 400 })
  expect((await balance()) - before).toBeCloseTo(40.5)
  expect(await post('/order/refund/submit', { order_id: 1008, refund_type: 1, content: '不想要了' })).toMatchObject({
    message: '免单订单不支持售后',
  })
})

it('gives the reward of a completed order once', async () => {
  const reward = () => get('/apps/shoppingReward/index/send-reward?order_id=1016')
  const before = await balance()
  expect(await reward()).toMatchObject({ error: 0 })
  expect((await reward()).error).not.toBe(0)
  expect((await balance()) - before).toBeCloseTo(5)
  expect(await get('/member/red-package/list?scene=11&scene_id=1016')).toMatchObject({ total: 1 })
})

it.each([
  ['a refund', 1032, ['approve'], 10, 90],
  ['a return that has come back', 1036, ['approve'], 10, 90],
  ['a new exchange', 1034, ['approve'], 3, 0],
  ['a refusal', 1032, ['refuse'], -1, 0],
  ['a second approval', 1032, ['approve', 'approve'], 10, 90],
])('settles %s', async (_, id, acts, status, paidBack) => {
  const before = await balance()
  for (const act of acts) await shop(act, id)
  expect(await get(`/order/refund/detail?order_id=${id}`)).toMatchObject({ refund: { status } })
  expect((await balance()) - before).toBeCloseTo(paidBack)
})

it('delivers downloads and counting cards at once', async () => {
  const buy = async (goods_id: number, dispatch_type: string) => {
    const goods_info = [{ goods_id, option_id: 0, total: 2 }]
    const { id } = (await post('/order/create/index', { goods_info, dispatch_type })).order
    await post('/pay/index/pay', { order_id: id, pay_type: 'balance' })
    return order(id)
  }
  expect(await buy(1011, '0')).toHaveProperty('virtual_account_data.length', 2)
  expect(await buy(1012, '0')).toHaveProperty('orderGoods.0.auto_deliver_content', expect.stringContaining('https://'))
  const cards = await buy(1013, '20')
  expect(cards).toMatchObject({ status: '20', order_type: '50' })
  expect(cards).toHaveProperty('verify_counting_code.length', 20)
})
