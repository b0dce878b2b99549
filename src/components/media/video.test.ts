// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { beforeEach, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import MyVideo from '@/components/decorate/templates/MyVideo.vue'
import { decorator } from '@/decorator'
import MySwiper from './MySwiper.vue'
import MyVideoShim from './MyVideoShim.vue'

const global = {
  stubs: { Carousel: { template: '<div><slot /></div>' } },
}

type Sighting = (entries: { intersectionRatio: number }[]) => void
/**
 * The callback of the observer made last; that of an earlier player is overwritten.
 */
let sight: Sighting

vi.stubGlobal(
  'IntersectionObserver',
  class {
    constructor(callback: Sighting) {
      sight = callback
    }
    observe() {}
    disconnect() {}
  },
)

/** Replaces a method of the browser's video, and dispatches the events that it would cause. */
const emits = (...events: string[]) =>
  function (this: HTMLMediaElement) {
    // `this` is the video element, so the function around this can't be an arrow function. The
    // events come before the method returns, so no test has to wait for playback.
    for (const event of events) this.dispatchEvent(new Event(event))
    return Promise.resolve()
  }

/**
 * The time that `performance.now` gives. It moves only by hand, and carries on from one test to
 * the next.
 */
let now = 0
beforeEach(() => {
  const { prototype } = HTMLMediaElement
  vi.spyOn(prototype, 'load').mockImplementation(emits('emptied'))
  vi.spyOn(prototype, 'play').mockImplementation(emits('play', 'playing'))
  vi.spyOn(prototype, 'pause').mockImplementation(emits('pause'))
  vi.spyOn(performance, 'now').mockImplementation(() => now)
})

const player = () => {
  const wrapper = mount(MyVideoShim, { props: { src: 'a.mp4' }, global })
  return {
    wrapper,
    state: () => wrapper.vm.state,
    tap: () => {
      // A second between taps keeps them from being taken as a double tap.
      now += 1000
      return wrapper.find('.video-screen').trigger('click')
    },
  }
}

it('plays one video at a time, and none that is out of sight', async () => {
  const [first, second] = [player(), player()]
  await first.tap()
  await second.tap()
  expect([first.state(), second.state()]).toEqual(['paused', 'playing'])
  await first.tap()
  expect([first.state(), second.state()]).toEqual(['playing', 'paused'])

  await second.tap()
  // This reaches the second player, whose observer was made last. After that player is unmounted,
  // the first must still start.
  sight([{ intersectionRatio: 0 }])
  expect(second.state()).toBe('paused')
  second.wrapper.unmount()
  await first.tap()
  expect(first.state()).toBe('playing')
  decorator.$emit('refreshMyVideo')
  expect(first.state()).toBe('idle')
})

it('treats a double tap as one tap', async () => {
  const { wrapper, state, tap } = player()
  await tap()
  // The click comes only 100 ms after the tap and is ignored; otherwise it would pause the video.
  now += 100
  await wrapper.find('.video-screen').trigger('click')
  expect(state()).toBe('playing')
})

it('loads a failed video again at the next tap', async () => {
  const { wrapper, state, tap } = player()
  await tap()
  await wrapper.find('video').trigger('error')
  // Browsers pause what failed.
  await wrapper.find('video').trigger('pause')
  // The pause that follows the error must not hide the message.
  expect(wrapper.text()).toBe('视频加载失败，点击重试')
  await tap()
  // A video element keeps its error until it is loaded again, so the retry has to call `load` as
  // well as `play`.
  expect(HTMLMediaElement.prototype.load).toHaveBeenCalledOnce()
  expect(state()).toBe('playing')
})

it('a gallery reports its slide, and starts again only with other slides', async () => {
  const list = [{ video: 'a.mp4', video_thumb: 'a.jpg' }, { img: 'b.jpg' }, { img: 'c.jpg' }]
  const gallery = mount(MySwiper, { props: { list, opens: true }, global })
  await gallery.findAll('.gallery-picture')[1].trigger('click')
  await gallery.find('.video-screen').trigger('click')
  // The second picture is the third slide, as the video counts too, so its index is 2. A tap on
  // the video is reported as `custom-event` and not as a click.
  expect(gallery.emitted('click')).toEqual([[2]])
  expect(gallery.emitted('custom-event')).toEqual([[{ target: 'video/clickBtn' }]])

  // The clone is a new list with equal slides, which must not count as a change.
  await gallery.setProps({ list: structuredClone(list) })
  expect(gallery.emitted('change')).toBeUndefined()
  await gallery.setProps({ list: list.slice(1) })
  expect(gallery.emitted('change')).toEqual([[0]])
})

// The time fragment goes after the query. An empty path counts as no video, like an empty string,
// and the picture shown instead follows the shape: 1 gives 4:3, and 9 gives 16:9.
it.each<[DecorateComponent<'video'>['params']['videourl'], string, string]>([
  [{ type: 'network', path: 'https://film.example/a.mp4?key=1' }, '0', 'https://film.example/a.mp4?key=1#t=0.001'],
  [{ type: 'local', path: '' }, '1', '/decorate/video4_3.png'],
  ['', '9', '/decorate/video16_9.png'],
])('a block with the video %o in the shape %s shows %s', async (videourl, ratio, address) => {
  const componentData = { id: 'video', _comIndex_: 'film', params: { videourl }, style: { ratio } } as const
  const block = mount(MyVideo, { props: { componentData }, global })
  expect(block.find('video, img').attributes('src')).toContain(address)
  await block.find('button, img').trigger('click')
  expect(block.emitted('custom-event')).toEqual([[{ target: 'video/clickBtn', data: undefined }]])
})
