import { api, succeeded } from '@/api'
import { apiErrorCodes } from '@/api/errorCodes'
import type { ListedCreditGoods } from '@/api/records/creditGoods'
import type { DecorateGoodsItem, GoodsGroup } from '@/api/records/design/goods'
import type { GoodsQuery } from '@/api/records/goods'
import { normalItem } from '../goodsItem'

/** Sort orders by `goodssort`. */
const orders = [
  { sort: '', by: 'desc' },
  { sort: 'sales', by: 'desc' },
  { sort: 'price', by: 'desc' },
  { sort: 'price', by: 'asc' },
] as const

type Source = (params: GoodsGroup['params'], count?: number) => GoodsQuery | '' | 0 | undefined

const marked =
  (mark: 'is_new' | 'is_hot' | 'is_recommand'): Source =>
  (_, pagesize) => ({ [mark]: 1, pagesize })

/** How many products the operator wants to show at most; undefined without a limit. */
export const limitOf = ({ goodsnum }: GoodsGroup['params']) => Number(goodsnum) || undefined

/**
 * Queries by `goodsdata`, unless products are chosen one by one. Falsy if the operator has chosen no category or group.
 */
const sources: Partial<Record<string, Source>> = {
  1: (params) => params.cateid && { category_id: params.cateid, pagesize: limitOf(params) },
  2: (params) => params.groupid && { group_id: params.groupid, pagesize: limitOf(params) },
  3: marked('is_new'),
  4: marked('is_hot'),
  5: marked('is_recommand'),
  is_new: marked('is_new'),
  is_hot: marked('is_hot'),
  is_recommand: marked('is_recommand'),
}

/**
 * Returns the query for a block's products, or undefined if there is nothing to ask for. `count` limits how many new,
 * hot or recommended products come.
 */
export const goodsQuery = ({ params, data }: GoodsGroup, count = data.length): GoodsQuery | undefined => {
  const goodsdata = String(params.goodsdata)
  if (goodsdata === '0') {
    const id = data.flatMap(({ gid }) => gid || [])
    return id.length ? { id, sort: '', by: '', page: 1, pagesize: id.length, get_activity: 1 } : undefined
  }
  const source = sources[goodsdata]
  const wanted = source ? source(params, count) : {}
  return wanted
    ? { label_field: '', ...(orders[Number(params.goodssort)] ?? orders[0]), page: 1, ...wanted, get_activity: 1 }
    : undefined
}

/** Loads the cards of the products that a query finds; returns undefined if the back end refuses it. */
export const loadNormalGoods = async (query: GoodsQuery) => {
  const reply = await api.goodApi.goodList(query)
  return succeeded(reply) ? reply.list.filter(Boolean).map(normalItem) : undefined
}

const creditItem = ({ type, shop_goods, shop_coupon, ...item }: ListedCreditGoods): DecorateGoodsItem => ({
  credit_good: true,
  id: item.id,
  gid: item.id,
  goods_id: item.goods_id,
  sales: Number(item.sale),
  stock: item.credit_shop_stock,
  credit_shop_credit: item.min_price_credit,
  credit_shop_price: item.min_price,
  ...(Number(type) === 1
    ? {
        act_type: '1',
        title: shop_coupon?.coupon_name,
        sub_title: shop_coupon?.content,
        coupon_sale_type: shop_coupon?.coupon_sale_type,
        shop_coupon_balance: shop_coupon?.balance,
        shop_coupon_credit: shop_coupon?.credit,
      }
    : {
        act_type: '0',
        title: shop_goods?.title,
        sub_title: shop_goods?.sub_title,
        thumb: shop_goods?.thumb,
        productprice: shop_goods?.price,
        has_option: shop_goods?.has_option,
        type: shop_goods?.goods_type,
      }),
})

const loadCreditGoods = async ({ params, data }: GoodsGroup) => {
  const isChosen = String(params.creditgoodsdata) === '0'
  if (isChosen && !data.length) return []
  const chosen = isChosen ? { id: data.map(({ id }) => id).join() } : {}
  const reply = await api.creditShopApi.getCreditShopList({ status: '1', ...chosen }, { errorToast: false })
  if (Number(reply.error) === apiErrorCodes.CREDIT_STATUS_CODE) return []
  return succeeded(reply) ? reply.list.map(creditItem) : undefined
}

/** Loads the cards of a goods block. Returns undefined if the points mall refuses the request. */
export const loadGoods = async (group: GoodsGroup): Promise<DecorateGoodsItem[] | undefined> => {
  const goodstype = String(group.params.goodstype)
  if (goodstype === '1') return loadCreditGoods(group)
  const query = goodstype === '0' && group.data.length ? goodsQuery(group) : undefined
  return (query && (await loadNormalGoods(query))) ?? []
}
