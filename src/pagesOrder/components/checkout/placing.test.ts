import { expect, test, vi } from 'vitest'
import { api } from '@/api'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { store } from '@/store/orderCreate'
import { createCheckout } from './checkout'
import { place } from './placing'

const goods = { goods_id: 1, option_title: '', total: 1 }
const order = { dispatch_type: '10', address_detail: '文三路398号', pay_price: '45.00', goods_info: [goods] }

test.each([
  ['to the same place', {}, 7],
  ['to another place', { address_detail: '江南大道228号' }, undefined],
  ['that is picked up', { dispatch_type: '20', address_detail: '' }, undefined],
  ['at another price', { pay_price: '40.00' }, undefined],
  ['that was closed', { status: '-1' }, undefined],
])('looks for the order whose answer was lost: one of the same goods %s', async (_case, fields, id) => {
  const listed = { id: 7, sub_shop_id: 0, status: '0', ...order, orderGoods: [goods], ...fields }
  vi.spyOn(api.orderApi, 'createOrder').mockRejectedValue(new Error('No line'))
  vi.spyOn(api.orderApi, 'allOrderList').mockResolvedValue({ error: 0, message: '', list: [listed] } as never)
  store.commit('orderCreate/setPlaced', null)
  const checkout = createCheckout()
  checkout.order = order as unknown as OrderConfirmRecord
  expect((await place(checkout))?.ids[0]).toBe(id)
})
