import type { Goods } from './seed/goods'
import { shelf } from './seed/shelves'
import type { State } from './state'

type Store = string | number | undefined

/** What the store of a chain has on its shelves. The first sells what the shop shows before a store is chosen. */
export const goodsIn = (state: State, store: Store): Goods[] => {
  const id = Number(store)
  if (id < 2 || !state.chainShops.some((candidate) => candidate.id === id)) return state.shelves.get(1) ?? state.goods
  const own = state.shelves.get(id) ?? shelf(state.shelves.get(1)!, id)
  state.shelves.set(id, own)
  return own
}

/** The shop as one enters it through a store: only the goods are that store's own. */
export const inStore = (state: State, store: Store): State => {
  const goods = goodsIn(state, store)
  return goods === state.goods
    ? state
    : new Proxy(state, { get: (shop, name) => (name === 'goods' ? goods : Reflect.get(shop, name)) })
}
