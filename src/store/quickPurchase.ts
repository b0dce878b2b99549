import { api, succeeded } from '@/api'
import type { OrderedTime, TeamParameters } from '@/api/records/checkout'
import type { AppointmentTime } from '@/api/records/appointment'
import type { Id, Money, Numeric, Switch } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import type { GoodsDetailInfo, GoodsOptionsInfo, GoodsType } from '@/api/records/goods'
import { getActivityName } from '@/common/activity'
import { decorator } from '@/common/decorator/instance'
import { dispatchStatusOf, isDeliverable, limitQuantity, type TeamTerms } from '@/common/purchase'
import { isMultiMerchant } from '@/common/util'
import { showToast } from '@/shell'
import { addModule } from '.'
import { store as orderStore } from './orderCreate'

/** What a goods can be chosen by, under the terms of buying alone or of one activity. */
export interface OptionSet extends Partial<GoodsOptionsInfo>, TeamTerms {
  /** The level of the team. */
  ladder?: Numeric
}

/** A time that the shopper booked, and for how many. */
export interface AppointSlot extends Pick<AppointmentTime, 'id' | 'start' | 'price'> {
  /** From when to when. */
  date: string
  /** The day as "2024-05-01". */
  timestemp: string
  stock_now: Numeric
  total: number
}

export interface Choice {
  /** 0 or nothing while none is chosen. */
  option_id?: Id
  total: number
  /** Alone, at the normal price, though the goods are in an activity. */
  is_origin?: boolean
}

/** What the page of a new order is opened with. */
export type OrderQuery = {
  goods_id: Id
  option_id: Id
  total: number
  type: GoodsType
  is_origin?: '1'
}

interface CartEntry {
  info: GoodsDetailInfo
  option_id: Id
  total: number
  is_activity_goods?: Switch
  /** The cart row that takes the place of its former option. */
  is_reelect?: '1'
  id?: Id
}

interface Composition {
  info: GoodsDetailInfo
  ordered: { goods_id: Id; option_id: Id; total: number }
  team?: TeamParameters | null
  /** The booked times. */
  slots?: OrderedTime[]
}

const state = () => ({
  /** The goods that the shopper is about to buy, or to put into the cart. */
  detailInfo: null as GoodsDetailInfo | null,
  optionsInfo: {} as OptionSet,
  /** The cart row whose option is chosen anew by the next goods put into the cart. */
  cartChooseInfo: null as { is_reelect: '1'; id: Id } | null,
  /** The booked times, by day. */
  appointList: {} as Record<string, AppointSlot[]>,
})
type State = ReturnType<typeof state>

const refuse = (text: string) => {
  if (text) showToast(text)
  return undefined
}

const fieldsOf = (content: string): FormField[] | undefined => {
  try {
    return JSON.parse(content) as FormField[]
  } catch {
    return undefined
  }
}

const mutations = {
  /** Also lays out the form that the shopper fills in to buy the goods. */
  setGoodDetail(state: State, reply: GoodsDetailInfo | null) {
    const template = reply?.data.goods.form_data?.content
    const fields = template ? (reply?.data.form_data ?? fieldsOf(template)) : undefined
    if (fields) store.commit('form/setFormContent', fields)
    else store.commit('form/resetForm')
    state.detailInfo = reply && { ...reply }
  },
  setOptionsInfo(state: State, reply: OptionSet) {
    state.optionsInfo = { ...reply }
  },
  setCartChooseInfo(state: State, row: State['cartChooseInfo']) {
    state.cartChooseInfo = row
  },
  setAppointList(state: State, slots: State['appointList']) {
    state.appointList = slots
  },
}

const getters = {
  /** What the member pays for a bookable time, by its id. */
  appointMemberPrice({ detailInfo, optionsInfo }: State): Record<string, { min_price: Money }> {
    const times = Object.values(optionsInfo.options ?? {}).flatMap(({ appointment = [] }) => appointment)
    const ofOptions = times.flatMap(({ id, activity }) => (activity?.member_price ? [[id, activity.member_price]] : []))
    return { ...detailInfo?.activity?.time_list, ...Object.fromEntries(ofOptions) }
  },
}

/** The option to order: goods without options have none, whatever was chosen before. */
const chosenOption = ({ data: { goods } }: GoodsDetailInfo, option: Id = 0) =>
  String(goods.has_option) === '0' ? 0 : option || 0

const lacksOption = ({ data: { goods } }: GoodsDetailInfo, option: Id) => String(goods.has_option) === '1' && !option

/** A shop with warehouses sends only what lies in one. */
export const lacksWarehouse = ({ data: { goods } }: GoodsDetailInfo) =>
  Number(goods.type) === 0 &&
  Number(goods.dispatch_express) === 1 &&
  Boolean(store.state.setting.wareSetting) &&
  !goods.warehouse_id

/** Only the goods asked for last are shown. */
let latestRequest = 0

/**
 * Where the shop or a check refuses, the shopper is told and the action gives nothing: what its caller planned next must
 * not happen then.
 */
