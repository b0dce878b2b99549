import { api, succeeded } from '@/api'
import type { CartRow } from '@/api/records/cart'
import type { OrderedGoods, OrderedTime, TeamParameters } from '@/api/records/checkout'
import type { Id, Numeric } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import { goodsType } from '@/api/records/goods'
import type { GoodsDetail, GoodsDetailInfo, GoodsType } from '@/api/records/goods'
import { getActivityName } from '@/common/activity'
import { addOnce, higherCount } from '@/common/addOnce'
import { askForRows } from '@/common/cartRows'
import { dispatchStatusOf, isDeliverable } from '@/common/dispatch'
import type { SoldGoods } from '@/common/purchase'
import { showToast } from '@/shell'
import { isOn } from '@/util/isOn'
import { store } from './orderCreate'

/**
 * The steps between a tap on a button that sells and the page of the order. `quickPurchase` takes them for products,
 * `creditQuickPurchase` and `pagesCreditShop/components/detail/createOrder` for items of the points mall.
 */

interface Warehoused {
  type?: Numeric
  dispatch_express?: Numeric
  warehouse_id?: Id
}

/** The option to order: goods without options have none, whatever was chosen before. */
export const optionOf = ({ has_option }: Pick<GoodsDetail, 'has_option'>, chosen?: Id): Id =>
  isOn(has_option) ? chosen || 0 : 0

/** Why a purchase can't go on, or nothing. Joined by `??`, the first reason counts, and no later one is looked for. */
export const obstacles = {
  option: ({ has_option }: Pick<GoodsDetail, 'has_option'>, chosen?: Id) =>
    isOn(has_option) && !Number(chosen ?? 0) ? '请选择商品规格' : undefined,
  stock: (left: Numeric) => (Number(left) === 0 ? '商品已售罄' : undefined),
  /** A guest is asked to log in, without a word. */
  login() {
    if (store.state.login.isLogin) return undefined
    store.commit('login/setModal', true)
    return ''
  },
  permission: (mayBuy: boolean, reason = '您暂时没有购买权限') => (mayBuy ? undefined : reason),
  /** A shop with warehouses sends only what lies in one. */
  warehouse({ type, dispatch_express, warehouse_id }: Warehoused) {
    const isSent =
      String(type) === goodsType.physical && isOn(dispatch_express) && Boolean(store.state.setting.wareSetting)
    return isSent && !Number(warehouse_id) ? '该商品暂不支持购买' : undefined
  },
}

/** Whether there is a reason against the purchase, which the shopper is told. */
export const isRefused = (reason: string | undefined): reason is string => {
  if (reason) showToast(reason)
  return reason !== undefined
}

const fieldsOf = (content: string): FormField[] | undefined => {
  try {
    return JSON.parse(content) as FormField[]
  } catch {
    return undefined
  }
}

/** Lays out the form that the shopper fills in to buy the goods, in place of that of the goods before. */
export const layOutForm = (info: Pick<SoldGoods, 'data'> | null) => {
  const template = info?.data.goods.form_data?.content
  const fields = template ? (info.data.form_data ?? fieldsOf(template)) : undefined
  if (fields) store.commit('form/setFormContent', fields)
  else store.commit('form/resetForm')
}

/** The form of the goods as the shopper filled it in; nothing where an answer is wrong, which he is told. */
export const filledForm = async ({ data }: Pick<SoldGoods, 'data'>): Promise<FormSubmission | undefined> => {
  const { id = '', content = '' } = data.goods.form_data ?? {}
  const { validDiyForm } = await import('@/common/form/validDiyForm')
  const form = await validDiyForm({ id, content: store.state.form.form.content || [] })
  return form && { ...form, type: '4', old_content: content }
}

interface CartEntry {
  option_id: Id
  total: number
  is_activity_goods?: Numeric
  /** The cart row that takes the place of its former option. */
  is_reelect?: '1'
  id?: Id
}

