// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { store } from '@/store'
import { createPageList } from '../pageList'

const { replies, decorateNewIndex } = vi.hoisted(() => {
  const replies: Record<string, (reply: object) => void> = {}
  const decorateNewIndex = vi.fn(
    ({ id }: { id?: string }) => new Promise<object>((resolve) => (replies[id ?? 'home'] = resolve)),
  )
  return { replies, decorateNewIndex }
})
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { decorateApi: { decorateNewIndex } },
}))

const block = (id: string) =>
  ({ id, type: id, _comIndex_: id, params: {}, style: {}, data: [] }) as unknown as DecorateComponent
const home = decorator.getPage('index')
const turnEnds = () => vi.advanceTimersByTimeAsync(1)
const answer = async (id: string, reply: object) => {
  replies[id]({ error: 0, ...reply })
  await turnEnds()
}
const page = (...kinds: string[]) => ({
  page: { common: { background_color: `#${kinds[0]}` }, content: kinds.map(block) },
})
const shown = () => {
  const { isTop, pageList } = store.state.decorate.indexPage
  return [...isTop, ...pageList].map(({ id }) => id)
}

beforeEach(async () => {
  vi.useFakeTimers()
  decorateNewIndex.mockClear()
  home.setTopmenuActive(0)
  home.setPageList(createPageList({ error: 0, ...page('topmenu', 'fixedsearch', 'banner') }))
  await turnEnds()
})

it("shows a tab's page below the top blocks of the home design, and loads it once", async () => {
  void home.turnTab({ key: 1, pageId: '1' })
  await answer('1', page('goods', 'fixedsearch', 'diymenu'))
  expect(shown()).toEqual(['fixedsearch', 'topmenu', 'goods'])
  expect(store.state.decorate.indexPage.pageSettings.background_color).toBe('#goods')

  await home.turnTab({ key: 0 })
  await turnEnds()
  expect(shown()).toEqual(['fixedsearch', 'topmenu', 'banner'])
  await home.turnTab({ key: 1, pageId: '1' })
  expect(decorateNewIndex).toHaveBeenCalledOnce()
})

it('shows the tab chosen last, even if the reply for another comes later', async () => {
  void home.turnTab({ key: 2, pageId: '2' })
  void home.turnTab({ key: 3, pageId: '3' })
  await answer('3', page('picture'))
  await answer('2', page('cube'))
  expect(shown()).toEqual(['fixedsearch', 'topmenu', 'picture'])
  home.setPageList(createPageList({ error: 0, ...page('topmenu', 'line') }))
  await turnEnds()
  expect(shown()).toEqual(['fixedsearch', 'topmenu', 'picture'])
})

it('loads a tab again if it was refused', async () => {
  void home.turnTab({ key: 4, pageId: '4' })
  await answer('4', { error: 321000 })
  expect(shown()).toEqual(['topmenu', 'notice_modules'])
  expect(store.state.login.loginVisible).toBe(true)
  void home.turnTab({ key: 4, pageId: '4' })
  expect(decorateNewIndex).toHaveBeenCalledTimes(2)
})

it('shows no other page while a tab is loading or has failed, and keeps one that could not be refreshed', async () => {
  const status = () => store.state.decorate.indexPage.tabStatus
  void home.turnTab({ key: 6, pageId: '6' })
  await turnEnds()
  expect([status(), ...shown()]).toEqual(['loading', 'fixedsearch', 'topmenu'])
  await answer('6', { error: 500 })
  expect([status(), ...shown()]).toEqual(['lost', 'fixedsearch', 'topmenu'])

  void home.turnTab({ key: 6, pageId: '6', forceRefresh: true })
  await answer('6', page('picture'))
  void home.turnTab({ key: 6, pageId: '6', forceRefresh: true })
  await answer('6', { error: 500 })
  expect([status(), ...shown()]).toEqual(['shown', 'fixedsearch', 'topmenu', 'picture'])
})

it('goes back to the home design when the page of a tab is missing', async () => {
  void home.turnTab({ key: 5, pageId: '5' })
  await answer('5', {})
  expect(store.state.decorate.indexPage.topmenuActive).toBe(0)
  expect(shown()).toEqual(['fixedsearch', 'topmenu', 'banner'])
})
