// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { store } from '@/store'
import MapPicker from './MapPicker.vue'

const points = [1, 2].map((id) => ({ id, title: `${id}号自提点`, address: '', distance: 0, mobile: '' }))

it.each([
  { mall: 'one shop', is_merchant: false, chosen: { address_id: 2, cacheAddressId: { 20: 2 } } },
  { mall: 'several merchants', is_merchant: true, chosen: { merchant_address_id: { 7: 2, 8: 5 } } },
])('keeps the point chosen for the order in a mall of $mall', async ({ is_merchant, chosen }) => {
  const info = { dispatch_type: '20' as const, address_id: 1, merchant_address_id: { 7: 1, 8: 5 } }
  store.commit('orderCreate/setOrderCreateInfo', info)
  const picker = mount(MapPicker, {
    props: { is_choose: true, shopId: 7 },
    global: {
      mocks: {
        $store: store,
        $utils: { is_merchant },
        $api: { goodApi: { getVerifyPoint: async () => ({ error: 0, data: points }) } },
      },
      stubs: { transition: true, teleport: true },
    },
  })
  const choose = async (position: number) => {
    await picker.vm.showMapPicker({ goods_id: 3, longitude: '', latitude: '', title: '自提点' })
    await flushPromises()
    await picker.findAll('.map-picker-point')[position].trigger('click')
  }
  await choose(0)
  expect(picker.emitted('getData')).toBeUndefined()
  await choose(1)
  expect(picker.emitted('getData')).toHaveLength(1)
  expect(store.state.orderCreate).toMatchObject({ ...info, ...chosen })
})
