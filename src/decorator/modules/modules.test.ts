// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { createPageList } from '../pageList'
import { DiymenuModule } from './diymenu'

const { getCartNum, getUserInfo, decorateNewMenu, getFormDetail, getNotice } = vi.hoisted(() => ({
  getUserInfo: vi.fn(),
  getFormDetail: vi.fn(),
  getCartNum: vi.fn(),
  decorateNewMenu: vi.fn(),
  getNotice: vi.fn(),
}))
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: {
    goodApi: { getCartNum },
    memberApi: { getUserInfo },
    decorateApi: { decorateNewMenu, getFormDetail, getNotice },
  },
}))

beforeEach(() => {
  vi.useFakeTimers({ now: 0 })
  vi.clearAllMocks()
})

describe('blocks that are about to show', () => {
  const notice = (key: string): DecorateComponent<'notice'> => ({
    id: 'notice',
    type: 'notice',
    _comIndex_: key,
    params: {},
    style: {},
    data: [],
  })

  it('load their data, after which the list checks for room', async () => {
    const loader = { checkPageList: vi.fn() }
    getNotice.mockResolvedValueOnce({ error: 0, list: [{ id: 1, title: '上新', link: '' }] })
    getNotice.mockRejectedValueOnce(new Error('offline'))
    decorator.onGetMorePageList([notice('notice_1'), notice('notice_2')], loader, 20)
    await vi.advanceTimersByTimeAsync(0)
    const { notice_1, notice_2 } = decorator.getPage(20).data.pageInfo
    expect(notice_1).toEqual({ data: [{ id: 1, title: '上新', linkurl: '' }], show: true })
    expect(notice_2).toEqual({ data: [], show: false })
    expect(loader.checkPageList).toHaveBeenCalledTimes(2)
  })
})

describe('a custom form', () => {
  it.each([
    ['finds the answers of a member whose session had ended', 1, '李雷'],
    ['starts anew for another member', 2, ''],
  ])('%s', async (_, next, answer) => {
    const form = { id: 'diyform', _comIndex_: `form_${next}`, params: {} } as DecorateComponent
    const loads = async (isLogin: boolean, isShown: boolean) => {
      store.commit('login/setLogin', isLogin)
      decorator.onGetMorePageList([form], { checkPageList: vi.fn() }, 0, isShown)
      await vi.advanceTimersByTimeAsync(0)
      await vi.dynamicImportSettled()
    }
    const fields = (value: string) => [{ id: 'singlelinetext', params: { value } }]
    getFormDetail.mockResolvedValue({ error: 0, data: { content: JSON.stringify(fields('')) } })
    getUserInfo.mockResolvedValue({ error: 0, data: { id: next } })
    store.commit('login/setUserInfo', { id: 1 })
    await loads(true, false)
    await decorator.getPage(0).setPageInfo({ [form._comIndex_]: { data: fields('李雷') } })
    await loads(false, true)
    await loads(true, true)
    expect(decorator.getPage(0).data.pageInfo[form._comIndex_]?.data).toEqual(fields(answer))
  })
})

