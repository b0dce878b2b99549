// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { api } from '@/api'
import { components } from '@/tessaroLib'
import { getVideoLink } from './videoLink'
import VideoLink from './VideoLink.vue'

const spy = (name: 'getVideoPre' | 'getVideoGet') =>
  vi.spyOn(api.goodApi, name).mockResolvedValue({ error: 0 } as never)
let pre: ReturnType<typeof spy>
let get: ReturnType<typeof spy>

beforeEach(() => {
  vi.useFakeTimers()
  pre = spy('getVideoPre')
  get = spy('getVideoGet')
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const settle = async (link: Promise<string | undefined>) => {
  await vi.runAllTimersAsync()
  return link
}

it('asks for the link until the back end has created it, and gives up after nine times', async () => {
  expect(await settle(getVideoLink(1, () => true))).toBeUndefined()
  expect(get).toHaveBeenCalledTimes(9)
  get.mockResolvedValueOnce({ error: 1 } as never).mockResolvedValueOnce({ error: 0, mp_url: 'link' } as never)
  expect(await settle(getVideoLink(1, () => true))).toBe('link')
  expect(get).toHaveBeenCalledTimes(11)
  pre.mockResolvedValue({ error: 0, mp_url: 'ready' } as never)
  expect(await settle(getVideoLink(1, () => true))).toBe('ready')
  expect(get).toHaveBeenCalledTimes(11)
})

it('stops asking when the shopper has closed the pop-up', async () => {
  let isOpen = true
  get.mockImplementation((async () => {
    isOpen = get.mock.calls.length < 2
    return { error: 0 }
  }) as never)
  await settle(getVideoLink(1, () => isOpen))
  expect(get).toHaveBeenCalledTimes(2)
})

it.each(['.video-link', '[aria-label="关闭"]'])(
  'closes by a tap on %s, also while the link is loading',
  async (place) => {
    const box = mount(VideoLink, { global: { components, stubs: { teleport: true, transition: true } } })
    void box.vm.open(1)
    await flushPromises()
    await box.find(place).trigger('click')
    expect(box.find('.video-link').exists()).toBe(false)
  },
)
