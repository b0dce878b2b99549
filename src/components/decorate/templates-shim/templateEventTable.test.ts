// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest'
import { store } from '@/store'
import { handleTemplateEvent } from './templateEventTable'

const { auto, replaceAll } = vi.hoisted(() => ({ auto: vi.fn(), replaceAll: vi.fn() }))
vi.mock('@/router', () => ({ router: { auto, replaceAll, currentRoute: { value: { path: '/pages/index/index' } } } }))

afterEach(() => void vi.clearAllMocks())

const shop = '/pagesMember/index/index'

it.each([
  ['menu/clickItem', { item: { linkurl: shop, wxappid: 'a1' } }, [shop, { wxappid: 'a1' }]],
  ['icongroup/clickItem', { linkurl: 'wx_service' }, undefined],
  ['diymenu/clickItem', [{ target_url: shop, child: [{}] }, 0], undefined],
  ['diymenu/clickItem', [{ target_url: '', child: [{}] }, 0, { target_url: shop }, 0], [shop, {}]],
  ['goods/clickGood', { value: { gid: 5, id: 9 } }, [{ path: '/pagesGoods/detail/index', query: { goods_id: 5 } }]],
  [
    'goods/clickGood',
    { value: { gid: 5, id: 9, credit_good: true } },
    [{ path: '/pagesCreditShop/detail', query: { id: 9 } }],
  ],
  ['notice/clickNotice', { item: { id: 3 } }, [{ path: '/pagesOthers/notice/detail', query: { id: 3 } }]],
  [
    'seckill/clickMore',
    { type: '1', id: 4 },
    [{ path: '/pagesGoods/activity/seckillList', query: { type: '1', id: 4 } }],
  ],
  ['layer/clickItem', { showImg: true }, undefined],
  ['unknown/click', {}, undefined],
  ['banner', {}, undefined],
])('answers %s with %o', (target, data, opened) => {
  handleTemplateEvent({ target, data })
  expect(auto.mock.calls).toEqual(opened ? [opened] : [])
})

it('asks a guest to log in from a notice, and sends a member home', () => {
  handleTemplateEvent({ target: 'noticeModules/toIndex', data: { type: 'login' } })
  expect(store.state.login.loginVisible).toBe(true)
  handleTemplateEvent({ target: 'noticeModules/toIndex', data: {} })
  expect(replaceAll).toHaveBeenCalledWith('/pages/index/index')
})
