import { describe, expect, it, vi } from 'vitest'
import * as link from './link'

vi.mock('@/static/settings', () => ({ config: { base_url: 'https://mall.test/api' } }))

describe('analyseWapPath', () => {
  it.each([
    ['/goods?goods_id=5&x', { path: '/goods', query: { goods_id: '5', x: undefined } }],
    ['/goods?name=a=b&name=c%20d?late=1', { path: '/goods', query: { name: 'c%20d' } }],
    ['/goods?', { path: '/goods', query: {} }],
    ['/webview?link=https://a.test', '/webview?link=https://a.test'],
    ['tel:10086', 'tel:10086'],
    ['wxapp:/pages/a', 'wxapp:/pages/a'],
    [
      { path: '/a?b=1&c=3', query: { b: '2' } },
      { path: '/a', query: { b: '2', c: '3' } },
    ],
    [{ path: 'https://a.test' }, { path: 'https://a.test' }],
  ])('splits %j', (target, result) => {
    expect(link.analyseWapPath(target)).toEqual(result)
  })
})

it('reads the query of a scanned address', () => {
  const address = 'https://a.test/scan?qrcode=12&card_no#/page?from=a=b'
  expect(link.getQueryParams(address)).toEqual({ qrcode: '12', card_no: '' })
})

it.each([
  ['/get', undefined, '/get'],
  ['/get', {}, '/get'],
  [
    '/get',
    { word: '茶&酒=', ids: [1, 2], none: undefined, nil: null },
    '/get?word=%E8%8C%B6%26%E9%85%92%3D&ids=1%2C2&nil=&',
  ],
  ['/get?a=1', { b: 2 }, '/get?a=1&b=2&'],
])('calls %s with %j', (path, fields, result) => {
  expect(link.getUrl(path, fields)).toBe(`https://mall.test/api${result}`)
})

it.each([
  ['https://example.org/a/', 'https://example.org/a'],
  ['https%3A%2F%2Fexample.org', 'https://example.org'],
  ['example.org/a', 'https://example.org/a'],
  ['undefined', ''],
  ['pagesGoods/goodList/index', ''],
  ['javascript:alert(1)', ''],
])('finds the address of the site %s', (written, address) => {
  expect(link.siteAddress(written)).toBe(address)
})
