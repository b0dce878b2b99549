// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'

/** Opens another tab: a new instance of the module, with the same local storage. */
const openTab = async () => {
  vi.resetModules()
  const tab = await import('./session')
  const leave = vi.fn()
  tab.beginRun()
  tab.onTakenOver(leave)
  return { ...tab, leave }
}

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

it('goes on when a guest logs in, and restarts when he logs out', async () => {
  const tab = await openTab()
  tab.storeSession('one')
  tab.setSessionMember('7')
  expect([tab.isTakenOver(), tab.leave.mock.calls]).toEqual([false, []])

  localStorage.setItem('sub_shop_id', '3')
  localStorage.setItem('searchKeyHistory', '["茶"]')
  tab.endLogin('two')
  expect(tab.leave).toHaveBeenCalledExactlyOnceWith(true)
  expect(tab.isTakenOver()).toBe(true)
  expect({ ...localStorage }).toEqual({ 'session-id': 'two', 'member-id': '', sub_shop_id: '3' })
})

it('restarts other tabs, whose late replies change nothing', async () => {
  const first = await openTab()
  first.storeSession('one')
  first.setSessionMember('7')
  const second = await openTab()
  second.changeSession('two')
  expect(first.isTakenOver()).toBe(true)
  second.setSessionMember('8')
  expect(second.leave).toHaveBeenCalledOnce()

  first.setSessionMember('7')
  first.setSessionGuest(true)
  expect(localStorage.getItem('member-id')).toBe('8')
  window.dispatchEvent(new Event('storage'))
  expect(first.leave).toHaveBeenCalledOnce()
})

it('starts without the state that the tab has saved of another member', async () => {
  const tab = await openTab()
  tab.storeSession('one')
  tab.setSessionMember('7')
  sessionStorage.setItem('store_', '{}')
  await openTab()
  expect(sessionStorage.getItem('store_')).toBe('{}')
  localStorage.setItem('member-id', '8')
  await openTab()
  expect(sessionStorage.getItem('store_')).toBeNull()
})

it('restarts for a member whose account was closed elsewhere, although a new session is on its way', async () => {
  const tab = await openTab()
  tab.storeSession('one')
  tab.setSessionMember('7')
  localStorage.setItem('attempts', '[1]')
  tab.dropSession()
  tab.setSessionGuest(true)
  expect(tab.leave).toHaveBeenCalledOnce()
  expect(localStorage.getItem('attempts')).toBe('[1]')
  tab.storeSession('two')
  expect(tab.isTakenOver()).toBe(true)
})

it('keeps the pages of a member whose login has expired, but only for him', async () => {
  const tab = await openTab()
  tab.storeSession('one')
  tab.setSessionMember('7')
  localStorage.setItem('searchKeyHistory', '["茶"]')
  localStorage.setItem('attempts', '[1]')
  expect(tab.expireLogin()).toBe(true)
  // He may go back from the login, or close the app.
  expect({ ...localStorage }).toEqual({ attempts: '[1]' })

  // Another tab requests a guest's session, and a late reply still names the member.
  localStorage.setItem('session-id', 'two')
  window.dispatchEvent(new Event('storage'))
  tab.setSessionMember('7')
  expect([tab.isTakenOver(), tab.leave.mock.calls]).toEqual([false, []])
  expect(tab.resumeLogin('7')).toBe(true)
  const entries = { searchKeyHistory: '["茶"]', attempts: '[1]' }
  expect({ ...localStorage }).toEqual({ 'session-id': 'two', 'member-id': '7', ...entries })

  tab.expireLogin()
  tab.storeSession('three')
  sessionStorage.setItem('store_', '{}')
  await openTab()
  expect(sessionStorage.getItem('store_')).toBeNull()
  expect(tab.resumeLogin('8')).toBe(false)
  expect(tab.leave).toHaveBeenCalledExactlyOnceWith(false)
  expect({ ...localStorage }).toEqual({ 'session-id': 'three', 'member-id': '8' })
})
