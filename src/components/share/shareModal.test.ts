// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, expect, it, vi } from 'vitest'
import { api } from '@/api'
import type { PosterType } from '@/mall/poster'
import { store } from '@/store'
import { components } from '@/tessaroLib'
import ShareModal from './ShareModal.vue'

afterEach(() => vi.restoreAllMocks())

it.each<[PosterType, object, string[], object?]>([
  ['goods', { h5: 1, wechat: 0 }, ['生成海报', '复制链接', '视频号链接']],
  ['goods', { h5: 0, wechat: 0 }, ['生成海报', '视频号链接']],
  ['article', { h5: 0, wechat: 0 }, ['生成海报', '复制文章链接']],
  ['merchant', { h5: 0, wechat: 0 }, ['生成海报', '复制链接']],
  ['join', { h5: 1, wechat: 1 }, ['生成海报']],
  ['join', { h5: 0, wechat: 0 }, ['复制链接'], { showPoster: false }],
])('offers for %s in a shop with the channels %j: %j', async (posterType, channels, ways, more) => {
  vi.spyOn(api.settingApi, 'getChannelStatus').mockResolvedValue({ error: 0, ...channels } as never)
  vi.spyOn(api.goodApi, 'getVideoCheck').mockResolvedValue({ error: 0 } as never)
  const sheet = mount(ShareModal, {
    props: { value: true, posterType, goodsId: posterType === 'goods' ? 7 : undefined, ...more },
    global: { components, mocks: { $store: store }, stubs: { teleport: true, transition: true } },
  })
  await flushPromises()
  expect(sheet.findAll('.share-channels button').map((way) => way.text())).toEqual(ways)
})
