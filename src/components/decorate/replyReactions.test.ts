// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { apiErrorCodes } from '@/api/errorCodes'
import type { RequestSettings } from '@/api/request/types'
import { router } from '@/router'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { createReplyReactions } from './replyReactions'

const toasts = vi.hoisted(() => vi.fn())
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showToast: toasts }))

const requestInfo = (settings: RequestSettings) => ({
  moduleName: 'goodApi',
  apiName: 'getGoodDetail',
  data: { method: 'get' as const, api: '/goods/detail' },
  settings: { cache: 5000, ...settings },
  store: '3',
  isUnasked: false,
  asksForLogin: true,
})

const react = (error: number, message = '出错了', settings: RequestSettings = {}, options = {}) =>
  createReplyReactions({ noLogin: () => false, redirectsToAudit: true, ...options })({
    result: { error, message },
    requestInfo: requestInfo(settings),
  })

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'log').mockImplementation(() => {})
  vi.spyOn(router, 'replaceAll').mockResolvedValue(undefined)
  vi.spyOn(router, 'replace').mockResolvedValue(undefined)
})
afterEach(() => {
  toasts.mockReset()
  vi.useRealTimers()
})

test.each([
  { what: 'an unknown refusal', code: 500001, toast: true },
  { what: 'one that the caller answers', code: 500001, settings: { errorToast: false as const }, toast: false },
  { what: 'one whose caller decides later', code: 500001, settings: { errorToast: () => false }, toast: false },
  {
    what: 'a wrong code, whatever the caller says',
    code: 211216,
    settings: { errorToast: false as const },
    toast: true,
  },
  { what: 'a feature that is off', code: -10004, toast: false },
  { what: 'a silent code', code: 333201, toast: false },
  { what: 'a closed chain store in a mall without any', code: 121026, toast: true },
])('$what: toast $toast', ({ code, settings, toast }) => {
  react(code, '出错了', settings)
  expect(toasts).toHaveBeenCalledTimes(toast ? 1 : 0)
})

test('says nothing about a lost call that nobody has asked for, but gives the reason of a refusal', () => {
  const frame = createReplyReactions({ noLogin: () => false, redirectsToAudit: true })
  const info = { ...requestInfo({}), isUnasked: true }
  frame({ result: { status: 0, message: '网络不给力，请稍后再试' }, requestInfo: info })
  expect(toasts).not.toHaveBeenCalled()
  frame({ result: { error: 500001, message: '活动已结束' }, requestInfo: info })
  expect(toasts).toHaveBeenCalledWith('活动已结束')
})

test('asks a guest for no login because of a call from before he did anything', () => {
  const frame = createReplyReactions({ noLogin: () => false, redirectsToAudit: true })
  const result = { error: apiErrorCodes.NEED_LOGIN_CODE, message: '' }
  for (const asksForLogin of [false, true]) {
    frame({ result, requestInfo: { ...requestInfo({}), asksForLogin } })
    expect(store.state.login.loginVisible).toBe(asksForLogin)
  }
})

test('opens the page for a closed mall after a moment, and only once', () => {
  const frame = createReplyReactions({ noLogin: () => false, redirectsToAudit: true })
  const closed = { result: { error: 350000, message: '已打烊' }, requestInfo: requestInfo({}) }
  frame(closed)
  frame(closed)
  expect(router.replaceAll).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1000)
  expect(router.replaceAll).toHaveBeenCalledOnce()
  expect(router.replaceAll).toHaveBeenCalledWith({
    path: '/pagesOthers/close/close',
    query: { from: 'PageBox', error: '350000' },
  })
  expect(store.state.setting.closeStatus).toBe(true)
})

test('shows no toast on a distribution page that is replaced by the application form', () => {
  const turnsAway = vi.fn(() => true)
  react(331200, '您还不是分销商', {}, { turnsAway })
  expect(turnsAway).toHaveBeenCalledWith('/pagesCommission/apply/index')
  expect(toasts).not.toHaveBeenCalled()
  react(331200, '您还不是分销商', {}, { turnsAway: () => false })
  expect(toasts).toHaveBeenCalledOnce()
})

test('closes only one page when several calls are refused', () => {
  react(200704)
  react(200704)
  vi.advanceTimersByTime(1500)
  expect(toasts).toHaveBeenCalledOnce()
  expect(router.replace).toHaveBeenCalledOnce()
})

test('leaves a store of the chain when it refuses a call, but not the one chosen since', () => {
  store.commit('setting/setIsChainShop', true)
  localStorage.setItem('sub_shop_id', '3')
  react(121026)
  expect(localStorage.getItem('sub_shop_id')).toBe('')
  localStorage.setItem('sub_shop_id', '7')
  react(121026)
  expect(localStorage.getItem('sub_shop_id')).toBe('7')
  expect(router.replaceAll).toHaveBeenCalledOnce()
  store.commit('setting/setIsChainShop', false)
})

test('asks for a login when the session has ended, except on pages with `noLogin`', () => {
  store.commit('login/setLogin', true)
  react(211223)
  expect(store.state.login).toMatchObject({ isLogin: false, loginVisible: true })
  react(211223, '', {}, { noLogin: () => true })
  expect(store.state.login.loginVisible).toBe(false)
})

test('treats a member whose session has ended as a guest before it opens the audit page', () => {
  store.commit('login/setLogin', true)
  react(211305)
  vi.advanceTimersByTime(1000)
  expect(store.state.login.isLogin).toBe(false)
  expect(router.replaceAll).toHaveBeenCalledWith(expect.objectContaining({ path: '/pagesMemberAudit/index' }))
})
