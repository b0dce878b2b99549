// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { api, fresh } from '@/api'
import { installInterceptors } from '@/interceptors'
import { getSessionId, resetSession } from '@/interceptors/getSessionId'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { requestHooks } from './hooks'
import * as http from './http'
import { reqCacher } from './reqCacher'
import { unasked } from './unasked'

vi.mock('./http', () => ({ httpGet: vi.fn(), httpPost: vi.fn(), httpUpload: vi.fn() }))
const httpGet = vi.mocked(http.httpGet)
const httpPost = vi.mocked(http.httpPost)

const session = { error: 0, message: '', data: { 'session-id': 'first' } }
/** Lets pending promises settle. */
const settle = () => new Promise((resolve) => setTimeout(resolve))

const count = { error: 0, message: '', count: 3 }
const failure = { message: '网络不给力，请稍后再试', status: 0 }

installInterceptors()

beforeEach(() => {
  httpGet.mockReset().mockResolvedValue(count)
  httpPost.mockReset().mockResolvedValue(session)
  localStorage.setItem('session-id', 'known')
  reqCacher.clearAllCache()
})
afterEach(() => vi.useRealTimers())

test('calls that start together wait for one session', async () => {
  localStorage.setItem('session-id', '')
  sessionStorage.clear()
  await Promise.all([api.goodApi.getCartNum(), api.memberApi.getAuditStatus()])
  expect(httpPost).toHaveBeenCalledOnce()
  expect(httpGet).toHaveBeenCalledTimes(2)
  expect(localStorage.getItem('session-id')).toBe('first')
})

test('a failed session request is repeated, unless its refusal opens another page', async () => {
  httpPost.mockRejectedValueOnce(failure)
  await expect(resetSession()).rejects.toBe(failure)
  await expect(getSessionId()).resolves.toBe('first')

  const busy = { error: 500, message: '系统繁忙' }
  httpPost.mockResolvedValueOnce(busy)
  await expect(resetSession()).rejects.toBe(busy)
  await expect(getSessionId()).resolves.toBe('first')

  const refusal = { error: 211305, message: '' }
  httpPost.mockResolvedValue(refusal)
  await expect(resetSession()).rejects.toBe(refusal)
  httpPost.mockResolvedValue(session)
  await expect(getSessionId()).rejects.toBe(refusal)
})

test('each call decides how old a cached reply may be', async () => {
  vi.useFakeTimers()
  await api.goodApi.getCartNum({}, fresh)
  vi.setSystemTime(Date.now() + 6000)
  expect(await api.goodApi.getCartNum({}, { cache: 10000 })).toEqual({ ...count, StatusCode: 302 })
  expect(httpGet).toHaveBeenCalledOnce()
  await api.goodApi.getCartNum()
  expect(httpGet).toHaveBeenCalledTimes(2)
})

test('a double tap sends one request, and refusals are not cached', async () => {
  httpPost.mockResolvedValue({ error: 211215, message: '密码错误' })
  const login = () => api.loginApi.getLogin({ mobile: '13800000001', password: 'wrong', type: 'wap' })
  const [first, second] = await Promise.all([login(), login()])
  expect(httpPost).toHaveBeenCalledOnce()
  expect(second).toBe(first)
  await login()
  expect(httpPost).toHaveBeenCalledTimes(2)
})

/** A request that is answered when the test says so. */
const slow = () => {
  let answer = (_reply: object) => {}
  const reply = new Promise((resolve) => (answer = resolve))
  return { reply, answer }
}

test('a look that began before a change does not answer a later one, and gets its reply', async () => {
  vi.useFakeTimers()
  const [before, after] = [slow(), slow()]
  httpGet.mockReturnValueOnce(before.reply).mockReturnValueOnce(after.reply)
  const look = () => api.goodApi.getCartNum({}, fresh)
  const first = look()
  await vi.advanceTimersByTimeAsync(500)
  const second = look()
  await vi.advanceTimersByTimeAsync(0)
  after.answer({ ...count, count: 4 })
  expect((await second).count).toBe(4)
  before.answer(count)
  expect((await first).count).toBe(4)
  expect(httpGet).toHaveBeenCalledTimes(2)
})

test('what the app repeats by itself does not pile up in a slow mall', async () => {
  vi.useFakeTimers()
  httpGet.mockReturnValue(new Promise(() => {}))
  const ask = () => api.goodApi.getCartNum({}, fresh)
  const calls = async (...steps: ((work: () => unknown) => void)[]) => {
    for (const step of steps) {
      step(ask)
      await vi.advanceTimersByTimeAsync(5000)
    }
    return httpGet.mock.calls.length
  }
  // The first one may know more than what was asked before it, as when a sale has begun.
  expect(await calls((tap) => void tap(), unasked, unasked, unasked)).toBe(2)
  // By now it probably hangs.
  expect(await calls(unasked)).toBe(3)
})

test('a look that a change in place has overtaken is repeated, also if another table makes the change', async () => {
  const before = slow()
  const product = (is_favorite: 0 | 1) => ({ error: 0, message: '', is_favorite })
  httpGet.mockReturnValueOnce(before.reply).mockResolvedValue(product(0))
  const look = api.goodApi.goodDetail({ id: 1 })
  await settle()
  await api.memberApi.changeFavorite({ goods_id: 1, is_add: 0 })
  before.answer(product(1))
  expect(await look).toMatchObject({ is_favorite: 0 })
})

