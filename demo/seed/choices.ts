import { pictured, type Goods } from './goods'

export interface CartItem {
  id: number
  member_id: number
  goods_id: number
  /** 0 for goods without options. */
  option_id: number
  total: number
  is_selected: boolean
  /** The store of the chain to which the row belongs. Without one, it counts in every store. */
  chain_shop_id?: number
  /** The buyer's answers to the product's form. */
  answers?: { content: string }
}

interface Favorite {
  member_id: number
  goods_id: number
}

interface Footprint extends Favorite {
  time: number
}

const chosen = (goods: Goods[], pictures: string) => pictures.split(' ').map((name) => pictured(goods, name))

/** The first member's cart. */
export const cart = (goods: Goods[]): CartItem[] =>
  chosen(goods, 'home-mugs bags-rain-boots drinks-tea').map(({ id, options }, index) => ({
    id: index + 1,
    member_id: 1,
    goods_id: id,
    option_id: Number(Object.values(options)[0]?.id ?? 0),
    total: 1 + index,
    is_selected: index > 0,
  }))

/** Rows that can't be ordered: one product is no longer sold, one is sold out, and one lacks its option. */
export const staleCart = (): CartItem[] =>
  [1010, 1024, 1001].map((goods_id, index) => ({
    id: 11 + index,
    member_id: 1,
    goods_id,
    option_id: 0,
    total: 1,
    is_selected: false,
  }))

/** A row with a full reduction, which belongs to another store of the chain. */
export const reducedCart = (): CartItem[] => [
  { id: 14, member_id: 1, goods_id: 1015, option_id: 0, total: 1, is_selected: false, chain_shop_id: 2 },
]

export const favorites = (goods: Goods[]): Favorite[] =>
  [
    ...chosen(goods, 'bags-sneakers snacks-macarons electronics-camera home-armchair sports-tent'),
    ...goods.slice(60, 84),
  ].map(({ id }) => ({ member_id: 1, goods_id: id }))

/** What the first member has looked at over some days. */
export const footprints = (goods: Goods[]): Footprint[] =>
  [
    ...chosen(goods, 'clothes-dress home-lamp fresh-oranges snacks-cake toys-cube bags-suitcase'),
    ...goods.slice(84, 110),
  ].map(({ id }, index) => ({
    member_id: 1,
    goods_id: id,
    time: Date.now() - index * 36_000_000,
  }))
