// @vitest-environment jsdom
import { shallowMount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { ActivityRecord } from '@/api/records/activity'
import type { DecorateComponent } from '@/api/records/design/types'
import { router } from '@/router'
import { signals } from '@/shell'
import { store } from '@/store'
import Decorater from './Decorater.vue'

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 4, 1, 12) }))
afterEach(() => void vi.useRealTimers())

const goods = (id: number, end?: string, status = 1) => ({
  gid: id,
  seckillData: end
    ? ({ id: 1, status, start_time: '2026-05-01 09:00:00', end_time: end } as ActivityRecord)
    : undefined,
})

const componentData: DecorateComponent<'seckill'> = {
  id: 'seckill',
  _comIndex_: 'sale',
  params: {},
  style: {},
  data: [{ gid: 9 }],
}

it('removes products from a block when their activity ends', async () => {
  const block = shallowMount(Decorater, { props: { componentData } })
  const shown = () => (block.vm.mergeData.data as { gid: number }[]).map(({ gid }) => gid)
  // The products that the design names are still being loaded.
  expect(shown()).toEqual([9])
  const data = [
    goods(1, '2026-05-01 12:00:02'),
    goods(2),
    goods(3, '2026-05-01 11:00:00'),
    goods(4, '2026-05-01 13:00:00', -1),
    goods(5, '2026-05-01 12:00:05'),
  ]
  await block.setProps({ pageInfo: { sale: { data } } })
  expect(shown()).toEqual([1, 5])
  await vi.advanceTimersByTimeAsync(2000)
  expect(shown()).toEqual([5])
  await vi.advanceTimersByTimeAsync(3000)
  expect(shown()).toEqual([])
})

it('neither answers the taps on a preview nor passes them to the page', () => {
  const open = vi.spyOn(router, 'auto').mockResolvedValue(undefined)
  const block = shallowMount(Decorater, { props: { componentData } })
  const tap = () => block.vm.eventHandler({ target: 'credit/clickMemberInfo' })
  store.commit('decorate/updateState', { pageQuery: { previewId: '1' } })
  tap()
  expect([open.mock.calls, block.emitted('custom-event'), signals.toast]).toEqual([[], undefined, '预览模式'])
  store.commit('decorate/updateState', { pageQuery: {} })
  tap()
  expect([open.mock.calls.length, block.emitted('custom-event')?.length]).toEqual([1, 1])
})