test('of several calls that set the same, the last one reaches the mall last', async () => {
  const first = slow()
  httpPost.mockReturnValueOnce(first.reply)
  const edit = (seller_name: string) =>
    api.dropShopApi.editDropSeller({ id: 1, type: 1, seller_name, seller_mobile: '' })
  const names = ['林小满', '林大满', '林小满']
  const edits = names.map(edit)
  await settle()
  expect(httpPost).toHaveBeenCalledOnce()
  first.answer({ error: 0, message: '' })
  await Promise.all(edits)
  expect(httpPost.mock.calls.map(([, data]) => data.seller_name)).toEqual(names)
})

test('a lost look is sent once more, a lost change is not', async () => {
  httpGet.mockRejectedValueOnce(failure)
  expect(await api.goodApi.getCartNum({}, fresh)).toEqual(count)
  httpPost.mockRejectedValueOnce(failure)
  await expect(api.memberApi.changeFavorite({ goods_id: 1, is_add: 1 })).rejects.toBe(failure)
})

test('a look that breaks off while the app is away is sent again when the shopper is back', async () => {
  vi.useFakeTimers()
  let breakOff = (_failure: unknown) => {}
  httpGet.mockImplementationOnce(() => new Promise((_, reject) => (breakOff = reject)))
  const call = api.goodApi.getCartNum({}, { cache: 100 })
  await vi.advanceTimersByTimeAsync(60_000)
  document.dispatchEvent(new Event('visibilitychange'))
  breakOff(failure)
  // The network of a phone that wakes up isn't there at once.
  await vi.advanceTimersByTimeAsync(2000)
  expect(await call).toEqual(count)
})

test('a look is repeated if it began for another shopper or store', async () => {
  const before = slow()
  httpGet.mockReturnValueOnce(before.reply).mockResolvedValue({ ...count, count: 5 })
  const look = api.goodApi.getCartNum()
  await settle()
  reqCacher.clearAllCache()
  before.answer(count)
  expect((await look).count).toBe(5)
})

test('a GET call that changes something is sent once, however slow the mall is', async () => {
  vi.useFakeTimers()
  const deletion = slow()
  httpGet.mockReturnValueOnce(deletion.reply)
  const calls = [api.orderApi.cancelRefund({ order_id: 1, order_goods_id: 1, is_edit: 1 })]
  await vi.advanceTimersByTimeAsync(5000)
  calls.push(api.orderApi.cancelRefund({ order_id: 1, order_goods_id: 1, is_edit: 1 }))
  await vi.advanceTimersByTimeAsync(0)
  deletion.answer({ error: 0, message: '' })
  await Promise.all(calls)
  expect(httpGet).toHaveBeenCalledOnce()
})

test('a call that was refused to a guest is repeated if he has logged in meanwhile', async () => {
  store.commit('login/setLogin', false)
  httpGet.mockImplementationOnce(() => {
    store.commit('login/setLogin', true)
    return Promise.resolve({ error: 211223, message: '请先登录' })
  })
  expect(await api.goodApi.getCartNum({}, fresh)).toEqual(count)
  store.commit('login/setLogin', false)
})

test('a look that the mall refuses to members too is repeated once after a login', async () => {
  const refusal = { error: 211223, message: '无效的码' }
  httpGet.mockResolvedValue(refusal)
  const repeats: unknown[] = []
  const { afterRequest } = requestHooks
  requestHooks.afterRequest = ({ repeat, next }) => {
    repeats.push(repeat)
    if (repeat) repeat()
    else next()
  }
  expect(await api.goodApi.getCartNum({}, fresh)).toEqual(refusal)
  expect(repeats).toEqual([expect.any(Function), undefined])
  requestHooks.afterRequest = afterRequest
})

test('a failure reaches the caller, and is recorded without the data of the call', async () => {
  httpPost.mockRejectedValue(failure)
  const call = api.loginApi.getLogin({ mobile: '13800000001', password: 'mall2026', type: 'wap' })
  await expect(call).rejects.toBe(failure)
  expect(store.state.requestInfo.result).toEqual(failure)
  expect(JSON.stringify(store.state.requestInfo)).not.toContain('mall2026')
})

test('a handler that throws does not keep the reply from others', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const call = api.goodApi.getCartNum()
  const broken = call.then(() => {
    throw new Error('broken')
  })
  expect(await broken).toEqual(count)
  expect(await call).toEqual(count)
})

test('a call that needs a login opens the login request, and is sent after the login', async () => {
  store.commit('login/setLogin', false)
  const cart = api.goodApi.cartList()
  await settle()
  expect(httpGet).not.toHaveBeenCalled()
  expect(store.state.login.loginVisible).toBe(true)
  store.commit('login/setLogin', true)
  expect(await cart).toEqual(count)
  expect(store.state.login.loginVisible).toBe(false)
})

test('a call that needs a bound number is refused without asking the mall', async () => {
  httpPost.mockResolvedValue({ error: 0, message: '', success: 1, member_id: 1, bind_method: 2 })
  const registry = { bind_scene: { get_coupon: '1' as const }, h5_login_method: '0' }
  store.commit('setting/setSystemSetting', { registry_settings: registry })
  store.commit('login/setLogin', true)
  store.commit('login/setNeedBind', true)
  store.commit('login/setBind', false)
  expect(await api.memberApi.getCoupon({ id: 7 })).toMatchObject({ error: 211222 })
  expect(httpGet).not.toHaveBeenCalled()
})
