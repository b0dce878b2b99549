// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { nextTick, shallowRef } from 'vue'
import { pagedRows } from '@/common/pagedList'
import { store } from '@/store'
import { pageOnScreen } from '@/tessaroLib/covers'
import ListPage from './ListPage.vue'

vi.mock('@/shell', async (load) => ({
  ...(await load<object>()),
  pageOf: () => ({ route: { meta: { needLogin: true } }, bar: {} }),
}))
vi.stubGlobal('IntersectionObserver', class { observe() {} disconnect() {} }) // prettier-ignore

const frame = { template: '<div><slot /><slot name="foot" /></div>' }

const open = (answer: () => Promise<{ error: 0; message: string; list: string[] }>, lasts = false) => {
  const isShown = shallowRef(true)
  const rows = pagedRows(answer)
  void rows.load()
  const page = mount(ListPage, {
    props: { list: rows, empty: '暂无记录', lasts },
    slots: { default: () => rows.list.join() },
    global: {
      provide: { [pageOnScreen]: () => isShown.value },
      mocks: { $store: store, $utils: { staticImg: String } },
      stubs: {
        'pull-refresh': frame,
        'page-box': frame,
        'page-loading': { template: '<i>加载中</i>' },
        'default-page': { props: ['title'], template: '<p>{{ title }}</p>' },
      },
    },
  })
  const comeBack = async () => {
    isShown.value = false
    await nextTick()
    isShown.value = true
    await flushPromises()
  }
  return { page, comeBack }
}
const reply = (...list: string[]) => Promise.resolve({ error: 0 as const, message: '', list, total: list.length })

it('says that it is loading, that loading failed, why the mall refuses, and that the list is empty', async () => {
  const answer = vi.fn(() => Promise.reject(new Error('offline')) as ReturnType<typeof reply>)
  const { page, comeBack } = open(answer)
  expect(page.text()).toBe('加载中')
  await flushPromises()
  expect(page.text()).toBe('没有加载出来')
  answer.mockResolvedValue({ error: 131, message: '活动不存在' } as never)
  await comeBack()
  expect(page.text()).toBe('活动不存在')
  answer.mockImplementation(() => reply())
  await comeBack()
  expect(page.text()).toBe('暂无记录')
})

it('never shows the rows of one member to the next', async () => {
  store.state.login.isLogin = true
  const answer = vi.fn(() => reply('first'))
  const { page } = open(answer)
  await flushPromises()
  expect(page.text()).toBe('first')
  store.state.login.isLogin = false
  await nextTick()
  expect(page.text()).toBe('登录后查看')
  answer.mockImplementation(() => new Promise(() => {}))
  store.state.login.isLogin = true
  await nextTick()
  expect(page.text()).toBe('加载中')
})

it('loads a list that lasts again only once it is old', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  store.state.login.isLogin = true
  const answer = vi.fn(() => reply('first'))
  const { comeBack } = open(answer, true)
  await flushPromises()
  await comeBack()
  expect(answer).toHaveBeenCalledTimes(1)
  vi.setSystemTime(Date.now() + 6 * 60_000)
  await comeBack()
  await comeBack()
  expect(answer).toHaveBeenCalledTimes(2)
  vi.useRealTimers()
})
