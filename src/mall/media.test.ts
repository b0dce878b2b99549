import { beforeEach, describe, expect, it, vi } from 'vitest'
import { media, richMediaVideo, themeImg } from './media'

const { setting } = vi.hoisted(() => ({
  setting: { shopStorage: { attachmentUrl: '', attachmentSuffix: '' }, theme_color: 'default' },
}))
vi.mock('@/store/instance', () => ({ store: { state: { setting } } }))
vi.mock('@/static/settings', () => ({
  config: {
    attachment_url: 'https://files.test',
    public_url: 'https://public.test/',
    wap_dist_url: 'https://app.test/',
  },
}))

beforeEach(() => {
  setting.shopStorage = { attachmentUrl: '', attachmentSuffix: '' }
})

it.each([
  ['a.png', 'https://files.test/a.png'],
  ['/a.png', 'https://public.test/a.png'],
  ['http://a.test/a.png', 'http://a.test/a.png'],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['blob:https://a.test/1#a.png', 'blob:https://a.test/1#a.png'],
  ['_doc/a.png', '_doc/a.png'],
  ['', ''],
  [undefined, ''],
])('the address of %j is %j', (path, address) => {
  expect(media(path)).toBe(address)
})

describe("with the shop's own storage", () => {
  beforeEach(() => {
    setting.shopStorage = { attachmentUrl: 'https://shop.test/', attachmentSuffix: 'small' }
  })

  it('compresses pictures but not videos, and leaves the files of the platform in its storage', () => {
    expect(media('a.png')).toBe('https://shop.test/a.png?small')
    expect(media('a.mp4', '', 'video')).toBe('https://shop.test/a.mp4')
    expect(media('a.png', '', 'manage')).toBe('https://files.test/a.png')
  })

  it('finds chosen pictures, lists, fallbacks and the pictures of a text', () => {
    expect(media({ type: 'network', path: 'a.png' })).toBe('https://shop.test/a.png?small')
    expect(media({ type: 'local', path: 'https://a.test/a.png' })).toBe('https://a.test/a.png')
    expect(media(['a.png', '/b.png'])).toEqual(['https://shop.test/a.png?small', 'https://public.test/b.png'])
    expect(media('', 'none.png')).toBe('https://shop.test/none.png?small')
    expect(media('<p>$1</p><IMG class="x" src=\'a.png\'><img src="http://a.test/$&.png">')).toBe(
      '<p>$1</p><IMG class="x" src=\'https://shop.test/a.png?small\'><img src="http://a.test/$&.png">',
    )
    expect(richMediaVideo('<video controls src="a.mp4"></video>')).toBe(
      '<video controls src="https://shop.test/a.mp4"></video>',
    )
  })
})

it('takes the picture of the theme', () => {
  expect(themeImg('theme/login/login.png')).toBe('https://app.test/theme/login/login.png')
  setting.theme_color = 'blue'
  expect(themeImg('theme/login/login.png')).toBe('https://app.test/theme/login/login_blue.png')
})
