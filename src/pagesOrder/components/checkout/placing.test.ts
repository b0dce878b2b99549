import { expect, test, vi } from 'vitest'
import { api } from '@/api'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { createCheckout } from './checkout'
import { place } from './placing'

const goods = { goods_id: 1, option_title: '', total: 1 }
const order = { dispatch_type: '10', address_detail: '文三路398号', pay_price: '45.00', goods_info: [goods] }

/** Places the order while the answer is lost, and this order is listed then, or was before. */
const placeUnheard = async (fields: object, wasThere = false) => {
  vi.useFakeTimers()
  const listed = { sub_shop_id: 0, status: '0', ...order, orderGoods: [goods], ...fields }
  const reply = (list: object[]) => ({ error: 0, message: '', list }) as never
  vi.spyOn(api.orderApi, 'createOrder').mockRejectedValue({ message: '', status: 0 })
  vi.spyOn(api.orderApi, 'allOrderList')
    .mockResolvedValue(reply([listed]))
    .mockResolvedValueOnce(reply(wasThere ? [listed] : []))
  const checkout = createCheckout()
  checkout.begin({ goods_id: '1' })
  checkout.setGoods([])
  checkout.order = order as unknown as OrderConfirmRecord
  const placed = place(checkout)
  await vi.runAllTimersAsync()
  return (await placed)?.ids
}

test.each([
  ['to the same place', {}, true],
  ['to another place', { address_detail: '江南大道228号' }, false],
  ['that is picked up', { dispatch_type: '20', address_detail: '' }, false],
  ['at a price that changed meanwhile', { pay_price: '40.00' }, true],
  ['that was closed', { status: '-1' }, false],
])('looks for the order whose answer was lost: one of the same goods %s', async (id, fields, isFound) => {
  expect(await placeUnheard({ id, ...fields })).toEqual(isFound ? [id] : undefined)
})

test('an order that was there before is not the one whose answer was lost', async () => {
  expect(await placeUnheard({ id: 8 }, true)).toBeUndefined()
})
