// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { commentSettings } from '@/decorator/designs/comment'
import { store } from '@/store'
import { components } from '@/tessaroLib'
import DetailComment from './DetailComment.vue'

const images = Array.from({ length: 6 }, (_, index) => `${index}.jpg`)
const comment = { username: '小鱼', starnum: 3, time: '昨天', content: '好', spec: '红', levelname: '金卡', images }

const draw = (params: object, count = 3) =>
  mount(DetailComment, {
    global: { components },
    props: {
      componentData: {
        ...commentSettings,
        id: 'detail_comment',
        params: { ...commentSettings.params, total: count, ...params },
        data: Array.from({ length: count }, () => comment),
      } as unknown as DecorateComponent<'detail_comment'>,
    },
  })

it.each([
  ['a list', '0', 4, '小鱼金卡昨天好红6张'],
  ['cards', '1', 1, '小鱼金卡好6张'],
])('the first two comments stand as %s', async (_name, showtype, pictures, text) => {
  const block = draw({ showtype })
  const items = block.findAll('.comment-item')
  expect(items.map((item) => item.text())).toEqual([text, text])
  expect(items[0].findAll('.comment-item-pictures button')).toHaveLength(pictures)
  expect(items[0].findAll('.lit')).toHaveLength(showtype === '0' ? 3 : 0)
  await items[0].findAll('.comment-item-pictures button')[pictures - 1].trigger('click')
  await items[1].trigger('click')
  expect(block.emitted('custom-event')).toEqual([
    [{ target: 'detail_comment/previewImage', data: { urls: images, index: pictures - 1 } }],
    [{ target: 'detail_comment/checkMore', data: { total: 3 } }],
  ])
})

it('says that there are no comments only when the reply says so', () => {
  expect(draw({}, 0).text()).toBe('评价(0)暂无评价')
  expect(draw({ total: undefined }, 0).text()).toBe('评价')
})

it('offers a retry if the comments could not be loaded', async () => {
  const block = draw({ total: undefined, isLost: true }, 0)
  await block.find('.part-lost .tessaro-btn').trigger('click')
  expect(block.emitted('custom-event')).toEqual([[{ target: 'detail_comment/retry', data: undefined }]])
})

it('hides the comments during an activity if the shop wants that', () => {
  const isShown = (isActiveGood: boolean) => draw({ isActiveGood }).find('section').exists()
  expect([isShown(true), isShown(false)]).toEqual([false, true])
  store.commit('setting/setComment', '1')
  expect(isShown(true)).toBe(true)
  store.commit('setting/setComment', '0')
})
