import { api, succeeded } from '@/api'
import type { ActivityName } from '@/api/records/activity'
import type { AppointmentTime } from '@/api/records/appointment'
import type { Id, Money, Numeric } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import type { GoodsDetailInfo, GoodsOptionsInfo, GoodsType } from '@/api/records/goods'
import { decorator } from '@/common/decorator/instance'
import { dispatchStatusOf, isDeliverable, limitQuantity } from '@/common/purchase'
import { isMultiMerchant } from '@/common/util'
import { showToast } from '@/shell'
import { store } from './instance'

/** What a goods can be chosen by, under the terms of buying alone or of one activity. */
export interface OptionSet extends Partial<GoodsOptionsInfo> {
  /** The activity whose terms these are. */
  activeName?: ActivityName
  /** The team that the shopper joins, and its level. */
  is_join?: '1'
  team_id?: Id
  activity_id?: Id
  ladder?: Numeric
}

/** A time that the shopper booked, and for how many. */
export interface AppointSlot extends Pick<AppointmentTime, 'id' | 'price'> {
  /** From when to when. */
  date: string
  /** The day as "2024-05-01". */
  timestemp: string
  stock_now: Numeric
  total: number
}

/** An option, 0 or nothing for none, and how many of it. */
export interface Choice {
  option_id?: Id
  total: number
}

export interface OrderQuery {
  goods_id: Id
  option_id: Id
  total: number
  type: GoodsType
}

