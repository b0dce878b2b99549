// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { store } from '@/store'
import LoadingBox from './LoadingBox.vue'
import PullRefresh from './PullRefresh.vue'
import ThemeContent from './ThemeContent.vue'

/**
 * `vi.mock` is lifted above the imports, so what its factory uses must be hoisted too. Only
 * `pageOf` is replaced; the theme test reads the bar from the page that it returns.
 */
const shell = vi.hoisted(() => ({ page: { bar: {} } }))
vi.mock('@/shell', async (load) => ({ ...(await load<object>()), pageOf: () => shell.page }))

describe('loading box', () => {
  const open = (style: number) => {
    // The tests share one store, so its state is set again before each mount. In the lists that
    // `shows` returns, an empty one means neither loading box nor page.
    const { loading } = store.state
    Object.assign(loading, { isConfig: false, isShowLoading: true, style })
    const box = mount(LoadingBox, { slots: { default: '<p>page</p>' }, global: { mocks: { $store: store } } })
    const shows = async (change: Partial<typeof loading>) => {
      Object.assign(loading, change)
      await box.vm.$nextTick()
      return [box.find('.custom-loading').exists() && 'loading', box.find('p').exists() && 'page'].filter(Boolean)
    }
    return shows
  }

  // Nothing shows until `isConfig` is set. Once the page has been drawn, `isShowLoading` doesn't
  // cover it again.
  it('covers the page during its first loading only', async () => {
    const shows = open(2)
    expect(await shows({})).toEqual([])
    expect(await shows({ isConfig: true })).toEqual(['loading'])
    expect(await shows({ isShowLoading: false })).toEqual(['page'])
    expect(await shows({ isShowLoading: true })).toEqual(['page'])
  })

  it('leaves the page to its skeleton screen', async () => {
    expect(await open(-1)({ isConfig: true })).toEqual(['page'])
  })
})

describe('pull to refresh', () => {
  beforeEach(() => void vi.useFakeTimers())
  afterEach(() => void vi.useRealTimers())

  const open = () => {
    const frame = mount(PullRefresh, { slots: { default: '<div class="list" />' } })
    const touch = (kind: string, clientY: number) => frame.find('.list').trigger(kind, { touches: [{ clientY }] })
    // Distances count from the start at 100, not from the last move. The result is the number of
    // refreshes since mounting, so an ignored pull returns the same number as the one before.
    const pull = async (distances: number[], time: number) => {
      await touch('touchstart', 100)
      for (const distance of distances) await touch('touchmove', 100 + distance)
      await vi.advanceTimersByTimeAsync(time)
      await touch('touchend', 0)
      return frame.emitted('refresh')?.length ?? 0
    }
    return { frame, pull, place: () => frame.find<HTMLElement>('.pull-refresh-indicator').element.style }
  }

  // The furthest point decides: 250 px brought back to 100 still refreshes. 200 px is too short,
  // and 150 ms is too quick.
  it.each([
    ['long and held', [250], 300, 1],
    ['long and brought back', [250, 100], 300, 1],
    ['long but quick', [250], 150, 0],
    ['short', [200], 300, 0],
  ])('a pull that is %s: %o px in %i ms refreshes %i times', async (_name, distances, time, refreshes) => {
    expect(await open().pull(distances, time)).toBe(refreshes)
  })

  // The second pull ends 1300 ms after the first, while the indicator still holds, so the count
  // stays 1. After 2300 ms the indicator is back at -46 px, and the third pull counts.
  it('ignores a second pull while its indicator holds, then is ready again', async () => {
    const { pull, place } = open()
    await pull([250], 300)
    expect(place().top).toBe('80px')
    await vi.advanceTimersByTimeAsync(1000)
    expect(await pull([250], 300)).toBe(1)
    await vi.advanceTimersByTimeAsync(1000)
    expect(place().top).toBe('-46px')
    expect(await pull([250], 300)).toBe(2)
  })

  // If the 250 px were kept, the pull of 20 px, held long enough, would refresh.
  it('forgets a quick pull before the next one', async () => {
    const { pull } = open()
    await pull([250], 150)
    expect(await pull([20], 300)).toBe(0)
  })

  it('leaves a scrolled page alone', async () => {
    const { frame, pull } = open()
    frame.find('.list').element.scrollTop = 300
    expect(await pull([250], 300)).toBe(0)
  })
})

it('colours the navigation bar with the theme, also when that changes', async () => {
  const { setting } = store.state
  setting.theme_color = 'green'
  const theme = mount(ThemeContent, { props: { navbarBg: true }, global: { mocks: { $store: store } } })
  expect(theme.classes()).toEqual(['theme-green'])
  // The check is repeated until it holds. Reading `shell.page.bar` inside the callback also finds
  // a bar that has been replaced by a new object.
  await vi.waitFor(() => expect(shell.page.bar).toEqual({ backgroundColor: '#19B038', frontColor: '#ffffff' }))
  setting.theme_color = 'blue'
  await vi.waitFor(() => expect(shell.page.bar).toMatchObject({ backgroundColor: '#277CF4' }))
})
