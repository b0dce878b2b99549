// @vitest-environment jsdom
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent, PageInfo } from '@/api/records/design/types'
import { utils } from '@/app/utils'
import { blocks, loadBlocks } from '@/components/decorate/blocks'
import Decorater from '@/components/decorate/Decorater.vue'
import { router } from '@/router'
import { store } from '@/store'
import { designs } from './seed/designs'
import { merchantBlocks } from './seed/designs/merchant'

const demoBlocks = Object.values(designs)
  .flat()
  .flatMap(({ content }) => Object.values(content ?? {}) as DecorateComponent[])
  .concat(merchantBlocks() as DecorateComponent[])
  // The page fills in the merchant: without one, the block shows nothing.
  .concat({ id: 'merchshopentrance', _comIndex_: 'merchant', params: { id: 3, name: '晴天衣橱' }, style: {} })

const kinds = Object.keys(blocks) as (keyof typeof blocks)[]

/** All features that a block may check are on. */
const everyFeature = new Proxy({}, { get: () => 1, has: () => true })

/** These blocks stay empty until there is a reply, a member or a product. */
const isWaiting = (kind: string) => /^(credit|followbar|logout|detail_.+)$/.test(kind)

/** Menus have designs of their own, and the app itself writes the notice on a refused page. */
const isFromElsewhere = (kind: string) => /^(diymenu|notice_modules)$/.test(kind)

const errors: unknown[] = []

const draw = async (block: DecorateComponent, pageInfo: PageInfo = {}) => {
  const [pageKind = 'common'] = blocks[block.id]?.pages ?? []
  const drawn: VueWrapper = mount(Decorater, {
    props: { componentData: block, pageInfo, pageKind },
    global: {
      mocks: {
        $store: store,
        $utils: utils,
        $Route: { path: '/pages/index/index', query: {} },
        $Router: router,
      },
      stubs: { transition: true, teleport: true },
      config: { errorHandler: (error) => void errors.push(error), warnHandler: () => undefined },
    },
  })
  await flushPromises()
  const html = drawn.html()
  drawn.unmount()
  return html.replace(/<!--.*?-->/g, '')
}

describe('draws each block, with all records of the demo mall and with an empty one', () => {
  beforeEach(() => {
    errors.length = 0
    vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')))
    vi.stubGlobal('IntersectionObserver', class { observe() {} disconnect() {} }) // prettier-ignore
    store.state.setting.pluginsPerms = everyFeature
    store.state.setting.is_chain_shop = true
  })
  afterEach(() => vi.unstubAllGlobals())

  it.each(kinds)('%s', async (kind) => {
    const records = demoBlocks.filter(({ id }) => id === kind)
    if (!isFromElsewhere(kind)) expect(records, 'blocks of this kind in demo/seed/designs').not.toEqual([])
    const empty = {
      id: kind,
      _comIndex_: kind,
      params: {},
      style: {},
      data: [],
      items: [],
    } as unknown as DecorateComponent
    await loadBlocks([empty])
    const drawings: string[] = []
    for (const record of [...records, empty]) {
      drawings.push(await draw(record))
      await draw(record, { [record._comIndex_]: { data: [] } })
    }
    expect(errors).toEqual([])
    const advice =
      'nothing is drawn: give the sample in demo/seed/designs some entries, or name the kind in `isWaiting`'
    expect(drawings.some(Boolean) || isWaiting(kind), advice).toBe(true)
  })
})
