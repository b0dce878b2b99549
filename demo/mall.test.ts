import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest'
import type { EndpointDef } from '@/api/endpoint'
import { tables } from '@/api/tables'
import { mall } from './mall'
import { routes } from './replies'
import { jsonCall, shopper, tool } from './testShopper'

beforeEach(() => tool('reset'))

it('has a reply to each call of the app', () => {
  const missing = Object.entries(tables).flatMap(([table, endpoints]) =>
    Object.entries<Pick<EndpointDef, 'method' | 'api'>>(endpoints)
      .filter(([, { method, api }]) => !routes.has(`${method === 'get' ? 'GET' : 'POST'} ${api}`))
      .map(([name]) => `${table}.${name}`),
  )
  expect(missing).toEqual([])
})

it('logs a member in by his password, and out with a new session', async () => {
  const app = shopper()
  expect(await app.login('13800000005', 'wrong')).toMatchObject({ error: 211215, message: '密码错误' })
  expect(await app.get('/member/index/user-info')).toMatchObject({ error: 211223 })

  expect(await app.login('13800000005')).toMatchObject({ error: 0 })
  expect((await app.get('/member/index/user-info')).data).toMatchObject({ mobile: '13800000005', has_password: 1 })
  expect(await app.post('/member/index/get-login-status')).toMatchObject({ success: 1, member_id: 5 })

  await app.start()
  expect(await app.post('/member/index/get-login-status')).toMatchObject({ success: 0 })
})

it('never sends a password', async () => {
  const app = shopper()
  await app.login()
  expect(JSON.stringify(await app.get('/member/index/user-info'))).not.toContain('mall2026')
  expect(Object.keys((await app.get('/member/rank/credit')).data[0]).sort()).toEqual(['avatar', 'credit', 'nickname'])
})

it('sells in each store of the chain at its own price and from its own stock', async () => {
  const [first, second] = [shopper(3), shopper(3)]
  first.enter(1)
  second.enter(4)
  await Promise.all([first.login(), second.login()])
  const goods = async (app: typeof first) => {
    const { list } = await app.get('/goods/list/get-list?pagesize=200')
    return list as unknown as { id: number; price: string; stock: number; has_option: string }[]
  }
  const [here, there] = [await goods(first), await goods(second)]
  expect(there.length).toBeLessThan(here.length)
  const wanted = there.find(
    ({ id, price, stock, has_option }) =>
      has_option === '0' && stock > 1 && here.find((item) => item.id === id)?.price !== price,
  )!
  const { order, message } = await second.post('/order/create/index', {
    dispatch_type: '10',
    goods_info: [{ goods_id: wanted.id, total: 1 }],
    select_coupon_id: -1,
  })
  expect(message).toBe('')
  const stocks = async () =>
    [await goods(first), await goods(second)].map((list) => list.find(({ id }) => id === wanted.id)?.stock)
  const before = here.find(({ id }) => id === wanted.id)?.stock
  expect(await stocks()).toEqual([before, wanted.stock - 1])
  await first.post('/order/op/cancel', { id: order.id })
  expect(await stocks()).toEqual([before, wanted.stock])
})

it('keeps the changes of a shopper in his shop until the reset', async () => {
  const app = shopper()
  await app.login('13800000005')
  const address = { name: '小五', mobile: '13800000005', province: '浙江省', address: '文三路478号', is_default: 1 }
  const { id } = await app.post('/member/address/create', address)
  expect((await app.get('/member/address/index?page=1')).list).toMatchObject({ total: 1, list: [{ id, name: '小五' }] })

  const elsewhere = shopper(2)
  await elsewhere.login('13800000005')
  expect((await elsewhere.get('/member/address/index')).list.total).toBe(0)

  await tool('reset')
  await app.login('13800000005')
  expect((await app.get('/member/address/index')).list.total).toBe(0)
})

it('opens the shop that the header names', async () => {
  const kinds = await Promise.all([1, 2, 3].map((shop) => shopper(shop).get('/index/get-set')))
  expect(kinds.map(({ shop_type, is_chain_shop }) => [shop_type, is_chain_shop])).toEqual([
    ['10', false],
    ['20', false],
    ['10', true],
  ])
})

it('checks the picture code and the SMS code', async () => {
  const { post } = shopper()
  const mobile = '13900000000'
  expect((await post('/member/index/send-sms', { mobile, verify_code: '1111', type: 'user_reg' })).error).not.toBe(0)
  expect((await post('/member/index/send-sms', { mobile, verify_code: '2468', type: 'user_reg' })).error).toBe(0)
  expect((await post('/member/index/check-sms-code', { mobile, code: '000000', type: 'user_reg' })).error).not.toBe(0)
  expect((await post('/member/index/check-sms-code', { mobile, code: '123456', type: 'user_reg' })).error).toBe(0)
})

