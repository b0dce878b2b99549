// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'

/** Two tabs: each runs the module by itself, over one storage. */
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

it('keeps the run of a guest who logs in, and ends it with his login', async () => {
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

it('ends the runs of other tabs, whose late answers change nothing', async () => {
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

it('begins without what the tab kept of another member', async () => {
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

it('ends the run of a member whose account was closed elsewhere, although a new session is on its way', async () => {
  const tab = await openTab()
  tab.keepSession('one')
  tab.serveMember('7')
  tab.dropSession()
  tab.serveGuest(true)
  expect(tab.leave).toHaveBeenCalledOnce()
  tab.keepSession('two')
  expect(tab.isTakenOver()).toBe(true)
})

it('keeps the pages of a member whose session has ended for him alone', async () => {
  const tab = await openTab()
  tab.storeSession('one')
  tab.setSessionMember('7')
  localStorage.setItem('attempts', '[1]')
  expect(tab.expireLogin()).toBe(true)
  tab.memberStorage.setItem('attempts', '[2]')
  expect({ ...localStorage }).toEqual({})

  // Another tab has asked for a guest's session, and a late answer speaks of the member.
  localStorage.setItem('session-id', 'two')
  window.dispatchEvent(new Event('storage'))
  tab.setSessionMember('7')
  expect([tab.isTakenOver(), tab.leave.mock.calls]).toEqual([false, []])
  expect(tab.resumeLogin('7')).toBe(true)
  expect({ ...localStorage }).toEqual({ 'session-id': 'two', 'member-id': '7', attempts: '[2]' })

  tab.expireLogin()
  tab.storeSession('three')
  sessionStorage.setItem('store_', '{}')
  await openTab()
  expect(sessionStorage.getItem('store_')).toBeNull()
  expect(tab.resumeLogin('8')).toBe(false)
  expect(tab.leave).toHaveBeenCalledExactlyOnceWith(false)
  expect({ ...localStorage }).toEqual({ 'session-id': 'three', 'member-id': '8' })
})
