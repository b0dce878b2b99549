// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { httpGet, httpPost } from './http'

test('writes lists, records and booleans as the back end reads them', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"error":0}'))
  const order = { id: 7, remark: null, coupon: undefined, isGift: false, goods: [{ goods_id: '5' }, { goods_id: 6 }] }
  expect(await httpPost('/order', order)).toEqual({ error: 0 })
  expect(Object.fromEntries(fetched.mock.calls[0][1]?.body as URLSearchParams)).toEqual({
    id: '7',
    remark: '',
    isGift: '0',
    'goods[0][goods_id]': '5',
    'goods[1][goods_id]': '6',
  })
})

test.each([
  { what: 'a broken connection', give: () => Promise.reject(new TypeError('Failed to fetch')), status: 0 },
  {
    what: 'a reply that breaks off halfway',
    give: () => Promise.resolve(new Response(new ReadableStream({ pull: (half) => half.error(new TypeError()) }))),
    status: 0,
  },
  {
    what: 'an error of a proxy',
    give: () => Promise.resolve(new Response('', { status: 502 })),
    status: 502,
  },
  {
    what: 'the login page of a public network',
    give: () => Promise.resolve(new Response('<html>登录无线网络</html>')),
    status: 200,
  },
])('$what fails with a message for the shopper, without the data of the request', async ({ give, status }) => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(give)
  await expect(httpGet('/goods?code=1')).rejects.toEqual({ message: '网络不给力，请稍后再试', status })
})

test("sets the browser's cache aside for calls whose equal hangs, and once the mall gives replies a lifetime", async () => {
  localStorage.clear()
  const reply = (headers?: HeadersInit) => Promise.resolve(new Response('{}', { headers }))
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(() => reply({ 'Cache-Control': 'no-cache' }))
  fetched.mockReturnValueOnce(new Promise(() => {}))
  void httpGet('/cart')
  await httpGet('/cart')
  await httpGet('/menu')
  fetched.mockReturnValueOnce(reply({ 'Cache-Control': 'private, max-age=60' }))
  await httpGet('/menu')
  await httpGet('/menu')
  const modes = fetched.mock.calls.map(([, request]) => request?.cache)
  expect(modes).toEqual([undefined, 'no-store', undefined, undefined, 'no-store'])
})
