import type { CartReply, CartRow } from '@/api/records/cart'
import type { CartItem } from '../seed/choices'
import { optionOf, type Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import type { State } from '../state'

interface Placed {
  item: CartItem
  goods: Goods
  row: CartRow
  /** It can be bought as it lies there. */
  isValid: boolean
}

const placed = (item: CartItem, goods: Goods): Placed => {
  const { option, title } = optionOf(goods, item.option_id)
  const stock = Number(option?.stock ?? goods.stock)
  const isLost = goods.extras.isPluginOff ?? false
  const isOptionGone = goods.has_option === '1' && !option
  const isValid = !isLost && !isOptionGone && stock > 0
  const { buy_limit, single_min_buy, single_max_buy } = goods.ext_field
  const row: CartRow = {
    id: item.id,
    goods_id: goods.id,
    option_id: item.option_id,
    title: goods.title,
    option_title: title,
    thumb: option?.thumb || goods.thumb,
    price: option?.price ?? goods.price,
    total: item.total,
    stock: String(stock),
    is_selected: item.is_selected && isValid,
    buy_perm: '1',
    is_reelect: isOptionGone ? '1' : '0',
    is_lose_efficacy: isLost ? '1' : '0',
    activity_type: [],
    buy_button_status: goods.buy_button_status,
    buy_limit,
    single_min_buy,
    single_max_buy,
    sub_shop_id: goods.sub_shop_id,
  }
  return { item, goods, row, isValid }
}

/** What lies in the member's cart. */
export const cartRows = (state: State, member: Pick<Member, 'id'>): Placed[] =>
  state.cart
    .filter(({ member_id }) => member_id === member.id)
    .flatMap((item) => {
      const goods = state.goods.find(({ id }) => id === item.goods_id)
      return goods ? [placed(item, goods)] : []
    })

/** By merchant in a mall of merchants, under the store in a chain, else in one list. */
export const cartOf = (state: State, member: Member, subShop: string): CartReply => {
  const everything = cartRows(state, member).map(({ row }) => row)
  const rows = everything.filter(({ is_lose_efficacy }) => is_lose_efficacy === '0')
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
    lose_list: everything.filter((row) => !rows.includes(row)),
    selected_num: selected.reduce((sum, { total }) => sum + Number(total), 0),
    selected_goods: selected.length,
    all_selected: rows.length && selected.length === rows.length ? 1 : 0,
    total_price: Number(selected.reduce((sum, { price, total }) => sum + Number(price) * Number(total), 0).toFixed(2)),
  }
}
