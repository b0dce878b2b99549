import type { Order, TakenGoods } from '../seed/orders'
import { goodsIn } from '../shelves'
import type { State } from '../state'
import type { Purchase } from './purchase'

/** Adds pieces to the stock, and subtracts them from the sales figure; a negative number does the reverse. */
const move = (
  state: State,
  { chain_shop_info }: Order,
  { goods_id, option_id, item_id }: TakenGoods,
  pieces: number,
) => {
  const item = state.creditGoods.find(({ id }) => id === item_id)
  if (item) {
    const option = item.options.find(({ id }) => id === option_id)
    item.credit_shop_stock += pieces
    if (option) option.credit_shop_stock += pieces
    item.sale -= pieces
    return
  }
  const goods = goodsIn(state, chain_shop_info?.id).find(({ id }) => id === goods_id)
  if (!goods) return
  goods.stock = Number(goods.stock) + pieces
  goods.sales = Number(goods.sales) - pieces
  const option = Object.values(goods.options).find(({ id }) => id === option_id)
  if (option) option.stock += pieces
}

/** Takes an order's goods out of the stock. Purchases and lines are in the same order. */
export const takeStock = (state: State, order: Order, purchases: Purchase[]) => {
  order.taken = purchases.map(({ goods, option_id, item, sale, total }, place) => ({
    line_id: Number(order.orderGoods[place].id),
    goods_id: goods.id,
    option_id,
    item_id: item?.id,
    sale_id: sale?.id,
    total,
  }))
  for (const taken of order.taken) move(state, order, taken, -taken.total)
}

/** Returns the goods of these lines to the stock, once. */
export const returnStock = (state: State, order: Order, lines = order.orderGoods) => {
  const ids = lines.map(({ id }) => Number(id))
  const returned = order.taken?.filter(({ line_id }) => ids.includes(line_id)) ?? []
  for (const taken of returned) move(state, order, taken, taken.total)
  order.taken = order.taken?.filter((taken) => !returned.includes(taken))
}
