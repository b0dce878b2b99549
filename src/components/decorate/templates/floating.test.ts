// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { media } from '@/mall/media'
import { store } from '@/store'
import { staticImg } from '@/util'
import Advs from './Advs.vue'
import Layer from './Layer.vue'

vi.mock('@/shell', async (load) => ({ ...(await load<object>()), pictureReady: async () => true }))

const global = {
  mocks: { $store: store, $utils: { media, staticImg } },
  stubs: { transition: true, teleport: true, Carousel: { template: '<div><slot /></div>' } },
}

const reported = (block: { emitted(): Record<string, unknown[][]> }) =>
  (block.emitted()['custom-event'] ?? []).map(([event]) => event as BlockEvent)

describe('the pop-up advert', () => {
  beforeEach(() => store.commit('decorate/advsModule/updateState', { show: true, leftTime: 5 }))

  it.each([
    { style: 'default', close_manually: '0', shudown_time: 5, label: '5s', closes: false },
    { style: 'default', close_manually: '1', shudown_time: 5, label: '5s关闭', closes: true },
    { style: 'default', close_manually: '0', shudown_time: 0, label: '关闭', closes: true },
    { style: 'card', close_manually: '0', shudown_time: 5, label: '', closes: true },
  ] as const)(
    'closed by hand: $style, $close_manually, $shudown_time s → $closes',
    async ({ label, closes, ...look }) => {
      const componentData: DecorateComponent<'advs'> = {
        id: 'advs',
        _comIndex_: 'advs',
        is_open: '1',
        items: [{}],
        ...look,
      }
      const advert = mount(Advs, { props: { componentData }, global })
      // Pretends that the picture is loaded.
      await nextTick()
      await nextTick()
      const button = advert.find(look.style === 'default' ? '.advs-corner' : '.popup-layer-close')
      expect(button.text()).toBe(label)
      decorator.getModule('advs').setShow(true)
      await button.trigger('click')
      expect(decorator.getModule('advs').data.show).toBe(!closes)
      expect(reported(advert)).toEqual([{ target: 'advs/clickClose', data: undefined }])
    },
  )
})

describe('a floating picture', () => {
  const block = (fields: object): DecorateComponent<'layer'> => ({
    id: 'layer',
    _comIndex_: 'layer',
    position: 'right bottom',
    link_url: '/pagesCart/index',
    style: { width: 80 },
    ...fields,
  })

  it.each([
    [{}, 'link'],
    [{ btnclick: '0' }, 'link'],
    [{ btnclick: 1, qrcodeurl: 'code.png' }, 'code'],
    [{ btnclick: 1 }, 'nothing'],
  ])('with %o opens its %s', async (fields, opened) => {
    const componentData = block(fields)
    const layer = mount(Layer, { props: { componentData }, global })
    await layer.find('.layer-block').trigger('click')
    await flushPromises()
    const events = { link: [componentData], code: [{ showImg: true }], nothing: [] }
    expect(reported(layer).map(({ data }) => data)).toEqual(events[opened as keyof typeof events])
  })
})
