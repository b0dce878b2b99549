// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, it, vi } from 'vitest'
import type { GoodsCategory } from '@/api/records/category'
import { installGlobals } from '@/app/globals'
import CateTemp from './CateTemp.vue'
import DefaultTemp from './DefaultTemp.vue'

const { goodList } = vi.hoisted(() => ({ goodList: vi.fn() }))
vi.mock('@/api', async (original) => ({ ...(await original<object>()), api: { goodApi: { goodList } } }))

const category = (id: number, ...children: GoodsCategory[]): GoodsCategory => ({
  id,
  name: `类${id}`,
  thumb: '',
  children,
})
const list = [category(1, category(11, category(111), category(112)), category(12)), category(2)]
const global = { plugins: [installGlobals], stubs: { 'default-page': true, 'page-loading': true } }

beforeEach(() => {
  Element.prototype.scrollIntoView = () => {}
  goodList.mockReset().mockResolvedValue({ error: 0, list: [], total: 0 })
})

it.each<[number, string[], number[]]>([
  [0, ['.category-menu :nth-child(2)'], [1, 2]],
  [1, ['.category-menu :nth-child(2)', '.category-strip > :nth-child(2)'], [11, 12, 2]],
  [
    2,
    ['.category-chips-list :nth-child(2)', '.category-menu :nth-child(2)', '.category-menu :nth-child(2)'],
    [111, 112, 12],
  ],
])('with %i levels below the first it lists the products of the deepest chosen category', async (level, taps, ids) => {
  const page = mount(CateTemp, { props: { list, level }, global, attachTo: document.body })
  for (const tap of taps) {
    document.querySelector<HTMLElement>(tap)?.click()
    await flushPromises()
  }
  page.unmount()
  expect(goodList.mock.calls.map(([query]) => (query as { category_id: number }).category_id)).toEqual(ids)
})

it.each<[number, string[]]>([
  [0, ['类1', '类2']],
  [1, ['类11', '类12']],
  [2, ['类111', '类112']],
])('with %i levels below the first the tiles are those of the last level', (level, names) => {
  const page = mount(DefaultTemp, { props: { list, level }, global })
  expect(page.findAll('.category-tiles button').map((tile) => tile.text())).toEqual(names)
})
