// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { store } from '@/store'

const { getArticleList, getNotice, liverList, getUserInfo } = vi.hoisted(() => ({
  getArticleList: vi.fn(),
  getNotice: vi.fn(),
  liverList: vi.fn(),
  getUserInfo: vi.fn(),
}))
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: {
    articleApi: { getArticleList },
    decorateApi: { getNotice },
    liverApi: { liverList },
    memberApi: { getUserInfo },
  },
}))

const { pageInfo } = decorator.getPage(0).data

beforeEach(() => {
  vi.resetAllMocks()
  decorator.getPage(0).clearPageInfo()
})

it.each([
  [{ addtype: '0', livernum: '' }, [], { pagesize: 6 }],
  [{ addtype: '0', livernum: '2' }, [], { pagesize: '2' }],
  [{ addtype: '1' }, [{ id: 4 }], { room_id: [4] }],
  [{ addtype: '1' }, [], undefined],
] as const)('a block of live rooms with %o and %o chosen asks for %o', async (params, data, query) => {
  liverList.mockResolvedValue({ error: 0, list: [{ id: 4 }] })
  const block: DecorateComponent<'liver'> = { id: 'liver', _comIndex_: 'rooms', params, style: {}, data: [...data] }
  await (await decorator.loadModule('liver')).beforeCreate(block, 0)
  expect(liverList.mock.calls).toEqual(query ? [[query]] : [])
  expect(pageInfo.rooms?.data).toEqual(query && [{ id: 4 }])
})

it.each([
  [{ error: 0, list: [{ id: 1, title: '好物', cover: '//a/b.jpg', read_number: 9 }] }, 1],
  [{ error: 200705 }, 0],
  [{ error: 500 }, 0],
])('a block of articles answered with %o shows %i', async (reply, count) => {
  getArticleList.mockResolvedValue(reply)
  const block: DecorateComponent<'article'> = {
    id: 'article',
    _comIndex_: 'stories',
    params: {},
    style: {},
    data: [{ id: 1 }],
  }
  await (await decorator.loadModule('article')).beforeCreate(block, 0)
  expect(getArticleList.mock.calls[0][0]).toEqual({ id: [1] })
  expect(pageInfo.stories?.data).toHaveLength(count)
})

it('hides the notice bar of a shop without notices, and keeps its notices when a later request fails', async () => {
  const block: DecorateComponent<'notice'> = { id: 'notice', _comIndex_: 'notice', params: {}, style: {}, data: [] }
  const shown = async () => {
    await decorator.getModule('notice').beforeCreate(block, 0)
    return pageInfo.notice
  }
  getNotice.mockResolvedValueOnce({ error: 0, list: [] })
  expect(await shown()).toMatchObject({ show: false, data: [] })
  getNotice.mockResolvedValueOnce({ error: 0, list: [{ id: 1, link: '', title: '放假通知' }] })
  expect(await shown()).toMatchObject({ show: true, data: [{ title: '放假通知' }] })
  getNotice.mockRejectedValueOnce({})
  expect(await shown()).toMatchObject({ show: true, data: [{ title: '放假通知' }] })
})

it('shows a member with his points, and nothing for a guest', async () => {
  const block: DecorateComponent<'credit'> = { id: 'credit', _comIndex_: 'points', params: {}, style: {} }
  const load = async (member: object) => {
    getUserInfo.mockResolvedValue({ error: 0, data: { avatar: '', credit: 120, ...member } })
    await (await decorator.loadModule('credit')).beforeCreate(block, 0)
    return pageInfo.credit?.info
  }
  store.commit('login/setLogin', false)
  expect(await load({ nickname: '小满' })).toBeUndefined()
  store.commit('login/setLogin', true)
  expect(await load({ nickname: '小满' })).toMatchObject({ nickname: '小满', credit: 120, textcredit: '积分' })
  expect(await load({ nickname: '', mobile: '138' })).toMatchObject({ nickname: '138' })
  expect(await load({ nickname: '', mobile: '' })).toMatchObject({ nickname: '-' })
})

it('uses the built-in settings of comments only if the operator has chosen none', async () => {
  const load = async (params: DecorateComponent<'detail_comment'>['params']) => {
    const block = { id: 'detail_comment', _comIndex_: 'comments', params, style: { usercolor: '#123456' } } as const
    void (await decorator.loadModule('detail_comment')).beforeCreate(block, 0)
    return pageInfo.detail_comment
  }
  expect(await load({ showtype: '0' })).toBeUndefined()
  void decorator.getPage(0).setPageInfo({ detail_comment: { params: { total: 36 } } })
  expect(await load({ showtime: '0', total: 1 })).toMatchObject({
    params: { showtype: '1', showtime: '0', total: 36 },
    style: { usercolor: '#123456', levelcolor: '#f2dcac' },
  })
})

it('plays one video at a time', () => {
  const [first, second] = [1, 2].map(() => ({ click: vi.fn(), pause: vi.fn() }))
  for (const player of [first, second, second]) decorator.getModule('video').clickVideo(player)
  expect(first.pause).toHaveBeenCalledOnce()
  expect(second.click).toHaveBeenCalledTimes(2)
  expect(second.pause).not.toHaveBeenCalled()
})
