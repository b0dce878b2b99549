// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { api } from '@/api'
import type { VerifyPointRecord } from '@/api/records/verifyPoint'
import { store } from '@/store/orderCreate'
import MapPicker from './MapPicker.vue'

vi.mock('@/shell', async (original) => ({ ...(await original<object>()), isOnScreen: () => true }))

const points = [1, 2].map((id) => ({ id, title: `${id}号自提点` }) as VerifyPointRecord)

it.each([
  { mall: 'one shop', shop_type: '10', chosen: { address_id: 2 } },
  { mall: 'several merchants', shop_type: '20', chosen: { merchant_address_id: { 7: 2, 8: 5 } } },
])('keeps the point chosen for the order in a mall of $mall', async ({ shop_type, chosen }) => {
  store.state.setting.systemSetting.shop_type = shop_type
  vi.spyOn(api.goodApi, 'getVerifyPoint').mockResolvedValue({ error: 0, message: '', data: points })
  const info = { dispatch_type: '20' as const, address_id: 1, merchant_address_id: { 7: 1, 8: 5 } }
  store.commit('orderCreate/setOrderCreateInfo', info)
  const picker = mount(MapPicker, {
    props: { is_choose: true, shopId: 7 },
    global: { mocks: { $store: store }, stubs: { transition: true, teleport: true } },
  })
  const choose = async (position: number) => {
    await picker.vm.showMapPicker({ goods_id: 3, longitude: '', latitude: '', title: '自提点' })
    await flushPromises()
    await picker.findAll('.map-picker-point')[position].trigger('click')
  }
  await choose(0)
  expect(picker.emitted('choose')).toBeUndefined()
  await choose(1)
  expect(picker.emitted('choose')).toEqual([[chosen]])
})
