// @vitest-environment jsdom
import { flushPromises, shallowMount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { store } from '@/store'
import GoodsLike from './GoodsLike.vue'

const goodList = vi.hoisted(() => vi.fn())
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { goodApi: { goodList } } }))

it('shows the prices of a member once the guest has logged in', async () => {
  for (const price of ['99', '88']) goodList.mockResolvedValueOnce({ error: 0, list: [{ id: 1, price }] })
  store.commit('login/setLogin', false)
  const { vm } = shallowMount(GoodsLike, { global: { mocks: { $store: store } } })
  await flushPromises()
  expect(vm.list).toMatchObject([{ price: '99' }])
  store.commit('login/setLogin', true)
  await flushPromises()
  expect(vm.list).toMatchObject([{ price: '88' }])
})