const actions = {
  /** Loads a goods, and with it what it can be chosen by; rejects when the line is lost. */
  async getQuickPurchaseData(_: unknown, { goodId }: { goodId: Id }): Promise<GoodsDetailInfo | undefined> {
    const request = ++latestRequest
    store.commit('quickPurchase/setGoodDetail', null)
    store.commit('quickPurchase/setOptionsInfo', {})
    const reply = await api.goodApi.goodDetail({ id: goodId })
    if (request !== latestRequest) return undefined
    if (!succeeded(reply)) return reply.message ? undefined : refuse('请求错误')
    const hasOptions = String(reply.data.goods.has_option) !== '0'
    const options = hasOptions ? await store.dispatch('quickPurchase/getGoodOptions', goodId) : {}
    if (!options || request !== latestRequest) return undefined
    // A flash sale holds for every order; into a group one buys on the goods' own page.
    const activeName = getActivityName(reply.activity) === 'seckill' ? 'seckill' : undefined
    store.commit('quickPurchase/setOptionsInfo', { ...options, activeName })
    store.commit('quickPurchase/setGoodDetail', reply)
    return reply
  },

  async getGoodOptions(_: unknown, goodId: Id): Promise<OptionSet | undefined> {
    const reply = await api.goodApi.getGoodOptions({ goods_id: goodId })
    return succeeded(reply) ? reply : undefined
  },

  /** The quantity that the limits of the goods allow. */
  handleLimit(_: unknown, { total }: Pick<Choice, 'total'>): number | undefined {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return undefined
    const { goods, buy_num } = info.data
    const allowed = limitQuantity(goods, buy_num, total)
    if (allowed.refusal !== undefined) return refuse(allowed.refusal)
    const isShort = Number(goods.ext_field.buy_limit) === 1 && allowed.total > Number(goods.stock)
    return isShort ? refuse('库存不足') : allowed.total
  },

  /** The form of a goods as the shopper filled it in. */
  async validForm(_: unknown, info: GoodsDetailInfo): Promise<FormSubmission | undefined> {
    const { id = '', content = '' } = info.data.goods.form_data ?? {}
    const { validDiyForm } = await import('@/components/decorate/templates-shim/validDiyForm')
    const form = await validDiyForm({ id, content: store.state.form.form.content || [] })
    return form && { ...form, type: '4', old_content: content }
  },

  /** Puts the goods at hand into the cart, or gives the cart row at hand its new option. */
  async addCart(_: unknown, { option_id, total: wanted }: Choice): Promise<boolean> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return false
    const option = chosenOption(info, option_id)
    if (lacksOption(info, option)) return Boolean(refuse('请选择商品规格'))
    if (lacksWarehouse(info)) return Boolean(refuse('该商品暂不支持购买'))
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    if (!total) return false
    const row = store.state.quickPurchase.cartChooseInfo
    return store.dispatch('quickPurchase/putIntoCart', { info, option_id: option, total, ...row })
  },

  async putIntoCart(_: unknown, { info, ...row }: CartEntry): Promise<boolean> {
    const { id, form_data } = info.data.goods
    const form = form_data && (await store.dispatch('quickPurchase/validForm', info))
    if (form_data && !form) return false
    const entry = { goods_id: id, mode: 1 as const, ...row, ...(form && { form_data: form }) }
    const reply = await api.goodApi.changeCartNum(entry).catch(() => undefined)
    if (!reply) return false
    if (!succeeded(reply)) return Boolean(reply.message ? undefined : refuse('加入购物车失败'))
    showToast('成功添加购物车')
    void decorator.getModule('diymenu').getCartNum(true)
    return true
  },

  /** Begins an order of the goods at hand; gives what its page is opened with. */
  async createOrder(_: unknown, { option_id, total: wanted, is_origin }: Choice): Promise<OrderQuery | undefined> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return undefined
    const { goods } = info.data
    const option = chosenOption(info, option_id)
    // Goods by appointment are chosen by their time.
    if (lacksOption(info, option) && goods.type !== '3') return refuse('请选择商品规格')
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    if (!total) return undefined
    if (Number(goods.stock) === 0) return refuse('商品已售罄')
    if (!store.state.login.isLogin) return void store.commit('login/setModal', true)
    if (info.perm.buy !== 1) return refuse('您暂时没有购买权限')
    if (lacksWarehouse(info)) return refuse('该商品暂不支持购买')

    const ordered = { goods_id: goods.id, option_id: option, total }
    if (!(await store.dispatch('quickPurchase/composeOrder', { info, ordered }))) return undefined
    // What the shop refuses of the form does not hold up the order.
    if ((await store.dispatch('quickPurchase/sendForm', { info, ordered })) === undefined) return undefined
    return { ...ordered, type: goods.type, ...(is_origin && { is_origin: '1' }) }
  },

  /** Puts the order together, without the team and the times of a purchase that was given up. */
  composeOrder(_: unknown, { info, ordered, team = null, slots = [] }: Composition): boolean {
    const dispatch = dispatchStatusOf(info)
    store.commit('orderCreate/setDispatchStatus', dispatch)
    store.commit('orderCreate/setGoodsInfo', [ordered])
    store.commit('orderCreate/setGroupsInfo', team)
    const shop = info.data.sub_shop_info?.id ?? ''
    store.commit('orderCreate/setappointmentInfo', slots.length && isMultiMerchant() ? { [shop]: slots } : slots)
    if (info.data.goods.type !== '0' || isDeliverable(dispatch)) return true
    return Boolean(refuse('没有可用的配送方式'))
  },

  /** Sends the form of the goods, if there is one: whether the shop took it, or nothing when it is filled in wrongly. */
  async sendForm(_: unknown, { info, ordered }: Composition): Promise<boolean | undefined> {
    if (!info.data.goods.form_data) return true
    const form = await store.dispatch('quickPurchase/validForm', info)
    if (!form?.form_id) return form && true
    const shop = isMultiMerchant() ? { sub_shop_id: info.data.sub_shop_info?.id } : {}
    const reply = await store.dispatch('quickPurchase/sendFormData', { ...form, ...ordered, ...shop })
    return succeeded(reply)
  },

  sendFormData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitGoodsForm(form)
  },

  /** The form of goods that are sold by agreement. */
  sendBargainData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitBargainForm(form)
  },
}

const quickPurchase = { namespaced: true as const, state, mutations, getters, actions }

export const store = addModule(orderStore, 'quickPurchase', quickPurchase)
