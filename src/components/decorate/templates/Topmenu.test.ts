// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import type { BlockEvent, DecorateComponent } from '@/common/decorator/types'
import { store } from '@/store'
import Topmenu from './Topmenu.vue'

// jsdom scrolls nothing.
Element.prototype.scrollTo = () => {}

const links = [
  '',
  '/pagesCustom/index/index?pageId=13',
  '/pagesCustom/index/index?pageId=3',
  '/pagesGoods/goodList/index',
  '',
]
const menu: DecorateComponent<'topmenu'> = {
  id: 'topmenu',
  _comIndex_: 'topmenu',
  style: {},
  data: links.map((linkurl) => ({ title: linkurl, linkurl })),
}

const mountAt = (query = {}) =>
  mount(Topmenu, { props: { componentData: menu }, global: { mocks: { $Route: { query } } } })
const reported = (block: { emitted(): Record<string, unknown[][]> }) =>
  (block.emitted()['custom-event'] ?? []).map(([event]) => event as BlockEvent<{ key: number }>)

it('shows designed pages in the home page, opens other pages, and follows the page shown', async () => {
  const block = mountAt()
  for (const tab of block.findAll('button')) await tab.trigger('click')
  expect(reported(block).map(({ target }) => target)).toEqual([
    ...Array<string>(3).fill('topmenu/clickItem'),
    'topmenu/toPage',
    'topmenu/toPage',
  ])
  const marked = () => block.findAll('button').findIndex((tab) => tab.attributes('aria-selected') === 'true')
  expect(marked()).toBe(2)
  store.commit('decorate/indexPage/updateState', { topmenuActive: 1 })
  await block.vm.$nextTick()
  expect(marked()).toBe(1)
})

it('opens at the tab of a shared page, told by its whole id', () => {
  expect(reported(mountAt({ pageId: '3' })).map(({ data }) => data?.key)).toEqual([2])
})
