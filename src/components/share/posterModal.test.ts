// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { store } from '@/store'
import { components } from '@/tessaroLib'
import PosterModal from './PosterModal.vue'

const shell = vi.hoisted(() => ({ paint: vi.fn(), showToast: vi.fn() }))
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), ...shell }))
vi.mock('@/mall/poster', () => ({ buildPoster: async () => ({ palette: {} }) }))

it('gives up on a picture that never answers', async () => {
  vi.useFakeTimers()
  shell.paint.mockReturnValue(new Promise(() => {}))
  const poster = mount(PosterModal, {
    props: { posterType: 'follow' },
    global: {
      components,
      mocks: { $store: store, $utils: { staticImg: String } },
      stubs: { teleport: true, transition: true },
    },
  })
  poster.vm.toggle()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(poster.text()).toContain('海报生成中')
  await vi.advanceTimersByTimeAsync(10_000)
  expect(shell.showToast).toHaveBeenCalledWith('生成海报失败')
  expect(poster.vm.show).toBe(false)
})
