import { api } from '@/api'
import type { CartGroup, CartReply, CartRow, CartShop } from '@/api/records/cart'
import type { RequestSettings } from '@/api/request/types'
import { createQueue } from '@/util/queue'
import { successOrThrow } from './sendOnce'

/** The part of the cart that one merchant or one store of a chain sells; in a plain mall the whole cart. */
export interface CartSection {
  shop?: Omit<CartShop, 'goods_list'>
  groups: CartGroup[]
}

const isGrouped = (list: CartRow[] | CartGroup[]): list is CartGroup[] => 'goods' in (list[0] ?? {})
const isByShop = (list: CartReply['list']): list is CartShop[] => 'goods_list' in (list[0] ?? {})

const groupsOf = (list: CartRow[] | CartGroup[]): CartGroup[] => (isGrouped(list) ? list : [{ goods: list }])

/** Removes these rows, and then the groups and sections that are empty. */
export const withoutRows = (sections: CartSection[], gone: CartRow[] = []): CartSection[] =>
  sections
    .map(({ shop, groups }) => ({
      shop,
      groups: groups
        .map((group) => ({ ...group, goods: group.goods.filter(({ id }) => gone.every((row) => row.id !== id)) }))
        .filter(({ goods }) => goods.length),
    }))
    .filter(({ groups }) => groups.length)

/** Malls send the cart as plain rows, in groups, or by shop; this makes sections of groups of any of them. */
export const sectionsOf = (list: CartReply['list']): CartSection[] =>
  withoutRows(
    isByShop(list)
      ? list.map(({ goods_list, ...shop }) => ({ shop, groups: groupsOf(goods_list) }))
      : [{ groups: groupsOf(list) }],
  )

export const rowsOf = (sections: CartSection[]): CartRow[] =>
  sections.flatMap(({ groups }) => groups.flatMap(({ goods }) => goods))

/** The same for a row of the cart and for its line in an order. */
export const productKey = ({ goods_id, option_id }: Pick<CartRow, 'goods_id' | 'option_id'>) =>
  `${goods_id}-${option_id || 0}`

/**
 * What the cart and the order page change in the mall's cart. Whoever loads the cart, or a price that is based on it,
 * waits for them, as the shopper may have left the page with which he has changed it.
 */
export const cartChanges = createQueue()

/** Loads the rows of the cart; throws if that fails. */
export const askForRows = async (settings: RequestSettings) => {
  const { list, lose_list = [] } = await successOrThrow(api.goodApi.cartList({}, settings))
  return [...rowsOf(sectionsOf(list)), ...lose_list]
}
