// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { decorator, loadDecoratePage } from '@/decorator'
import { store } from '@/store'

interface Call {
  data: { type: string; id?: string }
  settings: { cache: number }
  /** Replies with a page that consists of one banner. */
  answer(key: string, common?: object): Promise<unknown>
  refuse(error: number): Promise<unknown>
  fail(): Promise<unknown>
  missing(): Promise<unknown>
}

const { calls, decorateNewIndex, showToast } = vi.hoisted(() => {
  const calls: Call[] = []
  const turn = () => vi.advanceTimersByTimeAsync(1)
  const decorateNewIndex = (data: Call['data'], settings: Call['settings']) =>
    new Promise((resolve, reject) => {
      const reply = (fields: object) => (resolve({ error: 0, ...fields }), turn())
      const block = (key: string) => ({
        id: 'banner',
        type: 'banner',
        _comIndex_: key,
        params: {},
        style: {},
        data: [],
      })
      calls.push({
        data,
        settings,
        answer: (key, common = {}) => reply({ page: { common, content: [block(key)] } }),
        refuse: (error) => reply({ error }),
        missing: () => reply({}),
        fail: () => (reject({ message: 'timeout', status: 0 }), turn()),
      })
    })
  return { calls, decorateNewIndex, showToast: vi.fn() }
})

vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { decorateApi: { decorateNewIndex, decorateNewMenu: () => Promise.reject(new Error('none')) } },
}))
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showToast }))

const customPage = '/pagesCustom/index/index'
const openCustom = (pageId: string) => loadDecoratePage(customPage, { pageId })
const shown = () => store.state.decorate.customPage

beforeEach(() => {
  vi.useFakeTimers()
  calls.length = 0
  showToast.mockClear()
})

describe('custom pages', () => {
  it('show the design of the page opened last, whichever reply comes first', async () => {
    void openCustom('1')
    void openCustom('2')
    expect(calls.map(({ data, settings }) => [data.type, data.id, settings.cache])).toEqual([
      ['0', '1', 1],
      ['0', '2', 1],
    ])
    await calls[1].answer('second')
    await calls[0].answer('first')
    expect(shown()).toMatchObject({ designId: '2', pageList: [{ _comIndex_: 'second' }], pageLoading: false })
  })

  it('load their design once for all calls of a visit', async () => {
    const first = openCustom('3')
    const second = openCustom('3')
    await calls[0].answer('third', { title: '三' })
    expect(await first).toBe(await second)
    await decorator.getDecorateModel({ pagePath: customPage, otherdata: { pageId: '3' } })
    expect(calls).toHaveLength(1)
  })

  it('load nothing when another page is open by now', async () => {
    void openCustom('4')
    void openCustom('5')
    await decorator.getDecorateModel({ pagePath: customPage, otherdata: { pageId: '4' } })
    expect(calls).toHaveLength(2)
  })

  it('keep the keys of their blocks when the design is reloaded', async () => {
    void openCustom('61')
    await calls[0].answer('')
    const [{ _comIndex_ }] = shown().pageList
    vi.advanceTimersByTime(5000)
    void openCustom('61')
    await calls[1].answer('')
    expect(shown().pageList[0]._comIndex_).toBe(_comIndex_)
    void openCustom('62')
    await calls[2].answer('')
    expect(shown().pageList[0]._comIndex_).not.toBe(_comIndex_)
  })

  it('show the last design at once when they open again, even if it can not be reloaded', async () => {
    void openCustom('8')
    await calls[0].answer('eighth', { title: '八' })
    void openCustom('9')
    await calls[1].answer('ninth', { title: '九' })
    void openCustom('8')
    await calls[2].fail()
    expect(shown()).toMatchObject({
      designId: '8',
      pageList: [{ _comIndex_: 'eighth' }],
      pageSettings: { title: '八' },
      pageLoading: false,
    })
  })

  it('stop loading when the page is missing, and keep the blocks of the page shown before', async () => {
    void openCustom('6')
    await calls[0].answer('sixth', { params: { showmenu: '1' } })
    void openCustom('7')
    await calls[1].missing()
    expect(showToast).toHaveBeenCalledWith('当前页面不存在')
    expect(shown()).toMatchObject({ designId: '6', missingId: '7', pageLoading: false, showMenu: { 6: false } })
  })

  it.each([
    [321000, { content: '登录', type: 'login' }],
    [321001, { content: '去首页', type: 'toIndex' }],
  ])('refused with %i offer the way on', async (error, button) => {
    void openCustom(`coloured ${error}`)
    await calls[0].answer('coloured', { background_color: '#6f4fae' })
    void openCustom(`refused ${error}`)
    await calls[1].refuse(error)
    expect(shown()).toMatchObject({ pageList: [{ id: 'notice_modules' }], pageInfo: { notice_modules: button } })
    expect(shown().pageSettings).toEqual({})
    await openCustom(`refused ${error}`)
    expect(calls).toHaveLength(2)
  })

  it('load the page that a preview names', () => {
    void loadDecoratePage(customPage, { previewId: '/12' })
    void loadDecoratePage(customPage, { scene: 'pageId%3D8' })
    expect(calls.map(({ data }) => data.id)).toEqual(['12', '8'])
  })
})

describe('the member centre', () => {
  const open = (force?: boolean) => loadDecoratePage('/pagesMember/index/index', {}, force)

  it('is loaded once, again after a failure, and whenever a refresh asks', async () => {
    void open()
    await calls[0].fail()
    expect(store.state.decorate.vipcenterPage.pageLoading).toBe(false)
    void open()
    await calls[1].answer('head')
    await open()
    expect(calls).toHaveLength(2)
    void open(true)
    expect(calls[2].settings.cache).toBe(1)
  })
})
