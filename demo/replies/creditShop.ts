import { sharedBy } from '../links'
import { pageOf } from '../lists'
import { listOf, refuse, replies } from '../reply'
import type { State } from '../state'
import { soldBy, withExchangeTerms, exchangedBy, isOpenTo, recordOf } from '../views/creditGoods'
import { detail } from '../views/goods'

const itemOf = ({ creditGoods }: State, id: string | undefined) => {
  const item = creditGoods.find((candidate) => String(candidate.id) === id)
  if (!item) throw refuse(520005, '商品已下架')
  return item
}

const itemPage = (id?: string | number) => `/pagesCreditShop/detail?id=${id}`

export const creditShop = replies('creditShopApi', {
  shopStatus: () => ({
    data: { status: '1', finish_order_refund_type: '1', finish_order_refund_days: 7, refund_rule: '0' },
  }),

  getCreditShopList({ data, state }) {
    const ids = listOf(data.id)
    const items = state.creditGoods
      .filter(({ id }) => !ids.length || ids.includes(String(id)))
      .map((item) => ({ ...recordOf(item), ...soldBy(state, item) }))
      // A store of the chain may not sell the product behind an item.
      .filter(({ goods, coupon }) => (goods?.title ?? coupon?.coupon_name)?.includes(data.keyword ?? ''))
      .map(({ goods, coupon, ...item }) => ({
        ...item,
        shop_goods: goods && { ...goods, goods_type: goods.type },
        shop_coupon: coupon,
      }))
    if (data.sale_sort) items.sort((one, other) => (one.sale - other.sale) * (data.sale_sort === 'asc' ? 1 : -1))
    // Blocks of designed pages ask for all their items at once.
    return data.status ? pageOf(items, '1', 100) : pageOf(items, data.page, 10)
  },

  getCreditShopDetail({ data, state, origin, shopper }) {
    const item = itemOf(state, data.id)
    const { goods, coupon } = soldBy(state, item)
    if (!goods && !coupon) throw refuse(520005, '商品已下架')
    const shown = detail(state, goods ?? state.goods[0], origin, shopper)
    const about = { ...shown.data, buy_num: exchangedBy(state, item, shopper) }
    const record = {
      ...shown,
      credit_shop: { ...recordOf(item), goods_limit_type: item.limit ? '1' : '0', goods_limit_num: item.limit },
      perm: { buy: isOpenTo(item, shopper) },
      activity: {},
      poster_url: origin + sharedBy(shopper, itemPage(item.id)),
    }
    return coupon ? { ...record, data: { ...about, goods: coupon } } : { ...record, data: about }
  },

  getCreditShopOption({ data, state }) {
    const item = itemOf(state, data.id)
    const { specs = [], options = {} } = soldBy(state, item).goods ?? {}
    return {
      spec: specs,
      options: Object.fromEntries(
        Object.entries(options).map(([key, option]) => [key, withExchangeTerms(item, option)]),
      ),
    }
  },
})
