import { expect, it, vi } from 'vitest'
import { leaveLogin } from './afterLogin'

const pages = vi.hoisted(() => ({ open: [] as string[] }))
const router = vi.hoisted(() => ({ back: () => 'back', replaceAll: () => 'home' }))
vi.mock('@/api', () => ({}))
vi.mock('@/router', () => ({ router }))
vi.mock('@/shell', () => ({ pagePaths: () => [...pages.open] }))
vi.mock('@/store', () => ({}))

it.each([
  ['back to the page that asked for it', ['pages/index/index', 'pagesLogin/index'], 'back'],
  ['home from a page opened alone', ['pagesLogin/index'], 'home'],
  ['home over the page for guests', ['pagesMemberAudit/index', 'pagesLogin/index'], 'home'],
  ['nowhere when the shopper has left meanwhile', ['pages/index/index', 'pagesCart/index'], undefined],
])('a login leads %s', (_name, open, way) => {
  pages.open = open
  expect(leaveLogin()).toBe(way)
})
