// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, it, vi } from 'vitest'
import { store } from '@/store'
import GroupsDetail from './detail.vue'

const groupsOrder = vi.hoisted(() => vi.fn())
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { orderApi: { groupsOrder } } }))

const team = (success: string) => ({
  error: 0,
  team_detail: { id: 5, success, is_leader: 1, end_time: '2026-05-01 12:00:01' },
  activity: { status: 0 },
  goods: { id: 7, has_option: '0' },
  crew_list: [],
})

const open = async () => {
  const page = mount(GroupsDetail, {
    shallow: true,
    global: {
      mocks: { $Route: { path: '', query: { team_id: 5 } }, $utils: { staticImg: String } },
      stubs: {
        PageBox: { template: '<div><slot /></div>' },
        PullRefresh: { template: '<div><slot /></div>' },
        Btn: { template: '<button><slot /></button>' },
        DefaultPage: true,
        PageLoading: true,
        TeamState: false,
      },
    },
  })
  await page.vm.load()
  return page
}

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 4, 1, 12) })
  groupsOrder.mockReset()
  store.commit('login/setLogin', true)
})

it('loads a team whose time is up again and again, until the mall has decided about it', async () => {
  for (const success of ['0', '0', '0', '2']) groupsOrder.mockResolvedValueOnce(team(success))
  const page = await open()
  const buttons = () => page.findAll('button').map((button) => button.text())
  expect(buttons()).toEqual(['邀请好友参团'])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(groupsOrder).toHaveBeenCalledTimes(4)
  expect(buttons()).toEqual(['重新开团', '首页逛逛'])
})

it('forgets the team when its member logs out', async () => {
  groupsOrder.mockResolvedValue(team('0'))
  const page = await open()
  store.commit('login/setLogin', false)
  await flushPromises()
  expect(page.vm.team).toBeUndefined()
  expect(page.findComponent({ name: 'GuestNotice' }).exists()).toBe(true)
})
