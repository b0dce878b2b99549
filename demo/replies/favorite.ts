import { fromNow } from '../clock'
import { findItem, ownedBy, pageOf } from '../lists'
import { replies, type Visit } from '../reply'
import type { Goods } from '../seed/goods'
import { activityOf } from '../views/activities'
import { listed } from '../views/goods'

/** Adds a product to the member's favourites, or removes it. */
export const favor = ({ state, member }: Pick<Visit, 'state' | 'member'>, goodsId: number, isAdded: boolean) => {
  if (isAdded) findItem(state.goods, goodsId, '商品已下架')
  state.favorites = state.favorites.filter((item) => item.member_id !== member.id || item.goods_id !== goodsId)
  if (isAdded) state.favorites.unshift({ member_id: member.id, goods_id: goodsId })
  return {}
}

const withGoods = <Item extends { goods_id: number }>(
  { state, member }: Pick<Visit, 'state' | 'member'>,
  items: Item[],
) =>
  items.flatMap((item) => {
    const goods: Goods | undefined = state.goods.find(({ id }) => id === item.goods_id)
    return goods
      ? [
          {
            ...item,
            goods: listed(state, goods, member),
            has_activity: activityOf(state, goods) ? ('1' as const) : ('0' as const),
          },
        ]
      : []
  })

export const favorite = replies('memberApi', {
  getFavorite: (visit) => pageOf(withGoods(visit, ownedBy(visit.state.favorites, visit.member)), visit.data.page),

  changeFavorite: (visit) => favor(visit, Number(visit.data.goods_id), visit.data.is_add === '1'),

  getFootprint(visit) {
    const { state, member, data } = visit
    const favorites = ownedBy(state.favorites, member).map(({ goods_id }) => goods_id)
    const seen = withGoods(visit, ownedBy(state.footprints, member)).map((item) => ({
      ...item,
      date: fromNow({ minutes: (item.time - Date.now()) / 60_000 }).slice(0, 10),
      favorite: favorites.includes(item.goods_id),
    }))
    return { data: pageOf(seen, data.page) }
  },
})
