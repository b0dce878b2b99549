import { api, successOf } from '@/api'
import type { ConfirmedGoods } from '@/api/records/checkout'
import type { Query } from '@/shell'
import { store } from '@/store/orderCreate'

interface Checkout {
  query: Query
  goods: ConfirmedGoods[]
  /** The quantities for which the order was priced last, one for each of `goods`. */
  totals: number[]
  /** The former values of choices that are not priced yet. */
  former: Partial<typeof store.state.orderCreate>
  cartChange?: Promise<unknown>
  setGoods(goods: ConfirmedGoods[]): void
}

/** An order from the cart takes its quantities from there. Changes are sent in turn, so that the last one counts. */
const changeCart = async ({ goods_id, option_id, total }: ConfirmedGoods, earlier?: Promise<unknown>) => {
  await earlier
  await successOf(api.goodApi.changeCartNum({ goods_id, option_id, total, mode: 2 }))
}

/** Passes new quantities on to where the price is based on them: the cart, or the store's `goods_info`. */
export const orderTotals = (checkout: Checkout, changed: ConfirmedGoods[]) => {
  if (checkout.query.is_cart !== '1') return checkout.setGoods(checkout.goods)
  for (const goods of changed) checkout.cartChange = changeCart(goods, checkout.cartChange)
}

/** After a refusal: restores the choices and quantities that were priced last; returns false if none have changed. */
export const takeBack = (checkout: Checkout): boolean => {
  const { former, goods, totals } = checkout
  checkout.former = {}
  store.commit('orderCreate/setOrderCreateInfo', former)
  const changed = goods.filter(({ total }, index) => Number(total) !== totals[index])
  for (const each of changed) each.total = totals[goods.indexOf(each)]
  if (changed.length) orderTotals(checkout, changed)
  return changed.length > 0 || Object.keys(former).length > 0
}
