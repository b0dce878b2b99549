import { codeOf } from '../codes'
import { named, pageOf } from '../lists'
import { listOf, refuse, replies } from '../reply'
import type { CreditGoods } from '../seed/creditGoods'
import type { State } from '../state'
import { detail } from '../views/goods'

const behind = (state: State, item: CreditGoods) => ({
  goods: state.goods.find(({ id }) => id === item.goods_id),
  coupon: state.coupons.find(({ id }) => id === item.coupon_id),
})

const recordOf = (item: CreditGoods) => ({ ...item, type: item.coupon_id ? '1' : '0' })

export const creditShop = replies('creditShopApi', {
  shopStatus: () => ({
    data: { status: '1', finish_order_refund_type: '1', finish_order_refund_days: 7, refund_rule: '0' },
  }),

  getCreditShopList({ data, state }) {
    const ids = listOf(data.id)
    const items = state.creditGoods
      .filter(({ id }) => !ids.length || ids.includes(String(id)))
      .map((item) => ({ ...recordOf(item), ...behind(state, item) }))
      .filter(({ goods, coupon }) => (goods?.title ?? coupon?.coupon_name ?? '').includes(data.keyword ?? ''))
      .map(({ goods, coupon, ...item }) => ({
        ...item,
        shop_goods: goods && { ...goods, goods_type: goods.type },
        shop_coupon: coupon,
      }))
    if (data.sale_sort) items.sort((one, other) => (one.sale - other.sale) * (data.sale_sort === 'asc' ? 1 : -1))
    return pageOf(items, '1', 100)
  },

  getCreditShopDetail({ data, state, origin, shopper }) {
    const item = named(state.creditGoods, data.id, '商品不存在')
    const { goods, coupon } = behind(state, item)
    const shown = detail(state, goods ?? state.goods[0], origin, shopper)
    if (!goods && !coupon) throw refuse(520005, '商品已下架')
    return {
      ...shown,
      credit_shop: { ...recordOf(item), goods_limit_type: '0', goods_limit_num: 0 },
      data: { ...shown.data, goods: coupon ?? shown.data.goods },
      perm: { buy: 1 },
      activity: {},
      poster_url: `${origin}/pagesCreditShop/detail?id=${item.id}`,
    }
  },

  // What is exchanged has no options.
  getCreditShopOption: () => ({ spec: [], options: {} }),

  getWxQrcode: ({ data, origin }) => ({ patch: codeOf(origin, `/pagesCreditShop/detail?id=${data.id}`) }),
})
