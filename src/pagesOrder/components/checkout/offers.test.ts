import { expect, test, vi } from 'vitest'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { dispatch } from '@/api/records/order'
import { store } from '@/store/orderCreate'
import { timesOf } from './offers'

test.each([
  ['2026-05-01 15:00-18:00', true],
  ['2026-05-01 12:00-15:00', false],
  ['2026-04-30 15:00-18:00', false],
  ['2026-05-02 12:00-15:00', true],
])('of the chosen times, %s is still open: %s', async (time, isOpen) => {
  vi.useFakeTimers({ now: new Date('2026-05-01 15:30') })
  const hours = { span_detail: ['12:00-15:00', '15:00-18:00'], span_detail_now: ['15:00-18:00'] }
  const order = { dispatch_type: dispatch.pickUp } as OrderConfirmRecord
  store.commit('orderCreate/setOrderCreateInfo', { deliveryTime: time, merchant_delivery_time: { 7: time } })
  expect(await timesOf({ ...order, dispatch_verify_delivery_time_settings: hours })).toMatchObject({
    deliveryTime: isOpen ? time : '',
  })
  const shop = { sub_shop_id: 7, verify_setting: hours } as never
  expect(await timesOf({ ...order, sub_shop: [shop] })).toMatchObject({
    merchant_delivery_time: isOpen ? { 7: time } : {},
  })
})