it('tells the other phones of a member that his account was closed', async () => {
  const [here, there] = [shopper(), shopper()]
  for (const phone of [here, there]) await phone.login('13800000005')
  await here.post('/member/account/remove-account', { password: 'mall2026' })
  const errors = [here, there].map(async ({ get }) => (await get('/member/index/user-info')).error)
  expect(await Promise.all(errors)).toEqual([211223, 211237])
})

it('names the two accounts when a number belongs to another member', async () => {
  const app = shopper()
  await app.login('13800000005')
  const taken = { mobile: '13800000001', code: '123456', verify_code: '2468' }
  expect(await app.post('/member/index/bind-mobile', taken)).toMatchObject({
    error: 211265,
    user: { id: 5 },
    bind_user: { id: 1 },
    bind_mobile: '13800000001',
  })
})

it('orders the cart', async () => {
  const app = shopper()
  await app.login()
  await app.post('/goods/cart/change-total', { goods_id: 9, option_id: 0, total: 1, mode: 1 })
  await app.post('/goods/cart/select', { select_all: 1 })
  const { order } = await app.post('/order/create/confirm', { is_cart: 1, dispatch_type: '10', deduct_credit: 1 })
  const { balance } = (await app.get('/member/index/user-info')).data

  const placed = (await app.post('/order/create/index', { dispatch_type: '10', deduct_credit: 1 })).order
  expect(placed.pay_price).toBe(order.pay_price)
  expect(await app.post('/pay/index/pay', { order_id: placed.id, pay_type: 'balance' })).toMatchObject({ error: 0 })

  expect(await app.get('/goods/cart/get-count')).toMatchObject({ count: 0 })
  expect((await app.get(`/order/detail/index?order_id=${placed.id}`)).status).toBe('10')
  const paid = Number(balance) - Number((await app.get('/member/index/user-info')).data.balance)
  expect(paid).toBeCloseTo(Number(order.pay_price))
})

it('serves an uploaded picture under the path that it returns', async () => {
  const body = new FormData()
  body.append('file', new File(['picture'], 'cat.png', { type: 'image/png' }))
  body.append('type', '10')
  const { path } = await jsonCall('/utility/attachment/upload', { method: 'POST', body })
  const picture = await mall.request(`/mall/attachment/${path}`)
  expect(picture.headers.get('content-type')).toBe('image/png')
  expect(await picture.text()).toBe('picture')
  expect((await mall.request('/mall/attachment/..%2Fmall.ts')).status).toBe(404)
})

it('names an unknown path in the refusal', async () => {
  expect(await jsonCall('/no/such/path')).toMatchObject({
    error: 404,
    message: expect.stringContaining('/no/such/path'),
  })
})

it('answers the next calls of a path as planned', async () => {
  const { get } = shopper()
  await tool('reply', { path: '/index/get-set', error: 350000, message: '店铺已打烊', times: 2 })
  await tool('reply', { path: '*', data: { list: [7] }, status: 502 })
  const codes = [await get('/index/get-set'), await get('/index/get-set')].map(({ error }) => error)
  expect(codes).toEqual([350000, 350000])
  const failure = await mall.request('/mall/notice/get-list')
  expect([failure.status, await failure.json()]).toEqual([502, expect.objectContaining({ list: [7] })])
  expect((await get('/index/get-set')).error).toBe(0)
})

it('lists the calls since the reset', async () => {
  const app = shopper(3)
  await app.post('/goods/cart/select', { goods: [{ goods_id: 5 }] })
  await app.get('/notice/get-list?limit=3')
  expect(await jsonCall('/demo/calls')).toMatchObject([
    { method: 'POST', path: '/goods/cart/select', headers: { 'shop-id': '3' }, data: { goods: [{ goods_id: '5' }] } },
    { method: 'GET', path: '/notice/get-list', data: { limit: '3' } },
  ])
})

let server: Server
beforeAll(() => {
  server = createServer(getRequestListener(mall.fetch, { overrideGlobalObjects: false }))
  return new Promise<void>((resolve) => server.listen(0, resolve))
})
afterAll(() => server.close())

it('breaks the connection on demand', async () => {
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/mall/index/get-set`
  await tool('reply', { path: '/index/get-set', status: 0 })
  await expect(fetch(url).then((answer) => answer.json())).rejects.toThrow()
  expect((await fetch(url)).status).toBe(200)
})
