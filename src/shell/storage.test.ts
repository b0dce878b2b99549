// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest'
import { localStorage, sessionStorage } from './storage'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  globalThis.localStorage.clear()
})

it('keeps texts in the right storage of the browser', () => {
  localStorage.setItem('theme', 'green')
  expect([localStorage.getItem('theme'), sessionStorage.getItem('theme')]).toEqual(['green', null])
  expect(globalThis.localStorage.getItem('theme')).toBe('green')
  localStorage.removeItem('theme')
  expect(localStorage.getItem('theme')).toBeNull()
})

it('keeps a text in memory if the storage is full, and removes the old one', () => {
  localStorage.setItem('cart', 'old')
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  localStorage.setItem('cart', 'new')
  expect(localStorage.getItem('cart')).toBe('new')
  expect(globalThis.localStorage.getItem('cart')).toBeNull()

  vi.restoreAllMocks()
  localStorage.setItem('cart', 'newest')
  expect([localStorage.getItem('cart'), globalThis.localStorage.getItem('cart')]).toEqual(['newest', 'newest'])
})

it('works in browsers that forbid storage', () => {
  vi.stubGlobal('localStorage', undefined)
  localStorage.setItem('city', '上海')
  expect(localStorage.getItem('city')).toBe('上海')
  localStorage.removeItem('city')
  expect(localStorage.getItem('city')).toBeNull()
})
