// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { store } from '@/store'

const { getTotal, checkLogin } = vi.hoisted(() => ({ getTotal: vi.fn(), checkLogin: vi.fn() }))
vi.mock('@/api', async () => ({
  ...(await import('@/api/endpoint')),
  api: { orderApi: { getTotal }, loginApi: { checkLogin } },
}))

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

it('shows the number of orders to a member, and none to a guest', async () => {
  const count = async (key: string) => {
    await (await decorator.loadModule('icongroup')).beforeCreate(group(key), 12)
    const icons = decorator.getPage(12).data.pageInfo[key]?.data as Record<string, unknown>[]
    return icons[0][unpaid]
  }
  getTotal.mockResolvedValue({ error: 0, wait_pay: '3' })
  // Right after the start the login state is unknown.
  checkLogin.mockResolvedValue({ error: 0, success: 1 })
  expect(await count('first')).toBe('3')
  expect(await count('second')).toBe('3')
  store.commit('login/setLogin', false)
  expect(await count('first')).toBe(0)
})
