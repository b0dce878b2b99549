// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import AddressPicker from './Index.vue'

it('opens at the last known level when the address brings a region that it does not know', async () => {
  const picker = mount(AddressPicker, {
    global: {
      mocks: { $utils: { px2rpx: String }, $store: { state: { areaBottom: 0 } } },
      stubs: { btn: true },
    },
  })
  const tap = (name: string) =>
    picker
      .findAll('button')
      .find((button) => button.text() === name)!
      .trigger('click')
  await picker.vm.togglePicker()
  await flushPromises()
  for (const name of ['浙江省', '杭州市', '西湖区']) await tap(name)
  expect(picker.emitted('change')).toHaveLength(1)

  await picker.setProps({ addressList: [{ name: '浙江省' }, { name: '无此市' }] })
  expect(picker.text()).toContain('选择城市')
  expect(picker.text()).toContain('宁波市')
})
