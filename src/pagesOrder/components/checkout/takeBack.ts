import { api, successOf } from '@/api'
import type { ConfirmedGoods } from '@/api/records/checkout'
import type { Query } from '@/shell'
import { store } from '@/store/orderCreate'

interface Checkout {
  query: Query
  goods: ConfirmedGoods[]
  /** The quantities that were priced last. */
  totals: number[]
  /** What the choices that are not priced yet have taken the place of. */
  former: Partial<typeof store.state.orderCreate>
  cartChange?: Promise<unknown>
  setGoods(goods: ConfirmedGoods[]): void
}

/** The goods of the cart are ordered as they stand there. One change follows another, as they count from each other. */
const changeCart = async ({ goods_id, option_id, total }: ConfirmedGoods, earlier?: Promise<unknown>) => {
  await earlier
  await successOf(api.goodApi.changeCartNum({ goods_id, option_id, total, mode: 2 }))
}

/** Has goods of the order priced in their new quantities. */
export const orderTotals = (checkout: Checkout, changed: ConfirmedGoods[]) => {
  if (checkout.query.is_cart !== '1') return checkout.setGoods(checkout.goods)
  for (const goods of changed) checkout.cartChange = changeCart(goods, checkout.cartChange)
}

/** Goes back from what can't be had to the choices and quantities that were priced last; false when nothing changed. */
export const takeBack = (checkout: Checkout): boolean => {
  const { former, goods, totals } = checkout
  checkout.former = {}
  store.commit('orderCreate/setOrderCreateInfo', former)
  const changed = goods.filter(({ total }, index) => Number(total) !== totals[index])
  for (const each of changed) each.total = totals[goods.indexOf(each)]
  if (changed.length) orderTotals(checkout, changed)
  return changed.length > 0 || Object.keys(former).length > 0
}
