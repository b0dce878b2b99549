import type { Goods } from './goods'

export interface CartItem {
  id: number
  member_id: number
  goods_id: number
  /** 0 for goods without options. */
  option_id: number
  total: number
  is_selected: boolean
}

export interface Favorite {
  member_id: number
  goods_id: number
}

export interface Footprint extends Favorite {
  time: number
}

const at = (goods: Goods[], places: number[]) => places.map((place) => goods[place])

/** What the first member has put into the cart. */
export const cart = (goods: Goods[]): CartItem[] =>
  at(goods, [4, 9, 12]).map(({ id, options }, index) => ({
    id: index + 1,
    member_id: 1,
    goods_id: id,
    option_id: Number(Object.values(options)[0]?.id ?? 0),
    total: 1 + index,
    is_selected: index > 0,
  }))

export const favorites = (goods: Goods[]): Favorite[] =>
  at(goods, [0, 7, 15, 22, 31]).map(({ id }) => ({ member_id: 1, goods_id: id }))

/** What he looked at, over some days. */
export const footprints = (goods: Goods[]): Footprint[] =>
  at(goods, [2, 5, 11, 7, 18, 26]).map(({ id }, index) => ({
    member_id: 1,
    goods_id: id,
    time: Date.now() - index * 36_000_000,
  }))
