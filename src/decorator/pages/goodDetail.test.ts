// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator, loadDecoratePage } from '@/decorator'
import { sessionStorage } from '@/shell'
import { store } from '@/store'

const { goodApi, decorateNewIndex, replies } = vi.hoisted(() => {
  const replies: Record<string, (activity?: object) => Promise<void>> = {}
  const goodDetail = ({ id }: { id: number }) =>
    new Promise((resolve) => {
      replies[id] = async (activity = {}) => {
        const goods = { id, type: '0', has_option: '0', title: `goods ${id}`, ext_field: {} }
        resolve({ error: 0, data: { goods }, activity, intracity: {} })
        await new Promise((done) => setTimeout(done, 5))
      }
    })
  const decorateNewIndex = vi.fn(async () => ({ error: 0 }))
  return {
    replies,
    decorateNewIndex,
    goodApi: { goodDetail, getComments: async () => ({ error: 0, list: [], total: 0 }) },
  }
})
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { goodApi, decorateApi: { decorateNewIndex } },
}))

const page = decorator.getPage('goodDetail')
const path = '/pagesGoods/detail/index'
const shown = () => {
  const { goodId, pageInfo, pageList } = store.state.decorate.goodDetailPage
  return [goodId, pageInfo.detail_info?.params?.title, pageList.map(({ _comIndex_ }) => _comIndex_).join()]
}
const block = (key: string) => ({ id: 'line', _comIndex_: key, params: {}, style: {} }) as DecorateComponent

beforeEach(async () => {
  void page.getGoodDetail({ goodId: 1 })
  await replies[1]()
  // The first call also loads code.
  await vi.dynamicImportSettled()
  await vi.waitFor(() => expect(shown().slice(0, 2)).toEqual(['1', 'goods 1']))
})

it('load their design together with the product', () => {
  void loadDecoratePage(path, { goods_id: '8' })
  expect(decorateNewIndex).toHaveBeenCalledWith(expect.objectContaining({ type: '11' }), expect.anything())
})

describe('the product shown', () => {
  it('is the one requested last, even if the reply for another comes later', async () => {
    void page.getGoodDetail({ goodId: 2 })
    void page.getGoodDetail({ goodId: 3 })
    await replies[3]()
    await vi.waitFor(() => expect(shown()[1]).toBe('goods 3'))
    await replies[2]()
    await vi.waitFor(() => expect(shown().slice(0, 2)).toEqual(['3', 'goods 3']))
  })

  it('stays when one product page leads to the next, and is removed when another page opens', async () => {
    page.onUnload(1, { path })
    expect(page.data.goodId).toBe('1')
    page.onUnload(1, { path: '/pagesCart/index' })
    expect(page.data).toMatchObject({ goodId: '', detailInfo: null })
  })

  it('has the design of its activity, at once if that was loaded before', async () => {
    page.setPageList([block('plain')])
    void page.getGoodDetail({ goodId: 2 })
    await replies[2]({ seckill: { rules: {} } })
    await vi.waitFor(() => expect(shown()).toEqual(['2', 'goods 2', '']))
    page.setPageList([block('sale')])
    void page.getGoodDetail({ goodId: 3 })
    await replies[3]()
    await vi.waitFor(() => expect(shown()).toEqual(['3', 'goods 3', 'plain']))
  })
})

it.each<[Record<string, string>, string, string | null]>([
  [{ goods_id: '5', inviter_id: '9' }, '5', '9'],
  [{ scene: encodeURIComponent(encodeURIComponent('goods_id=6&i_id=8')) }, '6', '8'],
  [{ scene: '%E0%A4%A', goods_id: '5' }, '5', 'before'],
  [{ scene: 'goods_id%3D6%26i_id%3D8%26name%3D%E0%A4%A' }, '6', '8'],
  [{ goods_id: '5', custom_params: encodeURIComponent('{"inviter_id":7}') }, '5', '7'],
  [{ goods_id: '5', custom_params: encodeURIComponent('{}') }, '5', ''],
  [{ goods_id: '5', custom_params: '{' }, '5', 'before'],
  [{ wxref: 'shop?goods_id=12&from=3' }, '12', 'before'],
  [{ wxref: '?goods_id=12' }, '', 'before'],
])('the address %o names the goods "%s" and the inviter "%s"', (query, goods_id, inviter) => {
  sessionStorage.setItem('inviter-id', 'before')
  expect(page.getUrlParams({ path, query }).goods_id).toBe(goods_id)
  expect(sessionStorage.getItem('inviter-id')).toBe(inviter)
})
