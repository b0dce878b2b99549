// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { describe, expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import type { Component } from 'vue'
import type { BlockEvent } from '@/api/records/design/types'
import Carousel from '@/components/media/Carousel.vue'
import { decorator } from '@/decorator'
import { defaultDiymenu } from '@/decorator/designs/diymenu'
import Banner from './Banner.vue'
import Danmu from './Danmu.vue'
import Diymenu from './Diymenu.vue'
import Listmenu from './Listmenu.vue'
import MyMenu from './MyMenu.vue'
import MyTitle from './MyTitle.vue'
import Notice from './Notice.vue'
import SortBar from './search/SortBar.vue'

const global = {
  mocks: { $Route: { path: '/pages/index/index', query: {} } },
  stubs: { Carousel: { template: '<div class="carousel"><slot /></div>' }, transition: true },
}

const reported = (block: { emitted(): Record<string, unknown[][]> }) =>
  (block.emitted()['custom-event'] ?? []).map(([event]) => event as BlockEvent)

describe('the menu', () => {
  it.each([
    [12, 5, 2, [10, 2], 376],
    [4, 5, 2, [4], 173],
    [6, 5, 1, [5, 1], 203],
    [8, 4, 2, [8], 346],
  ])('of %i entries, %i in a row and %i rows, makes pages of %o', (count, rownum, pagenum, sizes, height) => {
    const data = Array.from({ length: count }, (_, index) => ({ text: `第${index}个`, imgurl: '', linkurl: '/a' }))
    const componentData = { id: 'menu', _comIndex_: 'menu', style: { rownum, pagenum: String(pagenum) }, data } as const
    const menu = mount(MyMenu, { props: { componentData }, global })
    expect(menu.findAll('.menu-grid').map((page) => page.findAll('button').length)).toEqual(sizes)
    expect(menu.vm.height).toBe(height)
    expect(menu.find('.carousel').exists()).toBe(sizes.length > 1)
  })
})

describe('a tap', () => {
  const shop = '/pagesMember/index/index'
  it.each<[Component, object, number]>([
    [MyTitle, { params: { title: '今日精选' } }, 0],
    [MyTitle, { params: { title: '今日精选', linkurl: 'wx_service' } }, 0],
    [MyTitle, { params: { title: '今日精选', linkurl: shop } }, 1],
    [Listmenu, { data: [{ text: '设置' }, { text: '我的', linkurl: shop }] }, 1],
    // The notices of the shop have a page of their own.
    [Notice, { data: [{ id: 1, title: '放假通知' }] }, 1],
    [Notice, { params: { noticedata: '1' }, data: [{ title: '满百包邮' }] }, 0],
    [Banner, { data: [{ imgurl: 'a.png' }, { imgurl: 'b.png', linkurl: shop }] }, 1],
  ])('is only offered where it opens something: %#', (component, fields, count) => {
    const componentData = { params: {}, style: {}, data: [], ...fields }
    const block = mount(component, { props: { componentData }, global })
    expect(block.findAll('button')).toHaveLength(count)
  })
})

describe('the sort bar', () => {
  it('reverses the order on a second tap, and starts each column with the descending order', async () => {
    const bar = mount(SortBar)
    const [sales, price] = bar.findAll('.sort-bar-column')
    for (const column of [price, price, sales]) await column.trigger('click')
    expect(reported(bar).map(({ data }) => data)).toEqual([
      { idx: 2, increase: false },
      { idx: 2, increase: true },
      { idx: 1, increase: false },
    ])
  })
})

describe('the bottom menu', () => {
  const items = [
    { text: '更多', child: [{ text: '签到', target_url: '/pagesSignIn/index' }] },
    { text: '购物车', target_url: '/pagesCart/index', child: [] },
    { text: '客服', target_url: 'wx_service', child: [] },
  ]

  it('opens one sub-menu at a time and treats a double tap as one tap', async () => {
    const now = vi.spyOn(performance, 'now').mockReturnValue(1000)
    const menu = mount(Diymenu, { props: { componentData: { ...defaultDiymenu(), items, cart_num: 3 } }, global })
    const [more, cart, service] = menu.findAll('.bottom-menu-item')
    const isOpen = () => menu.find('.bottom-menu-panel').exists()
    expect(cart.find('b').text()).toBe('3')

    await more.trigger('click')
    now.mockReturnValue(1050)
    await more.trigger('click')
    expect(isOpen()).toBe(true)
    now.mockReturnValue(1200)
    await service.trigger('click')
    expect(isOpen()).toBe(true)
    await menu.find('.bottom-menu-panel button').trigger('click')
    expect(isOpen()).toBe(false)
    expect(reported(menu).map(({ data }) => data)).toEqual([
      [items[0], 0],
      [items[0], 0, items[0].child[0], 0],
    ])

    now.mockReturnValue(1400)
    await more.trigger('click')
    expect(isOpen()).toBe(true)
    document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }))
    await nextTick()
    expect(isOpen()).toBe(false)
  })
})

describe('recent orders', () => {
  it('are shown once, each with its age', async () => {
    const times = [45, 'bald', 60, 61, 7200]
    const componentData = {
      id: 'danmu',
      _comIndex_: 'danmu',
      show: true,
      params: {},
      style: {},
      data: times.map((time) => ({ nickname: '小*鱼', time })),
    } as const
    const barrage = mount(Danmu, {
      props: { componentData: { ...componentData, data: [...componentData.data] } },
      global,
    })
    expect(barrage.findAll('small').map((time) => time.text())).toEqual([
      '45秒前',
      '刚刚',
      '60秒前',
      '1分钟前',
      '120分钟前',
    ])

    const setPageInfo = vi.spyOn(decorator.getPage('others'), 'setPageInfo')
    const carousel = barrage.findComponent(Carousel)
    for (const index of [1, 2, 3, 4]) carousel.vm.$emit('change', index)
    expect(setPageInfo).not.toHaveBeenCalled()
    carousel.vm.$emit('change', 0)
    expect(setPageInfo).toHaveBeenCalledWith({ danmu: { show: false } })
  })
})
