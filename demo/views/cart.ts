/*
 * Turns the stored cart items of a member into rows for display and ordering, reading the state
 * without changing it. Each item is matched with its product, and the row's flags follow from
 * stock, options, sales and the shop's status. The same rows feed both the cart reply, which
 * groups and totals them, and the selection that can be ordered, so the two agree on what is
 * valid.
 */
import type { CartGroup, CartReply, CartRow } from '@/api/records/cart'
import { cents } from '../cents'
import type { Visit } from '../reply'
import type { CartItem } from '../seed/choices'
import { optionOf, type Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import { goodsIn } from '../shelves'
import type { State } from '../state'
import { sellsToTeamsOnly } from './activities'
import { memberPrice } from './goods'
import { fullReduceOf, reachedRule } from './reductions'

interface Placed {
  item: CartItem
  goods: Goods
  row: CartRow
  /** Whether the row can be ordered as it is. */
  isValid: boolean
}

/** Whether a product belongs to a merchant who has closed his shop. */
export const isOfClosedShop = ({ merchants }: State, { sub_shop_id }: Goods) =>
  merchants.some((merchant) => merchant.id === sub_shop_id && merchant.sub_shop_status === 0)

/**
 * Sorts out two degrees of trouble. A lost row moves to the reply's `lose_list`; one that is sold
 * out, lacks its option or sells to teams only stays in the main list, but can't be selected.
 */
const placed = (state: State, item: CartItem, goods: Goods, isSoldHere: boolean, member: Member): Placed => {
  const { option, title } = optionOf(goods, item.option_id)
  const stock = Number(option?.stock ?? goods.stock)
  const isLost = !isSoldHere || (goods.extras.isPluginOff ?? false) || isOfClosedShop(state, goods)
  const isOptionGone = goods.has_option === '1' && !option
  const isForTeams = sellsToTeamsOnly(state, goods)
  const isValid = !isLost && !isOptionGone && !isForTeams && stock > 0
  const price = option?.price ?? goods.price
  const { buy_limit, single_min_buy, single_max_buy } = goods.ext_field
  // `is_selected` is masked here only: the item keeps the member's choice, so the row is selected
  // again once it becomes valid.
  const row: CartRow = {
    id: item.id,
    goods_id: goods.id,
    option_id: item.option_id,
    title: goods.title,
    option_title: title,
    thumb: option?.thumb || goods.thumb,
    price: memberPrice(price, member) ?? price,
    total: item.total,
    stock: String(stock),
    is_selected: item.is_selected && isValid,
    buy_perm: isForTeams ? '0' : '1',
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

/** The rows of the member's cart. In a chain, each row belongs to a store. */
export const cartRows = (state: State, member: Member): Placed[] =>
  state.cart
    .filter(({ member_id }) => member_id === member.id)
    .flatMap((item) => {
      const isWanted = ({ id }: Goods) => id === item.goods_id
      const goods = (item.chain_shop_id ? goodsIn(state, item.chain_shop_id) : state.goods).find(isWanted)
      // If the store doesn't have the product, this second lookup still finds a title and price
      // for the row, which then counts as lost. An item found in neither place gets no row.
      const known = goods ?? goodsIn(state, undefined).find(isWanted)
      return known ? [placed(state, item, known, Boolean(goods), member)] : []
    })

/**
 * An item without a store counts for whichever store is present. Outside shop 3 everything passes.
 */
export const isSoldIn = ({ shop }: State, { chain_shop_id }: CartItem, subShop: string) =>
  shop !== 3 || String(chain_shop_id ?? subShop) === subShop

/** The selected rows that can be ordered now; in a chain, only those of the present store. */
export const selectedRows = ({ state, member, subShop }: Pick<Visit, 'state' | 'member' | 'subShop'>) =>
  cartRows(state, member).filter(({ item, row }) => row.is_selected && isSoldIn(state, item, subShop))

/**
 * Adds up in whole cents to avoid rounding errors: two pieces at "19.90" give 3980, which `cartOf`
 * turns into 39.8.
 */
const sumOf = (rows: CartRow[]) => rows.reduce((sum, { price, total }) => sum + cents(price) * Number(total), 0)
const piecesOf = (rows: CartRow[]) => rows.reduce((sum, { total }) => sum + Number(total), 0)

/** Groups the rows by full reduction, with the rule that the selected rows of the group have reached. */
const grouped = (placed: Placed[]): CartGroup[] => {
  // Offers are compared by identity. Products without one share the entry `undefined`, and so form
  // a single group.
  const offers = [...new Set(placed.map(({ goods }) => fullReduceOf(goods)))]
  return offers.map((offer) => {
    const goods = placed.filter((one) => fullReduceOf(one.goods) === offer).map(({ row }) => row)
    if (!offer) return { goods }
    const { type, preferential_type, preferential_rules } = offer.rules
    // Unselected rows are listed in the group, but don't help to reach a rule.
    const selected = goods.filter(({ is_selected }) => is_selected)
    return {
      goods,
      type: 'full_reduce',
      activity_id: offer.id,
      activity_type: type,
      preferential_type,
      activity_rules: preferential_rules,
      activity_value: reachedRule(offer, { price: sumOf(selected), pieces: piecesOf(selected) }),
    }
  })
}

/** The cart, grouped by merchant in shop 2 and by store in shop 3. */
export const cartOf = (state: State, member: Member, subShop: string): CartReply => {
  const everything = cartRows(state, member)
  const placed = everything.filter(({ row }) => row.is_lose_efficacy === '0')
  const rows = placed.map(({ row }) => row)
  const selected = rows.filter(({ is_selected }) => is_selected)
  const shops = [...state.merchants, ...state.chainShops].map(({ id, name, logo, ...shop }) => {
    const own = placed.filter(({ item, row }) =>
      state.shop === 3 ? String(item.chain_shop_id ?? subShop) === String(id) : row.sub_shop_id === id,
    )
    const is_self_shop = 'is_self_shop' in shop ? shop.is_self_shop : 0
    return { id, name, logo, is_self_shop, goods_list: state.shop === 3 ? grouped(own) : own.map(({ row }) => row) }
  })
  // `selected_num` counts pieces and `selected_goods` rows: two selected rows of 2 and 3 pieces
  // give 5 and 2. `all_selected` is 0 for an empty cart, and also while a sold-out row is in the
  // list.
  return {
    list: state.shop === 1 ? grouped(placed) : shops.filter(({ goods_list }) => goods_list.length),
    lose_list: everything.filter((one) => !placed.includes(one)).map(({ row }) => row),
    selected_num: piecesOf(selected),
    selected_goods: selected.length,
    all_selected: rows.length && selected.length === rows.length ? 1 : 0,
    total_price: sumOf(selected) / 100,
  }
}
