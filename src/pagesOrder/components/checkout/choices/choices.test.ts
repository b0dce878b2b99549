// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { api } from '@/api'
import type { WarehouseExpressOffer } from '@/api/records/checkout'
import Cell from '@/tessaroLib/components/cell/index.vue'
import { formatDate } from '@/util'
import DateTimePicker from './DateTimePicker.vue'
import { expressFreight } from './expressFreight'

const offer = (radioGroupModel: string, start_weight_price: string, added: string): WarehouseExpressOffer => ({
  id: 1,
  dispatch_id: 1,
  express_company: 'yd',
  express_company_text: '韵达快递',
  calculate_type: 0,
  start_num_price: '99',
  add_num_price: '99',
  start_weight_price,
  add_weight_price: '3',
  radioGroupModel,
  inputModel: { inputValue0: added, inputValue1: '12' },
})

it.each([
  ['0', '8', '2', '（10元）'],
  ['0', '8.1', '2.2', '（10.3元）'],
  ['0', '8', '0', '（首件8元 续件3元）'],
  ['0', '0.00', '', '（包邮）'],
  ['1', '8', '2', '（12元）'],
  ['2', '8', '2', '（包邮）'],
])('in mode %s, %s for the first and %s on top cost %s', (mode, first, added, text) => {
  expect(expressFreight(offer(mode, first, added))).toBe(text)
})

const inDays = (days: number) => formatDate(new Date(Date.now() + days * 86_400_000))
const offered = [0, 1].map((days) => ({ timestemp: inDays(days), date: `${days}`, text: '' }))

it.each([
  { today: ['15:00-18:00'], stored: '', day: 0, spans: ['15:00-18:00'] },
  { today: [], stored: '', day: 1, spans: ['09:00-12:00', '15:00-18:00'] },
  { today: ['15:00-18:00'], stored: `${inDays(1)} 09:00-12:00`, day: 1, spans: ['09:00-12:00', '15:00-18:00'] },
])('offers $spans when today has $today and "$stored" is chosen', async ({ today, stored, day, spans }) => {
  const reply = { error: 0, message: '', date: offered }
  vi.spyOn(api.orderApi, 'getDate').mockReturnValue(Promise.resolve(reply) as never)
  const picker = mount(DateTimePicker, {
    props: { deliveryTime: stored, spanDetail: ['09:00-12:00', '15:00-18:00'], spanDetailNow: today },
    global: { components: { Cell }, mocks: { $store: { state: {} } }, stubs: { transition: true, teleport: true } },
  })
  expect(picker.text()).toContain(stored || '请选择自提时间')
  await picker.getComponent(Cell).trigger('click')
  await flushPromises()
  const times = picker.findAll('ul')[1].findAll('button')
  expect(times.map((time) => time.text())).toEqual(spans)
  const close = () => picker.get('.sheet-panel-close').trigger('click')
  await close()
  expect(picker.emitted('handleTimeOk')?.pop()).toEqual([stored])
  await picker.getComponent(Cell).trigger('click')
  await flushPromises()
  await picker.findAll('ul')[1].findAll('button')[0].trigger('click')
  await close()
  expect(picker.emitted('handleTimeOk')?.pop()).toEqual([`${inDays(day)} ${spans[0]}`])
})
