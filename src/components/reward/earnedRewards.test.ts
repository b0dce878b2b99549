// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { httpGet } from '@/api/request/http'
import { store } from '@/store'
import { earnedRewards } from './earnedRewards'

vi.mock('@/api/request/http')

const packet = { id: 5, scene: 11, money: '6.60', expire_time: '2030-01-01 00:00:00', extend: { blessing: '恭喜' } }
const replies: Record<string, object> = {
  'consumeReward/index/send-reward': {
    error: 0,
    popup_type: '1',
    coupon_info: [],
    credit: '0.00',
    balance: '5',
    reward_array: ['3'],
  },
  'shoppingReward/index/send-reward': {
    error: 0,
    popup_type: '0',
    coupon_info: [],
    credit: 8,
    red_package: '{"money":"6.60"}',
    reward_array: ['2', '4'],
    log_id: 9,
    send_type: '1',
  },
  'red-package/list': { error: 0, list: [packet] },
}

beforeEach(() => {
  vi.mocked(httpGet).mockReset()
  localStorage.setItem('session-id', 'one')
  vi.mocked(httpGet).mockImplementation(async (url) => {
    const path = Object.keys(replies).find((name) => url.includes(name))
    return path ? replies[path] : { error: 404, message: '' }
  })
})

const allow = (consumeReward: boolean, shoppingReward: boolean) =>
  store.commit('setting/setSystemSetting', { plugins: { consumeReward, shoppingReward } })

test.each([
  { moment: 'payment', kinds: ['consumeReward'] },
  { moment: 'receipt', kinds: ['consumeReward', 'shoppingReward'] },
] as const)('at the $moment an order earns $kinds', async ({ moment, kinds }) => {
  allow(true, true)
  expect((await earnedRewards(1, moment)).map(({ activityType }) => activityType)).toEqual(kinds)
})

test('a reward names its points, its money and its red packet, and leaves out what is zero', async () => {
  allow(true, true)
  const [consumption, shopping] = await earnedRewards(2, 'receipt')
  expect(consumption.activityData).toMatchObject({ credit: { number: '' }, balance: { title: '消费奖励', number: 5 } })
  expect(consumption.redpacket).toBeUndefined()
  expect(shopping.activityData).toMatchObject({ credit: { number: 8 }, red_package: { number: '6.60' } })
  expect(shopping.redpacket).toMatchObject({ id: 5, money: '6.60', blessing: '恭喜' })
})

test('a reward that the shop has switched off is not even asked for', async () => {
  allow(false, false)
  expect(await earnedRewards(3, 'receipt')).toEqual([])
  expect(httpGet).not.toHaveBeenCalled()
})
