// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'
import { moment } from '@/api/request/unasked'
import { decorator } from '@/decorator'
import { store } from './index'

const memberApi = vi.hoisted(() => ({
  getUserInfo: vi.fn(),
  changeUserInfo: vi.fn(),
  getAppMsgCount: vi.fn(),
  checkAppVersion: vi.fn(),
}))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { memberApi } }))

const profile = (nickname: string) => ({
  avatar: 'avatars/01.png',
  nickname,
  birth_year: '1995',
  birth_month: '5',
  birth_day: '21',
  province: '浙江省',
  city: '杭州市',
})

beforeEach(() => {
  vi.resetAllMocks()
  memberApi.changeUserInfo.mockResolvedValue({ error: 0 })
})

it('saves a changed profile with the other fields of the back end, and nothing if these can not be loaded', async () => {
  store.commit('login/setUserInfo', { id: 1, ...profile('上一位') })
  memberApi.getUserInfo.mockResolvedValueOnce({ error: 0, data: { id: 2, balance: '8.00', ...profile('小林') } })
  await store.dispatch('member/changeUserInfo', { city: '宁波市' })
  expect(memberApi.changeUserInfo.mock.calls).toEqual([[{ ...profile('小林'), city: '宁波市' }]])
  expect(store.state.login.userInfo).toMatchObject({ id: 2, nickname: '小林', city: '宁波市' })

  memberApi.getUserInfo.mockResolvedValueOnce({ error: 1, message: '系统繁忙' })
  await store.dispatch('member/changeUserInfo', { city: '温州市' })
  expect(memberApi.changeUserInfo).toHaveBeenCalledOnce()
})

it.each([
  ['has it, in its own way of writing', { avatar: 'uploads/9.png' }, true],
  ['has still the former one', {}, false],
])('a portrait whose reply was lost is saved if the mall %s', async (_what, now, isSaved) => {
  vi.useFakeTimers()
  const reply = { error: 0, data: { id: 1, ...profile('小林') } }
  memberApi.getUserInfo.mockResolvedValueOnce(reply)
  memberApi.getUserInfo.mockResolvedValue({ ...reply, data: { ...reply.data, ...now } })
  memberApi.changeUserInfo.mockRejectedValue({ message: '', status: 0 })
  const saving = store.dispatch('member/changeUserInfo', { avatar: 'https://mall.example/uploads/9.png' })
  await vi.runAllTimersAsync()
  vi.useRealTimers()
  expect(await saving).toBe(isSaved)
})

it('checks for updates by itself, so that nobody reads of a check that got lost', async () => {
  memberApi.checkAppVersion.mockImplementation(() => Promise.resolve({ error: 1, isUnasked: moment().isUnasked }))
  expect(await store.dispatch('member/checkUpdate')).toMatchObject({ isUnasked: true })
})

it('counts unread messages up to 99', async () => {
  for (const [count, shown] of [
    [99, 99],
    ['100', '99+'],
    [0, 0],
  ]) {
    memberApi.getAppMsgCount.mockResolvedValueOnce({ error: 0, count })
    await store.dispatch('member/getAppMsgCount')
    expect(store.state.member.appMsgCount).toBe(shown)
  }
})

it('shows nothing of a former member, even if the new one can not be loaded', async () => {
  const page = decorator.getPage('vipCenter')
  const head = () => page.data.pageInfo.member?.info
  store.commit('login/setLogin', true)
  store.commit('login/setUserInfo', { id: 1 })
  memberApi.getUserInfo.mockResolvedValueOnce({
    error: 0,
    data: { id: 1, ...profile('小林'), mobile: '13800000001', balance: '8.00', coupon_total: 4 },
    gift_card: { active_count: 2 },
  })
  await page.getUserInfo()
  expect(head()).toMatchObject({ nickname: '小林', money: '8.00', coupon: '4', gift_card_count: 2 })
  expect(page.data.pageInfo.bindmobile?.params).toMatchObject({ show: false })

  store.commit('login/setUserInfo', { id: 2 })
  memberApi.getUserInfo.mockResolvedValueOnce({ error: 1 })
  await page.getUserInfo()
  expect(head()).toMatchObject({ nickname: '', money: '', gift_card_count: '' })
  expect(head()?.coupon).toBeUndefined()
  expect(page.data.pageInfo.bindmobile).toBeUndefined()
})
