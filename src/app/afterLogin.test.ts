import { expect, it, vi } from 'vitest'
import { leaveLogin } from './afterLogin'

const pages = vi.hoisted(() => ({ open: [] as string[] }))
const steps = vi.hoisted(() => [] as unknown[])
const login = vi.hoisted(() => ({ wanted: null as { path: string } | null }))
vi.mock('@/api', () => import('@/api/endpoint'))
vi.mock('@/router', () => ({
  router: {
    back: () => steps.push('back'),
    replaceAll: () => steps.push('home'),
    auto: ({ path }: { path: string }) => steps.push(path),
  },
}))
vi.mock('@/shell', () => ({ pagePaths: () => [...pages.open] }))
vi.mock('@/store', () => ({ store: { state: { login } } }))

it.each([
  ['back to the page that asked for it', ['pages/index/index', 'pagesLogin/index'], '', ['back']],
  ['on to the page that was closed', ['pages/index/index', 'pagesLogin/index'], '/pagesCart/index', ['back']],
  ['home from a page opened alone', ['pagesLogin/index'], '', ['home']],
  ['home if only the page for guests is below', ['pagesMemberAudit/index', 'pagesLogin/index'], '', ['home']],
  ['nowhere if the shopper has left the login page', ['pages/index/index', 'pagesCart/index'], '', []],
])('a login leads %s', async (_name, open, path, way) => {
  pages.open = open
  login.wanted = path ? { path } : null
  steps.length = 0
  await leaveLogin()
  expect(steps).toEqual(path ? [...way, path] : way)
})
