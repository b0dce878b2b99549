// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent, PageKey, PageType, DecoratePage } from '@/api/records/design/types'
import { store } from '@/store'
import { decorator } from '.'
import { createPageList, setPageTopHeight } from './pageList'

vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: {} }))

const turnEnds = () => vi.advanceTimersByTimeAsync(0)

beforeEach(() => {
  vi.useFakeTimers()
})

const goods = (key: string, title = ''): DecorateComponent<'goods'> => ({
  id: 'goods',
  type: 'goods',
  _comIndex_: key,
  params: { goodstype: '0', salestext: title },
  style: {},
  data: [],
})

/** Creates blocks of which the tests need only the kind and the place. */
const block = (id: string, fields: object = {}) => ({ id, type: id, _comIndex_: id, ...fields }) as DecorateComponent

const designOf = (...content: DecorateComponent[]): DecoratePage => ({ error: 0, page: { content } })

describe('page objects', () => {
  it.each<[PageKey, PageType]>([
    [{ path: '/pages/index/index' }, 10],
    [{ path: '/pagesMerchant/index/goods' }, 'merchant'],
    [20, 20],
    [0, 0],
    [{ path: '/pagesOrder/list' }, -1],
  ])('finds the page of %o', (key, type) => {
    expect(decorator.getPageType(key)).toBe(type)
  })

  it('restore their state from the store after a reload', () => {
    const pageInfo = { gotop: { params: { gotopheight: 300 } } }
    store.commit('decorate/goodDetailPage/updateState', { pageInfo })
    decorator.initStatus()
    expect(decorator.getPage('goodDetail').data.pageInfo).toEqual(pageInfo)
  })
})

describe('the state that a page copies to the store', () => {
  const page = decorator.getPage('vipCenter')
  const commits = vi.fn()
  store.subscribe(({ type, payload }) => type === 'decorate/vipcenterPage/updateState' && commits(payload))

  beforeEach(async () => {
    await turnEnds()
    commits.mockClear()
  })

  it('is committed once for each tick, or at once with `now`', async () => {
    page.setData({ pageSettings: { title: '会员' } })
    void page.setPageInfo({ goods: { show: false } })
    expect(commits).not.toHaveBeenCalled()
    await turnEnds()
    expect(commits).toHaveBeenCalledOnce()
    expect(commits.mock.calls[0][0]).toMatchObject({
      pageSettings: { title: '会员' },
      pageInfo: { goods: { show: false } },
    })

    page.data.pageSettings.title = '改'
    expect(store.state.decorate.vipcenterPage.pageSettings.title).toBe('会员')
    page.setData({ designId: '7' })
    page.setData(['pageSettings'], true)
    expect(commits).toHaveBeenLastCalledWith({ designId: '7', pageSettings: { title: '改' } })
  })

  it('merges objects and replaces lists', async () => {
    const key = 'menu_1'
    await page.setPageInfo({ [key]: { params: { height: 100, top: { left: 1 } }, data: [1, 2, 3] } })
    await page.setPageInfo({ [key]: { params: { top: { right: 2 } }, data: [4] } })
    await page.setPageInfo({ [key]: { params: null } })
    expect(page.data.pageInfo[key]).toEqual({ params: { height: 100, top: { left: 1, right: 2 } }, data: [4] })
  })

  it('consists of new objects only where it has changed', async () => {
    await page.setPageInfo({ gotop: { show: false }, layer: { show: true } })
    await turnEnds()
    const { gotop, layer } = store.state.decorate.vipcenterPage.pageInfo
    commits.mockClear()
    await page.setPageInfo({ gotop: { show: false } })
    await turnEnds()
    expect(commits).not.toHaveBeenCalled()

    await page.setPageInfo({ layer: { show: false } })
    await turnEnds()
    const { pageInfo } = store.state.decorate.vipcenterPage
    expect(pageInfo.layer).toEqual({ show: false })
    expect(pageInfo.layer).not.toBe(layer)
    expect(pageInfo.gotop).toBe(gotop)
  })

  it('resets every form to its own fields', async () => {
    page.keepForm('form_1', [{ id: 'name' }])
    page.keepForm('form_2', [{ id: 'city' }])
    await page.setPageInfo({
      form_1: { data: [{ id: 'name', value: 'Li' }] },
      form_2: { data: [{ id: 'city', value: 'Xi' }] },
    })
    page.clearForms()
    expect(page.data.pageInfo).toMatchObject({ form_1: { data: [{ id: 'name' }] }, form_2: { data: [{ id: 'city' }] } })
  })
})

