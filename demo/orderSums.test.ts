import { afterEach, expect, it } from 'vitest'
import { paidAmount, paidRows } from '@/pagesOrder/components/detail/paidRows'
import { store } from '@/store'
import { memory } from './state'
import { orderDetail } from './views/orders'

afterEach(() => store.commit('setting/setSystemSetting', {}))

const cents = (text: string) =>
  Math.round(Number(/￥(.+)/.exec(text)?.[1] ?? 0) * 100) * (text.startsWith('-') ? -1 : 1)

it.each([1, 2, 3] as const)('the rows of every order of shop %i add up to what it costs', (shop) => {
  store.commit('setting/setSystemSetting', { shop_type: shop === 2 ? 20 : 10 })
  const state = memory().shops[shop]
  const wrong = state.orders.flatMap((order) => {
    const detail = orderDetail(state, order)
    const rows = paidRows(detail)
    const sum = rows.reduce((total, { price }) => total + cents(price), 0)
    return sum === cents(paidAmount(detail)) ? [] : [{ id: order.id, rows, paid: paidAmount(detail) }]
  })
  expect(wrong).toEqual([])
})
