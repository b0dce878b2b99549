// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import type { Link } from '@/api/records/design/shared'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import { store } from '@/store'
import Topmenu from './Topmenu.vue'

// jsdom has no `scrollTo`.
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

const mountAt = (query = {}, componentData = menu) =>
  mount(Topmenu, { props: { componentData }, global: { mocks: { $Route: { query } } } })
const reported = (block: { emitted(): Record<string, unknown[][]> }) =>
  (block.emitted()['custom-event'] ?? []).map(([event]) => event as BlockEvent<{ key: number; value: Link }>)

it('shows custom pages in the home page, opens other pages, and marks the tab of the page shown', async () => {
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

it('opens another page also from its first tab', async () => {
  const block = mountAt({}, { ...menu, data: menu.data.slice(3) })
  await block.get('button').trigger('click')
  expect(reported(block).map(({ target }) => target)).toEqual(['topmenu/toPage'])
})

it.each([
  ['3', 2],
  ['7', -1],
])('opens the shared page %s, told by its whole id, at tab %i', (pageId, key) => {
  const [event] = reported(mountAt({ pageId }))
  expect(event.data).toMatchObject({ key, value: { linkurl: expect.stringMatching(`pageId=${pageId}$`) } })
})