describe('a design', () => {
  it('gets keys, places, complete picture addresses and a menu', () => {
    const picture = { imgurl: 'https://shop.test/a.png', child: { a: { text: '一' }, b: { text: '二' } } }
    const list = createPageList(
      designOf(
        block('topmenu'),
        block('banner', { _comIndex_: '', data: [picture] }),
        block('gotop', { show: true }),
        block('picture', { _comIndex_: 'kept' }),
      ),
      10,
    )
    expect(list.map(({ id, istop, isbottom, isfixed }) => [id, istop, isbottom, isfixed])).toEqual([
      ['topmenu', 1, undefined, undefined],
      ['banner', undefined, undefined, undefined],
      ['gotop', undefined, undefined, 1],
      ['picture', undefined, undefined, undefined],
      ['diymenu', undefined, 1, undefined],
    ])
    expect(list[1]).toMatchObject({
      _comIndex_: expect.stringMatching(/^_com_idx__10_banner_1_/),
      data: [{ child: [{ text: '一' }, { text: '二' }] }],
    })
    expect(list[2].show).toBe(false)
    expect(list[3]._comIndex_).toBe('kept')
  })

  it.each([
    [321000, '需要登录后浏览'],
    [321001, '暂无浏览权限，请联系商城管理员'],
  ])('refused with %i is a notice', (error, tip) => {
    expect(createPageList({ error })).toMatchObject([{ id: 'notice_modules', tip }])
  })

  it('is sorted into the body and the places around it', async () => {
    const page = decorator.getPage('commission')
    page.setPageList([
      block('topmenu', { istop: 1 }),
      block('fixedsearch', { istop: 2 }),
      goods('goods_1'),
      block('banner', { istop: '0' }),
      block('diymenu', { isbottom: 1 }),
      block('gotop', { isfixed: 1 }),
    ])
    await turnEnds()
    const { isTop, pageList, isBottom, isFixed, pageTopHeight, pageBottomHeight } = store.state.decorate.commissionPage
    expect([isTop, pageList, isBottom, isFixed].map((blocks) => blocks.map(({ id }) => id))).toEqual([
      ['fixedsearch', 'topmenu', 'banner'],
      ['goods'],
      ['diymenu'],
      ['gotop'],
    ])
    expect([pageTopHeight, pageBottomHeight]).toEqual([172, 100])
    expect(setPageTopHeight(isTop, { topmenu: { show: false } })).toBe(92)
  })
})

describe('the bottom menu', () => {
  it('names the pages that it leads to', async () => {
    const link = (target_url: string, ...child: string[]) => ({
      text: '',
      target_url,
      child: child.map((url) => ({ text: '', target_url: url })),
    })
    const items = [link('/pages/index/index'), link('/pagesMember/a', ' /pagesCart/index.x', 'https://other.test')]
    const [menu] = createPageList({}) as DecorateComponent<'diymenu'>[]
    decorator.updateMenu({ ...menu, items }, 10)
    await turnEnds()
    expect(Object.keys(store.state.decorate.tabbarPages)).toEqual(['/pages/index/index', '/pagesCart/index^x'])
    expect(store.state.decorate.othersPage.isBottom).toHaveLength(1)
  })
})