/** Puts goods into the cart, with their form. */
export const putIntoCart = async (info: SoldGoods, entry: CartEntry): Promise<boolean> => {
  const { id: goods_id, form_data } = info.data.goods
  const form = form_data && (await filledForm(info))
  if (form_data && !form) return false
  const row = { goods_id, mode: 1 as const, ...entry, ...(form && { form_data: form }) }
  const isIt = (held: CartRow) =>
    String(held.goods_id) === String(goods_id) && String(held.option_id || 0) === String(entry.option_id || 0)
  const inCart = higherCount(
    async (anew) => (await askForRows(anew)).filter(isIt).reduce((sum, { total }) => sum + Number(total), 0),
    entry.total,
  )
  const isThere = await addOnce(`${JSON.stringify(entry)} of ${goods_id} in the cart`, inCart, async () => {
    const reply = await api.goodApi.changeCartNum(row)
    // What the shop says has been shown.
    if (!succeeded(reply) && !reply.message) showToast('加入购物车失败')
    return reply
  })
  if (!isThere) return false
  showToast('成功添加购物车')
  return true
}

export interface Purchase {
  ordered: OrderedGoods
  /** Nothing for a coupon of the points mall: it isn't sent, and asks nothing. */
  info?: SoldGoods
  /** The team that the shopper opens or joins. */
  team?: TeamParameters
  /** The times that he booked. */
  times?: OrderedTime[]
}

/** Puts an order together, with nothing of a purchase that was given up. */
const composeOrder = ({ info, ordered, team, times = [] }: Purchase) => {
  const shop = info?.data.sub_shop_info?.id ?? ''
  store.commit('orderCreate/setDispatchStatus', info ? dispatchStatusOf(info) : {})
  store.commit('orderCreate/setGoodsInfo', [ordered])
  store.commit('orderCreate/setGroupsInfo', team ?? null)
  store.commit(
    'orderCreate/setappointmentInfo',
    times.length && store.state.setting.is_merchant ? { [shop]: times } : times,
  )
}

/**
 * Begins an order and sends the form of its goods. False where the goods can't be sent or the form is filled in wrongly;
 * "refused" where the shop doesn't take the form, which need not hold up the order.
 */
export const beginOrder = async (purchase: Purchase): Promise<boolean | 'refused'> => {
  composeOrder(purchase)
  const { info, ordered } = purchase
  if (!info) return true
  const { goods, sub_shop_info } = info.data
  if (goods.type === goodsType.physical && !isDeliverable(dispatchStatusOf(info)))
    return !isRefused('没有可用的配送方式')
  if (!goods.form_data) return true
  const form = await filledForm(info)
  if (!form?.form_id) return Boolean(form)
  const { goods_id, option_id } = ordered
  const shop = store.state.setting.is_merchant ? { sub_shop_id: sub_shop_info?.id } : {}
  const reply = await api.orderApi.submitGoodsForm({ ...form, goods_id, option_id, ...shop })
  return succeeded(reply) || 'refused'
}

/** What the page of a new order is opened with. */
export type OrderQuery = {
  goods_id: Id
  option_id: Id
  total: number
  /** "-1": a coupon. */
  type: GoodsType | '-1'
  /** Alone, at the normal price, though the goods are in an activity. */
  is_origin?: '1'
  /** At the price of the sale in which the goods were shown. */
  in_sale?: '1'
  /** The live room that sold the goods. */
  room_id?: Id
  /** An item of the points mall: "1" a coupon, "0" a goods. */
  credit_good_type?: Numeric
  plugin?: 'creditShop'
}

/** On what terms the shopper was shown the price. */
export const shownTerms = ({ activity }: GoodsDetailInfo, isOrigin = false): Partial<OrderQuery> => ({
  ...(isOrigin && { is_origin: '1' }),
  ...(!isOrigin && getActivityName(activity) && { in_sale: '1' }),
})
