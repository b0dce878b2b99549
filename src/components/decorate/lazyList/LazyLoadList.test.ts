// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { defineComponent } from 'vue'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { LazyListMixin } from './LazyListMixin'
import { LazyLoadList } from './LazyLoadList'

// The components of the blocks take seconds to load on a busy machine, and this test draws none.
vi.mock('../blocks', () => ({ loadBlocks: () => Promise.resolve() }))

const blank = (index: number): DecorateComponent => ({
  id: 'blank',
  _comIndex_: `blank_${index}`,
  style: { height: 750 },
})

it('shows a page in steps, and loads data only for the blocks shown', () => {
  Object.assign(window, { innerWidth: 375, innerHeight: 750 })
  const asked = vi.spyOn(decorator, 'onGetMorePageList').mockReturnValue()
  const steps: DecorateComponent[][] = []
  const list = new LazyLoadList((shown) => steps.push(shown), 20)
  const design = Array.from({ length: 9 }, (_, index) => blank(index))
  for (let step = 0; step < 3; step++) list.getMore(design)
  expect(steps.map(({ length }) => length)).toEqual([3, 4, 5])
  // The same objects, so that blocks on screen are not drawn again.
  expect(steps[2][0]).toBe(steps[0][0])
  const keys = asked.mock.calls.flatMap(([blocks]) => blocks.map(({ _comIndex_ }) => _comIndex_))
  expect(keys).toEqual(design.slice(0, 5).map(({ _comIndex_ }) => _comIndex_))

  asked.mockClear()
  list.reloadData()
  expect(asked.mock.calls[0][0]).toHaveLength(5)
})

it('still shows a page in steps if the height of a block is unknown', () => {
  vi.spyOn(decorator, 'onGetMorePageList').mockReturnValue()
  const steps: number[] = []
  const list = new LazyLoadList((shown) => steps.push(shown.length), 20)
  const bare = (id: 'notice' | 'icongroup' | 'merchgroup') =>
    ({ id, _comIndex_: id, params: {}, style: {}, data: [{}] }) as unknown as DecorateComponent
  list.getMore([
    bare('notice'),
    bare('icongroup'),
    bare('merchgroup'),
    ...Array.from({ length: 9 }, (_, at) => blank(at)),
  ])
  expect(steps).toEqual([5])
})

it('removes all blocks when the new design is empty', async () => {
  const page = mount(
    defineComponent({
      mixins: [LazyListMixin],
      data: () => ({ design: [blank(0)] }),
      computed: {
        pageList(): DecorateComponent[] {
          return this.design
        },
      },
      render: () => null,
    }),
  ).vm
  page.$_restartList()
  await vi.waitFor(() => expect(page.lazyLoadList).toHaveLength(1))
  page.design = []
  page.$_restartList()
  await vi.waitFor(() => expect(page.lazyLoadList).toHaveLength(0))
})
