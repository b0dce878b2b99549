import { afterEach, expect, it, vi } from 'vitest'
import { readSettings } from './settings'

const deployment = {
  VITE_BASE_URL: 'https://mall.test/api',
  VITE_PUBLIC_URL: 'https://mall.test/',
  VITE_ATTACHMENT_URL: 'https://mall.test/files/',
  VITE_SHOP_ID: '7',
}
const known = () => Object.fromEntries(Object.entries(process.env).filter(([name]) => name in deployment))

afterEach(() => vi.unstubAllEnvs())

it.each([
  ['development', { VITE_SHOP_ID: '2' }],
  ['test', { VITE_SHOP_ID: '2' }],
  ['demo', { VITE_SHOP_ID: '2' }],
  ['production', deployment],
])('knows in the mode %s the mall that it is for', (mode, settings) => {
  for (const [name, value] of Object.entries(deployment)) vi.stubEnv(name, value)
  vi.stubEnv('SHOP', '2')
  readSettings(mode)
  expect(known()).toEqual(settings)
})
