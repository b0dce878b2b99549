import { expect, it, vi } from 'vitest'
import type { CartRow } from '@/api/records/cart'
import { moment, unasked } from '@/api/request/unasked'
import { cartChanges } from '@/common/cartRows'
import { store } from '@/store'
import { cart } from './cart'

const { mall, goodApi } = vi.hoisted(() => {
  const mall = [false, true, true].map((is_selected, id) => ({ id, total: 1, is_selected, price: '1.00' }))
  const answer = async (reply: object = {}) => {
    await new Promise((resolve) => setTimeout(resolve, 10))
    return { error: 0, message: '', ...reply }
  }
  return {
    mall,
    goodApi: {
      getCartNum: () => answer({ count: 0 }),
      cartList: () => answer({ list: structuredClone(mall), total_price: 0 }),
      changeCartNum: () => answer(),
      selectCart({ select_all, id = [] }: { select_all: 0 | 1; id?: number[] }) {
        for (const row of mall) row.is_selected = select_all ? true : row.is_selected !== id.includes(row.id)
        return answer()
      },
    },
  }
})
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { goodApi } }))

it('has the mall tick the rows that were ticked last, also if earlier changes were still on their way', async () => {
  store.commit('login/setLogin', true)
  await cart.refresh()
  const [first, second] = cart.rows as [CartRow, CartRow]
  cart.setTotal(first, 2)
  cart.select(cart.rows, true)
  cart.select([second], false)
  await cartChanges.settled()
  expect(mall.map(({ is_selected }) => is_selected)).toEqual([true, false, true])
})

it('knows whether the shopper has asked for the cart, as only then he hears that the call got lost', async () => {
  const moments: unknown[] = []
  vi.spyOn(goodApi, 'cartList').mockImplementation(() => {
    moments.push(moment().isUnasked)
    return Promise.reject({ status: 0 })
  })
  unasked(() => cart.reload())
  await cart.reload()
  expect(moments).toEqual([true, false])
})