describe('the bottom menu', () => {
  const diymenu = decorator.getModule('diymenu')
  const badges = () =>
    ([0, 10, 11, 12, 20, -1] as const).map((page) => decorator.getPage(page).data.pageInfo.diymenu?.cart_num)

  it('shows the cart count on every page, and 0 to a guest', async () => {
    getCartNum.mockResolvedValue({ error: 0, count: '5' })
    store.commit('login/setLogin', true)
    await diymenu.getCartNum()
    expect(badges()).toEqual([5, 5, 5, 5, 5, 5])
    expect(decorator.getPage('goodDetail').data.pageInfo.detail_navbar?.params?.badge).toBe(5)
    store.commit('login/setLogin', false)
    await diymenu.getCartNum()
    expect(badges()).toEqual([0, 0, 0, 0, 0, 0])
    store.commit('login/setLogin', true)
    await diymenu.getCartNum()
    expect(badges()).toEqual([5, 5, 5, 5, 5, 5])

    // After a reload the pages still show a count, but the module has forgotten it.
    getCartNum.mockResolvedValue({ error: 0, count: '0' })
    await new DiymenuModule().getCartNum()
    expect(badges()).toEqual([0, 0, 0, 0, 0, 0])
  })

  it('is a different one on custom pages, and stays when the request fails', async () => {
    const item = { text: '首页', target_url: '/pages/index/index', child: [] }
    const items = [item, { text: '更多', target_url: [] }]
    decorateNewMenu.mockResolvedValueOnce({ error: 0, menu: { content: { cart_number: '0', items } } })
    await diymenu.getDiymenu({ path: '/pagesCustom/index/index' })
    decorateNewMenu.mockRejectedValueOnce(new Error('offline'))
    await expect(diymenu.getDiymenu(10)).resolves.toBeUndefined()
    expect(decorateNewMenu.mock.calls.map(([page]) => page)).toEqual([{ type: 0 }, { type: 10 }])
    expect(decorator.getPage('custom').data.pageInfo.diymenu?.items).toEqual([
      item,
      { text: '更多', target_url: '', child: [] },
    ])
  })
})

describe('the follow bar', () => {
  const week = 7 * 24 * 60 * 60 * 1000
  const followbar = decorator.getModule('followbar')
  const bar = (showtype: string): DecorateComponent<'followbar'> => ({
    id: 'followbar',
    type: 'followbar',
    _comIndex_: 'followbar',
    params: { showtype },
    style: {},
  })
  const isShown = () => decorator.getPage(12).data.pageInfo.followbar?.show

  it.each([
    ['2', false],
    ['1', true],
  ])('of type %s, once closed, shows on the next load: %s', (showtype, shows) => {
    store.commit('login/setUserInfo', { id: 8 })
    const page = decorator.getPage(12)
    page.setPageList(createPageList({ error: 0, page: { content: [bar(showtype)] } }))
    followbar.close(12, showtype)
    expect(isShown()).toBe(false)
    followbar.beforeCreate(bar(showtype), 12)
    expect(isShown()).toBe(shows)
    vi.setSystemTime(week + 1)
    followbar.closeFollowbar(12)
    expect(isShown()).toBe(true)
  })
})

describe('the pop-up advert', () => {
  const advs = decorator.getModule('advs')
  const advert = (fields: object): DecorateComponent<'advs'> => ({
    id: 'advs',
    type: 'advs',
    _comIndex_: 'advs',
    items: [{}],
    style: 'default',
    is_open: '1',
    ...fields,
  })
  const { data } = advs

  it('shows again only after its interval, and counts down only while it is visible', () => {
    localStorage.setItem('advsCloseTime', '1')
    const held = advert({ show_type: 1, intervals: 30, shudown_time: 5 })
    vi.setSystemTime(10 * 60000)
    advs.setShow(null)
    advs.init(held)
    vi.advanceTimersByTime(6000)
    expect(data.show).toBe(false)
    expect(localStorage.getItem('advsCloseTime')).toBe('1')

    vi.setSystemTime(31 * 60000)
    advs.setShow(null)
    advs.init(held)
    vi.advanceTimersByTime(9000)
    advs.countDown(true)
    vi.advanceTimersByTime(4000)
    advs.countDown(false)
    vi.advanceTimersByTime(9000)
    expect(data).toMatchObject({ show: true, leftTime: 1 })
    advs.countDown(true)
    vi.advanceTimersByTime(1000)
    expect(data.show).toBe(false)
  })

  it('stays closed without a picture', () => {
    advs.setShow(null)
    advs.init(advert({ items: [] }))
    expect(data.show).toBe(false)
  })

  it('is decided once: later pages neither show it again nor restart its countdown', () => {
    advs.setShow(null)
    advs.init()
    advs.init(advert({}))
    expect(data.show).toBe(false)
  })
})
