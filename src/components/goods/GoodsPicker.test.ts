// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { beforeEach, expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { store } from '@/store/quickPurchase'
import type { OptionSet } from '@/store/quickPurchase'
import GoodsPicker from './GoodsPicker.vue'
import type { GoodsPickerEvent } from './picker/events'

const value = (id: string) => ({ id, title: `value ${id}`, thumb: '' })
const options: OptionSet = {
  spec: [{ title: '颜色', items: [value('1'), value('2')] }],
  options: {
    1: { id: 101, price: '10.00', original_price: '0', stock: 3, thumb: '' },
    2: { id: 102, price: '12.00', original_price: '0', stock: 9, thumb: '' },
  },
}
const hold = (id: number, goods: object = {}, info: object = {}) => {
  const data = {
    goods: { id, type: '0', has_option: '1', stock: 12, price: '10.00', ext_field: {}, ...goods },
    buy_num: 0,
  }
  store.commit('quickPurchase/setOptionsInfo', options)
  store.commit('quickPurchase/setGoodDetail', { data, ...info } as GoodsDetailInfo)
}

const open = () => {
  const wrapper = mount(GoodsPicker, {
    global: {
      mocks: { $store: store, $utils: { media: String } },
      stubs: { PickMask: { template: '<div><slot /></div>' }, Btn: true, ButtonGroup: true },
    },
  })
  const picker = wrapper.vm
  const events = () => (wrapper.emitted<[GoodsPickerEvent]>('custom-event') ?? []).map(([event]) => event)
  /** The option and the quantity that the picker reported last. */
  const ordered = () => {
    const last: { choose?: string; changeNum?: number } = {}
    for (const { type, data } of events()) {
      if (type === 'choose') last.choose = data.data
      if (type === 'changeNum') last.changeNum = data.total
    }
    return [last.choose, last.changeNum]
  }
  return { picker, ordered, events }
}

beforeEach(() => hold(7))

it('reports what it shows: at each opening, and where a choice lowers the quantity', () => {
  const { picker, ordered } = open()
  picker.toggle()
  expect(ordered()).toEqual(['', 1])
  picker.chooseItem(0, '2')
  picker.changeTotal(5)
  expect(ordered()).toEqual(['2', 5])
  // Only three pieces are left of option 1.
  picker.chooseItem(0, '1')
  expect(ordered()).toEqual(['1', 3])
  picker.close()
  picker.toggle('spec')
  expect(ordered()).toEqual(['1', 1])
})

it('lowers the quantity when less is left of the same product, and forgets an option that has sold out', () => {
  const { picker, ordered } = open()
  picker.toggle()
  picker.chooseItem(0, '2')
  picker.changeTotal(5)
  for (const [stock, expected] of [
    [4, ['2', 4]],
    [0, ['', 1]],
  ] as const) {
    const left = { ...options.options, 2: { ...options.options![2], stock } }
    store.commit('quickPurchase/setOptionsInfo', { ...options, options: left })
    picker.renew()
    expect(ordered()).toEqual(expected)
  }
})

it('forgets the choice when it opens for another product, or on the terms of an activity', () => {
  const { picker, ordered } = open()
  picker.toggle()
  picker.chooseItem(0, '2')
  picker.close()
  store.commit('quickPurchase/setOptionsInfo', { ...options, activeName: 'groups' })
  picker.toggle('buy')
  expect(ordered()).toEqual(['', 1])
  picker.close()
  hold(8)
  picker.toggle()
  expect(ordered()).toEqual(['', 1])
})

it('keeps the choice when a flash sale begins, as far as its limits allow, and each time that it begins anew', () => {
  const { picker, ordered } = open()
  const activity_stock = 9
  const rules = { limit_type: '1', limit_num: 3 }
  const seckill = { activity_stock, rules, goods_info: { 101: {}, 102: {} } }
  const activity = { seckill: { activity_price: '6.00', activity_stock } }
  const sold = Object.entries(options.options!).map(([key, option]) => [key, { ...option, activity }])
  for (const value of ['2', '1']) {
    hold(7)
    picker.toggle('buy')
    picker.chooseItem(0, value)
    picker.changeTotal(5)
    hold(7, {}, { activity: { seckill } })
    store.commit('quickPurchase/setOptionsInfo', {
      ...options,
      options: Object.fromEntries(sold),
      activeName: 'seckill',
    })
    picker.renew()
    expect([...ordered(), picker.optionPrice.price]).toEqual([value, 3, '6.00'])
    picker.close()
  }
})

it('reports the team and its chosen size when a button is tapped', () => {
  hold(9, {}, { activity: { groups: { inner_type: '1', rules: { success_num: { 1: 2, 2: 5 } } } } })
  store.commit('quickPurchase/setOptionsInfo', { ...options, activeName: 'groups' })
  const { picker, events } = open()
  picker.toggle('buy')
  picker.clickLevel(2)
  picker.addCart('buy')
  const extend_params = { is_join: '0', is_ladder: '1', ladder: 2 }
  expect(events().slice(-1)).toEqual([{ type: 'clickBtn', data: { type: 'buy', is_origin: false, extend_params } }])
})
