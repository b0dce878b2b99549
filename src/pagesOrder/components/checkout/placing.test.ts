import { expect, test, vi } from 'vitest'
import { api } from '@/api'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { store } from '@/store/orderCreate'
import { createCheckout } from './checkout'
import { findPlaced, place } from './placing'

vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showDialog: async () => true }))

const goods = { goods_id: 1, option_title: '', total: 1 }
const order = { dispatch_type: '10', address_detail: '文三路398号', pay_price: '45.00', goods_info: [goods] }

const listedOrder = (fields: object) => ({ sub_shop_id: 0, status: '0', ...order, orderGoods: [goods], ...fields })
const reply = (list: object[]) => ({ error: 0, message: '', list }) as never

/**
 * Places an order whose reply is lost, and returns the ids that are found in its place. The order list then has an
 * order with these fields; with `wasThere` it had that order before.
 */
const placeUnheard = async (fields: object, wasThere = false) => {
  vi.useFakeTimers()
  const listed = listedOrder(fields)
  vi.spyOn(api.orderApi, 'createOrder').mockRejectedValue({ message: '', status: 0 })
  vi.spyOn(api.orderApi, 'allOrderList')
    .mockResolvedValue(reply([listed]))
    .mockResolvedValueOnce(reply(wasThere ? [listed] : []))
  const checkout = createCheckout()
  checkout.begin({ goods_id: '1' })
  checkout.setGoods([])
  checkout.order = order as unknown as OrderConfirmRecord
  const placed = place(checkout, () => true)
  await vi.runAllTimersAsync()
  return (await placed)?.ids
}

test.each(['文三路398号', '滨江路9号'])(
  'an order for somebody else may be listed with either address: %s',
  async (address_detail) => {
    store.commit('orderCreate/setDropInfo', { address_detail: '滨江路9号' })
    expect(await placeUnheard({ id: address_detail, address_detail })).toEqual([address_detail])
    store.commit('orderCreate/setDropInfo', {})
  },
)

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

test('only the list from before the call may be some seconds old', async () => {
  await placeUnheard({ id: 9 })
  const ages = vi.mocked(api.orderApi.allOrderList).mock.calls.map(([, settings]) => settings?.cache ?? 0)
  expect(ages.map((age) => age > 1000)).toEqual([true, false])
})

test.each([
  ['both orders have', { 11: '20.00', 12: '25.00' }, '45.00', [11, 12]],
  ['only one has', { 11: '0.00', 12: '25.00' }, '25.00', [12]],
  ['none has', { 11: '0.00', 12: '0.00' }, '0.00', []],
])('of the orders of two merchants, %s to be paid', async (_what, single_order_pay_price, pay_price, unpaid) => {
  vi.spyOn(api.orderApi, 'allOrderList').mockResolvedValue(reply([]))
  const placed = { id: [11, 12], pay_price, single_order_pay_price }
  vi.spyOn(api.orderApi, 'createOrder').mockResolvedValue({ error: 0, message: '', order: placed } as never)
  const checkout = createCheckout()
  checkout.begin({ goods_id: JSON.stringify(unpaid) })
  checkout.setGoods([])
  checkout.order = order as unknown as OrderConfirmRecord
  expect(await place(checkout, () => true)).toMatchObject({ ids: [11, 12], unpaid })
})

test.each([
  ['waits for its payment', { id: 11 }, false, true],
  ['had nothing to be paid, and he wants another', { id: 12, pay_price: '0.00', status: '1' }, false, false],
  ['was paid elsewhere, and he wants another', { id: 13, status: '1' }, false, false],
  ['was paid just before the page was loaded anew', { id: 14, status: '1' }, true, true],
])(
  'finds the order of a page that was left before the answer, which %s',
  async (_case, fields, isReloaded, isFound) => {
    await placeUnheard({ id: fields.id })
    vi.mocked(api.orderApi.allOrderList).mockResolvedValue(reply([listedOrder(fields)]))
    const checkout = createCheckout()
    checkout.begin({ goods_id: '1' })
    checkout.isReloaded = isReloaded
    expect(await findPlaced(checkout)).toMatchObject(
      isFound ? { state: 'done', result: { ids: [fields.id] } } : { state: 'undone' },
    )
  },
)
