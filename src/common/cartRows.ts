import { api } from '@/api'
import type { CartGroup, CartReply, CartRow, CartShop } from '@/api/records/cart'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from './sendOnce'

/** What one merchant or one store of the chain sells; in a plain mall the whole cart. */
export interface CartSection {
  shop?: Omit<CartShop, 'goods_list'>
  groups: CartGroup[]
}

const isGrouped = (list: CartRow[] | CartGroup[]): list is CartGroup[] => 'goods' in (list[0] ?? {})
const isByShop = (list: CartReply['list']): list is CartShop[] => 'goods_list' in (list[0] ?? {})

const groupsOf = (list: CartRow[] | CartGroup[]): CartGroup[] => (isGrouped(list) ? list : [{ goods: list }])

/** Without some rows, and without what has none left. */
export const withoutRows = (sections: CartSection[], gone: CartRow[] = []): CartSection[] =>
  sections
    .map(({ shop, groups }) => ({
      shop,
      groups: groups
        .map((group) => ({ ...group, goods: group.goods.filter(({ id }) => gone.every((row) => row.id !== id)) }))
        .filter(({ goods }) => goods.length),
    }))
    .filter(({ groups }) => groups.length)

/** The one form of every cart, whichever way the mall lays it out. */
export const sectionsOf = (list: CartReply['list']): CartSection[] =>
  withoutRows(
    isByShop(list)
      ? list.map(({ goods_list, ...shop }) => ({ shop, groups: groupsOf(goods_list) }))
      : [{ groups: groupsOf(list) }],
  )

export const rowsOf = (sections: CartSection[]): CartRow[] =>
  sections.flatMap(({ groups }) => groups.flatMap(({ goods }) => goods))

/** The rows that the mall has now; throws where it doesn't tell. */
export const askForRows = async (settings: RequestSettings) => {
  const { list, lose_list = [] } = await successOrThrow(api.goodApi.cartList({}, settings))
  return [...rowsOf(sectionsOf(list)), ...lose_list]
}
