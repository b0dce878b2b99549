import { api, succeeded } from '@/api'
import type { CartRow } from '@/api/records/cart'
import type { OrderedGoods, OrderedTime, TeamParameters } from '@/api/records/checkout'
import type { Id, Numeric } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import { goodsType } from '@/api/records/goods'
import type { GoodsDetail, GoodsDetailInfo, GoodsType } from '@/api/records/goods'
import { getActivityName } from '@/common/activity'
import { addOnce, higherCount } from '@/common/addOnce'
import { askForRows, cartChanges } from '@/common/cartRows'
import { dispatchStatusOf, isDeliverable } from '@/common/dispatch'
import type { SoldGoods } from '@/common/purchase'
import { lateOutcomes } from '@/common/task'
import { showToast, topPage } from '@/shell'
import { isOn } from '@/util/isOn'
import { readJson } from '@/util/objects'
import { hangTime } from '@/util/queue'
import { store } from './orderCreate'

/*
 * The steps between a tap on "buy" and the order page. `quickPurchase` uses them for products, `creditQuickPurchase`
 * and `pagesCreditShop/components/detail/createOrder` for items of the points mall.
 */

interface Warehoused {
  type?: Numeric
  dispatch_express?: Numeric
  warehouse_id?: Id
}

/** The option to order; 0 for a product without options, even if one was chosen for another product before. */
export const optionOf = ({ has_option }: Pick<GoodsDetail, 'has_option'>, chosen?: Id): Id =>
  isOn(has_option) ? chosen || 0 : 0

/** The reason against a guest's purchase: `refuse` asks him to log in. */
const needsLogin = 'login'

/** Each returns the reason why a purchase can't go on, or undefined. Join them by `??` to get the first reason. */
export const obstacles = {
  option: ({ has_option }: Pick<GoodsDetail, 'has_option'>, chosen?: Id) =>
    isOn(has_option) && !Number(chosen ?? 0) ? '请选择商品规格' : undefined,
  stock: (left: Numeric) => (Number(left) === 0 ? '商品已售罄' : undefined),
  login: () => (store.state.login.isLogin ? undefined : needsLogin),
  permission: (mayBuy: boolean, reason = '您暂时没有购买权限') => (mayBuy ? undefined : reason),
  /** A shop with warehouses only sends products that are in one. */
  warehouse({ type, dispatch_express, warehouse_id }: Warehoused) {
    const isSent =
      String(type) === goodsType.physical && isOn(dispatch_express) && Boolean(store.state.setting.wareSetting)
    return isSent && !Number(warehouse_id) ? '该商品暂不支持购买' : undefined
  },
}

/** Returns whether there is a reason against the purchase, and tells the shopper. */
export const refuse = (reason: string | undefined): reason is string => {
  if (reason === needsLogin) store.commit('login/setModal', true)
  else if (reason) showToast(reason)
  return reason !== undefined
}

/** Counts the products that the shopper has left. What he has begun there is given up. */
let turns = 0

/** Returns a function that tells whether he is still at the same product. */
export const sameProduct = () => {
  const turn = turns
  return () => turn === turns
}

/** Called when he turns to another product or closes the picker. */
export const leaveProduct = () => {
  turns++
}

/** Puts the form of a product into the store, in place of the former product's; empties it if the product has none. */
export const prepareForm = (info: Pick<SoldGoods, 'data'> | null) => {
  leaveProduct()
  const template = info?.data.goods.form_data?.content
  const fields = template ? (info.data.form_data ?? readJson<FormField[]>(template)) : undefined
  if (fields) store.commit('form/setFormContent', fields)
  else store.commit('form/resetForm')
}

/**
 * Returns the product's form as the shopper has filled it in; undefined if an answer is wrong, which a toast explains.
 */
export const filledForm = async ({ data }: Pick<SoldGoods, 'data'>): Promise<FormSubmission | undefined> => {
  const { id = '', content = '' } = data.goods.form_data ?? {}
  // Read before the import: the store may then hold the form of another product.
  const filled = store.state.form.form.content || []
  const { validDiyForm } = await import('@/common/form/validDiyForm')
  const form = await validDiyForm({ id, content: filled })
  return form && { ...form, type: '4', old_content: content }
}

interface CartEntry {
  option_id: Id
  total: number
  is_activity_goods?: Numeric
  /** The id of a row that gets this option in place of its former one. */
  is_reelect?: '1'
  id?: Id
}

