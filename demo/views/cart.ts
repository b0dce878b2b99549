import type { CartReply, CartRow } from '@/api/records/cart'
import type { CartItem } from '../seed/choices'
import { optionOf, type Goods } from '../seed/goods'
import type { State } from '../state'

const rowOf = (item: CartItem, goods: Goods): CartRow => {
  const { option, title } = optionOf(goods, item.option_id)
  return {
    id: item.id,
    goods_id: goods.id,
    option_id: item.option_id,
    title: goods.title,
    option_title: title,
    thumb: option?.thumb || goods.thumb,
    price: option?.price ?? goods.price,
    total: item.total,
    stock: String(option?.stock ?? goods.stock),
    is_selected: item.is_selected,
    buy_perm: '1',
    is_reelect: goods.has_option === '1' && !option ? '1' : '0',
    is_lose_efficacy: '0',
    sub_shop_id: goods.sub_shop_id,
  }
}

/** By merchant in a mall of merchants, under the store in a chain, else in one list. */
export const cartOf = (state: State, memberId: number, subShop: string): CartReply => {
  const rows = state.cart
    .filter(({ member_id }) => member_id === memberId)
    .flatMap((item) => {
      const goods = state.goods.find(({ id }) => id === item.goods_id)
      return goods ? [rowOf(item, goods)] : []
    })
  const selected = rows.filter(({ is_selected }) => is_selected)
  const shops = [...state.merchants, ...state.chainShops].map(({ id, name, logo, ...shop }) => ({
    id,
    name,
    logo,
    is_self_shop: 'is_self_shop' in shop ? shop.is_self_shop : 0,
    goods_list:
      state.shop === 3 ? (String(id) === subShop ? rows : []) : rows.filter(({ sub_shop_id }) => sub_shop_id === id),
  }))
  return {
    list: state.shop === 1 ? rows : shops.filter(({ goods_list }) => goods_list.length),
    lose_list: [],
    selected_num: selected.reduce((sum, { total }) => sum + Number(total), 0),
    selected_goods: selected.length,
    all_selected: rows.length && selected.length === rows.length ? 1 : 0,
    total_price: Number(selected.reduce((sum, { price, total }) => sum + Number(price) * Number(total), 0).toFixed(2)),
  }
}
