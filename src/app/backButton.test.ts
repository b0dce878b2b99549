import { beforeEach, expect, it, vi } from 'vitest'
import { installBackButton } from './backButton'

const { phone, back } = vi.hoisted(() => ({
  phone: { press: () => {}, layers: 0, pages: [] as string[], quitApp: vi.fn() },
  back: vi.fn(),
}))
vi.mock('@/router', () => ({ router: { back } }))
vi.mock('@/shell', () => ({
  onBackButton: async (listener: () => void) => {
    phone.press = listener
  },
  dismissLayer: () => phone.layers > 0 && Boolean(phone.layers--),
  pagePaths: () => phone.pages,
  topPage: () => ({ route: { meta: { quitsApp: phone.pages.at(-1) === 'home' } } }),
  quitApp: phone.quitApp,
}))

beforeEach(() => {
  vi.clearAllMocks()
  void installBackButton()
})

it('closes the dialog, then the page, then the app', () => {
  Object.assign(phone, { layers: 1, pages: ['home', 'goods'] })
  phone.press()
  expect([back, phone.quitApp].map((step) => step.mock.calls.length)).toEqual([0, 0])
  phone.press()
  expect([back, phone.quitApp].map((step) => step.mock.calls.length)).toEqual([1, 0])
  phone.pages = ['home']
  phone.press()
  expect([back, phone.quitApp].map((step) => step.mock.calls.length)).toEqual([1, 1])
})