/** Puts a product into the cart, with its form. Returns whether it worked; the shopper has been told in both cases. */
export const putIntoCart = async (info: SoldGoods, entry: CartEntry): Promise<boolean> => {
  const page = topPage()
  const { id: goods_id, form_data } = info.data.goods
  const form = form_data && (await filledForm(info))
  if (form_data && !form) return false
  const row = { goods_id, mode: 1 as const, ...entry, ...(form && { form_data: form }) }
  const isIt = (held: CartRow) =>
    String(held.goods_id) === String(goods_id) && String(held.option_id || 0) === String(entry.option_id || 0)
  const inCart = higherCount(async (anew) => {
    await cartChanges.settled(hangTime)
    return (await askForRows(anew)).filter(isIt).reduce((sum, { total }) => sum + Number(total), 0)
  }, entry.total)
  const send = async () => {
    const reply = await api.goodApi.changeCartNum(row)
    // The page frame has shown the message, if there is one.
    if (!succeeded(reply) && !reply.message) showToast('加入购物车失败')
    return reply
  }
  // A new option builds on the changes of its row, while a product that is added doesn't wait for one that hangs.
  const enter = entry.is_reelect ? cartChanges.add : cartChanges.begin
  // Only the call itself is a change of the cart: others don't wait until the outcome of a lost one is known.
  const isThere = await addOnce(`${JSON.stringify(entry)} of ${goods_id} in the cart`, inCart, () =>
    enter(send, hangTime),
  )
  if (!isThere) return false
  // The shopper may be looking at the cart by now.
  if (topPage() !== page) lateOutcomes.count++
  showToast('成功添加购物车')
  return true
}

interface Purchase {
  ordered: OrderedGoods
  /** Undefined for a coupon of the points mall, which has no delivery and no form. */
  info?: SoldGoods
  /** The team that the shopper opens or joins. */
  team?: TeamParameters
  /** The times that he has booked. */
  times?: OrderedTime[]
}

/**
 * Writes the purchase into `orderCreate`, and resets what is left there of a former one. Only `openOrder` calls it: until
 * the order page opens, the shopper may turn to another order.
 */
export const composeOrder = ({ info, ordered, team, times = [] }: Purchase) => {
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
 * Sends the form of the product before its order begins. Returns false if there is no way to deliver the product, an
 * answer in the form is wrong, or the shopper has turned to another purchase meanwhile; "refused" if the mall refuses the
 * form, which doesn't have to stop the order.
 */
export const prepareOrder = async ({ info, ordered }: Purchase): Promise<boolean | 'refused'> => {
  if (!info) return true
  const { goods, sub_shop_info } = info.data
  if (goods.type === goodsType.physical && !isDeliverable(dispatchStatusOf(info))) {
    showToast('没有可用的配送方式')
    return false
  }
  if (!goods.form_data) return true
  const isMeant = sameProduct()
  const form = await filledForm(info)
  if (!form?.form_id) return Boolean(form)
  const { goods_id, option_id } = ordered
  const shop = store.state.setting.is_merchant ? { sub_shop_id: sub_shop_info?.id } : {}
  const reply = await api.orderApi.submitGoodsForm({ ...form, goods_id, option_id, ...shop })
  return isMeant() && (succeeded(reply) || 'refused')
}

/** The query of the order page. */
export type OrderQuery = {
  goods_id: Id
  option_id: Id
  total: number
  /** "-1" for a coupon of the points mall. */
  type: GoodsType | '-1'
  /** The product is in an activity, but is bought alone, at its normal price. */
  is_origin?: '1'
  /** The shopper has seen the price of an activity: the order page tells him if it has ended meanwhile. */
  in_sale?: '1'
  /** The live room that the shopper came from. */
  room_id?: Id
  /** For an item of the points mall: "1" a coupon, "0" a product. */
  credit_good_type?: Numeric
  plugin?: 'creditShop'
}

/** An order that can begin, by `openOrder`. */
export interface NewOrder {
  purchase: Purchase
  query: OrderQuery
}

/** The part of the query that tells which price the shopper has seen. */
export const shownTerms = ({ activity }: GoodsDetailInfo, isOrigin = false): Partial<OrderQuery> => ({
  ...(isOrigin && { is_origin: '1' }),
  ...(!isOrigin && getActivityName(activity) && { in_sale: '1' }),
})
