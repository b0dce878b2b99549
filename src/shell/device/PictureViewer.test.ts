// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import PictureViewer from './PictureViewer.vue'

vi.mock('embla-carousel', () => ({ default: () => ({ on: () => undefined }) }))

it('ignores touches while it fades out', () => {
  const handler = vi.fn()
  const viewer = mount(PictureViewer, {
    props: { pictures: ['cup.png'] },
    global: { config: { errorHandler: handler } },
  })
  const { element } = viewer.find('.picture-viewer-screen')
  const at = { clientX: 10, clientY: 10 }
  const tapTwice = () => {
    for (const kind of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup'])
      element.dispatchEvent(new MouseEvent(kind, at))
  }
  tapTwice()
  viewer.unmount()
  tapTwice()
  expect(handler).not.toHaveBeenCalled()
})
