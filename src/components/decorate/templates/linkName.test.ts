// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { linkName } from './linkName'

it.each([
  { linkurl: '/pages/index/index?from=banner', name: '首页' },
  { linkurl: '/pages/index/index', linkurl_name: '夏日会场', name: '夏日会场' },
  { linkurl: 'tel:400-800-1234', name: '拨打电话' },
  { linkurl: 'https://example.com/sale', name: '查看详情' },
  { linkurl: 'wx_service', linkurl_name: '客服', name: '' },
  { linkurl: '', name: '' },
])('a picture that leads to "$linkurl" is called "$name"', ({ name, ...link }) => {
  expect(linkName(link)).toBe(name)
})
