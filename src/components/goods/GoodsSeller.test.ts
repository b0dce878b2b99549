// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, it, vi } from 'vitest'
import type { FormField } from '@/api/records/form'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { store } from '@/store/quickPurchase'
import GoodsSeller from './GoodsSeller.vue'

const { getGoodOptions } = vi.hoisted(() => ({ getGoodOptions: vi.fn() }))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { goodApi: { getGoodOptions } } }))

const goods = { id: 7, type: '0', has_option: '1', stock: 9, price: '10.00', ext_field: {} }
const activity = { groups: { rules: { success_num: 2 }, activity_stock: 5 } }
const info = { data: { goods, buy_num: 0 }, activity, perm: { buy: 1 } } as unknown as GoodsDetailInfo

const toggle = vi.fn()
const renew = vi.fn()
const GoodsPicker = {
  data: () => ({ showmodal: false }),
  methods: {
    toggle(this: { showmodal: boolean }, ...how: unknown[]) {
      this.showmodal = !this.showmodal
      toggle(...how)
    },
    close(this: { showmodal: boolean }) {
      this.showmodal = false
    },
    renew,
  },
  template: '<div><slot /></div>',
}
const draw = async (props = {}) => {
  const wrapper = mount(GoodsSeller, {
    props: { info, ...props },
    global: { mocks: { $utils: { media: String } }, stubs: { GoodsPicker, Btn: true } },
  })
  await flushPromises()
  return wrapper
}
const open = async (props = {}) => (await draw(props)).vm
const held = () => store.state.quickPurchase

beforeEach(() => {
  vi.clearAllMocks()
  store.commit('login/setLogin', true)
  getGoodOptions.mockImplementation(async (asked: object) => ({ error: 0, spec: [], options: {}, asked }))
})

it('forgets a team that the shopper did not join after all', async () => {
  const seller = await open()
  await seller.sell({ btn: 'buy', activeName: 'groups', is_join: '1', team_id: 5, ladder: 2 })
  expect(held().optionsInfo).toMatchObject({ activeName: 'groups', is_join: '1', team_id: 5, ladder: 2 })
  seller.picker().close()
  await seller.sell({ btn: 'buy', activeName: 'groups' })
  expect(held().optionsInfo.activeName).toBe('groups')
  for (const field of ['is_join', 'team_id', 'ladder']) expect(held().optionsInfo).not.toHaveProperty(field)
  seller.picker().close()
  await seller.sell({ btn: 'buy' })
  expect(held().optionsInfo).toMatchObject({ activeName: undefined, asked: { is_original_buy: '1' } })
})

it('opens the picker at once, and fills it when the options have loaded, also after a retry', async () => {
  getGoodOptions.mockRejectedValue({ status: 0 })
  const seller = await open()
  seller.openPicker('spec')
  expect(toggle).toHaveBeenCalledOnce()
  await flushPromises()
  expect([seller.isLost, held().detailInfo]).toEqual([true, null])
  getGoodOptions.mockResolvedValue({ error: 0, spec: [], options: {} })
  await seller.fillPicker()
  expect([seller.isLost, held().detailInfo?.data.goods.id]).toEqual([false, 7])
})

it('keeps an open picker and its filled-in form when the product is loaded again', async () => {
  const wrapper = await draw()
  wrapper.vm.openPicker('spec')
  store.commit('form/setFormContent', [{ type: 'text' } as unknown as FormField])
  await wrapper.setProps({ info: { ...info, data: { ...info.data, goods: { ...info.data.goods, stock: 2 } } } })
  await flushPromises()
  expect([wrapper.vm.picker().showmodal, held().detailInfo?.data.goods.stock]).toEqual([true, 2])
  expect(store.state.form.form.content).toHaveLength(1)
  expect(renew).toHaveBeenCalled()
})

it.each([
  [{ groups: { rules: { single_buy: '0' } } }, ['groups']],
  [{ groupsFission: {} }, ['groupsFission']],
  [{ seckill: {} }, ['alone', 'seckill']],
])('loads the options at the normal price only where the product is also sold alone: %j', async (activity, sets) => {
  const seller = await open({ info: { ...info, activity } })
  expect(Object.keys(seller.sets)).toEqual(sets)
})

it('loads the options that the mall offers to this team', async () => {
  await open({ teamId: 5 })
  expect(getGoodOptions.mock.calls).toMatchObject([[{ goods_id: 7, team_id: 5 }]])
})

it.each<[before: object, after: object, activeName: 'groups' | undefined, isOpen: boolean]>([
  [activity, {}, 'groups', false],
  [activity, {}, undefined, true],
  [{}, activity, undefined, true],
  [{}, { groups: { rules: { single_buy: '0' } } }, undefined, false],
  [{}, { groupsFission: {} }, undefined, false],
  [{}, { presell: {} }, undefined, false],
  [{ presell: {} }, {}, undefined, false],
])('from %j to %j, the picker for %s stays open: %s', async (before, after, activeName, isOpen) => {
  const wrapper = await draw({ info: { ...info, activity: before } })
  wrapper.vm.openPicker('buy', { activeName })
  await wrapper.setProps({ info: { ...info, activity: after } as GoodsDetailInfo })
  expect(wrapper.vm.picker().showmodal).toBe(isOpen)
})

it('gives the price of a flash sale that begins while the picker is open', async () => {
  const wrapper = await draw({ info: { ...info, activity: {} } })
  const { vm: seller } = wrapper
  for (const [mode, activeName] of [
    ['buy', 'seckill'],
    ['add', undefined],
  ] as const) {
    await wrapper.setProps({ info: { ...info, activity: {} } })
    seller.openPicker(mode)
    await wrapper.setProps({ info: { ...info, activity: { seckill: {} } } as unknown as GoodsDetailInfo })
    await flushPromises()
    expect(held().optionsInfo.activeName).toBe(activeName)
    seller.picker().close()
  }
})
