import { beforeEach, expect, test, vi } from 'vitest'
import type { SystemSetting } from '@/api/records/setting'
import { pagePaths } from '@/shell'
import { store } from '@/store'
import { routeInterceptors } from './interceptors'

vi.mock('@/shell', async (actual) => ({ ...(await actual<object>()), pagePaths: vi.fn(() => ['pages/index/index']) }))

const settings: Partial<SystemSetting> = { plugins: { commission: '1' }, recharge_state: '1', withdraw_state: '1' }

beforeEach(() => {
  store.commit('setting/setCloseStatus', false)
  store.commit('setting/setSystemSetting', settings)
  store.commit('login/setLogin', false)
  store.commit('login/setModal', false)
})

test('a page that has passed the guards once always opens, even when the mall is closed', async () => {
  expect(await routeInterceptors({ path: '/passed', query: {} })).toBeUndefined()
  store.commit('setting/setCloseStatus', true)
  expect(await routeInterceptors({ path: '/passed', query: {} })).toBeUndefined()
  expect(await routeInterceptors({ path: '/new', query: {} })).toMatchObject({
    path: '/pagesOthers/close/close',
    query: { from: 'shopIsClosed' },
  })
})

test.each<{ path: string; change: Partial<SystemSetting>; leadsTo: string; how: string }>([
  {
    path: '/pagesMember/recharge/index',
    change: { recharge_state: '0' },
    leadsTo: '/pages/index/index',
    how: 'replaceAll',
  },
  {
    path: '/pagesMember/record/index',
    change: { withdraw_state: '0' },
    leadsTo: '/pages/index/index',
    how: 'replaceAll',
  },
  { path: '/pagesCommission/level', change: { plugins: {} }, leadsTo: '/pagesOthers/pluginsInvalid', how: 'replace' },
])('$path leads to $leadsTo when the shop has it off', async ({ path, change, leadsTo, how }) => {
  store.commit('login/setLogin', true)
  store.commit('setting/setSystemSetting', { ...settings, ...change })
  expect(await routeInterceptors({ path, query: {} })).toMatchObject({ path: leadsTo, NAVTYPE: how })
})

test('a guest is asked to log in and stays where he is, unless the app opens here', async () => {
  const page = { path: '/pagesCart/index', query: {}, meta: { needLogin: true } }
  await expect(routeInterceptors(page)).rejects.toThrow()
  expect(store.state.login.loginVisible).toBe(true)
  vi.mocked(pagePaths).mockReturnValue([])
  expect(await routeInterceptors(page)).toBeUndefined()
})
