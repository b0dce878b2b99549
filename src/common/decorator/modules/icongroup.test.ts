// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { decorator } from '@/common/decorator'
import { store } from '@/store'
import type { DecorateComponent } from '../types'

/**
 * Vitest lifts `vi.mock` above the imports, so the mock function has to be created in `vi.hoisted`
 * to exist by then.
 */
const { getTotal } = vi.hoisted(() => ({ getTotal: vi.fn() }))
vi.mock('@/api', () => ({
  api: { orderApi: { getTotal }, goodApi: { getCartNum: vi.fn() } },
  succeeded: ({ error }: { error: number }) => error === 0,
}))

/**
 * Has to match a link that the module counts for; the coupon link below stands for an icon without
 * a number.
 */
const unpaid = '/pagesOrder/list?status=pay'

const group = (key: string): DecorateComponent<'icongroup'> => ({
  id: 'icongroup',
  _comIndex_: key,
  params: { rownum: 4 },
  style: {},
  data: [
    { text: '待付款', linkurl: unpaid },
    { text: '优惠券', linkurl: '/pagesMember/coupon/list/index' },
  ],
})

it('counts the orders of whoever is logged in, on every group of icons', async () => {
  const module = decorator.getModule('icongroup')
  // Waits for the second group, then reads from the first icon of both groups the number stored
  // under its own link.
  const counts = async () => {
    await vi.waitFor(() => expect(decorator.getPage(12).data.pageInfo.second?.data).toBeTruthy())
    const { first, second } = decorator.getPage(12).data.pageInfo
    return [first, second].map((patch) => (patch?.data as Record<string, unknown>[])[0][unpaid])
  }
  // The total is a string and is expected back as one, while the number shown without a login is a
  // plain 0.
  getTotal.mockResolvedValue({ error: 0, wait_pay: '3' })
  store.commit('login/setLogin', false)
  await Promise.all([module.beforeCreate(group('first'), 12), module.beforeCreate(group('second'), 12)])
  expect(await counts()).toEqual([0, 0])
  expect(getTotal).not.toHaveBeenCalled()

  store.commit('login/setLogin', true)
  // `beforeCreate` is not called again here: the change of login alone has to bring new numbers to
  // both groups. The recount is asynchronous, hence the retries.
  await vi.waitFor(async () => expect(await counts()).toEqual(['3', '3']))
  store.commit('login/setLogin', false)
  await vi.waitFor(async () => expect(await counts()).toEqual([0, 0]))
})