const state = () => ({
  /** The goods that the shopper is about to buy, or to put into the cart. */
  detailInfo: null as GoodsDetailInfo | null,
  optionsInfo: {} as OptionSet,
  /** The cart row whose option is chosen anew by the next goods put into the cart. */
  cartChooseInfo: null as { is_reelect: '1'; id: Id } | null,
  /** The booked times, by day. */
  appointList: {} as Record<string, AppointSlot[]>,
  /** What the member pays for a bookable time, by its id. */
  appointMemberPrice: {} as Record<string, { min_price: Money }>,
  /** The titles of the values chosen for goods by appointment. */
  chooseOption: [] as string[],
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
  setAppointMemberPrice(state: State, prices: State['appointMemberPrice']) {
    state.appointMemberPrice = prices
  },
  setChooseOption(state: State, titles: string[]) {
    state.chooseOption = titles
  },
}

/** The option to order: goods without options have none, whatever was chosen before. */
const chosenOption = ({ data: { goods } }: GoodsDetailInfo, option: Id = 0) =>
  String(goods.has_option) === '0' ? 0 : option || 0

/** A shop with warehouses sends only what lies in one. */
const lacksWarehouse = ({ data: { goods } }: GoodsDetailInfo) =>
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
  /** Loads a goods, and with it what it can be chosen by. */
  async getQuickPurchaseData(_: unknown, { goodId }: { goodId: Id }): Promise<GoodsDetailInfo | undefined> {
    const request = ++latestRequest
    store.commit('quickPurchase/setGoodDetail', null)
    store.commit('quickPurchase/setOptionsInfo', {})
    const reply = await api.goodApi.goodDetail({ id: goodId }, { errorToast: false }).catch(() => undefined)
    if (!reply || request !== latestRequest) return undefined
    if (!succeeded(reply)) return refuse(reply.message || '请求错误')
    const hasOptions = String(reply.data.goods.has_option) !== '0'
    const options = hasOptions ? await store.dispatch('quickPurchase/getGoodOptions', goodId) : {}
    if (!options || request !== latestRequest) return undefined
    store.commit('quickPurchase/setOptionsInfo', options)
    store.commit('quickPurchase/setGoodDetail', reply)
    return reply
  },

  /** The options of buying alone. */
  async getGoodOptions(_: unknown, goodId: Id): Promise<OptionSet | undefined> {
    const reply = await api.goodApi.getGoodOptions({ goods_id: goodId }).catch(() => undefined)
    return reply && succeeded(reply) ? reply : undefined
  },

  /** Whether the shopper is logged in; a guest is asked to. */
  async checkLoginStatus(): Promise<boolean> {
    const isLogin = await store.dispatch('login/checkLogin').catch(() => undefined)
    if (isLogin === false) store.commit('login/setModal', true)
    return Boolean(isLogin)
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

  /** The form of the goods as the shopper filled it in. */
  async validForm(): Promise<FormSubmission | undefined> {
    const template = store.state.quickPurchase.detailInfo?.data.goods.form_data
    const { validDiyForm } = await import('@/components/decorate/templates-shim/validDiyForm')
    const form = await validDiyForm({ id: template?.id ?? '', content: store.state.form.form.content || [] })
    return form && { ...form, type: '4', old_content: template?.content ?? '' }
  },

  /** Puts the goods into the cart, or gives the cart row at hand its new option. */
  async addCart(_: unknown, { option_id, total: wanted }: Choice): Promise<boolean> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return false
    const { goods } = info.data
    const option = chosenOption(info, option_id)
    if (String(goods.has_option) === '1' && !Number(option)) return Boolean(refuse('请选择商品规格'))
    if (lacksWarehouse(info)) return Boolean(refuse('该商品暂不支持购买'))
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    const form = total && goods.form_data ? await store.dispatch('quickPurchase/validForm') : undefined
    if (!total || (goods.form_data && !form)) return false
    const row = store.state.quickPurchase.cartChooseInfo
    const reply = await api.goodApi
      .changeCartNum(
        { goods_id: goods.id, option_id: option, total, mode: 1, ...(form && { form_data: form }), ...row },
        { errorToast: false },
      )
      .catch(() => undefined)
    if (!reply) return false
    if (!succeeded(reply)) return Boolean(refuse(reply.message || '加入购物车失败'))
    showToast('成功添加购物车')
    void decorator.getModule('diymenu').getCartNum(true)
    return true
  },

  /** Begins an order of the goods; gives what its page is opened with. */
  async createOrder(_: unknown, { option_id, total: wanted }: Choice): Promise<OrderQuery | undefined> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return undefined
    const { goods, sub_shop_info } = info.data
    const option = chosenOption(info, option_id)
    if (String(goods.has_option) === '1' && !Number(option) && goods.type !== '3') return refuse('请选择商品规格')
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    if (!total) return undefined
    if (Number(goods.stock) === 0) return refuse('商品已售罄')
    if (!store.state.login.isLogin) return void store.commit('login/setModal', true)
    if (info.perm.buy !== 1) return refuse('您暂时没有购买权限')
    if (lacksWarehouse(info)) return refuse('该商品暂不支持购买')

    const ordered = { goods_id: goods.id, option_id: option, total }
    const dispatch = dispatchStatusOf(info)
    store.commit('orderCreate/setDispatchStatus', dispatch)
    store.commit('orderCreate/setGoodsInfo', [ordered])
    // An earlier purchase, given up, may have left its team or its booked times.
    store.commit('orderCreate/setGroupsInfo', null)
    store.commit('orderCreate/setappointmentInfo', [])
    if (goods.type === '0' && !isDeliverable(dispatch)) return refuse('没有可用的配送方式')

    if (goods.form_data) {
      const form = await store.dispatch('quickPurchase/validForm')
      if (!form) return undefined
      const shop = isMultiMerchant() ? { sub_shop_id: sub_shop_info?.id } : {}
      // What the shop refuses of the form does not hold up the order.
      if (form.form_id) await store.dispatch('quickPurchase/sendFormData', { ...form, ...ordered, ...shop })
    }
    return { ...ordered, type: goods.type }
  },

  sendFormData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitGoodsForm(form)
  },

  /** The form of goods that are sold by agreement. */
  sendBargainData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitBargainForm(form)
  },
}

export const quickPurchase = { namespaced: true as const, state, mutations, actions }
