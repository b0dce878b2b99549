import type { Goods } from './seed/goods'
import { shelf } from './seed/shelves'
import type { State } from './state'

type Store = string | number | undefined

/** The products of a chain's store. Without a known store, those of the first one. */
export const goodsIn = (state: State, store: Store): Goods[] => {
  const id = Number(store)
  if (id < 2 || !state.chainShops.some((candidate) => candidate.id === id)) return state.shelves.get(1) ?? state.goods
  const own = state.shelves.get(id) ?? shelf(state.shelves.get(1)!, id)
  state.shelves.set(id, own)
  return own
}

/** The shop's state, with the products of one store of the chain as `goods`. */
export const inStore = (state: State, store: Store): State => {
  const goods = goodsIn(state, store)
  return goods === state.goods
    ? state
    : new Proxy(state, { get: (shop, name) => (name === 'goods' ? goods : Reflect.get(shop, name)) })
}
