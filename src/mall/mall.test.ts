import { expect, it, vi } from 'vitest'
import { getPreviewH5Url } from '.'

vi.mock('@/store/instance', () => ({ store: { state: { setting: { wapUrl: 'https://shop.test/#' } } } }))

it('puts the page of a web build with "#" into the query', () => {
  expect(getPreviewH5Url('/verify', { qrcode: '12' })).toBe('https://shop.test/&_route=/verify?qrcode=12')
})
