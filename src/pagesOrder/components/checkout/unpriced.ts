import { api, successOf } from '@/api'
import type { ConfirmedGoods, OrderedGoods } from '@/api/records/checkout'
import { cartChanges } from '@/common/cartRows'
import type { Query } from '@/shell'
import { store } from '@/store/orderCreate'

/** What the shopper changes: fields of the store's `orderCreate`, and the quantities of all products. */
export type Changes = Partial<typeof store.state.orderCreate> & { totals?: number[] }

/** A choice that the price on the page doesn't contain yet. */
export interface Unpriced {
  /** The first request for a price with this choice. */
  turn: number
  /** The values that a refusal restores. */
  former: Changes
  /** The mall has accepted the choice, but a newer request has overtaken the reply. */
  isAccepted?: boolean
}

interface Checkout {
  query: Query
  goods: ConfirmedGoods[]
  /** The quantities of all `goods`. */
  totals: number[]
  turn: number
  unpriced: Unpriced[]
  setGoods(goods: OrderedGoods[]): void
}

/** The present values of what is about to change. */
export const present = ({ totals }: Pick<Checkout, 'totals'>, changes: Changes): Changes => {
  const { orderCreate } = store.state
  const fields = Object.entries(orderCreate).filter(([name]) => name in changes)
  return {
    ...Object.fromEntries(fields),
    ...('address_id' in changes && { cacheAddressId: orderCreate.cacheAddressId }),
    ...(changes.totals && { totals }),
  }
}

/** An order from the cart takes its quantities from there. */
const changeCart = ({ goods_id, option_id, total }: OrderedGoods) =>
  void cartChanges.add(() => successOf(api.goodApi.changeCartNum({ goods_id, option_id, total, mode: 2 })))

/** Quantities are passed on to where the price is based on them: the cart, or the store's `goods_info`. */
export const write = (checkout: Checkout, { totals, ...fields }: Changes) => {
  store.commit('orderCreate/setOrderCreateInfo', fields)
  if (!totals) return
  const isCart = checkout.query.is_cart === '1'
  for (const [index, goods] of checkout.goods.entries()) {
    if (Number(goods.total) === totals[index]) continue
    goods.total = totals[index]
    if (isCart) changeCart(goods)
  }
  if (!isCart) checkout.setGoods(checkout.goods)
}

/**
 * Undoes what the mall has refused with the request of this number. All other choices stay, and have to be priced
 * again. Returns false if there was nothing to undo.
 */
export const takeBack = (checkout: Checkout, turn: number): boolean => {
  const isRefused = (choice: Unpriced) => choice.turn <= turn && !choice.isAccepted
  const refused = checkout.unpriced.filter(isRefused)
  const others = checkout.unpriced.filter((choice) => !isRefused(choice))
  const restored: Changes = {}
  for (const { former } of refused.reverse()) {
    for (const [name, value] of Object.entries(former)) {
      // Where the shopper has chosen something else since, that choice falls back on the value from before this one.
      const next = others.find((choice) => choice.turn > turn && name in choice.former)
      Object.assign(next?.former ?? restored, { [name]: value })
    }
  }
  write(checkout, restored)
  checkout.unpriced = others.map((choice) => ({ ...choice, turn: checkout.turn + 1 }))
  return refused.length > 0
}
